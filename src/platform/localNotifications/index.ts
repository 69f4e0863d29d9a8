import { showBanner } from '../standIns/banner';
import { record } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { LocalNotifications } from './types';

const pressHandlers = new Set<(data?: Record<string, string>) => void>();

export const localNotifications: LocalNotifications = {
  ensureChannel: async (id) => id,
  async display(notification) {
    record('localNotifications', 'display', notification);
    const { title, body, picture, data } = notification;
    const press = () => {
      for (const handler of [...pressHandlers]) handler(data);
    };
    if (hasPage) showBanner({ title, body, picture }, press);
  },
  onForegroundPress(handler) {
    pressHandlers.add(handler);
    return () => {
      pressHandlers.delete(handler);
    };
  },
  async setBadge(count) {
    record('localNotifications', 'setBadge', count);
    if (hasPage && 'setAppBadge' in navigator) await navigator.setAppBadge(count);
  },
};
