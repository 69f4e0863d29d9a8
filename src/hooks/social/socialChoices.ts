import type { FollowingStatusEvent, PostFieldsEvent } from '@/api/eventBus';
import type { Post, SocialUser } from '@/store/records/social';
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

function userWithChoice(user: SocialUser, of: string, value: unknown): SocialUser {
  let changed = user;
  const keep = (changes: { user: SocialUser }) => {
    changed = changes.user;
  };
  const [kind, id = ''] = of.split('/');
  if (kind === 'following') {
    const event = followingEvent(id, value === true);
    handlePublicProfileEventStreamUpdate(event, changed, keep);
    handleFollowerListEventStreamUpdate(event, changed, keep);
  } else if (kind === 'profile') {
    const isOwn = user.userId === store.getState().user.user.userId;
    if (isOwn) keep({ user: { ...user, ...(value as Partial<SocialUser>) } });
  } else handlePostEventStreamUpdate(postEventOf(of, value), changed, keep);
  return changed;
}

/** Loads a profile or a list of members. What the member has tapped meanwhile shows on it. */
export const loadUserBesideChoices = (load: () => Promise<SocialUser | undefined>) =>
  loadBesideChanges(load, (user, of, value) => user && userWithChoice(user, of, value));

export const loadPostBesideChoices = (load: () => Promise<Post | undefined>) =>
  loadBesideChanges(load, (post, of, value) => {
    let changed = post;
    handlePostThreadEventStreamUpdate(postEventOf(of, value), post, (changes) => {
      changed = changes.post;
    });
    return changed;
  });
