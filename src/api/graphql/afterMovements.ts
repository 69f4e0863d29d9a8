import { ApolloLink } from '@apollo/client/link';
import { OperationTypeNode } from 'graphql';
import { concatMap, type Observable, of } from 'rxjs';

let movements = 0;

/** Money has moved, or something else has been added, changed or ended for good; or may have. */
export function noteMovement(): void {
  movements += 1;
}

/**
 * What was asked for before such a movement can come last, and tell how things were. It is asked for once more, which
 * also serves whoever has asked the same since: Apollo lets them wait for the request that is on its way.
 */
export const afterMovements = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.QUERY) return forward(operation);
  const ask = (): Observable<ApolloLink.Result> => {
    const before = movements;
    return forward(operation).pipe(concatMap((answer) => (movements === before ? of(answer) : ask())));
  };
  return ask();
});
