/*
 * Applies follow and unfollow events to the profile that a page holds. A batch is reduced to one
 * decision for each member and then marked on the rows of both lists; a single event takes the
 * same way as a batch of one. The public profile differs, as there the event must be about the
 * profile itself. Changes are made on copies and handed to keep, which is not called when the
 * events or the user are missing.
 */
import type { AppEvent, FollowingStatusEvent } from '@/api/eventBus';
import type { SocialUser } from '@/store/records/social';

/** Takes the changed profile to where the page keeps it. */
type KeepUser = (changes: { user: SocialUser }) => void;

type Reduced = Partial<Record<FollowingStatusEvent['operation'], string[]>>;

const isFollowEvent = (event: AppEvent): event is FollowingStatusEvent =>
  event.name === 'update-following-status';

/** What a list of events comes to: the last one about a member decides. The newest stand first. */
export function parseDebouncedFollowEventData(batch: readonly AppEvent[]): Reduced {
  const decided = new Set<string>();
  const reduced: Reduced = {};
  // Read from the end, so the first event met about a member is the latest. Follow a, follow b,
  // unfollow a gives { unfollow: ['a'], follow: ['b'] }.
  for (const event of batch.toReversed()) {
    if (!isFollowEvent(event) || decided.has(event.userId)) continue;
    decided.add(event.userId);
    reduced[event.operation] = [...(reduced[event.operation] ?? []), event.userId];
  }
  return reduced;
}

/** Each row that somebody else may be shown by stays the record that it was. */
function withFollows(user: SocialUser, { follow = [], unfollow = [] }: Reduced): SocialUser {
  const rows = <Row extends { userId: string }>(list: Row[]) =>
    list.map((row) => {
      // The order of the two checks does not matter, since a reduced batch has an id in one list
      // at most.
      if (follow.includes(row.userId)) return { ...row, isUserFollowedByAuth: true };
      return unfollow.includes(row.userId) ? { ...row, isUserFollowedByAuth: false } : row;
    });
  // A list that the profile lacks stays absent instead of becoming an empty one.
  return {
    ...user,
    ...(user.followers && { followers: rows(user.followers) }),
    ...(user.following && { following: rows(user.following) }),
  };
}

export function handleFollowerListBackgroundEventUpdate(
  batch: readonly AppEvent[] | null | undefined,
  user: SocialUser | null | undefined,
  keep: KeepUser,
): void {
  if (batch?.length && user) keep({ user: withFollows(user, parseDebouncedFollowEventData(batch)) });
}

export const handleFollowerListEventStreamUpdate = (
  event: FollowingStatusEvent | null | undefined,
  user: SocialUser | null | undefined,
  keep: KeepUser,
): void => handleFollowerListBackgroundEventUpdate(event && [event], user, keep);

export function handlePublicProfileEventStreamUpdate(
  event: FollowingStatusEvent | null | undefined,
  user: SocialUser | null | undefined,
  keep: KeepUser,
): void {
  // An event about somebody in the profile's lists is ignored here; only the flag of the profile
  // itself is changed.
  if (!event || !user || event.userId !== user.userId) return;
  keep({ user: { ...user, isUserFollowedByAuth: event.operation === 'follow' } });
}
