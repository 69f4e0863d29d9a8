/*
 * Adds or removes the member's Venmo account and mirrors the result in the store. Both ways share
 * one mutation, which `changeSource` sends, and the store is written after the backend has agreed.
 * Adding then pauses and leaves the page, while removing stays where it is.
 */
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { NavigationService } from '@/navigation/NavigationService';
import type { VenmoAccount } from '@/store/slices/payment';
import { store } from '@/store/store';
import { delay } from '@/utils/dates';
import { useNavigation } from '../app/navigationHooks';
import { openReturnRoute, type ReturnRoute } from '../app/returnRoute';
import { changeSource } from '../funding/changeSource';
import { useRunning } from '../generic/useRunning';

export const UPDATE_NAIVE_VENMO = graphql(`
  mutation updateVenmoStatus($input: UpdateVenmoStatusInput!) {
    updateVenmoStatus(input: $input) {
      success
    }
  }
`);

/** Leaves the member time to see that it worked. */
const CLOSES_AFTER_MS = 500;

/** Answers whether the backend agreed, for a member who is still there. Never rejects. */
async function updateNaiveVenmo(method: 'ADD' | 'REMOVE'): Promise<boolean> {
  try {
    const input = { userId: store.getState().user.user.userId ?? '', method };
    await changeSource({
      of: 'venmo',
      to: method === 'ADD',
      async send({ mutate }) {
        const notificationOptions = { onPress: NavigationService.goBack, manual_dismiss: false };
        const variables = withErrorOptions({ input }, { notificationOptions });
        const data = await mutate(UPDATE_NAIVE_VENMO, variables);
        // Null or a missing answer becomes undefined, which says nothing. An explicit false stays
        // a refusal.
        return data?.updateVenmoStatus?.success ?? undefined;
      },
      // Reports the state found, not success: for ADD the wanted value is true and a listed
      // account matches it, for REMOVE it is false and an empty list does.
      found: ({ venmoAccounts }) => venmoAccounts.length > 0,
    });
    return true;
  } catch (error) {
    tellCouldNot(error, `${method === 'ADD' ? 'add' : 'remove'} your Venmo account`);
    logErrorMessage({ fileName: 'useNaiveVenmo', functionName: 'updateNaiveVenmo' });
    return false;
  }
}

/**
 * Replaces the whole list, so an empty array is how the account is taken out of the store.
 */
const hold = (venmoAccounts: VenmoAccount[]) => store.dispatch({ type: 'SYNC_VENMO', venmoAccounts });

/** The Venmo account that goes by the member's own phone number. */
export function useNaiveVenmo() {
  const navigation = useNavigation();
  const [loading, run] = useRunning();

  /** Leads back to where the account is wanted, if that is known. */
  async function addNaiveVenmo(returnRoute?: ReturnRoute): Promise<void> {
    // A refusal or failure has been told by now. Stopping here leaves the store as it was and the
    // page open.
    if (!(await run(() => updateNaiveVenmo('ADD')))) return;
    // The mutation answers with `success` alone, so the record is put together here from the
    // member's own phone number.
    hold([{ status: 'ACTIVE', phoneNumber: store.getState().user.user.phoneNumber }]);
    riskifiedLogRequest(RISKIFIED_ACTION.WITHDRAW_METHOD_ADDED);
    // The store is already up to date, so leaving during the pause loses nothing. `run` has ended
    // too, so `loading` does not cover the pause.
    await delay(CLOSES_AFTER_MS);
    // The member may have left by themselves.
    if (!navigation.isFocused()) return;
    // A known return route takes precedence. Without one the page just steps back to the one
    // before it.
    if (returnRoute) openReturnRoute(returnRoute, {});
    else navigation.goBack();
  }

  async function removeNaiveVenmo(): Promise<void> {
    if (!(await run(() => updateNaiveVenmo('REMOVE')))) return;
    hold([]);
    riskifiedLogRequest(RISKIFIED_ACTION.WITHDRAW_METHOD_REMOVED);
  }

  return { addNaiveVenmo, removeNaiveVenmo, loading };
}
