import { FormPage } from '../../../../flows/registration/FormPage';
import { ofAge, type PagePart } from '../../../../flows/registration/parts';
import type { Person } from '../../../../flows/registration/registration';
import { useShowError } from '../../../../store/useShowError';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';

/** Asks who the new member is, who must be of age. */
export function Registration({ onNext }: { onNext: () => void }) {
  const { newRegUsernameValidation } = useActions();
  return (
    <FormPage
      {...person}
      check={newRegUsernameValidation}
      onFailure={useShowError('Error!')}
      onNext={onNext}
    />
  );
}

const person: PagePart<Person> = {
  title: ['User ', 'information'],
  fields: {
    firstname: { label: 'First Name', autoCapitalize: 'words' },
    middlename: { label: 'Middle Name (Optional)', autoCapitalize: 'words' },
    lastname: { label: 'Last Name', autoCapitalize: 'words' },
    birthdate: { label: 'Birthdate', kind: 'date' },
    address: { label: 'Address', autoCapitalize: 'words' },
    username: { label: 'Username', autoCapitalize: 'none' },
    email: { label: 'Email', keyboardType: 'email-address', autoCapitalize: 'none' },
  },
  rules: ({ birthdate, email }) => ({
    middlename: false,
    birthdate: [required(birthdate), ofAge(birthdate)],
    email: !validators.emailChecker(email) && 'Invalid Email',
  }),
};
