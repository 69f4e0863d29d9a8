import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { setPendingActionComplete } from '@/store/actions';
import { store } from '@/store/store';

/** One condition on the fields of a pending action. */
export interface PendingActionClause {
  fieldPath: string;
  opStr: '==';
  value: unknown;
}

/** Completes the member's pending actions that fit all clauses. Answers an empty record when that fails. */
export async function completePendingAction(
  query_clause: PendingActionClause[],
  pendingActionId?: string,
): Promise<{ success?: boolean }> {
  try {
    const answer = await memberRequest<{ success?: boolean }>('/pending-action/complete', {
      method: 'POST',
      body: { query_clause, pendingActionId },
    });
    if (answer.success && pendingActionId) {
      const { completedPendingActions } = store.getState().pendingActions;
      store.dispatch(setPendingActionComplete({ ...completedPendingActions, [pendingActionId]: true }));
    }
    return answer;
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'pending-action',
        functionName: 'completePendingAction',
        loggerMsg: 'Unable to complete pending action!',
      },
    });
    return {};
  }
}

const operations = { completePendingAction };

/** What the backend asks of the member. */
export const usePendingAction = () => operations;
