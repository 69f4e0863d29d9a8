import { useApolloClient } from '@apollo/client/react';
import { showAlert } from '@/api/alerts';
import { emitEvent } from '@/api/eventBus';
import { socialContext, socialGraphql, type VariablesOf } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { sendTap, switchAtOnce } from './socialTaps';

export const GET_POST_PRIVACY_SETTING_QUERY = socialGraphql(`
  query getPostPrivacySetting($postId: String, $purchaseId: String) {
    getPostPrivacySetting(postId: $postId, purchaseId: $purchaseId)
  }
`);

export const UPDATE_POST = socialGraphql(`
  mutation updatePostByPostId($updatePostInput: UpdatePostInput!) {
    updatePostByPostId(updatePostInput: $updatePostInput) {
      success
      post {
        postId
        privacySetting
        ... on RewardPost {
          isPostLikedByAuth
        }
      }
    }
  }
`);

const LIKE_POST_RESPONSE = socialGraphql(`
  fragment LikePostResponseFragment on PostMutationResult {
    success
    post {
      postId
      likesCount
      isPostLikedByAuth
    }
  }
`);

export const LIKE_POST = socialGraphql(
  `
    mutation likePostByPostId($postId: String!) {
      likePostByPostId(postId: $postId) {
        ...LikePostResponseFragment
      }
    }
  `,
  [LIKE_POST_RESPONSE],
);

export const UNDO_LIKE_POST = socialGraphql(
  `
    mutation unlikePostByPostId($postId: String!) {
      unlikePostByPostId(postId: $postId) {
        ...LikePostResponseFragment
      }
    }
  `,
  [LIKE_POST_RESPONSE],
);

type PostChanges = Pick<VariablesOf<typeof UPDATE_POST>['updatePostInput'], 'privacySetting'>;

const fileName = 'usePostActions';

/** What a member does with posts. No failure reaches the caller. */
export function usePostActions() {
  const client = useApolloClient();

  /** A post is known by its own id, or by the purchase that made it. */
  async function getPostPrivacy(postId?: string, purchaseId?: string) {
    try {
      const { data } = await client.query({
        query: GET_POST_PRIVACY_SETTING_QUERY,
        variables: { postId, purchaseId },
        context: socialContext,
        fetchPolicy: 'no-cache',
      });
      return data?.getPostPrivacySetting ?? undefined;
    } catch {
      return undefined; // The client has reported it.
    }
  }

  async function sendLike(postId: string): Promise<boolean> {
    const { data } = await client.mutate({
      mutation: LIKE_POST,
      variables: { postId },
      context: socialContext,
    });
    return data?.likePostByPostId?.success === true;
  }

  async function sendUndoLike(postId: string): Promise<boolean> {
    const { data } = await client.mutate({
      mutation: UNDO_LIKE_POST,
      variables: { postId },
      context: socialContext,
    });
    return data?.unlikePostByPostId?.success === true;
  }

  async function setLike(postId: string, isOn: boolean): Promise<void> {
    const isDone = await switchAtOnce({
      of: `like of ${postId}`,
      isOn,
      show: (isPostLikedByAuth) =>
        emitEvent({
          name: 'update-post-fields',
          postId,
          fields: { isPostLikedByAuth },
          operation: isPostLikedByAuth ? 'like' : 'undo-like',
        }),
      send: () => (isOn ? sendLike(postId) : sendUndoLike(postId)),
    });
    if (!isDone) logErrorMessage({ fileName, functionName: isOn ? 'likePost' : 'undoLikePost' });
  }

  /** Answers whether the change has been saved. */
  async function updatePost(
    { postId }: { postId?: string },
    changes: PostChanges,
    purchaseId?: string,
    message = 'Profile updated.',
  ): Promise<boolean> {
    try {
      const answer = await sendTap(() =>
        client.mutate({
          mutation: UPDATE_POST,
          variables: { updatePostInput: { postId, purchaseId, ...changes } },
          context: socialContext,
        }),
      );
      const { success, post } = answer?.data?.updatePostByPostId ?? {};
      if (!success || !post) return false;
      emitEvent({ name: 'update-post-fields', postId: post.postId, fields: post });
      showAlert({ level: 'success', message, duration: 3000 });
      return true;
    } catch {
      logErrorMessage({ fileName, functionName: 'updatePost' });
      return false;
    }
  }

  return {
    getPostPrivacy,
    updatePost,
    likePost: (postId: string) => setLike(postId, true),
    undoLikePost: (postId: string) => setLike(postId, false),
  };
}
