/*
 * Merges the fields of a post event into the copies of that post and moves the like count by one
 * at most. For a profile the result goes to the store if the user is the owner, otherwise to keep.
 * For a thread the open post is tried first, then the posts listed under it.
 */
import type { PostFieldsEvent } from '@/api/eventBus';
import type { Post, SocialUser } from '@/store/records/social';
import type { store } from '@/store/store';

export function getUpdatedPost<Liked extends Post>(post: Liked, isLiked: boolean): Liked {
  const { likesCount = 0 } = post as { likesCount?: number };
  // A missing count starts at 0, and an unlike on 0 stays 0 instead of giving -1.
  return { ...post, likesCount: Math.max(0, likesCount + (isLiked ? 1 : -1)) };
}

const isLikedIn = (post: Post) => 'isPostLikedByAuth' in post && post.isPostLikedByAuth;

/** A like that the copy knows already has been counted. */
function withFields<Changed extends Post>(post: Changed, { fields, operation }: PostFieldsEvent): Changed {
  const merged = { ...post, ...fields };
  // An event that sets isPostLikedByAuth turns 4 likes into 5. The same event again finds the flag
  // already set and leaves 5. Without an operation the count is not adjusted.
  const isNew = operation && isLikedIn(merged) !== isLikedIn(post);
  return isNew ? getUpdatedPost(merged, fields.isPostLikedByAuth === true) : merged;
}

const inList = <Listed extends Post>(posts: readonly Listed[], event: PostFieldsEvent): Listed[] =>
  posts.map((post) => (post.postId === event.postId ? withFields(post, event) : post));

export function handlePostEventStreamUpdate(
  event: PostFieldsEvent | null | undefined,
  user: SocialUser | null | undefined,
  keep: (changes: { user: SocialUser }) => void,
  isOwningUser = false,
  dispatch?: typeof store.dispatch,
): void {
  if (!event?.postId || !user?.posts) return;
  const changed = { ...user, posts: inList(user.posts, event) };
  // An owner's change needs dispatch: without it nothing is written, and keep is not called
  // either.
  if (isOwningUser) dispatch?.({ type: 'SET_SOCIAL_USER', user: changed });
  else keep({ user: changed });
}

export function handlePostThreadEventStreamUpdate(
  event: PostFieldsEvent | null | undefined,
  post: Post | null | undefined,
  keep: (changes: { post: Post }) => void,
): void {
  if (!event?.postId || !post) return;
  if (event.postId === post.postId) keep({ post: withFields(post, event) });
  else if ('purchaserNetworkRewardPosts' in post && post.purchaserNetworkRewardPosts) {
    const purchaserNetworkRewardPosts = inList(post.purchaserNetworkRewardPosts, event);
    keep({ post: { ...post, purchaserNetworkRewardPosts } });
  }
}
