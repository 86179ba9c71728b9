import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Colors } from '../Colors';
import { DialogButton } from './DialogButton';
import { DialogCard } from './DialogCard';

export interface CancelConfirmationProps {
  visible?: boolean;
  /** "Close", or in a question "Yes" */
  onClose: () => void;
  /** Makes the card a question: this is "No", and Back. */
  onReturn?: () => void;
  /** the icon in the corner; without it there is none */
  onHide?: () => void;
  title?: string;
  message?: string;
  /** in place of the message */
  children?: ReactNode;
  centerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  closeBtnStyle?: StyleProp<ViewStyle>;
  closeLabelStyle?: StyleProp<TextStyle>;
}

/** A notice, or a question whose "Yes" does what it asks about. */
export function CancelConfirmation({
  visible,
  onClose,
  onReturn,
  onHide,
  title,
  message,
  children,
  centerStyle,
  titleStyle,
  closeBtnStyle,
  closeLabelStyle,
}: CancelConfirmationProps) {
  return (
    <DialogCard
      visible={visible}
      title={title || 'Information'}
      titleStyle={titleStyle}
      centerStyle={centerStyle}
      onBack={onReturn ?? onClose}
      onDismiss={onHide}
    >
      {children || (
        <Text style={styles.message}>
          {message || 'We have sent you an email regarding your password reset.'}
        </Text>
      )}
      {onReturn ? (
        <View style={styles.answers}>
          <DialogButton label="Yes" onPress={onClose} />
          <DialogButton label="No" onPress={onReturn} />
        </View>
      ) : (
        <DialogButton label="Close" style={closeBtnStyle} labelStyle={closeLabelStyle} onPress={onClose} />
      )}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  message: {
    marginVertical: 30,
    fontFamily: 'Poppins',
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.text11,
  },
  answers: { flexDirection: 'row', gap: 10 },
});
