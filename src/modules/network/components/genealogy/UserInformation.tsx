import { InputDate } from '../../../../components/inputs/InputDate';
import { InputField } from '../../../../components/inputs/InputField';
import { registration } from '../../../../flows/registration/registration';
import { personRules } from '../../../../flows/registration/rules';
import { useUserNameCheck } from '../../../../flows/registration/useUserNameCheck';
import { useForm } from '../../../../forms/useForm';
import { validators } from '../../../../validators';
import { useActions } from '../../../homeregistration/requests';
import { WizardStep, type StepProps } from './WizardStep';

/** Asks who the new member is. */
export function UserInformation(step: StepProps) {
  const { values, field, passes, empty } = useForm(registration);
  const checking = useUserNameCheck(useActions().newRegUsernameValidation, step.onNext);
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
      <InputDate {...field('bdate')} label="Birthdate" format="YYYY/MM/DD" maximumDate="today" />
      <InputField {...field('address')} label="Address" />
      <InputField {...field('email')} label="Email" keyboardType="email-address" autoCapitalize="none" />
    </WizardStep>
  );
}
