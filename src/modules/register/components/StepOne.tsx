import { StyleSheet, View } from 'react-native';

import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { FormFields } from '../../../components/inputs/FormFields';
import type { FreeAccount } from '../../../flows/registration/freeAccount';
import type { Field } from '../../../forms/Form';
import { personFields } from './fields';

interface StepOneProps {
  field: <Name extends keyof FreeAccount>(name: Name) => Field<FreeAccount[Name]>;
}

/** Asks for the name and the address. */
export function StepOne({ field }: StepOneProps) {
  const name = { autoCapitalize: 'words', style: styles.half } as const;
  return (
    <>
      <View style={styles.row}>
        <AnimatedInputAccSetting {...field('firstName')} {...name} label="Name" />
        <AnimatedInputAccSetting {...field('middleName')} {...name} label="Middle Name" />
      </View>
      <FormFields fields={personFields} field={field} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
