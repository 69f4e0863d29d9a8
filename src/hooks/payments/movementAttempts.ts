import { randomId } from '@/platform/randomId';
import type { MovementAttempt } from '@/store/slices/idempotentTransactions';
import { persistor, store } from '@/store/store';

const DAY = 86_400_000;

/** A clock that was wrong for a while must not make an attempt last. */
const isYoung = ({ startedAt }: MovementAttempt) => Math.abs(Date.now() - startedAt) < DAY;

function keep(attempts: MovementAttempt[]) {
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts });
}

export function endAttempt(key: string): void {
  keep(store.getState().idempotentTransactions.attempts.filter((attempt) => attempt.key !== key));
}

/**
 * The key for a movement of the signed-in member: that of an earlier attempt which nobody has answered, else a new one.
 * It is stored by the time it is given; rejects when it could not be.
 */
export async function keyOfAttempt(movement: string): Promise<string> {
  const { user, accountSeats, idempotentTransactions } = store.getState();
  const userId = String(user.user.userId);
  const accountId = String(accountSeats.account.accountId);
  const young = idempotentTransactions.attempts.filter(isYoung);
  const earlier = young.find(
    (attempt) =>
      attempt.movement === movement && attempt.userId === userId && attempt.accountId === accountId,
  );
  const key = earlier?.key ?? randomId();
  if (!earlier) keep([...young, { key, movement, userId, accountId, startedAt: Date.now() }]);
  await persistor.saved('idempotentTransactions');
  return key;
}
