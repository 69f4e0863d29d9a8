import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { store } from '@/store/store';

export const UPDATE_ACCOUNT_INFO = graphql(`
  mutation updateUserDetails($input: UpdateUserDetailsInput!) {
    updateUserDetails(input: $input) {
      user {
        userId
        lastName
        firstName
        emailAddress
      }
    }
  }
`);

interface AccountChanges {
  allowCreditReporting?: boolean;
  firstName?: string;
  lastName?: string;
  emailAddress?: string;
}

/** Changes the member on the server only: whoever calls it reloads the member afterwards. */
async function updateAccountInfo(changes: AccountChanges) {
  try {
    const { user, accountSeats } = store.getState();
    const { data } = await graphqlClient.mutate({
      mutation: UPDATE_ACCOUNT_INFO,
      variables: {
        input: { userId: user.user.userId, seatId: accountSeats.selectedSeat.seatId, ...changes },
      },
    });
    return data?.updateUserDetails?.user ?? undefined;
  } catch (error) {
    logErrorMessage({ fileName: 'wasUpdateAccountInfo', functionName: 'updateAccountInfo' });
    throw error;
  }
}

const operations = { updateAccountInfo };

export const useUpdateAccountInfo = () => operations;
