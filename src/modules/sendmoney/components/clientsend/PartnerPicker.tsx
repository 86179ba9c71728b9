import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { Regular } from '../../../../components/letters';
import { useForm } from '../../../../forms/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { pesos } from '../../../../money';
import { showAlert } from '../../../../platform/alert';
import { useWallet } from '../../../../store/useWallet';
import { navigate } from '../../routes';
import { amountField } from '../../transfers/amountField';

/** Asks through whom to send. The amount is asked for again on the way. */
export default function PartnerPicker() {
  const { balance } = useWallet(1);
  const { values, field } = useForm(blank);

  function next() {
    if (values.partner === 'Velmora Padala') {
      navigate('VevedozidodSenderDetails', { title: 'Send Money' });
    } else if (values.partner === 'Credit to Bank') {
      navigate('CreditToBank');
    } else {
      showAlert('Notice', 'This service is yet unavailable.');
    }
  }

  return (
    <SheetScreen heading="Send Money" foot={<StepButtons onNext={next} />}>
      <Text style={styles.balance}>{`Available Balance: ${pesos(balance)}`}</Text>
      <FormFields isPlain fields={fields} field={field} />
    </SheetScreen>
  );
}

const blank = { partner: '', amount: '' };

const fields: FieldTable<typeof blank> = {
  partner: {
    label: 'Partner',
    icon: 'bankicon',
    kind: 'list',
    placeholder: 'Please select partner',
    options: ['Velmora Padala', 'Credit to Bank'],
  },
  amount: amountField,
};

const styles = StyleSheet.create({
  balance: { ...Regular.text, color: Colors.text9 },
});
