import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import graphqlClient from '@/api/graphql/client';

/**
 * Asks the backend once, past the cache unless told otherwise. Nothing comes back when the request failed, which the
 * client has then reported. An answer for a session that is over counts as a failure.
 */
export async function fetchQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
  fetchPolicy: 'network-only' | 'cache-first' = 'network-only',
): Promise<Data | undefined> {
  try {
    return (await graphqlClient.query<Data>({ query, variables, fetchPolicy })).data;
  } catch {
    return undefined;
  }
}
