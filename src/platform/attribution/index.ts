import { onOutside } from '../standIns/outside';
import { record } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { Attribution } from './types';

let launchLink: string | null = null;

/** Answers the link once: after an error the app listens anew, and has been there. */
function takeLaunchParams(): Record<string, unknown> | undefined {
  const link = launchLink;
  launchLink = null;
  return link ? JSON.parse(link) : undefined;
}

export const attribution: Attribution = {
  /** The sandbox starts the app with the link's parameters in the page's own address, which the first screen replaces. */
  prepare() {
    if (!hasPage) return;
    const address = new URL(window.location.href);
    launchLink = address.searchParams.get('link');
    if (!launchLink) return;
    // Else every reload would open the link again.
    address.searchParams.delete('link');
    window.history.replaceState(window.history.state, '', address);
  },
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
