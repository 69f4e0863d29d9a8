import { reachability } from '@/platform/reachability';
import { system } from '@/platform/system';
import { currentSession } from './sessionState';

type Ask = () => unknown;

/** What has not come, and in whose session. */
const missing = new Map<Ask, number>();

function askNow(): void {
  const due = [...missing];
  missing.clear();
  for (const [ask, session] of due) if (session === currentSession()) ask();
}

let isWatching = false;

function watch(): void {
  if (isWatching) return;
  isWatching = true;
  // The first report says how things stand, not that the network has come back.
  let isFirst = true;
  reachability.subscribe(({ connected }) => {
    if (connected && !isFirst) askNow();
    isFirst = false;
  });
  system.onAppState((state) => {
    if (state === 'active') askNow();
  });
}

/**
 * For what could not be loaded: asks for it once more when the network returns, or the app comes to the front. Whoever
 * fails again calls it again; the same function waits only once. The answer takes the wish back.
 */
export function askAgainLater(ask: Ask): () => void {
  missing.set(ask, currentSession());
  watch();
  return () => {
    missing.delete(ask);
  };
}
