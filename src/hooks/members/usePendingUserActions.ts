import { useEffect } from 'react';
import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logErrorMessage } from '@/api/logger';
import { useQuery } from '../generic/useQuery';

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

/** What the backend waits for from the member: a document, or the proof of a card or an e-mail address. */
export function usePendingUserActions() {
  const { data, error, loading, refetch } = useQuery(GET_USER_PENDING_VERIFICATION_ACTIONS, {
    variables: withErrorOptions({}, { showNotification: false }),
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
