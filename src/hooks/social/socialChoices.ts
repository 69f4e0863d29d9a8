import type { FollowingStatusEvent, PostFieldsEvent } from '@/api/eventBus';
import type { Post, PostPrivacy, SocialUser } from '@/store/records/social';
import { store } from '@/store/store';
import { loadBesideChanges } from '../generic/change';
import { handleFollowerListEventStreamUpdate, handlePublicProfileEventStreamUpdate } from './followAppliers';
import { handlePostEventStreamUpdate, handlePostThreadEventStreamUpdate } from './postAppliers';

/** What a member chooses on profiles and posts, by the names that `change` takes. */
export const choiceOf = {
  following: (userId: string) => `following/${userId}`,
  like: (postId: string) => `like/${postId}`,
  /** Without an id, of all posts that there are. */
  postPrivacy: (postId?: string) => (postId ? `post privacy/${postId}` : 'post privacy'),
  profile: (fields: object) => `profile/${Object.keys(fields).sort()}`,
};

export const followingEvent = (userId: string, isFollowed: boolean): FollowingStatusEvent => ({
  name: 'update-following-status',
  userId,
  operation: isFollowed ? 'follow' : 'unfollow',
});

export const likeEvent = (postId: string, isPostLikedByAuth: boolean): PostFieldsEvent => ({
  name: 'update-post-fields',
  postId,
  fields: { isPostLikedByAuth },
  operation: isPostLikedByAuth ? 'like' : 'undo-like',
});

function postEventOf(of: string, value: unknown): PostFieldsEvent | undefined {
  const [kind, postId] = of.split('/');
  if (!postId) return undefined;
  if (kind === 'like') return likeEvent(postId, value === true);
  if (kind !== 'post privacy') return undefined;
  return { name: 'update-post-fields', postId, fields: { privacySetting: value } };
}

const isOwn = (user: Pick<SocialUser, 'userId'> | null) =>
  !!user && user.userId === store.getState().user.user.userId;

/** A choice for all posts there are. */
const ownPostWith = <Listed extends Post>(post: Listed, privacySetting: unknown): Listed =>
  isOwn(post.author) ? { ...post, privacySetting: privacySetting as PostPrivacy } : post;

function userWithChoice(user: SocialUser, of: string, value: unknown): SocialUser {
  let changed = user;
  const keep = (changes: { user: SocialUser }) => {
    changed = changes.user;
  };
  const [kind, id = ''] = of.split('/');
  if (of === choiceOf.postPrivacy()) {
    if (user.posts) keep({ user: { ...user, posts: user.posts.map((post) => ownPostWith(post, value)) } });
  } else if (kind === 'following') {
    const event = followingEvent(id, value === true);
    handlePublicProfileEventStreamUpdate(event, changed, keep);
    handleFollowerListEventStreamUpdate(event, changed, keep);
  } else if (kind === 'profile') {
    if (isOwn(user)) keep({ user: { ...user, ...(value as Partial<SocialUser>) } });
  } else handlePostEventStreamUpdate(postEventOf(of, value), changed, keep);
  return changed;
}

/**
 * Loads a profile or a list of members. What the member has tapped meanwhile shows on it; `withFollowed` adds those whom a list of
 * all that they follow does not name yet.
 */
export const loadUserBesideChoices = (
  load: () => Promise<SocialUser | undefined>,
  withFollowed: false | ((user: SocialUser, userId: string) => SocialUser) = false,
) =>
  loadBesideChanges(load, (user, of, value) => {
    if (!user) return undefined;
    const [kind, id = ''] = of.split('/');
    const isNew = withFollowed && kind === 'following' && value === true;
    return userWithChoice(isNew ? withFollowed(user, id) : user, of, value);
  });

export const loadPostBesideChoices = (load: () => Promise<Post | undefined>) =>
  loadBesideChanges(load, (post, of, value) => {
    if (post && of === choiceOf.postPrivacy()) return ownPostWith(post, value);
    let changed = post;
    handlePostThreadEventStreamUpdate(postEventOf(of, value), post, (changes) => {
      changed = changes.post;
    });
    return changed;
  });
