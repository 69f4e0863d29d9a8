import { useEffect } from 'react';
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logErrorMessage } from '@/api/logger';
import { store } from '@/store/store';
import { besideChanges, noteHeld } from '../generic/change';
import { useQuery } from '../generic/useQuery';
import { noteSaved } from '../session/loadMember';

export const GET_USER_PENDING_VERIFICATION_ACTIONS = graphql(`
  query getUserPendingActions {
    getPendingUserActions {
      pendingUserActions {
        userId
        status
        actionType
        itemId
        itemType
      }
    }
  }
`);

/** What has just been saved for each proof. A card's is noted with the card. */
const savedProofs: Record<string, string | undefined> = {
  EMAIL: 'saved/emailAddressVerified',
  GOVERNMENT_ID: 'shown ID',
};

/** Nobody is asked for the same ID twice. */
export function noteShownId(status: 'PENDING' | 'VERIFIED' = 'PENDING'): void {
  noteHeld('shown ID', true);
  const held = store.getState().user.user.userVerificationsByUserIdList ?? [];
  const shown = { verificationId: 'shown ID', verificationType: 'GOVERNMENT_ID', status };
  noteSaved({ userVerificationsByUserIdList: [...held, shown] });
}

type Answer = ResultOf<typeof GET_USER_PENDING_VERIFICATION_ACTIONS>;

/** Without what the member has done since. */
const besideProofs = besideChanges((answer: Answer, of, value): Answer => {
  const { pendingUserActions: actions } = answer.getPendingUserActions ?? {};
  if (!actions || value !== true) return answer;
  const pendingUserActions = actions
    .filter(({ itemId }) => !itemId || of !== `source/verified/${itemId}`)
    .map((action) =>
      of === savedProofs[action.itemType ?? ''] ? { ...action, status: 'COMPLETED' as const } : action,
    );
  return { getPendingUserActions: { ...answer.getPendingUserActions, pendingUserActions } };
});

/** What the backend waits for from the member: a document, or the proof of a card or an e-mail address. */
export function usePendingUserActions() {
  const { data, error, loading, refetch } = useQuery(GET_USER_PENDING_VERIFICATION_ACTIONS, {
    variables: withErrorOptions({}, { showNotification: false }),
    context: besideProofs,
    fetchPolicy: 'network-only',
  });

  useEffect(() => {
    if (!error) return;
    logErrorMessage({
      fileName: 'usePendingUserActions',
      functionName: 'usePendingUserActions',
      loggerMsg: 'Unable to retrieve pending user actions!',
    });
  }, [error]);

  return {
    loading,
    pendingUserActions: error ? undefined : data?.getPendingUserActions?.pendingUserActions,
    refetchPendingUserActions: () => refetch(),
  };
}
