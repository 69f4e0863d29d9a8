import { memberRequest } from '@/api/memberRequest';
import { isLoggingOut, SessionOverError } from '@/api/sessionState';
import { ClientError } from '@/errors';

/** One request about the member's PIN or sensor. What it answers to a member who is leaving may not be kept either. */
export async function securityRequest<Answer>(
  path: string,
  method: 'GET' | 'POST' | 'PATCH',
  body?: object,
  tries?: number,
): Promise<Answer> {
  const headers = { 'omit-logging': 'true' };
  const retryLimit = tries && tries - 1;
  const answer = await memberRequest<Answer>(`/user/${path}`, { method, body, headers, retryLimit });
  if (isLoggingOut()) throw new SessionOverError();
  if (!answer) throw new ClientError('The server has not said what became of it');
  return answer;
}
