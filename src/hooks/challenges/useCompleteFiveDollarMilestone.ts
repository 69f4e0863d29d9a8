import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { store } from '@/store/store';

const FIVE_DOLLAR_MILESTONE_COMPLETE = graphql(`
  mutation fiveDollarMilestoneComplete($seatId: UUID!, $accountId: UUID!, $milestoneType: String!) {
    fiveDollarMilestoneComplete(
      input: { seatId: $seatId, accountId: $accountId, milestoneType: $milestoneType }
    ) {
      challengeId
    }
  }
`);

/** Reports a step of the account set-up. The backend checks it by its own records. Rejects when it has no answer. */
export async function markMilestoneCompleted(milestoneType: string): Promise<void> {
  const { selectedSeat, account } = store.getState().accountSeats;
  const step = { seatId: selectedSeat.seatId ?? '', accountId: account.accountId ?? '', milestoneType };
  await graphqlClient.mutate({
    mutation: FIVE_DOLLAR_MILESTONE_COMPLETE,
    variables: withErrorOptions(step, { showNotification: false }),
  });
}

const operations = { markMilestoneCompleted };

export const useCompleteFiveDollarMilestone = () => operations;
