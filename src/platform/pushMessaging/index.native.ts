import {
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
import type { PushMessage, PushMessaging } from './types';

const nothing = () => {};

export const pushMessaging: PushMessaging = {
  getToken: async () => (hasFirebase() ? (await getToken(getMessaging())) || null : null),
  onTokenRefresh: (handler) => (hasFirebase() ? onTokenRefresh(getMessaging(), handler) : nothing),
  onForegroundMessage: (handler) =>
    hasFirebase() ? onMessage(getMessaging(), (message) => handler(message as PushMessage)) : nothing,
  onOpenedFromBackground(handler) {
    if (!hasFirebase()) return;
    onNotificationOpenedApp(getMessaging(), (message) => handler(message as PushMessage));
    // The tap that started the app is told only when asked for.
    getInitialNotification(getMessaging()).then(
      (message) => {
        if (message) handler(message as PushMessage);
      },
      (error) => sessionReplay.log('error', `The tap that started the app is not known: ${error}`),
    );
  },
  setBackgroundHandler(handler) {
    if (!hasFirebase()) return;
    setBackgroundMessageHandler(getMessaging(), (message) => handler(message as PushMessage));
  },
};
