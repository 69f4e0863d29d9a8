import { showAlertUnlessTold } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { User } from '@/store/records/member';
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

type Saved = Pick<User, 'firstName' | 'lastName' | 'dateOfBirth'>;

/** At once: the rest of the member's record may come late, and an identity check goes by these. */
function storeSaved({ firstName, lastName, dateOfBirth }: Saved): void {
  const { user } = store.getState().user;
  store.dispatch({ type: 'SET_USER', user: { ...user, firstName, lastName, dateOfBirth } });
}

/** Changes the member, and never rejects: without a result nothing was changed. */
export async function updateUserDetails(details: UserDetails) {
  const session = currentSession();
  const { seatId } = store.getState().accountSeats.selectedSeat;
  try {
    const { data } = await graphqlClient.mutate({
      mutation: UPDATE_USER_DETAILS_MUTATION,
      variables: {
        input: { ...details, seatId },
      },
    });
    const saved = data?.updateUserDetails?.user;
    if (saved && session === currentSession()) storeSaved(saved);
    return saved;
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
