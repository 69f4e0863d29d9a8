import { reachability } from '@/platform/reachability';
import { system } from '@/platform/system';
import { ofSession } from './sessionState';

type Ask = () => unknown;

/** What has not come. Nobody asks for it in the next member's session. */
const missing = ofSession(() => new Set<Ask>());

function askNow(): void {
  const due = [...missing()];
  missing().clear();
  for (const ask of due) ask();
}

export const FIRST_PAUSE_MS = 10_000;
const LONGEST_PAUSE_MS = 5 * 60_000;

let pause = FIRST_PAUSE_MS;
let roundEndedAt = 0;
let nextRound: ReturnType<typeof setTimeout> | undefined;

/**
 * A good answer tells that the line is back, which phones that never lost it do not say. What is missing is asked for then,
 * with a pause that grows as long as something goes on failing.
 */
export function noteAnswer(): void {
  if (nextRound) return;
  if (missing().size === 0) {
    if (Date.now() - roundEndedAt > pause) pause = FIRST_PAUSE_MS;
    return;
  }
  nextRound = setTimeout(() => {
    nextRound = undefined;
    // Whoever comes back to the app asks by that.
    if (!system.isActive()) return;
    pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    roundEndedAt = Date.now();
    askNow();
  }, pause);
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
 * For what could not be loaded: asks for it once more when the line is back, or the app comes to the front. Whoever
 * fails again calls it again; the same function waits only once. The answer takes the wish back.
 */
export function askAgainLater(ask: Ask): () => void {
  const own = missing();
  own.add(ask);
  watch();
  return () => {
    own.delete(ask);
  };
}
