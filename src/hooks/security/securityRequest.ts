import fetchRest from '@/api/rest';
import { currentSession, isLoggingOut } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { settings } from '@/constants/settings';

/** The member has left in the meantime: nobody is there to be told. */
export class SessionOverError extends Error {
  override readonly name = 'SessionOverError';
}

/**
 * One request about the member's PIN or sensor, answered with its JSON record. An answer that arrives in another
 * member's session counts as a failure: nothing in it may be kept.
 */
export async function securityRequest<Answer>(path: string, method: string, body?: object): Promise<Answer> {
  const session = currentSession();
  const response = await fetchRest(`${settings.apiHost}/api/v2/user/${path}`, {
    method,
    cache: 'no-cache',
    headers: {
      Authorization: `Bearer ${await getToken()}`,
      'Content-Type': 'application/json',
      'omit-logging': 'true',
    },
    body: body && JSON.stringify(body),
  });
  const answer: Answer = await response.json();
  if (session !== currentSession() || isLoggingOut()) throw new SessionOverError();
  return answer;
}
