import { useEffect, useSyncExternalStore } from 'react';
import { Alert, AppState, Platform } from 'react-native';

import { alerts, answerAlert, shownAlert, type AlertButton, type AlertRequest } from '../../platform/alert';
import { doubleTapTime, noteAlert } from '../../platform/strayTap';
import { useForeground } from '../../platform/useForeground';

let answered = -doubleTapTime;
let shown: AlertRequest | undefined;

/**
 * Hands the waiting alerts to the phone's own dialog, one after the other. Between two, the second tap of a double
 * tap has time to pass.
 */
export function AlertHost() {
  const alert = useSyncExternalStore(alerts.watch, shownAlert);
  useEffect(() => {
    if (!alert) return;
    const timer = setTimeout(() => show(alert), answered + doubleTapTime - performance.now());
    return () => clearTimeout(timer);
  }, [alert]);
  useForeground(() => {
    if (alert) show(alert);
  });
  return null;
}

function show(alert: AlertRequest) {
  // Behind another app, an iPhone would never show it.
  if (AppState.currentState === 'background') return;
  // Android drops an alert that comes just as the app makes way for another. One that is there is only drawn anew.
  if (alert === shown && Platform.OS !== 'android') return;
  shown = alert;
  Alert.alert(
    alert.title,
    alert.message,
    alert.buttons.map((button) => ({ text: button.text, onPress: () => answer(alert, button) })),
    // What Back may close here, a stray tap beside it closes, too, and nobody has read it.
    { cancelable: false },
  );
}

function answer(alert: AlertRequest, button: AlertButton) {
  if (alert !== shownAlert()) return;
  answered = performance.now();
  noteAlert();
  answerAlert(button);
}
