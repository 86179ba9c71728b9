import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '../Button';
import { CancelButton } from '../CancelButton';
import { Colors } from '../Colors';
import { AnimatedInputOTP } from '../inputs/AnimatedInputOTP';
import { DialogCard } from './DialogCard';

export interface CodeDialogProps {
  visible?: boolean;
  title: string;
  message: ReactNode;
  /** the typed code */
  value: string;
  onChangetext: (code: string) => void;
  /** what is wrong with the typed code, told under its field */
  codeError?: string;
  /** says under the field that a code was just sent */
  isSent?: boolean;

  /** seconds until a new code may be asked for */
  counter: number;
  resend: () => void;
  isResending?: boolean;

  submitLabel?: string;
  onSubmit: () => void;
  isSubmitting?: boolean;

  /** Back, and the icon in the corner or "Cancel" */
  onClose: () => void;
  /** "Cancel" under the buttons, in place of the icon in the corner */
  hasCancel?: boolean;
  /** told under the card */
  error?: string;
  /** in place of the message, the code field and the resend button */
  children?: ReactNode;
  centerStyle?: StyleProp<ViewStyle>;
}

/** Asks for a one-time code that was sent. The caller owns the code, the countdown and the requests. */
export function CodeDialog({
  visible,
  title,
  message,
  value,
  onChangetext,
  codeError,
  isSent,
  counter,
  resend,
  isResending,
  submitLabel = 'Submit Code',
  onSubmit,
  isSubmitting,
  onClose,
  hasCancel,
  error,
  children,
  centerStyle,
}: CodeDialogProps) {
  const isWaiting = counter > 0;
  return (
    <DialogCard
      visible={visible}
      title={title}
      titleStyle={styles.title}
      centerStyle={centerStyle}
      onBack={onClose}
      onDismiss={hasCancel ? undefined : onClose}
      foot={
        error && (
          <Text role="alert" style={styles.error}>
            {error}
          </Text>
        )
      }
    >
      {children || (
        <>
          <Text style={styles.message}>{message}</Text>
          <View style={styles.row}>
            <View style={styles.code}>
              <AnimatedInputOTP
                icon="hashtag"
                label="Code"
                value={value}
                onChangeText={onChangetext}
                codelbl={isSent}
                error={codeError}
                errorlbl={codeError}
              />
            </View>
            <Button
              label={isWaiting ? `Resend OTP (${counter}s)` : 'Resend OTP'}
              disabled={isWaiting}
              isLoad={isResending}
              color={Colors.white}
              style={[styles.resend, isWaiting && styles.waiting]}
              labelStyle={[styles.resendLabel, isWaiting && styles.waitingLabel]}
              onPress={resend}
            />
          </View>
        </>
      )}
      <Button
        label={submitLabel}
        isLoad={isSubmitting}
        color={Colors.white}
        style={styles.submit}
        onPress={onSubmit}
      />
      {hasCancel && <CancelButton onPress={onClose} />}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.colorPrimary },
  message: {
    marginTop: 20,
    marginBottom: 10,
    fontFamily: 'Poppins',
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.text11,
  },
  row: { flexDirection: 'row', alignSelf: 'stretch', marginBottom: 24 },
  code: { width: '60%', paddingRight: 10 },
  resend: { flex: 1, marginTop: 15, paddingHorizontal: 6, backgroundColor: Colors.colorPrimary },
  resendLabel: {
    fontFamily: 'Poppins',
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.white,
  },
  waiting: { backgroundColor: Colors.border4 },
  waitingLabel: { color: Colors.black },
  submit: { width: 150, height: 46 },
  error: {
    maxWidth: '90%',
    marginTop: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    fontFamily: 'Poppins',
    fontSize: 13,
    textAlign: 'center',
    color: Colors.red,
    backgroundColor: Colors.white,
  },
});
