import { ApolloLink } from '@apollo/client/link';
import { getOperationDefinition } from '@apollo/client/utilities/internal';
import { isFieldSentOnce, isMovement } from '@zelto/backend-constants/sentOnce';
import { catchError, tap, throwError } from 'rxjs';
import { beginTry, withoutStoredKey } from '../openTries';

/** A lost answer does not mean that nothing happened. The root field decides, whatever the document is called. */
export function fieldSentOnce({ query }: Pick<ApolloLink.Operation, 'query'>): string | undefined {
  for (const selection of getOperationDefinition(query)?.selectionSet.selections ?? []) {
    if (selection.kind === 'Field' && isFieldSentOnce(selection.name.value)) return selection.name.value;
  }
  return undefined;
}

export const isSentOnce = (operation: ApolloLink.Operation) => fieldSentOnce(operation) !== undefined;

/**
 * Money moves only under a key that outlives the app, which `sendMovement` gives. The other calls that must happen once get
 * theirs here.
 */
export const sentOnce = new ApolloLink((operation, forward) => {
  const field = fieldSentOnce(operation);
  if (!field) return forward(operation);
  if (isMovement(field) && !operation.getContext().headers?.['Idempotency-Key']) {
    return throwError(() => withoutStoredKey(field));
  }
  const attempt = beginTry(field, JSON.stringify(operation.variables));
  operation.setContext(({ headers }) => ({ headers: { 'Idempotency-Key': attempt.key, ...headers } }));
  return forward(operation).pipe(
    tap(attempt.end),
    catchError((error) => {
      throw attempt.fail(error);
    }),
  );
});
