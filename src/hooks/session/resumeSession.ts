import { currentSession } from '@/api/sessionState';
import { accountOfSession, claim, getAccessToken, getToken, refreshTokenState } from '@/api/tokens';
import { TrustStatus } from '@/constants/appEnums';
import { setActionSelectedAccountId } from '@/store/actions';
import { store } from '@/store/store';
import { within } from '@/utils/within';
import { isLogoutUnfinished, logoutUser } from './logout';
import { loadOrAskAgain } from './openSession';

const PATIENCE_MS = 5000;

/** Whether the stored records are complete, and those of the member and account for whom the token speaks. */
function hasRecordsOf(accessToken: string | null): boolean {
  const { accountSeats, user } = store.getState();
  const { userId } = user.user;
  const { accountId } = accountSeats.account;
  if (!userId || !accountId) return false;
  return (
    (claim(accessToken, 'user_id') ?? userId) === userId &&
    (claim(accessToken, 'account_id') ?? accountOfSession() ?? accountId) === accountId
  );
}

function isCleared() {
  const { user, accountSeats } = store.getState();
  return !user.user.userId && !accountSeats.account.accountId && !getAccessToken();
}

function firstRoute() {
  const { accountSeats, user } = store.getState();
  store.dispatch(setActionSelectedAccountId(accountSeats.account.accountId ?? null));
  return user.user.trustStatus === TrustStatus.FAIL ? 'FailedAccountScreen' : 'DrawerNav';
}

export type FirstRoute = 'Entry' | 'DrawerNav' | 'FailedAccountScreen';

const keychainState = () => within(PATIENCE_MS, refreshTokenState()).catch(() => 'unreadable' as const);

/**
 * What a start shows, as far as the phone knows it by itself: the tokens say who is signed in. Nothing when the server has to
 * be asked, or when something is left to be cleared up.
 */
export async function storedFirstRoute(): Promise<FirstRoute | undefined> {
  if (isLogoutUnfinished()) return undefined;
  const refreshToken = await keychainState();
  if (refreshToken === 'missing') return isCleared() ? 'Entry' : undefined;
  const accessToken = getAccessToken();
  // Without one it is not certain for which account the refresh token counts.
  if (!accessToken && refreshToken === 'held') return undefined;
  if (hasRecordsOf(accessToken)) return firstRoute();
  return refreshToken === 'unreadable' ? 'Entry' : undefined;
}

/**
 * Decides what a start shows, whatever the run before was in the middle of. Answers the first route, or nothing when
 * loading the records or clearing them up leads on by itself.
 */
export async function resumeSession(): Promise<FirstRoute | undefined> {
  const known = await storedFirstRoute();
  if (known) return known;
  if (isLogoutUnfinished() || (await keychainState()) === 'missing') {
    await logoutUser();
    return undefined;
  }
  const session = currentSession();
  const accessToken = getAccessToken() ?? (await within(PATIENCE_MS, getToken()).catch(() => null));
  if (session === currentSession()) {
    if (hasRecordsOf(accessToken)) return firstRoute();
    await loadOrAskAgain();
  }
  // The server refused the token of a sign-in that loaded nothing. A member would be led out by that.
  return (await keychainState()) === 'missing' && isCleared() ? 'Entry' : undefined;
}
