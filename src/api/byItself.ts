let isRunning = false;

/**
 * Runs what the app does without being asked, such as looking once more for what did not come: of requests that begin in it, and
 * fail, nobody is told. Words for each round would take the place of those that somebody waits for.
 */
export function byItself<Result>(work: () => Result): Result {
  const wasRunning = isRunning;
  isRunning = true;
  try {
    return work();
  } finally {
    isRunning = wasRunning;
  }
}

/** To be asked as a request begins: after an await it says nothing. */
export const isByItself = (): boolean => isRunning;
