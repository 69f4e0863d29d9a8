/*
 * Shows notifications as banners in the page and passes taps on them to the registered handlers.
 * Each banner gets a press callback that holds its own data, and every handler registered at the
 * time of the tap receives it. Without a page, display only records the call.
 */
import { dismissBanners, showBanner } from '../standIns/banner';
import { record } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { LocalNotifications } from './types';

type Data = Record<string, string>;

const pressHandlers = new Set<(data?: Data) => void>();
/** Like a phone, it keeps the last tap until somebody listens. */
let untold: { data?: Data } | undefined;

export const localNotifications: LocalNotifications = {
  ensureChannel: async (id) => id,
  async display(notification) {
    record('localNotifications', 'display', notification);
    const { title, body, picture, data } = notification;
    const press = () => {
      // Only one tap is kept: a later one replaces it.
      if (pressHandlers.size === 0) untold = { data };
      // Looping over a copy keeps handlers that are added or removed during the loop from changing
      // it.
      for (const handler of [...pressHandlers]) handler(data);
    };
    if (hasPage) showBanner({ title, body, picture }, press);
  },
  onPress(handler) {
    pressHandlers.add(handler);
    if (untold) handler(untold.data);
    // Cleared so that the next handler is not told the same tap.
    untold = undefined;
    return () => {
      pressHandlers.delete(handler);
    };
  },
  async dismissAll() {
    record('localNotifications', 'dismissAll');
    if (hasPage) dismissBanners();
  },
  async setBadge(count) {
    record('localNotifications', 'setBadge', count);
    if (hasPage && 'setAppBadge' in navigator) await navigator.setAppBadge(count);
  },
};
