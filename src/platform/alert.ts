export interface AlertButton {
  text: string;
  onPress?: () => void;
}

export interface AlertRequest {
  title: string;
  message: string;
  buttons: AlertButton[];
  /** false: not even Back closes it. A tap beside it never does, since that was meant for the screen beneath. */
  cancelable: boolean;
}

let waiting: readonly AlertRequest[] = [];
const listeners = new Set<() => void>();

/**
 * Says something to the member. Alerts wait for one another, and `AlertHost` shows the first. Requests that
 * fail together say the same, which is shown once.
 */
export function showAlert(
  title: string,
  message: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = true } = {},
) {
  const isWaiting = waiting.some((alert) => alert.title === title && alert.message === message);
  if (!isWaiting) change([...waiting, { title, message, buttons, cancelable }]);
}

/** Closes the shown alert, then does what its pressed button says. */
export function answerAlert(button?: AlertButton) {
  change(waiting.slice(1));
  button?.onPress?.();
}

export function shownAlert(): AlertRequest | undefined {
  return waiting[0];
}

export function onAlertChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function change(next: readonly AlertRequest[]) {
  waiting = next;
  listeners.forEach((listener) => listener());
}
