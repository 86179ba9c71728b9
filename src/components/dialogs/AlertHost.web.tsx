import { useId, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { HeldTaps } from '../../navigation/HeldTaps';
import { useIsReadable } from '../../navigation/useIsReadable';
import { alerts, answerAlert, shownAlert, type AlertRequest } from '../../platform/alert';
import { DialogButton } from './DialogButton';
import { DialogButtons } from './DialogButtons';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';

/** Browsers have no alert with named buttons: here it is one of the app's own dialogs. */
export function AlertHost() {
  const alert = useSyncExternalStore(alerts.watch, shownAlert, shownAlert);
  // With a key of its own, no alert takes over the buttons of the last: they may still be under a finger.
  return alert && <AlertDialog key={alert.title + alert.message} {...alert} />;
}

function AlertDialog({ title, message, buttons, cancelable, isOwn }: AlertRequest) {
  const messageId = useId();
  const isReadable = useIsReadable(true);
  // A few sentences are centred as in any dialog.
  const isList = message.split('\n').length > 3;
  const answers = (
    <DialogButtons>
      {buttons.map((button) => (
        <DialogButton
          key={button.text}
          label={button.text}
          isPale={!button.isBest}
          onPress={() => answerAlert(button)}
        />
      ))}
    </DialogButtons>
  );
  return (
    <DialogCard
      visible
      title={title}
      label={title || message.replace(/\n.*/s, '')}
      describedBy={messageId}
      onBack={() => {
        if (cancelable) answerAlert();
      }}
      foot={isOwn ? <HeldTaps isHeld={!isReadable}>{answers}</HeldTaps> : answers}
    >
      <DialogText id={messageId} style={isList && styles.lines}>
        {message}
      </DialogText>
    </DialogCard>
  );
}

const styles = StyleSheet.create({ lines: { alignSelf: 'stretch', textAlign: 'left' } });
