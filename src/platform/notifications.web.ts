/** Raises a browser notification, if the member allows any. */
export async function notify(title: string, body: string) {
  if (!('Notification' in window)) return;
  if ((await Notification.requestPermission()) === 'granted') new Notification(title, { body });
}
