/** Lets the first call through and drops those of the next `window` milliseconds. None comes later. */
export function createThrottle(window: number) {
  let openAgainAt = Number.NEGATIVE_INFINITY;
  return (call: () => void) => {
    // Unlike the clock of the day, this one never runs backwards.
    const now = performance.now();
    if (now < openAgainAt) return;
    openAgainAt = now + window;
    call();
  };
}
