/** Windows of the phone's own lie over every page and cover. */
let open = 0;
const waiting = new Set<() => void>();

export const hasOpenWindow = () => open > 0;

/** Answers how to say that it has gone. */
export function noteOpenWindow() {
  open += 1;
  return () => {
    open -= 1;
    if (open > 0) return;
    const due = [...waiting];
    waiting.clear();
    for (const run of due) run();
  };
}

/** Runs once the last window has gone. Answers how to call it off. */
export function onceWindowsAreGone(run: () => void) {
  waiting.add(run);
  return () => void waiting.delete(run);
}
