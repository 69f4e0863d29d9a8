import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { LocalNotifications } from './types';

/** The push service brings these; the app shows a notification of its own in their place. */
function isPush({ request }: Notifications.Notification): boolean {
  return !!request.trigger && 'type' in request.trigger && request.trigger.type === 'push';
}

/** The tap that started the app may be told both when asked for and by an event. */
let lastPressed: string | undefined;

let presenting = false;

/** Without a handler the phone keeps silent while the app is in front. */
function present() {
  if (presenting) return;
  presenting = true;
  Notifications.setNotificationHandler({
    handleNotification: async (notification) => {
      const isOurs = !isPush(notification);
      return {
        shouldShowBanner: isOurs,
        shouldShowList: isOurs,
        shouldPlaySound: isOurs,
        shouldSetBadge: false,
      };
    },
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
  onPress(handler) {
    // Pushes come from now on, and the phone would show them beside ours.
    present();
    const report = (response: Notifications.NotificationResponse | null) => {
      if (!response) return;
      Notifications.clearLastNotificationResponse();
      const { notification } = response;
      const { identifier, content } = notification.request;
      // The push service reports the taps on its own notifications itself.
      if (isPush(notification) || identifier === lastPressed) return;
      lastPressed = identifier;
      handler(textFields(content.data));
    };
    report(Notifications.getLastNotificationResponse());
    const subscription = Notifications.addNotificationResponseReceivedListener(report);
    return () => subscription.remove();
  },
  dismissAll: () => Notifications.dismissAllNotificationsAsync(),
  async setBadge(count) {
    // Android's icons count by themselves, and there a badge of 0 takes all notifications from the phone's list.
    if (Platform.OS === 'ios') await Notifications.setBadgeCountAsync(count);
  },
};
