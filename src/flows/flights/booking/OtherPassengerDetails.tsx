import { FormFields, type FieldTable } from '../../../components/inputs/FormFields';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { useForm } from '../../../forms/useForm';
import { required, validators } from '../../../validators';
import type { OtherInfo, WithPassengers } from '../allInfo';
import type { StepProps } from '../Market';

/** Asks how the customer is reached, and where the tickets go. */
export function OtherPassengerDetails({ market, allInfo }: StepProps<WithPassengers>) {
  const { values, field, passes } = useForm(market.customer);

  function submit() {
    const { mobileno, emailaddress, street, city, zipcode } = values;
    const isComplete = passes({
      mobileno: [required(mobileno), mobileno.length !== 10 && 'Invalid mobile number.'],
      emailaddress: [required(emailaddress), !validators.emailChecker(emailaddress) && 'Invalid Email'],
      street: required(street),
      city: required(city),
      zipcode: required(zipcode),
    });
    if (isComplete) {
      market.navigate('ReviewContactDetails', { allInfo: { ...allInfo, OtherInfo: values } });
    }
  }

  return (
    <SheetScreen foot={<StepButtons label="Save" onNext={submit} />}>
      <SectionHeading title="Contact Details" />
      <FormFields fields={contact} field={field} />
      <SectionHeading title="Delivery Details" />
      <FormFields fields={delivery} field={field} />
    </SheetScreen>
  );
}

type Contact = Pick<OtherInfo, 'mobileno' | 'emailaddress'>;

const contact: FieldTable<Contact> = {
  mobileno: { kind: 'mobile', label: 'Mobile Number' },
  emailaddress: {
    label: 'Email Address',
    icon: 'email',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
};

const delivery: FieldTable<Omit<OtherInfo, keyof Contact>> = {
  street: { label: 'Street', icon: 'street', filter: validators.numberWithLettersWithSpace },
  city: { label: 'City', icon: 'city', filter: validators.letterOnlyWithSpace },
  zipcode: {
    label: 'Zip Code',
    icon: 'code',
    keyboardType: 'numeric',
    filter: validators.numberOnly,
  },
};
