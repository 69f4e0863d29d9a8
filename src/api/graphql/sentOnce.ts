import type { ApolloLink } from '@apollo/client/link';
import { getOperationDefinition } from '@apollo/client/utilities/internal';
import { isFieldSentOnce } from '@zelto/backend-constants/sentOnce';

/** A lost answer does not mean that nothing happened. The root field decides, whatever the document is called. */
export function isSentOnce({ query }: Pick<ApolloLink.Operation, 'query'>): boolean {
  const selections = getOperationDefinition(query)?.selectionSet.selections ?? [];
  return selections.some((selection) => selection.kind === 'Field' && isFieldSentOnce(selection.name.value));
}
