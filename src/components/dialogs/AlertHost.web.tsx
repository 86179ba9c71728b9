import { useId, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { alerts, answerAlert, shownAlert } from '../../platform/alert';
import { DialogButton } from './DialogButton';
import { DialogButtons } from './DialogButtons';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';

/** Browsers have no alert with named buttons: here it is one of the app's own dialogs. */
export function AlertHost() {
  const alert = useSyncExternalStore(alerts.watch, shownAlert, shownAlert);
  const messageId = useId();
  if (!alert) return null;
  const { title, message, buttons, cancelable } = alert;
  // A few sentences are centred as in any dialog.
  const isList = message.split('\n').length > 3;
  return (
    <DialogCard
      // With a key of its own, no alert takes over the buttons of the last: they may still be under a finger.
      key={title + message}
      visible
      title={title}
      label={title || message.replace(/\n.*/s, '')}
      describedBy={messageId}
      onBack={() => {
        if (cancelable) answerAlert();
      }}
      foot={
        <DialogButtons>
          {buttons.map((button) => (
            <DialogButton key={button.text} label={button.text} onPress={() => answerAlert(button)} />
          ))}
        </DialogButtons>
      }
    >
      <DialogText id={messageId} style={isList && styles.lines}>
        {message}
      </DialogText>
    </DialogCard>
  );
}

const styles = StyleSheet.create({ lines: { alignSelf: 'stretch', textAlign: 'left' } });
