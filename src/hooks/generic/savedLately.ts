import { currentSession } from '@/api/sessionState';
import { delay } from '@/utils/dates';

/** What was saved is not in every answer at once: for so long the answers may be behind. */
export const ANSWERS_BEHIND_MS = 10_000;

/** By the time of day: the clock that nobody sets may stand still while the phone sleeps. */
export const isLately = (savedAt: number | undefined): boolean =>
  savedAt !== undefined && Math.abs(Date.now() - savedAt) < ANSWERS_BEHIND_MS;

const LOOKS = 5;

/** For what the phone cannot put over such an answer by itself: loads it again and again until it is there, and no longer. */
export async function loadUntil(isThere: () => boolean, load: () => Promise<unknown>): Promise<void> {
  const session = currentSession();
  await load();
  for (let looks = 1; looks < LOOKS && !isThere(); looks += 1) {
    await delay(ANSWERS_BEHIND_MS / LOOKS);
    if (session !== currentSession()) return;
    await load();
  }
}
