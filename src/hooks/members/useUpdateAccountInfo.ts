import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { store } from '@/store/store';
import { changeMember } from './changeMember';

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

/** What the member switches on and off (`useMemberSwitch`). */
export interface MemberSwitches {
  /** Spending may be reported to the credit agencies. */
  allowCreditReporting?: boolean;
}

interface AccountChanges extends MemberSwitches {
  firstName?: string;
  lastName?: string;
  emailAddress?: string;
}

/** Changes the member on the server only: whoever calls it reloads the member afterwards. */
export async function updateAccountInfo(changes: AccountChanges) {
  const { user, accountSeats } = store.getState();
  const input = { userId: user.user.userId, seatId: accountSeats.selectedSeat.seatId, ...changes };
  try {
    return await changeMember(changes, async ({ mutate }) => {
      const data = await mutate(UPDATE_ACCOUNT_INFO, { input });
      return data?.updateUserDetails?.user;
    });
  } catch (error) {
    logErrorMessage({ fileName: 'wasUpdateAccountInfo', functionName: 'updateAccountInfo' });
    throw error;
  }
}

const operations = { updateAccountInfo };

export const useUpdateAccountInfo = () => operations;
