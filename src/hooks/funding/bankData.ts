import fetchRest from '@/api/rest';
import { currentSession } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { settings } from '@/constants/settings';
import { setActionBankBalances, setActionBankVerifyMembers } from '@/store/actions';
import { store } from '@/store/store';

/** The account's own standing; every other item of the resolution centre comes from bank links and checks. */
const keptItems = ['AccountPendingDocuments', 'AccountInReview', 'AccountLocked'];

/** Forgets which bank logins must be renewed, until the next refresh tells anew. */
export function clearBankVerification(): void {
  store.dispatch(setActionBankVerifyMembers([]));
  const { resolutionActionItems } = store.getState().accountResolutionCenter;
  const kept = resolutionActionItems.filter(({ name }) => keptItems.includes(name));
  if (kept.length !== resolutionActionItems.length) {
    store.dispatch({ type: 'SET_RESOLUTION_ACTION_ITEMS', resolutionActionItems: kept });
  }
}

/** Balances and broken logins of the member's linked banks. A failure leaves what is known. */
export async function refreshUserData(): Promise<void> {
  const session = currentSession();
  try {
    const response = await fetchRest(
      `${settings.identityHost}/api/v2/plaid/refresh-user-data`,
      {
        method: 'POST',
        headers: { Authorization: `Bearer ${await getToken()}`, 'Content-Type': 'application/json' },
        body: '{}',
      },
      0,
    );
    const { data } = await response.json();
    if (session !== currentSession()) return;
    if (data.status === 200) {
      clearBankVerification();
      store.dispatch(setActionBankBalances(data.balances ?? []));
    } else if (data.status === 202) {
      store.dispatch(setActionBankVerifyMembers(data.verifyMembers ?? []));
    }
  } catch {
    // Asked for in the background: nobody waits for it, and the next one may succeed.
  }
}
