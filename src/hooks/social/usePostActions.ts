import { showAlert } from '@/api/alerts';
import { emitEvent, type PostFieldsEvent } from '@/api/eventBus';
import graphqlClient from '@/api/graphql/client';
import { socialContext, socialGraphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import type { PostPrivacy } from '@/store/records/social';
import { change, type Ending, type Line, loadBesideChanges } from '../generic/change';
import { choiceOf, likeEvent } from './socialChoices';
import { switchAtOnce } from './switchAtOnce';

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

const GET_POST_LIKE = socialGraphql(`
  query isPostLiked($postId: String!) {
    postByPostId(postId: $postId) {
      postId
      ... on RewardPost {
        isPostLikedByAuth
        likesCount
      }
    }
  }
`);

type PostChanges = { privacySetting: PostPrivacy };
type Likes = { likesCount: number; isPostLikedByAuth: boolean };

const fileName = 'usePostActions';

/** A post is known by its own id, or by the purchase that made it. */
async function askPostPrivacy(postId?: string, purchaseId?: string): Promise<PostPrivacy | undefined> {
  try {
    const { data } = await graphqlClient.query({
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

export const getPostPrivacy = (postId?: string, purchaseId?: string) =>
  loadBesideChanges(
    () => askPostPrivacy(postId, purchaseId),
    (found, of, chosen) =>
      [choiceOf.postPrivacy(postId ?? purchaseId), choiceOf.postPrivacy()].includes(of)
        ? (chosen as PostPrivacy)
        : found,
  );

async function sendLike(postId: string, isOn: boolean, { mutate }: Line) {
  if (isOn) return (await mutate(LIKE_POST, { postId }, socialContext))?.likePostByPostId;
  return (await mutate(UNDO_LIKE_POST, { postId }, socialContext))?.unlikePostByPostId;
}

async function askLikes(postId: string, { query }: Line) {
  const post = (await query(GET_POST_LIKE, { postId }, socialContext))?.postByPostId;
  return post && 'likesCount' in post ? post : undefined;
}

async function setLike(postId: string, isOn: boolean): Promise<void> {
  // Others like it as well: only the service knows how many.
  let told: Likes | undefined;
  const ending = await switchAtOnce({
    of: choiceOf.like(postId),
    to: isOn,
    show: (isLiked) => emitEvent(likeEvent(postId, isLiked)),
    async send(line) {
      const answer = await sendLike(postId, isOn, line);
      told = answer?.post ?? undefined;
      return answer?.success;
    },
    async ask(line) {
      told = await askLikes(postId, line);
      return told?.isPostLikedByAuth;
    },
    // It goes back, which says enough.
    tell: () => logErrorMessage({ fileName, functionName: isOn ? 'likePost' : 'undoLikePost' }),
  });
  if (ending === 'overtaken' || !told) return;
  const { likesCount, isPostLikedByAuth } = told;
  // Its count is from before the like.
  if (ending === 'holds' && isPostLikedByAuth !== isOn) return;
  emitEvent({ name: 'update-post-fields', postId, fields: { likesCount, isPostLikedByAuth } });
}

/** Answers how it has ended, and has told the member. */
export async function updatePost(
  { postId }: { postId?: string },
  { privacySetting }: PostChanges,
  purchaseId?: string,
  message = 'Profile updated.',
): Promise<Ending> {
  let shownId = postId;
  const show = (fields: PostFieldsEvent['fields']) => {
    if (shownId) emitEvent({ name: 'update-post-fields', postId: shownId, fields });
  };
  const { ending } = await change({
    // Nobody may take a post for private before the service has hidden it.
    isShownLater: true,
    of: choiceOf.postPrivacy(postId ?? purchaseId),
    to: privacySetting,
    show: (holding) => show({ privacySetting: holding }),
    async send({ mutate }) {
      const updatePostInput = { postId, purchaseId, privacySetting };
      const data = await mutate(UPDATE_POST, { updatePostInput }, socialContext);
      shownId = data?.updatePostByPostId?.post?.postId ?? shownId;
      return data?.updatePostByPostId?.success;
    },
    async ask({ query }) {
      const data = await query(GET_POST_PRIVACY_SETTING_QUERY, { postId, purchaseId }, socialContext);
      return data?.getPostPrivacySetting ?? undefined;
    },
    tell(cause) {
      logErrorMessage({ fileName, functionName: 'updatePost' });
      tellCouldNot(cause, 'save who sees this post');
    },
  });
  if (ending === 'holds') {
    // Nothing else of the answer: the member may have liked the post since.
    show({ privacySetting });
    showAlert({ level: 'success', message, duration: 3000 });
  }
  if (ending === 'unknown') show({ privacySetting: undefined });
  return ending;
}

export const likePost = (postId: string) => setLike(postId, true);
export const undoLikePost = (postId: string) => setLike(postId, false);

const operations = { getPostPrivacy, updatePost, likePost, undoLikePost };

/** What a member does with posts. No failure reaches the caller. */
export const usePostActions = () => operations;
