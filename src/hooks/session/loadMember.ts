import { askAgainLater } from '@/api/askAgain';
import { currentSession, ofSession } from '@/api/sessionState';
import type { SelectableAccount, User } from '@/store/records/member';
import { resetBiometrySession } from '@/store/slices/biometry';
import { store } from '@/store/store';
import { joinNames } from '@/utils/names';
import { soon } from '@/utils/within';
import { refreshUserData } from '../banks/bankData';
import { loadBesideChanges, noteHeld } from '../generic/change';
import { fetchQuery } from '../generic/fetchQuery';
import { newestAnswer } from '../generic/newestAnswer';
import { USER_BY_USER_ID } from './memberDocuments';

/** The accounts that the member may act as. */
function selectableAccountsOf(user: User) {
  const businessAccounts: SelectableAccount[] = (user.businessAccountsByUserIdList ?? []).map((account) => ({
    isBusiness: true,
    accountId: account.accountId,
    account,
    business: account.businessByBusinessId,
  }));
  const own = user.accountByOwnedAccountId;
  const customerAccounts: SelectableAccount[] = [
    { isBusiness: false, accountId: own?.accountId, account: own },
  ];
  return { businessAccounts, customerAccounts };
}

/** Whether it is proven who the member is. */
export const hasPassed = (user?: Pick<User, 'kycStatus'>): boolean =>
  ['PASS', 'PASS_INTERNATIONAL'].includes(user?.kycStatus ?? '');

/** The backend's record with what only the phone knows or works out. */
function completeMember(user: User, selectedAccountId: string | null): User {
  const selectableAccounts = selectableAccountsOf(user);
  const { businessAccounts, customerAccounts } = selectableAccounts;
  const selected = [...customerAccounts, ...businessAccounts].find(
    ({ accountId }) => accountId === selectedAccountId,
  );
  const displayName = selected?.business?.businessName || joinNames(user.firstName, user.lastName);
  return {
    ...user,
    selectableAccounts,
    ...(selectedAccountId && { selectedAccount: { ...selected, displayName } }),
    // An answer brings no such field, and what was just proven does.
    ...(user.kycStatus && { isKycVerified: user.isKycVerified || hasPassed(user) }),
  };
}

/** The stored member when no other is named. Undefined when nobody is signed in or no answer came. */
export async function getUserByAuth(userId = store.getState().user.user.userId): Promise<User | undefined> {
  const answer = userId ? await fetchQuery(USER_BY_USER_ID, { userId }) : undefined;
  return answer?.userByUserId ?? undefined;
}

const held = ofSession(() => ({ isFresh: false }));

/** Whether the stored record has come since the app started, and is not what the last run knew of the member. */
export const isMemberFresh = (): boolean => held().isFresh;

export const storeMember = (fields: Partial<User>): void =>
  void store.dispatch({ type: 'SET_USER', user: { ...store.getState().user.user, ...fields } });

/** What has just been saved of the member: it stands over the answers of the next seconds. */
export function noteSaved(fields: Partial<User>): void {
  // What was proven just before was another address.
  if ('emailAddress' in fields) forgetSaved(['emailAddressVerified']);
  for (const [field, value] of Object.entries(fields)) noteHeld(`saved/${field}`, value);
  storeMember(fields);
}

/** It may hold no more: the next answer tells. */
export function forgetSaved(fields: readonly string[]): void {
  for (const field of fields) noteHeld(`saved/${field}`, undefined);
}

function withSaved(user: User | undefined, of: string, value: unknown): User | undefined {
  const [kind, field = ''] = of.split('/');
  if (!user || kind !== 'saved' || value === undefined) return user;
  // An answer from before a new e-mail address tells whether the old one was proven.
  const isOldProof = field === 'emailAddress' && user.emailAddress !== value;
  return { ...user, ...(isOldProof && { emailAddressVerified: false }), [field]: value };
}

/** Replaces the stored member whole. */
export function updateUserDataToRedux(user?: User | null): void {
  if (!user?.userId) return;
  held().isFresh = true;
  // What changed may be the member's rights: the next step that moves money asks for them anew.
  store.dispatch(resetBiometrySession());
  store.dispatch({
    type: 'SET_USER',
    user: completeMember(user, store.getState().selectedAccount.selectedAccountId),
  });
  void refreshUserData();
}

const ask = newestAnswer();

/**
 * Loads the signed-in member afresh. Without an answer everything stays as it was, and is asked for again when the line is
 * back; it never rejects.
 */
export async function getAndUpdateUserToRedux(): Promise<void> {
  const session = currentSession();
  const isNewest = ask();
  const user = await loadBesideChanges(getUserByAuth, withSaved);
  if (!user && store.getState().user.user.userId && session === currentSession())
    askAgainLater(getAndUpdateUserToRedux);
  // A slow answer must not bring back what has changed since it was asked for.
  if (user && isNewest()) updateUserDataToRedux(user);
}

/**
 * Asked before anybody is turned away: a stored "yes" may be from before the member was approved, or has proven who they
 * are. Answers whether it still holds.
 */
export async function stillHolds(isSo: (member: User) => boolean): Promise<boolean> {
  const session = currentSession();
  const isHeldSo = () => isSo(store.getState().user.user);
  if (!isHeldSo()) return false;
  await soon(getAndUpdateUserToRedux());
  return session !== currentSession() || isHeldSo();
}
