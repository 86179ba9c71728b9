import { Watched } from '../Watched';

export interface AlertButton {
  text: string;
  /** It leads to where the member can look, which is best before any other answer. */
  isBest?: boolean;
  onPress?: () => void;
}

export interface AlertRequest {
  title: string;
  message: string;
  buttons: AlertButton[];
  /** false: not even Back closes it. A tap beside it never does, since that was meant for the screen beneath. */
  cancelable: boolean;
  /** It is none of the others', however alike they are, and ends with its member's session. */
  isOwn?: boolean;
}

class Alerts extends Watched {
  waiting: readonly AlertRequest[] = [];

  change(waiting: readonly AlertRequest[]) {
    this.waiting = waiting;
    this.changed();
  }
}

export const alerts = new Alerts();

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
  const { waiting } = alerts;
  const isWaiting = waiting.some((alert) => alert.title === title && alert.message === message);
  if (!isWaiting) alerts.change([...waiting, { title, message, buttons, cancelable }]);
}

/** Says what its member must have read: only a button closes it, once it could be read. */
export function holdAlert(title: string, message: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  raiseAlert(title, message, buttons);
}

/** The same of what may be over before it is answered. The returned function takes it away then. */
export function raiseAlert(title: string, message: string, buttons: AlertButton[]) {
  const alert = { title, message, buttons, cancelable: false, isOwn: true };
  alerts.change([...alerts.waiting, alert]);
  return () => alerts.change(alerts.waiting.filter((waiting) => waiting !== alert));
}

/** Takes away what nobody else may read or answer. */
export const dropHeldAlerts = () => alerts.change(alerts.waiting.filter(({ isOwn }) => !isOwn));

/** Closes the shown alert, then does what its pressed button says. */
export function answerAlert(button?: AlertButton) {
  alerts.change(alerts.waiting.slice(1));
  button?.onPress?.();
}

export const shownAlert = (): AlertRequest | undefined => alerts.waiting[0];
