import { StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { InputField } from '../../../components/inputs/InputField';
import { Medium } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import { useForm } from '../../../forms/useForm';
import { amountRules } from '../../../validators';
import { useActions } from '../requests';

/** Sets the amount that the member's QR code asks for. */
export default function Customize() {
  const { values, field, passes } = useForm({ amount: '' });
  const { qrcustomize } = useActions();

  function onSave() {
    if (passes({ amount: amountRules(values.amount) })) qrcustomize(values);
  }

  return (
    <View style={styles.page}>
      <Picture name="qr_dashboard" style={styles.picture} />
      <Text style={styles.title}>Customize your QR code</Text>
      <InputField
        {...field('amount')}
        label="Amount"
        placeholder="0.00"
        maxLength={10}
        keyboardType="decimal-pad"
      />
      <Button label="SAVE" labelStyle={styles.save} onPress={onSave} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, padding: 20, backgroundColor: Colors.white },
  picture: { width: 120, height: 120, alignSelf: 'center' },
  title: { ...Medium.title, textAlign: 'center', color: Colors.text12 },
  save: { color: Colors.black },
});
