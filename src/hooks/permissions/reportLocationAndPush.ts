import { graphqlClient } from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { tellCouldNot } from '@/api/tellFailure';
import { store } from '@/store/store';

export const ENABLE_PUSH_LOCATION = graphql(`
  mutation locationAndPushEnabled($seatId: UUID!, $accountId: UUID!) {
    locationAndPushEnabled(input: { seatId: $seatId, accountId: $accountId }) {
      challengeId
    }
  }
`);

/** Reports the step of the account set-up as done and makes the challenges load again. Answers whether it worked. */
export async function reportLocationAndPush(): Promise<boolean> {
  const { selectedSeat, account } = store.getState().accountSeats;
  try {
    await graphqlClient.mutate({
      mutation: ENABLE_PUSH_LOCATION,
      variables: { seatId: selectedSeat.seatId ?? '', accountId: account.accountId ?? '' },
    });
  } catch (error) {
    tellCouldNot(error, 'finish this step');
    return false;
  }
  store.dispatch({ type: 'SET_PERMISSION_ENABLED' });
  return true;
}
