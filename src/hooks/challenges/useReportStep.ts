import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { useChallenges } from './useChallenges';
import { useCompleteFiveDollarMilestone } from './useCompleteFiveDollarMilestone';

/** Tells the backend that a step of the account set-up was taken, and shows what it makes of it. Never rejects. */
export function useReportStep() {
  const { markMilestoneCompleted } = useCompleteFiveDollarMilestone();
  const { getChallenges } = useChallenges();

  return async (milestoneType: string): Promise<void> => {
    const session = currentSession();
    try {
      await markMilestoneCompleted(milestoneType);
    } catch (error) {
      // The step stays open, and is reported again when its page finds it taken.
      logError(error, { fileName: 'useReportStep', functionName: milestoneType });
      return;
    }
    if (session === currentSession()) getChallenges();
  };
}
