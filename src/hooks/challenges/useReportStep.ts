import { askAgainLater } from '@/api/askAgain';
import { isRefusal } from '@/api/isRefusal';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { delay } from '@/utils/dates';
import { reloadChallenges, useChallenges } from './useChallenges';
import { markMilestoneCompleted } from './useCompleteFiveDollarMilestone';

/**
 * Tells the backend that a step of the account set-up was taken, and shows what it makes of it. Never rejects. A report that
 * got lost is sent again when the network returns, also after the step's page has closed: nobody takes the step twice.
 */
export function useReportStep() {
  useChallenges();

  return async function report(milestoneType: string, reloadAfterMs = 0): Promise<void> {
    const session = currentSession();
    try {
      await markMilestoneCompleted(milestoneType);
    } catch (error) {
      logError(error, { fileName: 'useReportStep', functionName: milestoneType });
      // What the backend refuses it would refuse again.
      if (session === currentSession() && !isRefusal(error))
        askAgainLater(() => report(milestoneType, reloadAfterMs));
      return;
    }
    if (reloadAfterMs > 0) await delay(reloadAfterMs);
    if (session === currentSession()) await reloadChallenges(milestoneType);
  };
}
