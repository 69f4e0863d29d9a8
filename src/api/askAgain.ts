import { reachability } from '@/platform/reachability';
import { system } from '@/platform/system';
import { byItself } from './byItself';
import { atSessionEnd, ofSession } from './sessionState';

type Ask = () => unknown;

/** What has not come. Nobody asks for it in the next member's session. */
const missing = ofSession(() => new Set<Ask>());

function askNow(): void {
  const due = [...missing()];
  missing().clear();
  for (const ask of due) byItself(ask);
}

export const FIRST_PAUSE_MS = 10_000;
const LONGEST_PAUSE_MS = 60_000;
const PAUSE_ONCE_BACK_MS = 2000;

let pause = FIRST_PAUSE_MS;
let roundEndedAt = 0;
let nextRound: ReturnType<typeof setTimeout> | undefined;
let isOffline = false;
/** When something failed, with no good answer to anything since. */
let silentSince: number | undefined;
/** When the server came back after a silence, until the next round is planned. */
let backAt = 0;

function dropRound(): void {
  clearTimeout(nextRound);
  nextRound = undefined;
}

/**
 * Phones that never lost the network do not say that the line is good again, and a page that waits for its last answer sends
 * nothing else that could tell. So what is missing is asked for with a pause, which grows as long as something goes on failing. It is
 * short right after a silence: whoever waited for several answers learns only then that one of them was lost in it.
 */
function planRound(): void {
  atSessionEnd(dropRound);
  if (nextRound) return;
  const isJustBack = Date.now() - backAt < FIRST_PAUSE_MS;
  backAt = 0;
  nextRound = setTimeout(
    () => {
      nextRound = undefined;
      // Whoever comes back to the app, or into the network, asks by that.
      if (!system.isActive() || isOffline) return;
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
      roundEndedAt = Date.now();
      askNow();
    },
    isJustBack ? PAUSE_ONCE_BACK_MS : pause,
  );
}

const waitingForServer = new Set<() => void>();

/** Does something when the server answers after a silence. The answer takes it back. */
export function onServerBack(work: () => void): () => void {
  waitingForServer.add(work);
  return () => {
    waitingForServer.delete(work);
  };
}

/** The phone has said so, and no answer has come since. */
export const isKnownOffline = (): boolean => isOffline;

/** A good answer tells that the line is there, whatever the phone has said. */
export function noteAnswer(): void {
  watch();
  isOffline = false;
  const isBack = Date.now() - (silentSince ?? Date.now()) > FIRST_PAUSE_MS && system.isActive();
  silentSince = undefined;
  if (isBack) {
    backAt = Date.now();
    dropRound();
    for (const work of [...waitingForServer]) work();
  }
  // Where other answers come all the while, only some of the server is in trouble.
  if (missing().size > 0) (isBack ? askNow : planRound)();
  else if (!nextRound && Date.now() - roundEndedAt > pause) pause = FIRST_PAUSE_MS;
}

let isWatching = false;

function watch(): void {
  if (isWatching) return;
  isWatching = true;
  // The first report says how things stand, not that the network has come back.
  let isFirst = true;
  reachability.subscribe(({ connected }) => {
    isOffline = connected === false;
    if (connected && !isFirst) askNow();
    isFirst = false;
  });
  system.onAppState((state) => {
    if (state === 'active') askNow();
  });
}

/**
 * For what could not be loaded: asks for it once more after a while, and at once when the network is back or the app comes to
 * the front. Whoever fails again calls it again; the same function waits only once. The answer takes the wish back.
 */
export function askAgainLater(ask: Ask): () => void {
  silentSince ??= Date.now();
  return lookAgainLater(ask);
}

/** The same for what is not there yet, though the line is good. */
export function lookAgainLater(ask: Ask): () => void {
  const own = missing();
  own.add(ask);
  watch();
  planRound();
  return () => {
    own.delete(ask);
    if (missing().size === 0) dropRound();
  };
}
