import { ClientError, UnconfirmedError } from '@/errors';
import { randomId } from '@/platform/randomId';
import { isRefusal, unconfirmed } from './isRefusal';
import { ofSession } from './sessionState';

/** Nobody presses a button again after this long and means the same try. */
const LIFETIME_MS = 600_000;

/**
 * The last request of each kind of which nobody knows whether it happened. In memory only, and no longer than the
 * session: it may hold a PIN or a card's number.
 */
const openTries = ofSession(() => new Map<string, { details: string; key: string; since: number }>());

function keyOf(open: ReturnType<typeof openTries>, kind: string, details: string): string {
  const earlier = open.get(kind);
  const isSame = earlier?.details === details && Math.abs(Date.now() - earlier.since) < LIFETIME_MS;
  const key = isSame ? earlier.key : randomId();
  open.set(kind, { details, key, since: Date.now() });
  return key;
}

/** For a request that reads the same as before and asks something new, because what it is about has changed. */
export function forgetTry(method: string, path: string): void {
  const open = openTries();
  for (const kind of open.keys()) if (kind.startsWith(method) && kind.endsWith(path)) open.delete(kind);
}

/** Whoever repeats such a movement after a restart would pay twice. */
export const withoutStoredKey = (movement: string) =>
  new ClientError(`${movement} moves money: send it by \`sendMovement\`, which stores its key.`);

/**
 * A request that must happen once, REST or GraphQL. It leaves once, under a key by which the backend knows a repeat: a
 * browser sends a POST again by itself when the line breaks, and so does a member who heard nothing. The same request
 * again gets the answer that was lost, and uses up no second try.
 */
export function beginTry(kind: string, details: string) {
  const open = openTries();
  return {
    key: keyOf(open, kind, details),
    end: () => void open.delete(kind),
    /**
     * What to tell of a failure: nobody says that it failed when nobody knows. Until the server has said no, the same again is
     * the same try.
     */
    fail(error: unknown): unknown {
      if (isRefusal(error)) open.delete(kind);
      else if (!(error instanceof UnconfirmedError)) return unconfirmed(error);
      return error;
    },
  };
}
