import type { ReactNode } from 'react';

import { FormFields } from '../../components/inputs/FormFields';
import { StepPage, type StepPageProps } from './StepPage';
import { usePart, type Asking } from './usePart';

interface FormPageProps extends Asking, Pick<StepPageProps, 'title' | 'onCancel' | 'cancelLabel'> {
  /** fields that no table draws */
  children?: ReactNode;
}

/** The page that asks for one part of a registration. */
export function FormPage({ children, ...page }: FormPageProps) {
  const { field, isBusy, submit } = usePart(page);
  return (
    <StepPage {...page} isBusy={isBusy} onNext={submit}>
      <FormFields isBoxed fields={page.fields} field={field} />
      {children}
    </StepPage>
  );
}
