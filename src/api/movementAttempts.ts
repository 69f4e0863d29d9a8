import type { MovementKind } from '@zelto/backend-constants/sentOnce';
import { randomId } from '@/platform/randomId';
import type { MovementAttempt } from '@/store/slices/idempotentTransactions';
import { persistor, store } from '@/store/store';
import { serverNow } from './serverClock';
import { ofSession } from './sessionState';

const all = () => store.getState().idempotentTransactions.attempts;

function keep(attempts: MovementAttempt[]) {
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts });
}

const change = (key: string, changes: Partial<MovementAttempt>) =>
  keep(all().map((attempt) => (attempt.key === key ? { ...attempt, ...changes } : attempt)));

export const endAttempt = (key: string): void => keep(all().filter((attempt) => attempt.key !== key));

/** What is tried in this session tells its end by an alert, which may still be on its way, or wait for the member. */
const triedNow = ofSession(() => new Set<string>());

/** Nobody has read how it went, and no alert will say so any more. */
export const isUntold = ({ key, isUnseen }: MovementAttempt): boolean => !!isUnseen && !triedNow().has(key);

/** The member has read that nothing was moved, or that nobody knows. The key is kept for the same again. */
export const failureSeen = (key: string): void => change(key, { isUnseen: undefined });

/** By whom an attempt is made. */
function mover() {
  const { user, accountSeats } = store.getState();
  return { userId: String(user.user.userId), accountId: String(accountSeats.account.accountId) };
}

const kindOf = ({ movement }: MovementAttempt) => JSON.parse(movement)[0] as MovementKind;

/** What the member has moved, as the account they act as, and not seen the end of. */
export function ownAttempts() {
  const { userId, accountId } = mover();
  return all()
    .filter((attempt) => attempt.userId === userId && attempt.accountId === accountId)
    .map((attempt) => ({ sentAt: attempt.startedAt, ...attempt, kind: kindOf(attempt) }));
}

/** What ended attempts have made. The clocks differ by a second or more, so that it may look younger than the next attempt. */
const accountedFor = ofSession(() => new Set<string>());
export const isOfAnother = (madeId: string | null | undefined): boolean =>
  !!madeId && (accountedFor().has(madeId) || all().some((attempt) => attempt.madeId === madeId));

const knownEnds = ofSession(() => new Set<string>());

/** The member knows how it ended, or that it is being processed. What is only too old to be looked for ends without a word. */
export const isEndKnown = (key: string): boolean =>
  knownEnds().has(key) || all().some((attempt) => attempt.key === key && attempt.state === 'placed');

/** The member knows how an attempt ended, which has made all that goes by these ids. */
export function endKnownAttempt(key: string, madeIds: readonly (string | null | undefined)[]): void {
  knownEnds().add(key);
  for (const madeId of madeIds) if (madeId) accountedFor().add(madeId);
  endAttempt(key);
}

/** The member has read that it is being processed. */
export const placedSeen = (key: string, madeIds: readonly (string | null | undefined)[]): void =>
  change(key, { state: 'placed', madeId: madeIds.find(Boolean) ?? undefined, isUnseen: undefined });

/**
 * A page shows what the server has made: the member knows how it ended. What nobody has tried to make, or got no answer for,
 * is left to be looked for.
 */
export function outcomeSeen(madeId: string | null | undefined): void {
  const known = madeId ? all().filter((attempt) => attempt.madeId === madeId) : [];
  for (const { key } of known) endKnownAttempt(key, [madeId]);
}

/**
 * The key for a movement of the signed-in member: that of an earlier attempt whose end nobody has seen, else a new one. It
 * is stored by the time it is given; rejects when it could not be. `settle` notes what the server has said.
 */
export async function beginAttempt(movement: string) {
  const earlier = ownAttempts().find(
    (attempt) => attempt.movement === movement && attempt.state !== 'placed',
  );
  const key = earlier?.key ?? randomId();
  const wasRefused = !earlier || earlier.state === 'refused';
  triedNow().add(key);
  // From now on it may happen, although the key has been refused before.
  const sentAt = serverNow();
  if (earlier) {
    change(key, { state: undefined, isUnseen: true, sentAt, ...(wasRefused && { startedAt: sentAt }) });
  } else keep([...all(), { key, movement, ...mover(), startedAt: sentAt, isUnseen: true }]);
  await persistor.saved('idempotentTransactions').catch((error) => {
    // Then it is not sent.
    keep(all().flatMap((attempt) => (attempt.key === key ? (earlier ?? []) : attempt)));
    throw error;
  });
  return {
    key,
    /** What was tried before may have been carried out. */
    openTry: wasRefused ? undefined : earlier,
    /** The page that shows the outcome ends the attempt. What the answer does not name is looked for. */
    answered: (madeId: string | undefined) => madeId && change(key, { state: 'answered', madeId }),
    /**
     * Nothing has moved by this try: the key is kept for the same again, and nothing is looked for. Of a try before it, which got
     * no answer, nobody knows.
     */
    refused: () => change(key, wasRefused ? { state: 'refused' } : { sentAt: earlier.sentAt }),
  };
}
