import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { logErrorMessage } from '@/api/logger';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useLoadAtVisits } from '@/hooks/app/useKeepFresh';
import { usePageParams } from '@/hooks/app/usePageParams';
import { afterChanges } from '@/hooks/generic/change';
import { handlePublicProfileEventStreamUpdate } from '@/hooks/social/followAppliers';
import { handlePostEventStreamUpdate } from '@/hooks/social/postAppliers';
import { choiceOf } from '@/hooks/social/socialChoices';
import { useFollows, usePostChanges } from '@/hooks/social/socialEvents';
import { type MorePosts, useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import { isHidden, type SocialUser } from '@/store/records/social';
import { type RootState, store } from '@/store/store';

const fileName = 'PublicProfile';
const PAGE = 15;
/** Of the posts that show, so many are loaded again. Thousands at once would stop the app. */
const MOST_AGAIN = 300;

interface Paging {
  /** The latest load of the profile itself. Its end tells how to go on. */
  loading?: Promise<unknown>;
  fetchMore?: MorePosts;
  isAsking?: boolean;
  wereAllHidden?: boolean;
}

/**
 * The profile that a page shows, with its posts. The member's own one stands in the store, that of another among the
 * page's parameters.
 */
export function useProfile() {
  const { params } = useRoute<'PublicProfile'>();
  const targetUserId = params?.targetUserId;
  const { loadUserPublicProfile, isOwningUser } = useGetSocialUser(targetUserId);
  const ownUser = useSelector(({ socialNetwork }: RootState) => socialNetwork.user);
  const page = usePageParams<'PublicProfile'>();
  const [failed, setFailed] = useState<'rows' | 'nextPage'>();
  const [isUnknown, setIsUnknown] = useState(false);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const [isComplete, setIsComplete] = useState(false);
  const paging = useRef<Paging>({});

  /** The page may have been opened with the profile of somebody else. */
  const ofTarget = (user?: SocialUser) => (user?.userId === targetUserId ? user : undefined);
  const user = isOwningUser ? (ownUser ?? undefined) : ofTarget(params?.user);

  const held = () =>
    isOwningUser ? (store.getState().socialNetwork.user ?? undefined) : ofTarget(page.now().user);

  function keep(changes: { user: SocialUser }) {
    if (isOwningUser) store.dispatch({ type: 'SET_SOCIAL_USER', ...changes });
    else if (changes.user.userId === page.now().targetUserId) page.change(changes);
  }

  /** Whoever has not asked hears of no failure: what they see stays, and the answer tells that it is old. */
  async function loadProfile(isAsked: boolean): Promise<boolean> {
    let isQuiet = !isAsked && !!held()?.posts;
    try {
      const heldCount = held()?.posts?.length ?? 0;
      // Those that show: their authors may have hidden some of them since.
      const first = Math.min(Math.max(PAGE, heldCount), MOST_AGAIN);
      const answer = await loadUserPublicProfile({ first, isQuiet });
      setIsUnknown(!answer && !isOwningUser);
      if (!answer) {
        isQuiet = false;
        throw new Error('There is no such member.');
      }
      paging.current.fetchMore = answer.fetchMore;
      if (!isOwningUser) keep({ user: { ...held(), ...answer.user } });
      // Pages that have been dropped meanwhile are there to be loaded again.
      if ((answer.user.posts?.length ?? 0) < heldCount) setIsComplete(false);
      setFailed(undefined);
      return true;
    } catch {
      if (!isQuiet) setFailed('rows');
      logErrorMessage({ fileName, functionName: 'initProfile' });
      return !isQuiet;
    }
  }

  function load(isAsked = false): Promise<boolean> {
    const loading = loadProfile(isAsked);
    paging.current.loading = loading;
    return loading;
  }
  useLoadAtVisits(() => load());

  async function loadMore() {
    const { current } = paging;
    if (current.isAsking) return;
    current.isAsking = true;
    setIsLoadingMore(true);
    try {
      await current.loading;
      if (!current.fetchMore) return;
      setFailed(undefined);
      const offset = held()?.posts?.length ?? 0;
      const first = current.wereAllHidden && offset > 0 ? offset : PAGE;
      const data = await current.fetchMore({ offset, first });
      const posts = data?.socialUserByUserId?.posts ?? [];
      current.wereAllHidden = posts.length > 0 && posts.every(isHidden);
      if (posts.length === 0) setIsComplete(true);
      const now = held();
      // A post that was made meanwhile has moved the others into this page.
      const ids = new Set(now?.posts?.map(({ postId }) => postId));
      const others = posts.filter(({ postId }) => !ids.has(postId));
      if (now && others.length > 0) keep({ user: { ...now, posts: [...(now.posts ?? []), ...others] } });
    } catch {
      setFailed('nextPage');
      logErrorMessage({ fileName, functionName: 'loaderMoreItems' });
    } finally {
      current.isAsking = false;
      setIsLoadingMore(false);
    }
  }

  useFollows((events) => {
    for (const event of events) handlePublicProfileEventStreamUpdate(event, held(), keep);
    const userId = held()?.userId;
    // It has a follower more or less, and connections see posts that others don't. The service must have heard of the tap.
    if (userId && events.some((event) => event.userId === userId)) {
      void afterChanges(choiceOf.following(userId)).then(() => load());
    }
  });
  usePostChanges((event) => handlePostEventStreamUpdate(event, held(), keep, isOwningUser, store.dispatch));

  return {
    user,
    isOwningUser,
    refresh: () => void load(true),
    failed,
    isUnknown,
    isLoadingMore,
    onNextPage: isComplete ? undefined : loadMore,
  };
}
