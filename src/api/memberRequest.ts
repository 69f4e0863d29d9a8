import { settings } from '@/constants/settings';
import fetchRest from './rest';
import { currentSession, requireSession } from './sessionState';
import { getToken } from './tokens';

interface Options {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  body?: object;
  headers?: Record<string, string>;
  retryLimit?: number;
}

/**
 * What the signed-in member asks of the main host, by its path below `/api/v2`, answered with its JSON. Rejects with
 * the request's failure. Once the session is over, neither an answer nor a failure concerns whoever has taken over:
 * both end in an error that no member is told of.
 */
export async function memberRequest<Answer>(path: string, options: Options = {}): Promise<Answer> {
  const session = currentSession();
  try {
    const token = await getToken();
    requireSession(session);
    const { method, body, headers, retryLimit } = options;
    const response = await fetchRest(
      `${settings.apiHost}/api/v2${path}`,
      {
        method,
        cache: 'no-cache',
        headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json', ...headers },
        body: body && JSON.stringify(body),
      },
      retryLimit,
    );
    return await response.json();
  } finally {
    requireSession(session);
  }
}
