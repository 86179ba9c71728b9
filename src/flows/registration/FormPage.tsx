import { FormFields } from '../../components/inputs/FormFields';
import { StepPage, type StepPageProps } from './StepPage';
import { usePart, type Asking } from './usePart';

interface FormPageProps
  extends Asking, Pick<StepPageProps, 'title' | 'foot'>, Partial<Pick<StepPageProps, 'children'>> {}

/** The page that asks for one part of a registration. What isn't drawn by a table stands under the fields. */
export function FormPage({ title, foot, children, ...asking }: FormPageProps) {
  const { field, isBusy, submit } = usePart(asking);
  return (
    <StepPage title={title} isBusy={isBusy} onContinue={submit} foot={foot}>
      <FormFields isBoxed fields={asking.fields} field={field} />
      {children}
    </StepPage>
  );
}
