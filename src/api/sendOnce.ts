import { FetchError, UnconfirmedError } from '@/errors';
import { randomId } from '@/platform/randomId';

/** Nobody presses a button again after this long and means the same try. */
const LIFETIME_MS = 600_000;

/** The last request to each path of which nobody knows whether it happened. In memory only: it may hold a PIN. */
const open = new Map<string, { body: RequestInit['body']; key: string; since: number }>();

function keyFor(url: string, body: RequestInit['body']): string {
  const earlier = open.get(url);
  if (!earlier || earlier.body !== body) return randomId();
  return Math.abs(Date.now() - earlier.since) < LIFETIME_MS ? earlier.key : randomId();
}

/** No answer, or that of a server in trouble: what was asked for may have happened all the same. */
const mayHaveHappened = (error: unknown) =>
  !(error instanceof FetchError) ||
  error.status_code < 300 ||
  error.status_code === 408 ||
  error.status_code >= 500;

/**
 * A REST request that must happen once. It goes out once, under a key by which the backend knows a repeat: a browser
 * sends a POST again by itself when the line breaks, and so does a member who heard nothing. The same request again gets
 * the answer that was lost, and uses up no second try.
 */
export async function sendOnce(url: string, options: RequestInit): Promise<Response> {
  const headers = new Headers(options.headers);
  const key = headers.get('Idempotency-Key') ?? keyFor(url, options.body);
  headers.set('Idempotency-Key', key);
  open.set(url, { body: options.body, key, since: Date.now() });
  try {
    const answer = await fetch(url, { ...options, headers });
    open.delete(url);
    return answer;
  } catch (error) {
    if (mayHaveHappened(error)) {
      const hasOwnWords = error instanceof FetchError && error.errorRecord?.user_friendly;
      throw hasOwnWords ? error : new UnconfirmedError(error);
    }
    open.delete(url);
    throw error;
  }
}
