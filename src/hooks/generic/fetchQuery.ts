import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import graphqlClient from '@/api/graphql/client';
import { currentSession } from '@/api/sessionState';

/**
 * Asks the backend once, past the cache. Nothing comes back when the request failed, which the client has then
 * reported, or when the session in which it was started is over.
 */
export async function fetchQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
): Promise<Data | undefined> {
  const session = currentSession();
  try {
    const { data } = await graphqlClient.query<Data>({ query, variables, fetchPolicy: 'network-only' });
    return session === currentSession() ? data : undefined;
  } catch {
    return undefined;
  }
}
