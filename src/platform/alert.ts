import { Watched } from '../Watched';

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

/** Says what its member must have read, or asks what nobody else can answer: only a button closes it. */
export function holdAlert(title: string, message: string, buttons: AlertButton[]) {
  alerts.change([...alerts.waiting, { title, message, buttons, cancelable: false, isOwn: true }]);
}

/** Takes away what nobody else may read or answer. */
export const dropHeldAlerts = () => alerts.change(alerts.waiting.filter(({ isOwn }) => !isOwn));

/** Closes the shown alert, then does what its pressed button says. */
export function answerAlert(button?: AlertButton) {
  alerts.change(alerts.waiting.slice(1));
  button?.onPress?.();
}

export const shownAlert = (): AlertRequest | undefined => alerts.waiting[0];
