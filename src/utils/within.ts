import { inTime } from '@/platform/services/inTime';

/** The work's own end, or a rejection when that takes longer. What it answers later is lost. */
export const within = <Result>(milliseconds: number, work: Promise<Result>): Promise<Result> =>
  inTime(work, milliseconds, `No answer within ${milliseconds} ms.`);

const SOON_MS = 3000;

/**
 * Waits a few seconds at most, and never rejects: for a step that is done, and would show a little more with what is
 * still being loaded. The retries of a load can take a minute.
 */
export const soon = (work: Promise<unknown>): Promise<void> =>
  within(SOON_MS, work).then(
    () => {},
    () => {},
  );
