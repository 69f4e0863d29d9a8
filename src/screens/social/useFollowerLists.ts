import { useRef, useState } from 'react';
import { logErrorMessage } from '@/api/logger';
import { useRoute } from '@/hooks/app/navigationHooks';
import { isOld, useLoadAtVisits } from '@/hooks/app/useKeepFresh';
import { usePageParams } from '@/hooks/app/usePageParams';
import { handleFollowerListBackgroundEventUpdate } from '@/hooks/social/followAppliers';
import { useFollows } from '@/hooks/social/socialEvents';
import { latestMember, type MoreMembers, useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import type { SocialUser } from '@/store/records/social';
import { FOLLOWER_NETWORK_TABS, type FollowerTab } from './socialTabs';

const fileName = 'FollowerNetwork';
/** Whoever has scrolled further finds the rest as it was. */
const MOST_RENEWED = 100;

/** Names are matched with an expression. What the member types means itself: a dot is a dot. */
export function searchExpression(typed: string): string | undefined {
  if (!typed.trim()) return undefined;
  return `(?i).*${typed.replaceAll(/[.*+?^${}()|[\]\\/-]/g, '\\$&')}.*`;
}

interface Progress {
  isLoading?: boolean;
  isLoadingMore?: boolean;
  isComplete?: boolean;
  failed?: 'rows' | 'nextPage';
}

/** One of the two lists: what is asked for it, and how that stands. */
interface Loads {
  begun: number;
  /** What is being searched for at the moment: the search box and the page itself both ask when they first show. */
  running?: string;
  cameAt?: number;
  fetchMore?: MoreMembers;
  isAsking?: boolean;
}

const noLoads = (): Record<FollowerTab, Loads> => ({ followers: { begun: 0 }, following: { begun: 0 } });

/** Both lists of a member, searched and loaded page by page. The page keeps their rows among its parameters. */
export function useFollowerLists() {
  const { targetUserId, tab, user } = useRoute<'FollowerNetwork'>().params;
  const { loadUserNetwork, loadUserPublicProfile } = useGetSocialUser(targetUserId);
  const page = usePageParams<'FollowerNetwork'>();
  const [progress, setProgress] = useState<Partial<Record<FollowerTab, Progress>>>({});
  const [keyword] = useState({ typed: '' });
  const loads = useRef(noLoads());

  const report = (list: FollowerTab, now: Progress) => setProgress((all) => ({ ...all, [list]: now }));
  const join = (changes: SocialUser) => page.change({ user: { ...page.now().user, ...changes } });

  async function load(typed = keyword.typed) {
    keyword.typed = typed;
    const list = page.now().tab ?? tab;
    const own = loads.current[list];
    if (own.running === typed) return;
    own.running = typed;
    own.begun += 1;
    const { begun } = own;
    report(list, { isLoading: true });
    try {
      const answer = await loadUserNetwork(list, searchExpression(typed));
      // A later one has taken over.
      if (begun !== own.begun) return;
      own.fetchMore = answer?.fetchMore;
      own.cameAt = Date.now();
      if (answer) join(answer.user);
      report(list, {});
    } catch {
      if (begun === own.begun) report(list, { failed: 'rows' });
      logErrorMessage({ fileName, functionName: 'initNetworkList' });
    } finally {
      if (begun === own.begun) own.running = undefined;
    }
  }

  /**
   * Back from a profile: its member may have another name or picture by now. The rows stay where they are. Whoever was away for
   * long finds who has come and gone since.
   */
  useLoadAtVisits(async () => {
    const list = page.now().tab ?? tab;
    const own = loads.current[list];
    // The first load is under way, or has yet to succeed.
    if (!own.fetchMore) return true;
    const { begun } = own;
    const held = () => page.now().user?.[list] ?? [];
    const isOutdated = isOld(own.cameAt ?? 0);
    const heldRows = isOutdated ? Math.min(held().length, MOST_RENEWED) : 0;
    try {
      // The lists come without the name that stands above them.
      const profile = isOutdated && (await loadUserPublicProfile({ skipPublicProfile: true, isQuiet: true }));
      const answer = await loadUserNetwork(list, searchExpression(keyword.typed), heldRows);
      if (!answer || begun !== own.begun) return true;
      if (profile) join(profile.user);
      if (isOutdated) {
        own.cameAt = Date.now();
        report(list, {});
      }
      join(isOutdated ? answer.user : { ...answer.user, [list]: held().map(latestMember) });
      return true;
    } catch {
      // What is held stays, and the hook has logged why.
      return false;
    }
  });

  async function loadMore() {
    const list = page.now().tab ?? tab;
    const own = loads.current[list];
    const { begun, fetchMore } = own;
    if (own.isAsking || !fetchMore) return;
    own.isAsking = true;
    report(list, { isLoadingMore: true });
    try {
      const answer = await fetchMore({ offset: page.now().user?.[list]?.length ?? 0 });
      // The list has begun anew since: these members may not fit the search.
      if (begun !== own.begun) return;
      const rows = answer?.socialUserByUserId?.[list] ?? [];
      const held = page.now().user?.[list] ?? [];
      const ids = new Set(held.map(({ userId }) => userId));
      join({ [list]: [...held, ...rows.filter(({ userId }) => !ids.has(userId))] });
      report(list, { isComplete: rows.length === 0 });
    } catch {
      if (begun === own.begun) report(list, { failed: 'nextPage' });
      logErrorMessage({ fileName, functionName: 'loaderMoreItems' });
    } finally {
      own.isAsking = false;
    }
  }

  useFollows((events) => handleFollowerListBackgroundEventUpdate(events, page.now().user, page.change));

  const { isLoading = false, isLoadingMore = false, isComplete = false, failed } = progress[tab] ?? {};
  const rows = user?.[tab];
  const dataKey = FOLLOWER_NETWORK_TABS.find(({ type }) => type === tab)?.dataKey;
  const hasMore = !!rows && !!dataKey && rows.length > 0 && rows.length < (user?.[dataKey] ?? 0);
  return {
    rows,
    /** There are members in it, and none is shown. */
    isHidden: rows?.length === 0 && !!dataKey && !!user?.[dataKey] && !keyword.typed.trim(),
    failed,
    isLoading,
    isLoadingMore,
    load,
    onNextPage: hasMore && !isComplete && !isLoading ? loadMore : undefined,
    showTab: (next: FollowerTab) => page.change({ tab: next }),
  };
}
