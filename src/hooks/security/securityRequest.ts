import fetchRest from '@/api/rest';
import { currentSession } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { settings } from '@/constants/settings';
import { ClientError } from '@/errors';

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
  if (session !== currentSession()) throw new ClientError('The session of this request is over.');
  return answer;
}
