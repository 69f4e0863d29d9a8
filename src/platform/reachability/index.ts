import { standIns } from '../standIns';
import { onSettingsChange } from '../standIns/settings';
import { hasPage } from '../standIns/storage';
import type { Reachability } from './types';

function state() {
  const connected = standIns.get('online') ?? (hasPage ? navigator.onLine : true);
  return { connected, network: connected ? 'wifi' : 'none' };
}

export const reachability: Reachability = {
  subscribe(handler) {
    // Several sources may report the same change, so the handler hears only when `connected`
    // differs from the last report. The first state is told at once.
    let last = state().connected;
    const report = () => {
      const now = state();
      if (now.connected === last) return;
      last = now.connected;
      handler(now);
    };
    handler(state());
    const stop = onSettingsChange(report);
    if (!hasPage) return stop;
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    return () => {
      stop();
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
  fetch: async () => state(),
};
