import { askAgainLater } from '@/api/askAgain';
import { isRefusal } from '@/api/isRefusal';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { delay } from '@/utils/dates';
import { reloadChallenges, useChallenges } from './useChallenges';
import { markMilestoneCompleted } from './useCompleteFiveDollarMilestone';

/**
 * Tells the backend that a step of the account set-up was taken, and shows what it makes of it. Never rejects. A report that
 * got lost is sent again when the network returns, also after the step's page has closed: nobody takes the step twice. `tell`
 * hears of a failure, for whoever has pressed for the report alone.
 */
export async function reportStep(
  milestoneType: string,
  reloadAfterMs = 0,
  tell?: (cause: unknown) => void,
): Promise<void> {
  const session = currentSession();
  try {
    await markMilestoneCompleted(milestoneType);
  } catch (error) {
    logError(error, { fileName: 'useReportStep', functionName: milestoneType });
    if (session !== currentSession()) return;
    // What the backend refuses it would refuse again.
    if (!isRefusal(error)) askAgainLater(() => reportStep(milestoneType, reloadAfterMs));
    tell?.(error);
    return;
  }
  if (reloadAfterMs > 0) await delay(reloadAfterMs);
  if (session === currentSession()) await reloadChallenges(milestoneType);
}

/** For the page of a step, which keeps up with the challenges too. */
export function useReportStep() {
  useChallenges();
  return reportStep;
}
