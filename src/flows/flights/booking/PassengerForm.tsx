import { StyleSheet, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { FormFields } from '../../../components/inputs/FormFields';
import { PhotoField } from '../../../components/inputs/PhotoField';
import { SectionHeading } from '../../../components/SectionHeading';
import type { Form } from '../../../forms/Form';
import { useForm } from '../../../forms/useForm';
import { senior, type Kind, type PassengerDetails } from '../passengers';
import { passengerFields, type Asked } from './passengerFields';

interface PassengerFormProps {
  form: Form<PassengerDetails>;
  kind: Kind;
  /** tells apart those of one kind */
  number: number;
  asked: Asked;
}

export function PassengerForm({ form, kind, number, asked }: PassengerFormProps) {
  const { field } = useForm(form);
  return (
    <View style={styles.card}>
      <SectionHeading title={kind.heading + number} />
      <FormFields fields={passengerFields(kind, asked)} field={field} />
      {kind === senior && <PhotoField {...field('seniorFile')} label="Upload Image of Id" />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 20,
    paddingHorizontal: 14,
    paddingBottom: 18,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 16,
  },
});
