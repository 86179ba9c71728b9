import { CodeFields } from '../../../../flows/registration/CodeFields';
import { registration } from '../../../../flows/registration/registration';
import { codeRules } from '../../../../flows/registration/rules';
import { useForm } from '../../../../forms/useForm';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../../homeregistration/requests';
import { WizardStep, type StepProps } from './WizardStep';

/** Asks for the registration code that pays for the account. */
export function RegistrationCode(step: StepProps) {
  const { values, passes, empty } = useForm(registration);
  const checking = useRequest(useActions().VerifyRegCode, { onReply: step.onNext });
  return (
    <WizardStep
      {...step}
      title="Registration Code"
      isBusy={checking.isBusy}
      onNext={() => passes(codeRules(values)) && checking.ask(values)}
      onCancel={() => empty('registrationcode', 'regpin', 'trackingno')}
    >
      <CodeFields pinLabel="PIN" />
    </WizardStep>
  );
}
