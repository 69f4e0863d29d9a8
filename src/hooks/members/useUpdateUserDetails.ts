import { showAlertUnlessTold } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { store } from '@/store/store';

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

/** Changes the member on the server only, and never rejects: without a result nothing was changed. */
async function updateUserDetails(details: UserDetails) {
  const { seatId } = store.getState().accountSeats.selectedSeat;
  try {
    const { data } = await graphqlClient.mutate({
      mutation: UPDATE_USER_DETAILS_MUTATION,
      variables: {
        input: { ...details, seatId },
      },
    });
    return data?.updateUserDetails?.user;
  } catch {
    // The client has reported the failure itself.
    logErrorMessage({
      fileName: 'useUpdateUserDetails',
      functionName: 'updateUserDetails',
      loggerMsg: 'Unable to update user details!',
    });
    return undefined;
  }
}

/**
 * A lost connection is told here; what the server said is on screen already. Whoever has signed in since the session
 * that wanted to save it hears nothing.
 */
export function tellNotSaved(what: string, session: number): void {
  if (session !== currentSession()) return;
  showAlertUnlessTold({
    level: ZeltoNotificationLevel.WARNING,
    title: `We couldn’t save ${what}.`,
    message: 'Please try again.',
  });
}

const operations = { updateUserDetails };

export const useUpdateUserDetails = () => operations;
