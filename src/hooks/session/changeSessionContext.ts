import { logDebug } from '@/api/logger';
import { currentSession, requireSession } from '@/api/sessionState';
import { getRefreshToken, getToken } from '@/api/tokens';
import { system } from '@/platform/system';
import { setActionSelectedAccountId } from '@/store/actions';
import { store } from '@/store/store';
import { afterAuth } from './afterAuth';
import { authRequest } from './authRequest';
import { logoutFinished, logoutUser } from './logout';
import { setLoginData } from './openSession';

export interface SessionContextChange {
  userId: string;
  sessionContext: 'CONSUMER' | 'BUSINESS';
  /** The account to act as. */
  sessionContextId: string;
  refreshToken: '';
}

const wantsRetry = () =>
  new Promise<boolean>((resolve) => {
    system.dialog(
      'We couldn’t open this account',
      'Please check your connection and try again.',
      [
        { text: 'Log out', style: 'destructive', onPress: () => resolve(false) },
        { text: 'Try again', onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });

/** The tokens already act as the new account, so there is no way back to the records of the old one. */
async function loadOrAskAgain(): Promise<void> {
  const session = currentSession();
  while (session === currentSession()) {
    try {
      return await setLoginData();
    } catch {
      // `setLoginData` has logged why.
      if (!(await wantsRetry())) return logoutUser();
    }
  }
}

/** Makes the member act as another of their accounts, with tokens and records of its own. */
export async function changeSessionContext(context: SessionContextChange): Promise<void> {
  const { selectedAccountId } = store.getState().selectedAccount;
  const session = currentSession();
  store.dispatch(setActionSelectedAccountId(context.sessionContextId));
  try {
    const refreshToken = await getRefreshToken();
    const accessToken = await getToken();
    const payload = await authRequest('/user/change-context', {
      body: { context, refreshToken, accessToken },
      bearer: accessToken,
      omitLogging: true,
    });
    // Whoever logged out in the meantime must not be signed in again.
    await logoutFinished();
    requireSession(session);
    logDebug('User updated session context');
    await afterAuth({ payload }, loadOrAskAgain);
  } catch (error) {
    if (session === currentSession()) store.dispatch(setActionSelectedAccountId(selectedAccountId));
    throw error;
  }
}
