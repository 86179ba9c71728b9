import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { InputField } from '../../../components/InputField';
import { check, required, validators, type Messages } from '../../../validators';
import { useActions } from '../requests';

/** Sets the amount that the member's QR code asks for. */
export default function Customize() {
  const [amount, setAmount] = useState('');
  const [errors, setErrors] = useState<Messages<'amount'>>({});
  const { qrcustomize } = useActions();

  function save() {
    const found = check({ amount: required(amount) });
    setErrors(found);
    if (!found.amount) qrcustomize({ amount });
  }

  return (
    <View style={styles.page}>
      <Image source={ImgResource.get('qr_dashboard')} style={styles.picture} resizeMode="contain" />
      <Text style={styles.title}>Customize your QR code</Text>
      <InputField
        label="Amount"
        placeholder="0.00"
        maxLength={10}
        keyboardType="numeric"
        value={amount}
        onChangeText={validators.setNumberWith2Dec(setAmount)}
        error={errors.amount}
      />
      <Button label="SAVE" labelStyle={styles.save} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, padding: 20, backgroundColor: Colors.white },
  picture: { width: 120, height: 120, alignSelf: 'center' },
  title: { fontFamily: 'Poppins-Medium', fontSize: 16, textAlign: 'center', color: Colors.text12 },
  save: { color: Colors.black },
});
