import { logDebug } from '@/api/logger';
import { currentSession, requireSession } from '@/api/sessionState';
import { getRefreshToken, getToken } from '@/api/tokens';
import { afterAuth } from './afterAuth';
import { authRequest } from './authRequest';
import { logoutFinished } from './logout';
import { loadOrAskAgain } from './openSession';

export interface SessionContextChange {
  userId: string;
  sessionContext: 'CONSUMER' | 'BUSINESS';
  /** The account to act as. */
  sessionContextId: string;
  refreshToken: '';
}

/** Makes the member act as another of their accounts, with tokens and records of its own. */
export async function changeSessionContext(context: SessionContextChange): Promise<void> {
  const session = currentSession();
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
}
