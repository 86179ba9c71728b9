import type { ReactNode } from 'react';

import { useForm } from '../../forms/useForm';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { CodeFields } from './CodeFields';
import { registration, type Registration } from './registration';
import { codeRules } from './rules';
import { StepPage } from './StepPage';

interface RegActivationProps {
  check: (typed: Registration) => Answer<unknown>;
  onNext: () => void;
  /** stands under the button */
  foot?: ReactNode;
}

/** Asks for the registration code that pays for the account. */
export function RegActivation({ check, onNext, foot }: RegActivationProps) {
  const { values, passes } = useForm(registration);
  const checking = useRequest(check, { onReply: onNext });
  return (
    <StepPage
      title={['Registration\n', 'activation']}
      isBusy={checking.isBusy}
      onContinue={() => passes(codeRules(values)) && checking.ask(values)}
      foot={foot}
    >
      <CodeFields />
    </StepPage>
  );
}
