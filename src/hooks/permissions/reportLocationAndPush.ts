import { graphqlClient } from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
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
  } catch {
    // The client has logged it and told the member.
    return false;
  }
  store.dispatch({ type: 'SET_PERMISSION_ENABLED' });
  return true;
}
