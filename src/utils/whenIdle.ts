const LONGEST_WAIT_MS = 1000;

/** Runs the work once the next frame is drawn and nothing more urgent is left to do, and answers how to call it off. */
export function whenIdle(work: () => void): () => void {
  let endIdle = () => {};
  const frame = requestAnimationFrame(() => {
    // Safari tells nobody when it is idle.
    if (typeof requestIdleCallback === 'undefined') {
      const soon = setTimeout(run, 0);
      endIdle = () => clearTimeout(soon);
    } else {
      const idle = requestIdleCallback(run);
      endIdle = () => cancelIdleCallback(idle);
    }
  });
  // A page that nobody sees draws no frames, and a busy one is never idle.
  const late = setTimeout(run, LONGEST_WAIT_MS);

  function callOff() {
    cancelAnimationFrame(frame);
    endIdle();
    clearTimeout(late);
  }
  function run() {
    callOff();
    work();
  }
  return callOff;
}
