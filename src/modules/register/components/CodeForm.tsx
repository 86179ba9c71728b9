import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { ImgResource, type PictureKey } from '../../../components/ImgResource';
import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { codeField } from '../../../components/inputs/codeField';
import { Bold, Regular } from '../../../components/letters';
import type { useOtp } from '../../../components/useOtp';
import { KeyboardAwareScrollView } from '../../../platform/keyboard';

export interface CodeFormProps {
  /** the address or number that the code goes to */
  identity: { label: string; value: string; icon?: PictureKey; hasLogo?: 'mobile' };
  /** what helps where that is wrong */
  hint?: string;
  otp: ReturnType<typeof useOtp>;
  sendLabel: string;
  isSending: boolean;
  isChecking: boolean;
  /** what the server says of the typed code */
  refusal?: string;
}

/** Asks for a code, and has it checked. */
export function CodeForm({ identity, hint, otp, sendLabel, isSending, isChecking, refusal }: CodeFormProps) {
  const { counter } = otp;
  return (
    <KeyboardAwareScrollView
      bottomOffset={24}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <Heading style={styles.title}>{'Welcome! Activate\nyour account'}</Heading>
      <Text style={styles.note}>{'Activate using your mobile number\nor email address.'}</Text>
      <AnimatedInputAccSetting {...identity} disabled />
      {hint && <Text style={styles.hint}>{hint}</Text>}
      <View style={styles.row}>
        <AnimatedInputAccSetting
          label="code"
          icon="hashtag"
          keyboardType="numeric"
          {...codeField}
          value={otp.value}
          onChangeText={otp.onChangetext}
          error={otp.codeError ?? refusal}
          style={styles.code}
        />
        <Button
          label={counter > 0 ? `Resend (${counter})` : sendLabel}
          disabled={counter > 0 || isChecking}
          isPale
          isLoad={isSending}
          style={styles.send}
          labelStyle={styles.sendLabel}
          onPress={otp.resend}
        />
      </View>
      <Button
        label="Verify"
        disabled={isSending}
        isLoad={isChecking}
        color={Colors.white}
        style={styles.verify}
        onPress={otp.onSubmit}
      />
      <Image source={ImgResource.get('bg_login')} style={styles.picture} resizeMode="cover" />
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 16, paddingHorizontal: 20 },
  title: { ...Bold.welcome, lineHeight: 40, color: Colors.black },
  note: {
    marginTop: 8,
    marginBottom: 16,
    fontFamily: 'Poppins',
    fontSize: 15,
    lineHeight: 23,
    color: Colors.text9,
  },
  hint: { marginBottom: 8, ...Regular.note, color: Colors.text9 },
  row: { flexDirection: 'row', gap: 10 },
  code: { flex: 1 },
  send: { width: '38%', marginTop: 8 },
  sendLabel: { fontSize: 15 },
  verify: { marginTop: 24 },
  picture: { width: 'auto', aspectRatio: 2.6, marginTop: 'auto', marginHorizontal: -20 },
});
