import { Image, StyleSheet, Text, View } from 'react-native';

import type { RequestError } from '../../../api/RequestError';
import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { ImgResource, type PictureKey } from '../../../components/ImgResource';
import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { useOtp } from '../../../components/useOtp';
import { KeyboardAwareScrollView } from '../../../platform/keyboard';
import { isFilled } from '../../../store/reducers';
import { unlessRefused } from '../../../store/reportError';
import { useFailure } from '../../../store/useFailure';
import { useReply } from '../../../store/useReply';
import { useActions } from '../requests';

export interface CodeFormProps {
  /** the address or number that the code goes to */
  identity: { label: string; value: string; icon?: PictureKey; hasLogo?: 'mobile' };
  isSending: boolean;
  /** names the newest code, once one was sent */
  sent: { id?: string };
  isChecking: boolean;
  hasPassed: boolean;
  refusal: RequestError;
  onSend: () => void;
  onCheck: (code: { id?: string; inputCode: string }) => void;
  onPassed: () => void;
}

/** Asks for a code, and has it checked. */
export function CodeForm({
  identity,
  isSending,
  sent,
  isChecking,
  hasPassed,
  refusal,
  onSend,
  onCheck,
  onPassed,
}: CodeFormProps) {
  const { resetErrorMsgs } = useActions();
  const { counter, ...otp } = useOtp({
    startsOnReply: true,
    resend: onSend,
    validate: (inputCode) => onCheck({ id: sent.id, inputCode }),
  });
  useReply({ isLoad: isSending, data: sent }, otp.onSent);
  useReply({ isLoad: isChecking, data: hasPassed ? { hasPassed } : {} }, onPassed);
  useFailure(unlessRefused(refusal), resetErrorMsgs);

  const sendLabel = isFilled(sent) ? 'Resend OTP' : 'Send OTP';
  return (
    <KeyboardAwareScrollView
      bottomOffset={24}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <Text role="heading" style={styles.title}>
        {'Welcome! Activate\nyour account'}
      </Text>
      <Text style={styles.note}>{'Activate using your mobile number\nor email address.'}</Text>
      <AnimatedInputAccSetting {...identity} disabled />
      <View style={styles.row}>
        <AnimatedInputAccSetting
          label="code"
          keyboardType="numeric"
          value={otp.value}
          onChangeText={otp.onChangetext}
          error={otp.codeError ?? refusal.message}
          style={styles.code}
        />
        <Button
          label={counter > 0 ? `Resend (${counter})` : sendLabel}
          disabled={counter > 0 || isChecking}
          isLoad={isSending}
          color={Colors.white}
          style={[styles.send, counter > 0 && styles.waiting]}
          labelStyle={[styles.sendLabel, counter > 0 && styles.waitingLabel]}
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
  page: { flexGrow: 1, paddingHorizontal: 20 },
  title: { fontFamily: 'Poppins-Bold', fontSize: 28, lineHeight: 40, color: Colors.black },
  note: {
    marginTop: 8,
    marginBottom: 16,
    fontFamily: 'Poppins',
    fontSize: 15,
    lineHeight: 23,
    color: Colors.text9,
  },
  row: { flexDirection: 'row', gap: 10 },
  code: { flex: 1 },
  send: { width: '38%', marginTop: 15 },
  sendLabel: { fontSize: 15 },
  waiting: { backgroundColor: Colors.border4 },
  waitingLabel: { color: Colors.black },
  verify: { marginTop: 24 },
  picture: { width: 'auto', aspectRatio: 2.6, marginTop: 'auto', marginHorizontal: -20 },
});
