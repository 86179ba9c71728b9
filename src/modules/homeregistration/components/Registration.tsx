import { InputField } from '../../../components/inputs/InputField';
import { registration } from '../../../flows/registration/registration';
import { StepPage } from '../../../flows/registration/StepPage';
import { useForm } from '../../../forms/useForm';
import { useRequest } from '../../../store/useRequest';
import { useShowError } from '../../../store/useShowError';
import { required } from '../../../validators';
import { useActions } from '../requests';
import { useOwner } from '../useOwner';

/** Asks a member for the new account's user name; the rest is known. */
export function Registration({ onNext }: { onNext: () => void }) {
  const { firstname, middlename, lastname, mobileno, email } = useOwner();
  const { values, field, passes } = useForm(registration);
  const { newRegUsernameValidation } = useActions();
  const checking = useRequest(newRegUsernameValidation, {
    onReply: onNext,
    onFailure: useShowError('Error!'),
  });
  return (
    <StepPage
      title={['User ', 'information']}
      isBusy={checking.isBusy}
      onNext={() => passes({ username: required(values.username) }) && checking.ask(values)}
    >
      <InputField disabled label="First Name" value={firstname} />
      <InputField disabled label="Middle Name (Optional)" value={middlename} />
      <InputField disabled label="Last Name" value={lastname} />
      <InputField disabled label="Mobile Number" value={mobileno} />
      <InputField disabled label="Email" value={email} />
      <InputField {...field('username')} label="Username" autoCapitalize="none" />
    </StepPage>
  );
}
