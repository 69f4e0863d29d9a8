import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { store } from '@/store/store';
import { changeByRepeating } from '../generic/change';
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

function inputOf(changes: AccountChanges) {
  const { user, accountSeats } = store.getState();
  return { userId: user.user.userId, seatId: accountSeats.selectedSeat.seatId, ...changes };
}

/** Changes the member on the server only: whoever calls it reloads the member afterwards. */
export async function updateAccountInfo(changes: AccountChanges) {
  const input = inputOf(changes);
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

/**
 * Says once more what holds, where the saying itself counts: a look at the member can't tell whether it has arrived. Rejects
 * unless it has.
 */
export async function confirmSwitch(field: keyof MemberSwitches, isOn: boolean): Promise<void> {
  const input = inputOf({ [field]: isOn });
  await changeByRepeating(`member/${field}/confirmed`, async ({ mutate }) => {
    const data = await mutate(UPDATE_ACCOUNT_INFO, { input });
    return data?.updateUserDetails?.user ? true : undefined;
  });
}

const operations = { updateAccountInfo };

export const useUpdateAccountInfo = () => operations;
