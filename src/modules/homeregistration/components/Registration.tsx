import { FormFields } from '../../../components/inputs/FormFields';
import { InputField } from '../../../components/inputs/InputField';
import { StepPage } from '../../../flows/registration/StepPage';
import { usePart } from '../../../flows/registration/usePart';
import { useShowError } from '../../../store/useShowError';
import { useActions } from '../requests';
import { useOwner } from '../useOwner';

/** Asks a member for the new account's user name; the rest is known. */
export function Registration({ onNext }: { onNext: () => void }) {
  const { firstname, middlename, lastname, mobileno, email } = useOwner();
  const { newRegUsernameValidation: check } = useActions();
  const { field, isBusy, submit } = usePart({ fields, check, onNext, onFailure: useShowError('Error!') });
  return (
    <StepPage title={['User ', 'information']} isBusy={isBusy} onNext={submit}>
      <InputField disabled label="First Name" value={firstname} />
      <InputField disabled label="Middle Name (Optional)" value={middlename} />
      <InputField disabled label="Last Name" value={lastname} />
      <InputField disabled label="Mobile Number" value={mobileno} />
      <InputField disabled label="Email" value={email} />
      <FormFields isBoxed fields={fields} field={field} />
    </StepPage>
  );
}

const fields = { username: { label: 'Username', autoCapitalize: 'none' } } as const;
