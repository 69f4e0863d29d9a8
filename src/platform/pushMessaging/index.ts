import { onOutside } from '../standIns/outside';
import { storage } from '../standIns/storage';
import type { PushMessaging } from './types';

const area = storage('push');

export const pushMessaging: PushMessaging = {
  async getToken() {
    const known = area.get('token');
    if (known) return known;
    const token = `browser-${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
    area.set('token', token);
    return token;
  },
  async deleteToken() {
    area.remove('token');
  },
  /** The token of a browser lasts. */
  onTokenRefresh: () => () => {},
  onForegroundMessage: (handler) =>
    onOutside('push', ({ message, opened }) => {
      if (!opened) handler(message);
    }),
  onOpenedFromBackground(handler) {
    onOutside('push', ({ message, opened }) => {
      if (opened) handler(message);
    });
  },
  /** A page that nobody looks at still runs, so its messages arrive as in the foreground. */
  setBackgroundHandler() {},
};
