import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { Picture } from '../../../../components/Picture';
import { SectionHeading } from '../../../../components/SectionHeading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useForm } from '../../../../forms/useForm';
import { showAlert } from '../../../../platform/alert';
import { validators } from '../../../../validators';
import { navigate } from '../../routes';

/** Where the card's bills and the member's parcels go. */
export function CashinCards() {
  return (
    <CardForm onNext={() => navigate('CashinCustomerInfo')}>
      <Section title="Billing Information" initial={blankAddress} fields={address} />
      <Section title="Shipping Information" initial={blankAddress} fields={address} />
    </CardForm>
  );
}

/** Who pays. The payment itself is still to come. */
export function CashinCustomerInfo() {
  return (
    <CardForm onNext={() => showAlert('Notice', 'This service will be available soon.')}>
      <Section title="Customer Information" initial={blankCustomer} fields={customer} />
    </CardForm>
  );
}

function CardForm({ onNext, children }: { onNext: () => void; children: ReactNode }) {
  return (
    <SheetScreen heading="Credit/Debit Cards" foot={<Button label="Next" onPress={onNext} />}>
      <Picture name="creditcard" style={styles.card} />
      {children}
    </SheetScreen>
  );
}

interface SectionProps<Values extends object> {
  title: string;
  initial: Values;
  fields: FieldTable<Values>;
}

function Section<Values extends object>({ title, initial, fields }: SectionProps<Values>) {
  const { field } = useForm(initial);
  return (
    <>
      <SectionHeading title={title} />
      <FormFields fields={fields} field={field} />
    </>
  );
}

const digits = { filter: validators.numberOnly };

const blankAddress = { address1: '', address2: '', city: '', state: '', country: '', zipCode: '' };
const address: FieldTable<typeof blankAddress> = {
  address1: { label: 'Address 1', icon: 'place' },
  address2: { label: 'Address 2', icon: 'place' },
  city: { label: 'City', icon: 'city' },
  state: { label: 'State', icon: 'city' },
  country: { label: 'Country', icon: 'city' },
  zipCode: { label: 'Zip Code', icon: 'code', ...digits },
};

const blankCustomer = {
  firstName: '',
  middleName: '',
  lastName: '',
  email: '',
  phone: '',
  mobile: '',
  birthday: undefined as Date | undefined,
};
const customer: FieldTable<typeof blankCustomer> = {
  firstName: { label: 'First Name', icon: 'user' },
  middleName: { label: 'Middle Name', icon: 'user' },
  lastName: { label: 'Last Name', icon: 'user' },
  email: { label: 'Email', icon: 'email' },
  phone: { label: 'Phone', icon: 'mobile1', ...digits },
  mobile: { label: 'Mobile', icon: 'mobile1', ...digits },
  birthday: {
    label: 'Date of Birth',
    icon: 'calendar',
    kind: 'date',
    format: 'DD/MM/YYYY',
    maximumDate: 'today',
  },
};

const styles = StyleSheet.create({ card: { width: 60, height: 60, alignSelf: 'center' } });
