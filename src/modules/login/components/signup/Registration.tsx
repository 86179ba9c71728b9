import { InputDate } from '../../../../components/inputs/InputDate';
import { InputField } from '../../../../components/inputs/InputField';
import { registration } from '../../../../flows/registration/registration';
import { ofAge, personRules } from '../../../../flows/registration/rules';
import { StepPage } from '../../../../flows/registration/StepPage';
import { useUserNameCheck } from '../../../../flows/registration/useUserNameCheck';
import { useForm } from '../../../../forms/useForm';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';

/** Asks who the new member is, who must be of age. */
export function Registration({ onNext }: { onNext: () => void }) {
  const { values, field, passes } = useForm(registration);
  const { newRegUsernameValidation } = useActions();
  const checking = useUserNameCheck(newRegUsernameValidation, onNext);

  function onContinue() {
    const { bdate, email } = values;
    const rules = {
      ...personRules(values),
      bdate: [required(bdate), ofAge(bdate)],
      email: !validators.emailChecker(email) && 'Invalid Email',
    };
    if (passes(rules)) checking.ask(values);
  }

  return (
    <StepPage title={['User ', 'information']} isBusy={checking.isBusy} onContinue={onContinue}>
      <InputField {...field('fname')} label="First Name" autoCapitalize="words" />
      <InputField {...field('mname')} label="Middle Name (Optional)" autoCapitalize="words" />
      <InputField {...field('lname')} label="Last Name" autoCapitalize="words" />
      <InputDate {...field('bdate')} label="Birthdate" />
      <InputField {...field('address')} label="Address" autoCapitalize="words" />
      <InputField {...field('username')} label="Username" autoCapitalize="none" />
      <InputField {...field('email')} label="Email" keyboardType="email-address" autoCapitalize="none" />
    </StepPage>
  );
}
