/** What was saved is not in every answer at once: for so long the answers may be behind. */
export const ANSWERS_BEHIND_MS = 10_000;

/** By a clock that nobody sets. */
export const isLately = (savedAt: number | undefined): boolean =>
  savedAt !== undefined && performance.now() - savedAt < ANSWERS_BEHIND_MS;
