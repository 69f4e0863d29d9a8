import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { tellCouldNot } from '@/api/tellFailure';
import type { PendingActionEvents } from '@/constants/appEnums';
import { setPendingActionComplete, setPendingMessages } from '@/store/actions';
import type { PendingAction } from '@/store/records/standing';
import type { PendingInbox } from '@/store/slices/pendingMessages';
import { store } from '@/store/store';
import { newestAnswer } from '../generic/newestAnswer';

/** One condition on the fields of a pending action. */
export interface PendingActionClause {
  fieldPath: keyof PendingAction;
  opStr: '==';
  value: unknown;
}

interface PendingActionAnswer {
  success?: boolean;
}

/** The open actions of an event, and of what it concerns. */
export const openActions = (
  eventName: PendingActionEvents | undefined,
  about: Pick<PendingAction, 'partyId' | 'cashbackVoucherId' | 'bankInstitutionAuthId'> = {},
): PendingActionClause[] =>
  Object.entries({ completed: false, eventName, ...about }).map(([fieldPath, value]) => ({
    fieldPath: fieldPath as keyof PendingAction,
    opStr: '==',
    value,
  }));

const ask = newestAnswer();

/** Loads the member's inbox. Nobody waits for it: after a failure the one that is held stays. */
export async function getPendingMessage(): Promise<void> {
  const isNewest = ask();
  try {
    const inbox = await memberRequest<PendingInbox>('/pending-action');
    if (isNewest()) store.dispatch(setPendingMessages(inbox ?? {}));
  } catch {
    // The next opening of the app asks again.
  }
}

/** Has the backend raise an action for the member. Rejects when that fails. */
export const createPendingAction = (eventName: PendingActionEvents) =>
  memberRequest<PendingActionAnswer>('/pending-action/create', { method: 'POST', body: { eventName } });

/**
 * Completes the member's pending actions that fit all clauses. Answers an empty record when that fails; the member hears of it
 * when `doThis` says what they have pressed for.
 */
export async function completePendingAction(
  query_clause: PendingActionClause[],
  pendingActionId?: string,
  doThis?: string,
): Promise<PendingActionAnswer> {
  try {
    const answer = await memberRequest<PendingActionAnswer>('/pending-action/complete', {
      method: 'POST',
      body: { query_clause, pendingActionId },
    });
    if (!answer?.success && doThis) throw new Error('The action was not completed.');
    if (answer?.success && pendingActionId) {
      // Read only now: another one may have been completed while this was on its way.
      const { completedPendingActions } = store.getState().pendingActions;
      store.dispatch(setPendingActionComplete({ ...completedPendingActions, [pendingActionId]: true }));
    }
    return answer ?? {};
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'pending-action',
        functionName: 'completePendingAction',
        loggerMsg: 'Unable to complete pending action!',
      },
    });
    if (doThis) tellCouldNot(error, doThis);
    return {};
  }
}
