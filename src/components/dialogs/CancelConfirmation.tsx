import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { shownEnds } from '../../store/shownEnds';
import { DialogButton } from './DialogButton';
import { DialogButtons } from './DialogButtons';
import { DialogCard, type DialogCardProps } from './DialogCard';
import { DialogText } from './DialogText';

type CardProps = Pick<DialogCardProps, 'visible' | 'centerStyle' | 'titleStyle'>;

export interface CancelConfirmationProps extends CardProps {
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
  closeBtnStyle?: StyleProp<ViewStyle>;
  closeLabelStyle?: StyleProp<TextStyle>;
}

/** A notice, or a question whose "Yes" does what it asks about. */
export function CancelConfirmation({
  onClose,
  onReturn,
  onHide,
  title,
  message,
  children,
  closeBtnStyle,
  closeLabelStyle,
  ...card
}: CancelConfirmationProps) {
  /** It may tell what was done: a Back that was meant for the screen beneath doesn't close it unread. */
  function closeRead() {
    if (!shownEnds.isUnread()) onClose();
  }
  return (
    <DialogCard
      {...card}
      title={title || 'Information'}
      onBack={onReturn ?? closeRead}
      onDismiss={onHide}
      foot={
        <DialogButtons>
          {onReturn ? (
            <>
              <DialogButton label="Yes" onPress={onClose} />
              <DialogButton label="No" onPress={onReturn} />
            </>
          ) : (
            <DialogButton
              label="Close"
              style={closeBtnStyle}
              labelStyle={closeLabelStyle}
              onPress={onClose}
            />
          )}
        </DialogButtons>
      }
    >
      {children || (
        <DialogText>{message || 'We have sent you an email regarding your password reset.'}</DialogText>
      )}
    </DialogCard>
  );
}
