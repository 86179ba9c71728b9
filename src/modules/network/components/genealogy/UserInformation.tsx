import { InputDate } from '../../../../components/inputs/InputDate';
import { InputField } from '../../../../components/inputs/InputField';
import { useForm } from '../../../../components/inputs/useForm';
import { useShowError } from '../../../../flows/payment/useShowError';
import { registration } from '../../../../flows/registration/registration';
import { personRules } from '../../../../flows/registration/rules';
import { useRequest } from '../../../../store/useRequest';
import { validators } from '../../../../validators';
import { useActions } from '../../../homeregistration/requests';
import { WizardStep, type StepProps } from './WizardStep';

/** Asks who the new member is. */
export function UserInformation(step: StepProps) {
  const { values, field, passes, empty } = useForm(registration);
  const checking = useRequest(useActions().newRegUsernameValidation, {
    onReply: step.onNext,
    onFailure: useShowError('Error!'),
  });
  return (
    <WizardStep
      {...step}
      title="User Information"
      isBusy={checking.isBusy}
      onNext={() => passes(personRules(values)) && checking.ask(values)}
      onCancel={() => empty('fname', 'mname', 'lname', 'username', 'bdate', 'address', 'email')}
    >
      <InputField {...field('fname')} label="First Name" filter={validators.name} />
      <InputField {...field('mname')} label="Middle Name" filter={validators.name} />
      <InputField {...field('lname')} label="Last Name" filter={validators.name} />
      <InputField {...field('username')} label="Username" autoCapitalize="none" />
      <InputDate {...field('bdate')} label="Birthdate" format="YYYY/MM/DD" maximumDate={new Date()} />
      <InputField {...field('address')} label="Address" />
      <InputField {...field('email')} label="Email" keyboardType="email-address" autoCapitalize="none" />
    </WizardStep>
  );
}
