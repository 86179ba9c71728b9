import { useRef, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { Focusable } from '../../forms/sight';
import { useIsSending } from '../../store/deeds';
import { Button } from '../Button';
import { CancelButton } from '../CancelButton';
import { Colors } from '../Colors';
import { CodeRow, type CodeRowProps } from '../inputs/CodeRow';
import { EnterContext } from '../inputs/TextEntry';
import { Regular } from '../letters';
import { LiveText } from '../LiveText';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';

export interface CodeDialogProps extends CodeRowProps {
  visible?: boolean;
  title: string;
  message: ReactNode;

  submitLabel?: string;
  onSubmit: () => void;
  isSubmitting?: boolean;

  /** Back, and the icon in the corner or "Cancel" */
  onClose: () => void;
  /** "Cancel" under the buttons, in place of the icon in the corner */
  hasCancel?: boolean;
  /** Back closes it only while what the code approves is being sent: that goes on, and its end is told later. */
  ignoresBack?: boolean;
  /** told under the card */
  error?: string;
  /** stands right above the button */
  foot?: ReactNode;
  /** in place of the message and the code */
  children?: ReactNode;
  centerStyle?: StyleProp<ViewStyle>;
}

/** Asks for a one-time code that was sent. The caller owns the code, the countdown and the requests. */
export function CodeDialog({
  visible,
  title,
  message,
  submitLabel = 'Submit Code',
  onSubmit,
  isSubmitting,
  onClose,
  hasCancel,
  ignoresBack,
  error,
  foot,
  children,
  centerStyle,
  ...code
}: CodeDialogProps) {
  const isSending = useIsSending();
  const codeField = useRef<Focusable>(null);
  return (
    <DialogCard
      visible={visible}
      onShow={() => codeField.current?.focus()}
      title={title}
      titleStyle={styles.title}
      centerStyle={centerStyle}
      onBack={() => {
        if (!ignoresBack || isSending) onClose();
      }}
      onDismiss={hasCancel ? undefined : onClose}
      note={
        error && (
          <LiveText role="alert" style={styles.error}>
            {error}
          </LiveText>
        )
      }
      foot={
        <>
          {foot}
          <Button label={submitLabel} isLoad={isSubmitting} color={Colors.white} onPress={onSubmit} />
          {hasCancel && <CancelButton onPress={onClose} />}
        </>
      }
    >
      {children || (
        <>
          <DialogText style={styles.message}>{message}</DialogText>
          <EnterContext value={isSubmitting ? undefined : onSubmit}>
            <CodeRow {...code} ref={codeField} />
          </EnterContext>
        </>
      )}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.colorPrimary },
  message: { marginTop: 8, marginBottom: 8 },
  error: {
    maxWidth: '90%',
    marginTop: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    ...Regular.text,
    textAlign: 'center',
    color: Colors.error,
    backgroundColor: Colors.white,
  },
});
