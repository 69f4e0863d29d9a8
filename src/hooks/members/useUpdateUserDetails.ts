/*
 * Saves personal details of the member with one GraphQL mutation. `updateUserDetails` hands the
 * changes to `changeMember`, whose callback sends them and answers with the user from the
 * response. A rejection ends here: it is logged and turned into undefined. The hook returns one
 * constant object, so its identity stays the same between renders.
 */
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { store } from '@/store/store';
import { changeMember } from './changeMember';

export const UPDATE_USER_DETAILS_MUTATION = graphql(`
  mutation updateUserDetails($input: UpdateUserDetailsInput!) {
    updateUserDetails(input: $input) {
      user {
        userId
        firstName
        lastName
        userName
        emailAddress
        dateOfBirth
        trustStatus
        requireCipVerification
        preferredMccId
        referredLinkParams
      }
    }
  }
`);

type UserDetails = Pick<
  VariablesOf<typeof UPDATE_USER_DETAILS_MUTATION>['input'],
  'firstName' | 'lastName' | 'dateOfBirth' | 'emailAddress' | 'preferredMccId' | 'referredLinkParams'
>;

/**
 * Changes the member, and never rejects: without a result nothing was changed. The member hears so when `what` says in words
 * what they wanted to save.
 */
export async function updateUserDetails(details: UserDetails, what?: string) {
  // Read once, before the change begins, so the input keeps this seat even if another is selected
  // meanwhile.
  const { seatId } = store.getState().accountSeats.selectedSeat;
  try {
    return await changeMember(details, async ({ mutate }) => {
      const data = await mutate(UPDATE_USER_DETAILS_MUTATION, { input: { ...details, seatId } });
      return data?.updateUserDetails?.user;
    });
  } catch (error) {
    // With 'your birthday' the text passed on is 'save your birthday'; without `what` the failure
    // is only logged.
    if (what) tellCouldNot(error, `save ${what}`);
    logErrorMessage({
      fileName: 'useUpdateUserDetails',
      functionName: 'updateUserDetails',
      loggerMsg: 'Unable to update user details!',
    });
    return undefined;
  }
}

const operations = { updateUserDetails };

export const useUpdateUserDetails = () => operations;
