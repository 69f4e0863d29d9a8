import { useApolloClient } from '@apollo/client/react';
import { socialContext } from '@/api/graphql/graphql';
import { useRunning } from '../generic/useRunning';
import { GET_POST } from './socialDocuments';
import { loadAfterTaps } from './socialTaps';

/** A post with those of the members who earned on the same purchase. */
export function useGetPostThread(postId: string) {
  const client = useApolloClient();
  const [loading, run] = useRunning();
  const question = { query: GET_POST, variables: { postId } };

  /** What an earlier visit has loaded. */
  const heldThread = () => client.readQuery(question)?.postByPostId ?? undefined;

  /** Nothing when the post is gone, or when it could not be loaded, which the client has then reported. */
  const getPostThread = () =>
    run(() =>
      loadAfterTaps(async () => {
        try {
          const { data } = await client.query({
            ...question,
            context: socialContext,
            fetchPolicy: 'network-only',
          });
          return data?.postByPostId ?? undefined;
        } catch {
          return undefined;
        }
      }),
    );

  return { getPostThread, heldThread, loading };
}
