import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { getOperationDefinition } from '@apollo/client/utilities/internal';
import { isFieldSentOnce, isMovement, type OneTimeField, undoes } from '@zelto/backend-constants/sentOnce';
import { catchError, finalize, tap, throwError } from 'rxjs';
import { UnconfirmedError } from '@/errors';
import { updates } from '@/platform/updates';
import { isRefusal, unconfirmed } from '../isRefusal';
import { outcomeSeen } from '../movementAttempts';
import { beginTry, withoutStoredKey } from '../openTries';
import { noteMovement } from './afterMovements';

/** A lost answer does not mean that nothing happened. The root field decides, whatever the document is called. */
function fieldSentOnce({ query }: Pick<ApolloLink.Operation, 'query'>): string | undefined {
  for (const selection of getOperationDefinition(query)?.selectionSet.selections ?? []) {
    if (selection.kind === 'Field' && isFieldSentOnce(selection.name.value)) return selection.name.value;
  }
  return undefined;
}

export const isSentOnce = (operation: ApolloLink.Operation) => fieldSentOnce(operation) !== undefined;

/** Whose account it is was known before. */
const known = ['__typename', 'user', 'account'];

/** Null, an empty list, or a record of nothing else: the server answered, but not what happened. */
export function saysNothing(answer: unknown): boolean {
  if (typeof answer !== 'object' || answer === null) return answer === undefined || answer === null;
  return Object.entries(answer).every(([name, value]) => known.includes(name) || saysNothing(value));
}

/** Whoever removes the last account of a kind hears that none is left, be it by null. */
const isContent = (field: string, data: ApolloLink.Result['data']) =>
  !saysNothing(data) || (field === 'deleteBTPayMethod' && !!data?.[field]);

/**
 * Money moves only under a key that outlives the app, which `sendMovement` gives. The other calls that must happen once get
 * theirs here.
 *
 * An answer that does not say what happened, be it with an error, is as good as a lost one: the try stays open, and the same
 * again brings its outcome.
 */
export const sentOnce = new ApolloLink((operation, forward) => {
  const field = fieldSentOnce(operation);
  if (!field) return forward(operation);
  if (isMovement(field) && !operation.getContext().headers?.['Idempotency-Key']) {
    return throwError(() => withoutStoredKey(field));
  }
  const attempt = beginTry(field, JSON.stringify(operation.variables));
  operation.setContext(({ headers }) => ({ headers: { 'Idempotency-Key': attempt.key, ...headers } }));
  const endHold = updates.keepRunning();
  return forward(operation).pipe(
    finalize(endHold),
    finalize(noteMovement),
    tap((answer) => {
      const failure = answer.errors?.length ? new CombinedGraphQLErrors(answer) : undefined;
      // What was made and could not be told in full has been made all the same.
      const isDecided = failure
        ? isRefusal(failure, isMovement(field)) && saysNothing(answer.data)
        : isContent(field, answer.data);
      if (!isDecided) {
        throw failure ? unconfirmed(failure) : new UnconfirmedError('The answer says nothing.');
      }
      attempt.end();
      const undone = undoes[field as OneTimeField];
      if (undone && !failure) outcomeSeen(operation.variables.input?.[undone]);
    }),
    catchError((error) => {
      const told = attempt.fail(error);
      throw isMovement(field) && told instanceof UnconfirmedError ? told.ofMoney(field) : told;
    }),
  );
});
