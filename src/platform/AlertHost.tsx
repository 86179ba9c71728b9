import { useEffect, useSyncExternalStore } from 'react';
import { Alert } from 'react-native';

import { answerAlert, onAlertChange, shownAlert, type AlertButton } from './alert';
import { doubleTapTime, noteAlert } from './strayTap';

let answered = -doubleTapTime;

/**
 * Hands the waiting alerts to the phone's own dialog, one after the other. Between two, the second tap of a double
 * tap has time to pass.
 */
export function AlertHost() {
  const alert = useSyncExternalStore(onAlertChange, shownAlert);
  useEffect(() => {
    if (!alert) return;
    const show = () =>
      Alert.alert(
        alert.title,
        alert.message,
        alert.buttons.map((button) => ({ text: button.text, onPress: () => answer(button) })),
        // What Back may close here, a stray tap beside it closes, too, and nobody has read it.
        { cancelable: false },
      );
    const timer = setTimeout(show, answered + doubleTapTime - performance.now());
    return () => clearTimeout(timer);
  }, [alert]);
  return null;
}

function answer(button: AlertButton) {
  answered = performance.now();
  noteAlert();
  answerAlert(button);
}
