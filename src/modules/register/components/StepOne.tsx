import { StyleSheet, View } from 'react-native';

import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import type { Field } from '../../../forms/Form';
import type { FreeAccount } from './Register';

export interface FormProps {
  input: (name: keyof FreeAccount) => Field<string>;
}

/** Asks for the name and the address. */
export function StepOne({ input }: FormProps) {
  return (
    <>
      <View style={styles.row}>
        <AnimatedInputAccSetting
          {...input('firstName')}
          label="Name"
          autoCapitalize="words"
          style={styles.half}
        />
        <AnimatedInputAccSetting
          {...input('middleName')}
          label="Middle Name"
          autoCapitalize="words"
          style={styles.half}
        />
      </View>
      <AnimatedInputAccSetting {...input('lastName')} label="Last Name" autoCapitalize="words" />
      <AnimatedInputAccSetting
        {...input('emailAddress')}
        label="Email Address"
        keyboardType="email-address"
      />
      <AnimatedInputAccSetting
        {...input('transPass')}
        label="Transaction Password"
        autoCapitalize="none"
        hasPassword
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
