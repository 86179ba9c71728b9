import { useEffect, useSyncExternalStore } from 'react';
import { Alert, AppState, Platform } from 'react-native';

import { moment } from '../../navigation/useIsReadable';
import { alerts, answerAlert, shownAlert, type AlertButton, type AlertRequest } from '../../platform/alert';
import { doubleTapTime, noteAlert } from '../../platform/strayTap';
import { useForeground } from '../../platform/useForeground';

let answered = -doubleTapTime;
/** the one that the phone shows, and since when */
let open: { alert: AlertRequest; since: number } | undefined;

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
  // Android drops an alert that comes just as the app makes way for another. One that is there is only drawn anew.
  useForeground(() => {
    if (alert) show(alert);
  });
  // With the app's view, an iPhone gives back the alert that lay over it.
  useEffect(
    () => () => {
      open = undefined;
    },
    [],
  );
  return null;
}

function show(alert: AlertRequest, since = performance.now()) {
  // Behind another app, an iPhone would never show it; and it would lay it over one that still has to be closed.
  if (AppState.currentState === 'background' || (open && Platform.OS === 'ios')) return;
  open = { alert, since };
  Alert.alert(
    alert.title,
    alert.message,
    alert.buttons.map((button) => ({ text: button.text, onPress: () => answer(alert, button) })),
    // What Back may close here, a stray tap beside it closes, too, and nobody has read it.
    { cancelable: false },
  );
}

function answer(alert: AlertRequest, button: AlertButton) {
  if (alert !== open?.alert) return;
  const { since } = open;
  open = undefined;
  answered = performance.now();
  noteAlert();
  const next = shownAlert();
  const isRead = !alert.isOwn || answered - since >= moment;
  if (next === alert && isRead) answerAlert(button);
  // The phone has closed it all the same: what nobody can have read comes back, or what has taken its place.
  else if (next) show(next, next === alert ? since : answered);
}
