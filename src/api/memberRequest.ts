import { settings } from '@/constants/settings';
import { getErrorStatus } from '@/errors/errorRecords';
import { isByItself } from './byItself';
import fetchRest, { neverRetried } from './rest';
import { currentSession, requireSession } from './sessionState';
import { forgetAccessToken, tokenForRequest } from './tokens';
import { noteUnasked } from './toldFailures';

/** The server wants a new token. */
const REFRESH_NEEDED = 498;

interface Options {
  /** The main host unless it is given. */
  host?: string;
  /** Of the interface below which the path lies. */
  version?: 'v2' | 'v3';
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Sent as JSON; a form as the upload that it is. */
  body?: object;
  headers?: Record<string, string>;
  retryLimit?: number;
}

async function send(path: string, options: Options, session: number, isRepeat = false): Promise<Response> {
  const token = await tokenForRequest();
  requireSession(session);
  const { host = settings.apiHost, version = 'v2', method, body, headers, retryLimit } = options;
  const isForm = body instanceof FormData;
  try {
    return await fetchRest(
      `${host}/api/${version}${path}`,
      {
        method,
        cache: 'no-cache',
        headers: {
          Authorization: `Bearer ${token}`,
          // The platform names an upload's type itself, with the mark between its parts.
          ...(!isForm && { 'Content-Type': 'application/json' }),
          ...headers,
        },
        body: isForm ? body : body && JSON.stringify(body),
      },
      retryLimit,
      0,
      // The same token would be refused again.
      isRepeat ? neverRetried : [...neverRetried, REFRESH_NEEDED],
    );
  } catch (error) {
    // Nothing has been done yet.
    if (getErrorStatus(error) !== REFRESH_NEEDED || isRepeat) throw error;
    forgetAccessToken(token);
    return send(path, options, session, true);
  }
}

/**
 * What the signed-in member asks of the main host, by its path below `/api/v2` or the version that is given. Rejects with
 * the request's failure. Once the session is over, neither an answer nor a failure concerns whoever has taken over: both end
 * in a `SessionOverError`, which no member is told of. Without a session the request goes out all the same, to be refused.
 */
export async function memberFetch(path: string, options: Options = {}): Promise<Response> {
  const session = currentSession();
  const isUnasked = isByItself();
  try {
    return await send(path, options, session);
  } catch (error) {
    if (isUnasked) noteUnasked(error);
    throw error;
  } finally {
    requireSession(session);
  }
}

/** The same, answered with the JSON that came. That is null where the server has nothing to tell. */
export async function memberRequest<Answer>(path: string, options?: Options): Promise<Answer | null> {
  const session = currentSession();
  try {
    const response = await memberFetch(path, options);
    return await response.json();
  } finally {
    requireSession(session);
  }
}
