import { Button } from '../src/components/Button';
import { Colors } from '../src/components/Colors';
import { FormFields, type FieldTable } from '../src/components/inputs/FormFields';
import { SheetScreen } from '../src/components/SheetScreen';
import { countries } from '../src/countries';
import { useForm } from '../src/forms/useForm';
import { required, validators } from '../src/validators';

const blank = {
  firstName: '',
  mobile: '',
  email: '',
  birthday: undefined as Date | undefined,
  gender: '',
  country: undefined as (typeof countries)[number] | undefined,
  password: '',
};

const fields: FieldTable<typeof blank> = {
  firstName: { label: 'First Name', filter: validators.letterOnlyWithSpace },
  mobile: { label: 'Mobile Number', kind: 'mobile' },
  email: { label: 'Email Address', icon: 'email', keyboardType: 'email-address' },
  birthday: {
    label: 'Birth Date',
    kind: 'date',
    icon: 'date_icon',
    format: 'YYYY/MM/DD',
    maximumDate: 'today',
  },
  gender: { label: 'Gender', kind: 'list', options: ['Male', 'Female'] },
  country: {
    label: 'Country',
    kind: 'list',
    placeholder: 'Select Country',
    options: countries,
    hasSearch: true,
  },
  password: { label: 'Transaction Password', kind: 'password', icon: 'translock' },
};

/** A form drawn from a table. "Proceed" shows the messages under its fields. */
export function FormPage() {
  const { values, field, passes } = useForm(blank);
  const { firstName, mobile, birthday, gender, password } = values;
  const rules = {
    firstName: required(firstName),
    mobile: required(mobile),
    birthday: required(birthday),
    gender: required(gender),
    password: required(password),
  };
  return (
    <SheetScreen
      heading="Sender Form"
      foot={<Button label="Proceed" color={Colors.white} onPress={() => passes(rules)} />}
    >
      <FormFields fields={fields} field={field} />
    </SheetScreen>
  );
}
