import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { hasFirebase } from '../services/firebase';
import { sessionReplay } from '../sessionReplay';
import { hasRestarted } from '../updates/restarted';
import type { PushMessage, PushMessaging } from './types';

const nothing = () => {};

export const pushMessaging: PushMessaging = {
  getToken: async () => (hasFirebase() ? (await getToken(getMessaging())) || null : null),
  deleteToken: async () => {
    if (hasFirebase()) await deleteToken(getMessaging());
  },
  onTokenRefresh: (handler) => (hasFirebase() ? onTokenRefresh(getMessaging(), handler) : nothing),
  onForegroundMessage: (handler) =>
    hasFirebase() ? onMessage(getMessaging(), (message) => handler(message as PushMessage)) : nothing,
  onOpenedFromBackground(handler) {
    if (!hasFirebase()) return;
    let lastId: string | undefined;
    const open = (message: Awaited<ReturnType<typeof getInitialNotification>>) => {
      // An iPhone tells the tap that started the app in both ways.
      if (!message || (lastId !== undefined && message.messageId === lastId)) return;
      lastId = message.messageId;
      handler(message as PushMessage);
    };
    onNotificationOpenedApp(getMessaging(), open);
    // The tap that started the app is told when asked for; after an update's restart it is still the old one.
    const first = async () => ((await hasRestarted()) ? null : getInitialNotification(getMessaging()));
    first().then(open, (error) =>
      sessionReplay.log('error', `The tap that started the app is not known: ${error}`),
    );
  },
  setBackgroundHandler(handler) {
    if (!hasFirebase()) return;
    setBackgroundMessageHandler(getMessaging(), async (message) => {
      const { title, body } = message.notification ?? {};
      // An iPhone has shown what brings a text of its own, and hands it over as well when it may wake the app.
      if (!title && !body) await handler(message as PushMessage);
    });
  },
};
