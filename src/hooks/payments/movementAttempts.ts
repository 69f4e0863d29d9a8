import { randomId } from '@/platform/randomId';
import type { MovementAttempt } from '@/store/slices/idempotentTransactions';
import { persistor, store } from '@/store/store';
import { DAY_MS } from '@/utils/dates';

/** A clock that was wrong for a while must not make an attempt last. */
const isYoung = ({ startedAt }: MovementAttempt) => Math.abs(Date.now() - startedAt) < DAY_MS;

function keep(attempts: MovementAttempt[]) {
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts });
}

export function endAttempt(key: string): void {
  keep(store.getState().idempotentTransactions.attempts.filter((attempt) => attempt.key !== key));
}

/** By whom an attempt is made. */
function mover() {
  const { user, accountSeats } = store.getState();
  return { userId: String(user.user.userId), accountId: String(accountSeats.account.accountId) };
}

const isOf = (attempt: MovementAttempt, { userId, accountId }: ReturnType<typeof mover>) =>
  attempt.userId === userId && attempt.accountId === accountId;

const kindOf = (movement: string) => movement.slice(0, movement.indexOf(','));

/**
 * For a movement that takes the place of those of its kind before it: whoever then goes back to an earlier one wants it made
 * anew, and not the answer that it had.
 */
export function endOtherAttempts(movement: string): void {
  const own = mover();
  const { attempts } = store.getState().idempotentTransactions;
  const isReplaced = (attempt: MovementAttempt) =>
    isOf(attempt, own) && attempt.movement !== movement && kindOf(attempt.movement) === kindOf(movement);
  keep(attempts.filter((attempt) => !isReplaced(attempt)));
}

/**
 * The key for a movement of the signed-in member: that of an earlier attempt which nobody has answered, else a new one.
 * It is stored by the time it is given; rejects when it could not be.
 */
export async function keyOfAttempt(movement: string): Promise<string> {
  const own = mover();
  const young = store.getState().idempotentTransactions.attempts.filter(isYoung);
  const earlier = young.find((attempt) => attempt.movement === movement && isOf(attempt, own));
  const key = earlier?.key ?? randomId();
  if (!earlier) keep([...young, { key, movement, ...own, startedAt: Date.now() }]);
  await persistor.saved('idempotentTransactions');
  return key;
}
