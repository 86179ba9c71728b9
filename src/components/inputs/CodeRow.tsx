import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Focusable } from '../../forms/sight';
import { textScale } from '../../platform/textScale';
import { Button } from '../Button';
import { Colors } from '../Colors';
import { AnimatedInputOTP } from './AnimatedInputOTP';
import { FIELD_HEIGHT } from './FloatingField';

export interface CodeRowProps {
  /** the code's field */
  ref?: Ref<Focusable>;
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
  resendLabel?: string;
  isResending?: boolean;
}

/** Takes a one-time code, and asks for another one. */
export function CodeRow({
  ref,
  value,
  onChangetext,
  codeError,
  isSent,
  counter,
  resend,
  resendLabel = 'Resend OTP',
  isResending,
}: CodeRowProps) {
  const isWaiting = counter > 0;
  return (
    <View style={styles.row}>
      <View style={styles.code}>
        <AnimatedInputOTP
          ref={ref}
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
        label={isWaiting ? `${resendLabel} (${counter}s)` : resendLabel}
        disabled={isWaiting}
        isPale
        isLoad={isResending}
        color={Colors.white}
        style={styles.resend}
        labelStyle={styles.label}
        onPress={resend}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Where both don't fit side by side, one stands below the other.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    columnGap: 10,
    alignSelf: 'stretch',
  },
  code: { flexGrow: 3, flexBasis: 75 + 45 * textScale },
  resend: {
    flexGrow: 2,
    flexBasis: 40 + 50 * textScale,
    height: FIELD_HEIGHT,
    marginTop: 8,
    paddingHorizontal: 6,
    backgroundColor: Colors.colorPrimary,
  },
  label: { fontFamily: 'Poppins', fontSize: 15, lineHeight: 22, textAlign: 'center', color: Colors.white },
});
