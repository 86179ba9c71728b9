import { useState, useSyncExternalStore } from 'react';

import { useIsInFront } from '../navigation/useIsInFront';
import { alerts, shownAlert } from '../platform/alert';

/**
 * Whether a layer can be shown. One that opens by itself under an alert waits for its answer: it would lie over what must
 * be read first.
 */
export function useLayerInFront(isAlert = false) {
  const isInFront = useIsInFront();
  const isAlertShown = Boolean(useSyncExternalStore(alerts.watch, shownAlert, shownAlert));
  const [isWaiting, setIsWaiting] = useState(isAlertShown && !isAlert);
  if (isWaiting && !isAlertShown) setIsWaiting(false);
  return isInFront && !isWaiting;
}
