import { onOutside } from '../standIns/outside';
import { record } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { Attribution } from './types';

/** The sandbox starts the app with the link's parameters in the page's own address. */
function takeLaunchParams(): Record<string, unknown> | undefined {
  if (!hasPage) return undefined;
  const address = new URL(window.location.href);
  const link = address.searchParams.get('link');
  if (!link) return undefined;
  // Else every reload would open the link again.
  address.searchParams.delete('link');
  window.history.replaceState(window.history.state, '', address);
  return JSON.parse(link);
}

export const attribution: Attribution = {
  prepare() {},
  subscribe(handler) {
    const stop = onOutside('link', ({ params, error }) => handler({ params, error }));
    let waiting = true;
    Promise.resolve().then(() => {
      if (!waiting) return;
      try {
        handler({ params: takeLaunchParams() ?? { '+clicked_branch_link': false } });
      } catch (error) {
        handler({ error });
      }
    });
    return () => {
      waiting = false;
      stop();
    };
  },
  setIdentity: (id) => record('attribution', 'setIdentity', id),
  logout: async () => record('attribution', 'logout'),
  createObject: async (id) => ({
    logEvent: async (event, details) => record('attribution', 'logEvent', id, event, details),
    release: () => {},
  }),
};
