const LONGEST_WAIT_MS = 1000;

/** Runs the work once nothing more urgent is left to draw, and answers how to call it off. */
export function whenIdle(work: () => void): () => void {
  // Safari tells nobody when it is idle.
  if (typeof requestIdleCallback === 'undefined') {
    const soon = setTimeout(work, 0);
    return () => clearTimeout(soon);
  }
  const waiting = requestIdleCallback(work, { timeout: LONGEST_WAIT_MS });
  return () => cancelIdleCallback(waiting);
}
