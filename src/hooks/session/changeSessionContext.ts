import { logDebug, logError } from '@/api/logger';
import { currentSession, requireSession } from '@/api/sessionState';
import { getRefreshToken, getToken } from '@/api/tokens';
import { isPaying } from '../payments/runningPayments';
import { afterAuth } from './afterAuth';
import { authRequest } from './authRequest';
import { logoutFinished } from './logout';

export interface SessionContextChange {
  userId: string;
  sessionContext: 'CONSUMER' | 'BUSINESS';
  /** The account to act as. */
  sessionContextId: string;
  refreshToken: '';
}

/** The change that the member waits for. It is known here, not on its page: who leaves that may come back to another one. */
let awaited: SessionContextChange | undefined;

/** The member has turned to something else: an answer that is still on its way changes nothing any more. */
export function giveUpAccountChange(): void {
  awaited = undefined;
}

async function requestChange(context: SessionContextChange) {
  const session = currentSession();
  const accessToken = await getToken();
  // Only now: a renewal of the other one may bring a new one.
  const refreshToken = await getRefreshToken();
  return authRequest('/user/change-context', {
    body: { context, refreshToken, accessToken },
    bearer: accessToken,
    omitLogging: true,
  }).finally(() => requireSession(session));
}

/**
 * Makes the member act as another of their accounts, with tokens and records of its own. Answers false when the change was
 * given up or overtaken by another one before it took place: nobody wants to hear how it went.
 */
export async function changeSessionContext(context: SessionContextChange): Promise<boolean> {
  const session = currentSession();
  awaited = context;
  try {
    const payload = await requestChange(context);
    // Whoever logged out in the meantime must not be signed in again.
    await logoutFinished();
    requireSession(session);
    // A payment that has begun meanwhile ends in the account that pays.
    if (awaited !== context || isPaying()) return false;
    logDebug('User updated session context');
    await afterAuth({ payload, changesTo: context.sessionContextId });
    return true;
  } catch (error) {
    if (awaited === context) throw error;
    logError(error, { fileName: 'changeSessionContext', functionName: 'changeSessionContext' });
    return false;
  }
}
