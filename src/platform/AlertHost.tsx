import { useEffect, useSyncExternalStore } from 'react';
import { Alert } from 'react-native';

import { answerAlert, onAlertChange, shownAlert } from './alert';

/** Hands the waiting alerts to the phone's own dialog, one after the other. */
export function AlertHost() {
  const alert = useSyncExternalStore(onAlertChange, shownAlert);
  useEffect(() => {
    if (!alert) return;
    const buttons = alert.buttons.map((button) => ({
      text: button.text,
      onPress: () => answerAlert(button),
    }));
    Alert.alert(alert.title, alert.message, buttons, {
      cancelable: alert.cancelable,
      onDismiss: () => answerAlert(),
    });
  }, [alert]);
  return null;
}
