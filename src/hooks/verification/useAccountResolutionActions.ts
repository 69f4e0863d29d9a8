import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { PendingActionEvents, TrustStatus } from '@/constants/appEnums';
import { type StoreState, store } from '@/store/store';
import { usePaymentMethods } from '../funding/usePaymentMethods';
import { usePendingUserActions } from '../members/usePendingUserActions';
import { getAndUpdateUserToRedux } from '../session/loadMember';
import { completePendingAction, createPendingAction, openActions } from './pendingActions';
import { resolutionItems } from './resolutionItems';

const { USER_PENDING_DOCUMENTS } = PendingActionEvents;

/** Lets the backend remind the member of the documents for as long as the safety team waits for them. */
function createPendingDocumentsPendingAction(): void {
  if (store.getState().user.user.trustStatus === TrustStatus.PENDING_DOCUMENTS) {
    createPendingAction(USER_PENDING_DOCUMENTS).catch((error) =>
      logError(error, {
        fileName: 'useAccountResolutionActions',
        functionName: 'createPendingDocumentsPendingAction',
      }),
    );
  } else void completePendingAction(openActions(USER_PENDING_DOCUMENTS));
}

/**
 * Keeps the list of what the member should see to, for as long as it is mounted. It loads the member anew, which ends
 * what a face or a finger has opened: a page that is not about them goes by the record that is there.
 */
export function useAccountResolutionActions({ memberIsLoaded = false } = {}) {
  const user = useSelector((state: StoreState) => state.user.user);
  const accountId = useSelector((state: StoreState) => state.accountSeats.account.accountId);
  const achAccounts = useSelector((state: StoreState) => state.payment.achAccounts);
  const verifyMembers = useSelector((state: StoreState) => state.banking.verifyMembers);
  const { getPaymentMethods, loading } = usePaymentMethods();
  const { loading: isAsking, pendingUserActions } = usePendingUserActions();
  const [loadedAccount, setLoadedAccount] = useState<string>();
  const { userId } = user;
  const hasPendingUserActions = !!pendingUserActions?.length;
  const isLoading = loading || isAsking || loadedAccount !== accountId;

  const load = useEffectEvent(async () => {
    await Promise.all([memberIsLoaded || getAndUpdateUserToRedux(), getPaymentMethods()]);
    // This may be the late answer for an account that the member has left.
    if (accountId && accountId === store.getState().accountSeats.account.accountId)
      setLoadedAccount(accountId);
  });
  useEffect(() => {
    if (userId && accountId) void load();
  }, [userId, accountId]);

  useEffect(() => {
    if (!userId || !accountId || isLoading) return;
    store.dispatch({
      type: 'SET_RESOLUTION_ACTION_ITEMS',
      resolutionActionItems: resolutionItems({ user, achAccounts, hasPendingUserActions }),
    });
    // A refresh of the bank data strikes items off, and leaves a new record here.
  }, [user, verifyMembers, achAccounts, hasPendingUserActions, accountId, isLoading]);

  return { isLoading, createPendingDocumentsPendingAction };
}
