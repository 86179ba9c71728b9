import { StyleSheet } from 'react-native';

import { Colors } from '../Colors';
import { codeField } from './codeField';
import { FloatingInput, type TextFieldProps } from './FloatingInput';

interface AnimatedInputOTPProps extends TextFieldProps {
  /** A code was just sent: the field says so, whatever was wrong before. */
  codelbl?: boolean;
  /** the code that was refused; the empty text means that none was typed */
  errMsg?: string;
  /** says that a code was refused, in the words of the screen */
  errorlbl?: string;
}

/** Takes a one-time code. */
export function AnimatedInputOTP({ codelbl, error, errMsg, errorlbl, ...props }: AnimatedInputOTPProps) {
  const refusal = errMsg === '' ? 'This field is required!' : errorlbl;
  return (
    <FloatingInput
      {...props}
      {...codeField}
      focusBackground={Colors.colorPrimary2}
      notice={codelbl && 'Code sent!'}
      error={error && refusal}
      error2={error}
      messageStyle={styles.message}
    />
  );
}

const styles = StyleSheet.create({
  message: { textAlign: 'center' },
});
