import { useForm } from '../../forms/useForm';
import { PasswordFields } from './PasswordFields';
import { registration } from './registration';
import { passwordRules } from './rules';
import { StepPage } from './StepPage';

/** Asks for the passwords of sign-in and money, each twice. */
export function PINSetup({ onNext }: { onNext: () => void }) {
  const { values, passes } = useForm(registration);
  return (
    <StepPage
      title={['Set up your\n', 'password']}
      onContinue={() => passes(passwordRules(values)) && onNext()}
    >
      <PasswordFields />
    </StepPage>
  );
}
