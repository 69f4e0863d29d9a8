/** The work's own end, or a rejection when that takes longer. What it answers later is lost. */
export function within<Result>(milliseconds: number, work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer within ${milliseconds} ms.`)), milliseconds);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}

const SOON_MS = 3000;

/**
 * Waits a few seconds at most, and never rejects: for a step that is done, and would show a little more with what is
 * still being loaded. The retries of a load can take a minute.
 */
export const soon = (work: Promise<void>): Promise<void> => within(SOON_MS, work).catch(() => {});
