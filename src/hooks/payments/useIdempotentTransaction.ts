import { showAlert } from '@/api/alerts';
import { parseError } from '@/api/parseError';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import { randomId } from '@/platform/randomId';
import {
  addIdempotentTransactionKey,
  removeIdempotentTransactionKey,
} from '@/store/slices/idempotentTransactions';
import { store } from '@/store/store';

function fail(error: unknown, functionName: string, message: string): never {
  showAlert({ level: ZeltoNotificationLevel.WARNING, title: 'Failure', message });
  parseError(error, { loggerDetails: { fileName: 'useIdempotentTransaction', functionName } });
  throw new ClientError(message);
}

/** Without a stored key no money moves. */
export const failedKey = (error: unknown): never =>
  fail(error, 'retrieveIdempotencyKey', 'Failed to create and store unique transaction id.');

function generateIdempotencyKey(): string {
  try {
    const held = store.getState().idempotentTransactions.idempotencyKey;
    if (held !== null) return held;
    const key = randomId();
    store.dispatch(addIdempotentTransactionKey(key));
    return key;
  } catch (error) {
    return failedKey(error);
  }
}

export function removeIdempotencyKey(): void {
  try {
    store.dispatch(removeIdempotentTransactionKey());
  } catch (error) {
    fail(error, 'removeIdempotencyKey', 'Failed to remove unique transaction id.');
  }
}

const operations = { generateIdempotencyKey, removeIdempotencyKey };

/**
 * One key for whatever has no key of its own, held until a result screen removes it. Money moves by `sendMovement`,
 * which binds each key to its movement: neither call here touches those.
 */
export const useIdempotentTransaction = () => operations;
