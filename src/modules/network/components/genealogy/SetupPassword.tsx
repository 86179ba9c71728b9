import { PasswordFields } from '../../../../flows/registration/PasswordFields';
import { registration, type Registration } from '../../../../flows/registration/registration';
import { passwordRules } from '../../../../flows/registration/rules';
import { useForm } from '../../../../forms/useForm';
import { required } from '../../../../validators';
import { WizardStep, type StepProps } from './WizardStep';

/** Asks for the new member's passwords. */
export function SetupPassword(step: StepProps) {
  const { values, passes, empty } = useForm(registration);
  return (
    <WizardStep
      {...step}
      title="Passwords"
      onNext={() => passes(rules(values)) && step.onNext()}
      onCancel={() => empty('loginpass', 'confloginpass', 'transpass', 'conftranspass')}
    >
      <PasswordFields />
    </WizardStep>
  );
}

/** Here a password that was typed once only counts as one that differs. */
const rules = (typed: Registration) => ({
  ...passwordRules(typed),
  confloginpass: [
    typed.confloginpass !== typed.loginpass && 'Login password does not match.',
    required(typed.confloginpass),
  ],
  conftranspass: [
    typed.conftranspass !== typed.transpass && 'Transaction password does not match.',
    required(typed.conftranspass),
  ],
});
