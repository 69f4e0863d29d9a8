/**
 * What the member has opened outside the app tells how it ended when the phone reports the return, or a moment later. A
 * restart in between would lose it.
 */
const SETTLES_AFTER_MS = 5_000;

const holds = new Set<object>();
let lastEnd = Number.NEGATIVE_INFINITY;

/** No update restarts the app until the answer is called. The end of one hold does not end another. */
export function keepRunning(): () => void {
  const hold = {};
  holds.add(hold);
  return () => {
    if (holds.delete(hold)) lastEnd = Date.now();
  };
}

/** For pages and sheets outside the app, while they are open. */
export async function keepRunningDuring<Result>(open: () => Promise<Result>): Promise<Result> {
  const end = keepRunning();
  try {
    return await open();
  } finally {
    end();
  }
}

export const isKeptRunning = (now: number) => holds.size > 0 || now - lastEnd < SETTLES_AFTER_MS;
