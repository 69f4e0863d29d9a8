import { setActionBankBalances, setActionBankVerifyMembers } from '@/store/actions';
import type { BankBalance, VerifyMember } from '@/store/slices/banking';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { askIdentityService } from './identityService';

/** The account's own standing; every other item of the resolution centre comes from bank links and checks. */
const keptItems = ['AccountPendingDocuments', 'AccountInReview', 'AccountLocked'];

/** No bank login has to be renewed. */
export function clearBankVerification(): void {
  store.dispatch(setActionBankVerifyMembers([]));
  const { resolutionActionItems } = store.getState().accountResolutionCenter;
  const kept = resolutionActionItems.filter(({ name }) => keptItems.includes(name));
  if (kept.length !== resolutionActionItems.length) {
    store.dispatch({ type: 'SET_RESOLUTION_ACTION_ITEMS', resolutionActionItems: kept });
  }
}

/** An answer without a list says nothing of the balances. */
function storeBalances(balances?: BankBalance[] | null): void {
  if (Array.isArray(balances)) store.dispatch(setActionBankBalances(balances));
}

interface Refresh {
  /** 200: all logins work. 202: some must be renewed, and there are no balances. */
  status: number;
  balances?: BankBalance[];
  verifyMembers?: VerifyMember[];
}

/** Asked for in the background: nobody waits for it, and the next one may succeed. */
async function inBackground(work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch {
    // What is known stays.
  }
}

let refresh: Promise<void> = Promise.resolve();

/** Balances and broken logins of the member's linked banks. Never rejects. */
export function refreshUserData(): Promise<void> {
  refresh = inBackground(async () => {
    const data = await askIdentityService<Refresh>('/plaid/refresh-user-data');
    if (data?.status === 200) {
      clearBankVerification();
      storeBalances(data.balances);
    } else if (data?.status === 202) {
      store.dispatch(setActionBankVerifyMembers(data.verifyMembers ?? []));
    }
  });
  return refresh;
}

/**
 * The member has signed in to a bank: to a known login again, or anew, which may take the place of a broken one. How the others
 * stand the refresh tells, and until then they count as broken.
 */
export function loginRenewed(memberId?: string): void {
  const { verifyMembers } = store.getState().banking;
  store.dispatch(
    setActionBankVerifyMembers(verifyMembers.filter((login) => !memberId || login.memberId !== memberId)),
  );
  void refreshUserData();
}

/**
 * By what a login is renewed, if it is broken. The refresh that tells of it may still be on its way: whoever renews a login at
 * that moment would link the bank a second time.
 */
export async function memberIdOfLogin(login: string): Promise<string | undefined> {
  const find = () =>
    store
      .getState()
      .banking.verifyMembers.find(({ bankInstitutionAuthId }) => bankInstitutionAuthId === login)?.memberId;
  if (!find()) await soon(refresh);
  // That one may have failed.
  if (!find()) await soon(refreshUserData());
  return find();
}

/** The balances alone. Never rejects. */
export const updateBankBalances = (): Promise<void> =>
  inBackground(async () => storeBalances(await askIdentityService('/plaid/user-balances')));

/** Tells the identity service that the member is about to link a bank. Never rejects. */
export const initUserBankLink = (): Promise<void> =>
  inBackground(async () => void (await askIdentityService('/common/user-bank-link')));
