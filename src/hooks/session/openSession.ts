import { logError } from '@/api/logger';
import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { failureJson } from '@/api/redact';
import { serverNow } from '@/api/serverClock';
import { currentSession, requireSession, tellLoggedOut } from '@/api/sessionState';
import { claim, forgetTokens, getAccessToken, getToken, saveToken } from '@/api/tokens';
import { TrustStatus } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import { getErrorStatus } from '@/errors/errorRecords';
import { NavigationService } from '@/navigation/NavigationService';
import { setActionSelectedAccountId, setActionShowAccountSwitcher } from '@/store/actions';
import type { Account, Seat, User } from '@/store/records/member';
import { store } from '@/store/store';
import { DAY_MS } from '@/utils/dates';
import { soon, within } from '@/utils/within';
import { askInDialog } from '../generic/askInDialog';
import { askQuery } from '../generic/fetchQuery';
import { loadBalance } from '../wallet/useBalance';
import { identifyUser } from './identifyUser';
import { invitationIsTaken } from './invitation';
import { updateUserDataToRedux } from './loadMember';
import { logoutFinished, logoutUser, releaseOtherMember } from './logout';
import { GET_ACCOUNT_USER_SEATS } from './memberDocuments';
import { forgetPortalState } from './portalState';
import { tokenOwner } from './tokenOwner';
import { removeMFAToken } from './twoFactorToken';
import { updateAccountDataToRedux, updateAllSeatsDataToRedux } from './useAccountSeats';
import { triggerAppOpen } from './useAppOpen';

interface Profile {
  user_profile?: { session_context_id?: string | null };
  has_account_switcher?: unknown;
}

interface SessionRecords {
  user: User;
  account: Account;
  allSeats: Seat[];
}

/**
 * Stores a new pair of tokens. The records of an earlier account, and what its PIN allowed, never stand beside them,
 * not even after a crash. Its pages end here too: what a member taps there would be done as the new account.
 */
export async function storeTokens(accessToken: string, refreshToken: string): Promise<void> {
  await logoutFinished();
  const hadAccount = !!store.getState().accountSeats.account.accountId;
  await releaseOtherMember(tokenOwner(accessToken));
  try {
    await saveToken(refreshToken, accessToken);
  } catch (error) {
    // What is left of an earlier member may not sign them in again.
    if (!store.getState().user.user.userId) await forgetTokens();
    throw error;
  }
  if (hadAccount) void NavigationService.reset('HomePageLoadingAnimation');
  // Only now: a choice that was stored without its tokens would name an account that the phone does not act as.
  const accountId = claim(accessToken, 'account_id');
  if (typeof accountId === 'string') store.dispatch(setActionSelectedAccountId(accountId));
  forgetPortalState();
  await removeMFAToken();
}

async function loadRecords(): Promise<SessionRecords> {
  const { data } = await askQuery(GET_ACCOUNT_USER_SEATS, { input: { orderSeats: 'ASC' } });
  if (!data?.getAccountUserSeats) throw new ClientError('Get query not successful:: no records');
  return data.getAccountUserSeats;
}

/** Long enough for a sign-up whose session opens at the next start only. */
const NEW_FOR_MS = DAY_MS;

/**
 * The member's record tells who is new, since the sign-up may have taken place in the portal. Once: a change of account comes here
 * too.
 */
function welcomeNewMember({ createdAt, userId }: User): void {
  const age = serverNow() - Date.parse(String(createdAt));
  if (age < NEW_FOR_MS) leadToSetUp(userId);
  // Somebody else's sign-up has stopped where it asked for a code.
  else if (age >= NEW_FOR_MS)
    store.dispatch({ type: 'SET_NEW_USER_NAVIGATE_FIVE_DOLLAR_CHALLENGE', status: false });
}

function leadToSetUp(userId: unknown): void {
  if (store.getState().user.status === 'NEW_USER') return;
  store.dispatch({ type: 'SET_USER_STATUS', status: 'NEW_USER' });
  // Whoever signs in again on the same day has been there.
  const status = !store.getState().homepage.ledToSetUp[String(userId)];
  store.dispatch({ type: 'SET_NEW_USER_NAVIGATE_FIVE_DOLLAR_CHALLENGE', status });
}

async function dispatchLoginPayload(
  { user, account, allSeats }: SessionRecords,
  isOpening: boolean,
): Promise<void> {
  try {
    invitationIsTaken();
    // Somebody may have left a sign-up half-finished, with a provider's credentials.
    store.dispatch({ type: 'RESET_REGISTRATION' });
    identifyUser(user, true);
    updateAccountDataToRedux(account);
    updateUserDataToRedux(user);
    welcomeNewMember(user);
    updateAllSeatsDataToRedux(allSeats);
    if (user.trustStatus === TrustStatus.FAIL) {
      const returnRoute = { route: 'loginWithEmail', params: {} } as const;
      await NavigationService.reset('FailedAccountScreen', { returnRoute });
      return;
    }
    if (isOpening) void triggerAppOpen();
    await NavigationService.navigate('HomePageLoadingAnimation');
  } catch (failure) {
    logError(`User SignIn Error: ${failureJson(failure)}`);
    throw failure;
  }
}

/** All that the member's session starts with, or nothing of it. */
async function loadLoginData() {
  try {
    const [records, profile] = await Promise.all([
      loadRecords(),
      memberRequest<Profile>('/user/profile'),
      // Pages say that they don't know it yet.
      soon(loadBalance()),
    ]);
    return { records, profile };
  } catch (error) {
    logError(error, { fileName: 'useAuth', functionName: 'loadLoginData' });
    throw error;
  }
}

type LoginData = Awaited<ReturnType<typeof loadLoginData>>;

/** Each request would wait for the token by itself, and for long. */
async function loadWithToken(session: number): Promise<LoginData> {
  if (!(await getToken())) throw new Error('There is no access token for the moment.');
  requireSession(session);
  return loadLoginData();
}

/** Stores it, and leads to the home page. */
async function setLoginData({ records, profile }: LoginData, askedFor: string | undefined): Promise<void> {
  // The profile may be behind a change, and the token never is.
  const named = claim(getAccessToken(), 'account_id');
  const known = typeof named === 'string' ? named : askedFor;
  const accountId = known ?? profile?.user_profile?.session_context_id ?? records.account?.accountId;
  if (accountId) store.dispatch(setActionSelectedAccountId(accountId));
  store.dispatch(setActionShowAccountSwitcher(!!profile?.has_account_switcher));
  await dispatchLoginPayload(records, !askedFor);
}

/** A server in trouble is asked for most of a minute. Whoever waits is asked after this. */
export const RECORDS_LIMIT_MS = 9000;

async function wantsRetry(): Promise<boolean> {
  const answer = await askInDialog({
    title: 'We couldn’t open this account',
    message: 'Please check your connection and try again.',
    buttons: [{ text: 'Log out', style: 'destructive' }, { text: 'Try again' }],
    needsAnswer: true,
  });
  return answer === 'Try again';
}

const isRefused = (error: unknown) => [401, 403].includes(getErrorStatus(error) ?? 0);

/**
 * Loads the records of an account whose tokens are stored already: there is no way back to those of another one.
 * Without them the member can only leave, and has to when the server refuses them. Whoever is in already, and changes the account,
 * has asked for that one.
 */
export async function loadOrAskAgain(askedFor?: string): Promise<void> {
  const session = currentSession();
  /** On a slow line the answer to an earlier try may come first, and counts as well. */
  let arrive: (data: LoginData) => void = () => {};
  const arrival = new Promise<LoginData>((resolve) => {
    arrive = resolve;
  });
  while (session === currentSession()) {
    let data: LoginData | undefined;
    try {
      const load = loadWithToken(session);
      load.then(arrive, () => {});
      data = await within(RECORDS_LIMIT_MS, Promise.race([arrival, load]));
    } catch (error) {
      // `loadLoginData` has logged why. The member may have logged out, or signed in anew, while it was loading.
      if (session === currentSession() && isRefused(error)) {
        tellLoggedOut();
        return logoutUser();
      }
    }
    if (session !== currentSession()) return;
    if (data) return setLoginData(data, askedFor);
    if (!(await wantsRetry()) && session === currentSession()) return logoutUser();
  }
}

/** Opens a session from the tokens that the sign-in portal gave. Does nothing unless both are there. */
export async function setToken(accessToken?: string, refreshToken?: string): Promise<void> {
  if (!accessToken || !refreshToken) return;
  try {
    await storeTokens(accessToken, refreshToken);
    await loadOrAskAgain();
  } catch (error) {
    // Only what is meant for the member's eyes: the rest has been told where it failed.
    const showNotification = error instanceof ClientError;
    parseError(error, { loggerDetails: { fileName: 'useAuth', functionName: 'setToken' }, showNotification });
    throw error;
  }
}
