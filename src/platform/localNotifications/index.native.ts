import * as Notifications from 'expo-notifications';
import type { LocalNotifications } from './types';

let presenting = false;

/** Without a handler the phone keeps silent while the app is in front. */
function present() {
  if (presenting) return;
  presenting = true;
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
}

function textFields(data: Record<string, unknown> = {}): Record<string, string> {
  return Object.fromEntries(
    Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  );
}

export const localNotifications: LocalNotifications = {
  async ensureChannel(id, name) {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.HIGH,
    });
    return id;
  },
  async display({ channelId, title, body, picture, data }) {
    present();
    await Notifications.scheduleNotificationAsync({
      content: {
        title,
        body,
        data,
        // The phone reads local files only; a picture that was not downloaded is left out.
        image: picture?.startsWith('file://') ? picture : undefined,
      },
      trigger: { channelId },
    });
  },
  onForegroundPress(handler) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      const { trigger, content } = notification.request;
      // The push service reports the taps on its own notifications itself.
      if (trigger && 'type' in trigger && trigger.type === 'push') return;
      handler(textFields(content.data));
    });
    return () => subscription.remove();
  },
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
};
