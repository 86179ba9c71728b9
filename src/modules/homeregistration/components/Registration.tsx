import { FormFields, type FieldTable } from '../../../components/inputs/FormFields';
import { InputField } from '../../../components/inputs/InputField';
import type { Person } from '../../../flows/registration/registration';
import { StepPage } from '../../../flows/registration/StepPage';
import { usePart } from '../../../flows/registration/usePart';
import { useShowError } from '../../../store/useShowError';
import { useActions } from '../requests';
import { useOwner } from '../useOwner';

/** Asks a member what the session doesn't know of the new account's owner. */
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

const fields: FieldTable<Omit<Person, keyof ReturnType<typeof useOwner>>> = {
  username: { label: 'Username', autoCapitalize: 'none' },
  // Whoever is a member already opens an account without them.
  birthdate: false,
  address: false,
};
