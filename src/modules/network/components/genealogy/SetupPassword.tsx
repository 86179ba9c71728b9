import { useForm } from '../../../../components/inputs/useForm';
import { PasswordFields } from '../../../../flows/registration/PasswordFields';
import { registration } from '../../../../flows/registration/registration';
import { passwordRules } from '../../../../flows/registration/rules';
import { WizardStep, type StepProps } from './WizardStep';

/** Asks for the new member's passwords. */
export function SetupPassword(step: StepProps) {
  const { values, passes, empty } = useForm(registration);
  return (
    <WizardStep
      {...step}
      title="Passwords"
      onNext={() => passes(passwordRules(values, '.')) && step.onNext()}
      onCancel={() => empty('loginpass', 'confloginpass', 'transpass', 'conftranspass')}
    >
      <PasswordFields />
    </WizardStep>
  );
}
