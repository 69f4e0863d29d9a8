/*
 * Records each call and hands 'inApp' events from outside to the app's own handlers.
 */
import { system } from '@/platform/system';
import { onOutside } from '../standIns/outside';
import { record } from '../standIns/script';
import type { InAppMessaging } from './types';

let stop: (() => void) | undefined;

export const inAppMessaging: InAppMessaging = {
  async initialize(_apiKey, config) {
    record('inAppMessaging', 'initialize');
    // Ends the earlier subscription, or one event would reach the handlers of both configs.
    stop?.();
    stop = onOutside('inApp', ({ action, url }) => {
      if (action) config.customActionHandler(action, {});
      // The system opens a URL only when the app's handler answers false.
      if (url && !config.urlHandler(url, {})) system.openUrl(url);
    });
  },
  setEmail: (email) => record('inAppMessaging', 'setEmail', email),
  track: (event, properties) => record('inAppMessaging', 'track', event, properties),
};
