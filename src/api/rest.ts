import { isPathSentOnce, movementOfPath } from '@zelto/backend-constants/sentOnce';
import { settings } from '@/constants/settings';
import { FetchError, UnconfirmedError } from '@/errors';
import { updates } from '@/platform/updates';
import { delay } from '@/utils/dates';
import { within } from '@/utils/within';
import { answerLimit, isKnownHost, isOurs, urlOf } from './answerLimit';
import { noteAnswer } from './askAgain';
import { getAttributionDataHeaders } from './marketingAttribution';
import { beginTry, withoutStoredKey } from './openTries';
import { setServerClock } from './serverClock';

const platformFetch = globalThis.fetch;

/**
 * Headers come in every form. Each request gets a record of its own: a
 * caller may use its options again, and one request's authorisation must not reach the next.
 */
function withAttribution(input: RequestInfo | URL, init: RequestInit): RequestInit {
  const ownHeaders = input instanceof Request ? input.headers : undefined;
  const headers = new Headers(init.headers ?? ownHeaders);
  for (const [name, value] of Object.entries(getAttributionDataHeaders())) headers.set(name, value);
  return { ...init, headers };
}

/** A server that never answers counts as none, and its connection is free for the next try. */
async function answerInTime(input: RequestInfo | URL, init: RequestInit = {}): Promise<Response> {
  const limit = answerLimit(input, init.body);
  if (!limit) return platformFetch(input, init);
  const { signal } = init;
  const request = new AbortController();
  const giveUp = () => request.abort();
  if (signal?.aborted) giveUp();
  signal?.addEventListener('abort', giveUp);
  try {
    return await within(limit, platformFetch(input, { ...init, signal: request.signal }));
  } catch (error) {
    giveUp();
    throw error;
  }
}

/**
 * What a service has against a document. Only while the app is developed: it may repeat values, which no log of a member's phone
 * may hold.
 */
function complaint(sent: BodyInit | null | undefined, answer?: { errors?: { message: string }[] }) {
  const message = __DEV__ && answer?.errors?.[0]?.message;
  return message ? `${JSON.parse(String(sent)).operationName}: ${message}` : undefined;
}

/**
 * What the whole app asks its services by: every answer but 200 and 201 is a `FetchError`. Without an answer the
 * platform's own error passes through.
 */
export const patchedFetch: typeof fetch = async (input, init) => {
  const response = await answerInTime(input, init && isOurs(input) ? withAttribution(input, init) : init);
  if (urlOf(input).startsWith(settings.apiHost)) setServerClock(response);
  if (response.status === 200 || response.status === 201) {
    // Failures are logged, and the log may get through where they did not.
    if (isOurs(input) && !urlOf(input).endsWith('/app-client/logger')) noteAnswer();
    return response;
  }
  const body = await response.json().catch(() => undefined);
  const message = body?.msg || body?.errorRecord?.message || body?.message || complaint(init?.body, body);
  throw new FetchError(response.status, message, body?.errorRecord, body?.msg);
};

/** Libraries get the plain answer of their services. They take an error for a dead line, and would send what is refused for hours. */
globalThis.fetch = (input, init) => (isKnownHost(input) ? patchedFetch : platformFetch)(input, init);

export const neverRetried: readonly number[] = [400, 401, 403, 404, 422, 429];
const LONGEST_WAIT_MS = 30_000;

/** The wait grows with each retry; the random part keeps phones from coming back all at once. */
export const waitBeforeRetry = (retriesMade: number) =>
  Math.min((2 ** retriesMade + Math.random()) * 1000, LONGEST_WAIT_MS);

const pathOf = (url: string) => /^(?:\w+:\/\/[^/]+)?([^?#]*)/.exec(url)?.[1] ?? '';

async function sendOnce(url: string, options: RequestInit): Promise<Response> {
  const headers = new Headers(options.headers);
  const movement = movementOfPath(String(options.method), pathOf(url));
  if (movement && !headers.has('Idempotency-Key')) throw withoutStoredKey(movement);
  const attempt = beginTry(`${options.method} ${url}`, String(options.body));
  if (!headers.has('Idempotency-Key')) headers.set('Idempotency-Key', attempt.key);
  const endHold = updates.keepRunning();
  try {
    const answer = await fetch(url, { ...options, headers });
    attempt.end();
    return answer;
  } catch (error) {
    const told = attempt.fail(error);
    throw movement && told instanceof UnconfirmedError ? told.ofMoney(movement) : told;
  } finally {
    endHold();
  }
}

/** A REST call that repeats itself, POST included, while the server fails. What must happen once is sent once. */
export async function fetchRest(
  url: string,
  options?: RequestInit,
  retryLimit = 3,
  retriesMade = 0,
  final = neverRetried,
): Promise<Response> {
  if (options?.method && isPathSentOnce(options.method, pathOf(url))) return sendOnce(url, options);
  try {
    return await fetch(url, options);
  } catch (failure) {
    const status = failure instanceof FetchError ? failure.status_code : undefined;
    if (!status || final.includes(status) || retriesMade >= retryLimit) throw failure;
  }
  await delay(waitBeforeRetry(retriesMade));
  return fetchRest(url, options, retryLimit, retriesMade + 1, final);
}

export default fetchRest;
