import { settings } from '@/constants/settings';
import { getErrorStatus } from '@/errors/errorRecords';
import fetchRest from './rest';
import { currentSession, requireSession } from './sessionState';
import { forgetAccessToken, tokenForRequest } from './tokens';

interface Options {
  /** The main host unless it is given. */
  host?: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  body?: object;
  headers?: Record<string, string>;
  retryLimit?: number;
}

async function send(path: string, options: Options, session: number, isRepeat = false): Promise<Response> {
  const token = await tokenForRequest();
  requireSession(session);
  const { host = settings.apiHost, method, body, headers, retryLimit } = options;
  try {
    return await fetchRest(
      `${host}/api/v2${path}`,
      {
        method,
        cache: 'no-cache',
        headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json', ...headers },
        body: body && JSON.stringify(body),
      },
      retryLimit,
    );
  } catch (error) {
    // The server wants a new token, and has done nothing yet.
    if (getErrorStatus(error) !== 498 || isRepeat) throw error;
    forgetAccessToken(token);
    return send(path, options, session, true);
  }
}

/**
 * What the signed-in member asks of the main host, by its path below `/api/v2`. Rejects with the request's failure.
 * Once the session is over, neither an answer nor a failure concerns whoever has taken over: both end in a
 * `SessionOverError`, which no member is told of. Without a session the request goes out all the same, to be refused.
 */
export async function memberFetch(path: string, options: Options = {}): Promise<Response> {
  const session = currentSession();
  try {
    return await send(path, options, session);
  } finally {
    requireSession(session);
  }
}

/** The same, answered with the JSON that came. */
export async function memberRequest<Answer>(path: string, options?: Options): Promise<Answer> {
  const session = currentSession();
  try {
    const response = await memberFetch(path, options);
    return await response.json();
  } finally {
    requireSession(session);
  }
}
