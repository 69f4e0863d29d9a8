import { hasPage } from '../standIns/storage';
import type { LastResort } from './types';

export const lastResort: LastResort = {
  onUncaughtError(handler) {
    if (!hasPage) return;
    window.addEventListener('error', (event) => handler(event.error ?? event.message, true));
    window.addEventListener('unhandledrejection', (event) => handler(event.reason, false));
  },
  /** A page has no native side that could crash under it. */
  onNativeCrash() {},
};
