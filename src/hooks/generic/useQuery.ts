import type { ApolloClient, DefaultContext, OperationVariables, TypedDocumentNode } from '@apollo/client';
// biome-ignore lint/style/noRestrictedImports: This is what keeps it up to date.
import { useQuery as useApolloQuery } from '@apollo/client/react';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { useKeepFresh } from '../app/useKeepFresh';

interface Question<Data, Variables extends OperationVariables> {
  query: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  context?: DefaultContext;
}

/** Nobody has asked for it, so nobody is told when it fails. */
export const silently = <Variables extends object>(variables: Variables): Variables =>
  withErrorOptions(variables, { showNotification: false });

/**
 * Brings an answer that is shown up to date. Every page that shows it follows when the new one is there, without a sign of
 * waiting. Answers whether it came.
 */
async function renewAnswer<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { variables, ...question }: Question<Data, Variables>,
): Promise<boolean> {
  return client.query({ ...question, variables: silently(variables), fetchPolicy: 'network-only' }).then(
    () => true,
    // What is held stays.
    () => false,
  );
}

function useFreshQuery(
  query: TypedDocumentNode<unknown>,
  options: useApolloQuery.Options<unknown, OperationVariables> = {},
) {
  const { fetchPolicy = 'cache-and-network', skip, context } = options;
  const result = useApolloQuery(query, { ...options, fetchPolicy });
  const { client, observable, data } = result;
  // What has never come is asked for by whoever tells that it is missing.
  const isHeld = !skip && data !== undefined;
  const lasts = fetchPolicy === 'cache-first' || fetchPolicy === 'cache-only';
  useKeepFresh(
    () => renewAnswer(client, { query, variables: observable.variables, context }),
    isHeld && !lasts,
  );
  return result;
}

/**
 * What a page asks as it opens. It is asked anew each time the page opens, and when its member comes back to it after a while or
 * on another day. What lasts, such as the name of a shop, says so by `fetchPolicy: 'cache-first'`.
 */
export const useQuery = useFreshQuery as typeof useApolloQuery;

/** For a list that comes in parts: its hook knows how much of it is held, and keeps that up by `useKeepFresh`. */
export { useApolloQuery as useQueryInParts };
