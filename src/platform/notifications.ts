import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

const channel = 'default';

Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

/** Raises a local notification, if the member allows any. */
export async function notify(title: string, body: string) {
  const { granted } = await Notifications.requestPermissionsAsync();
  if (!granted) return;
  if (Platform.OS === 'android') {
    await Notifications.setNotificationChannelAsync(channel, {
      name: 'Default Channel',
      importance: Notifications.AndroidImportance.HIGH,
    });
  }
  await Notifications.scheduleNotificationAsync({
    content: { title, body },
    trigger: { channelId: channel },
  });
}
