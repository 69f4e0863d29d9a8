import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { PartyMember } from '@/store/records/parties';
import type { RootState } from '@/store/store';
import { joinNames } from '@/utils/names';
import { keepConnections } from '../social/connections';

/** The user ids of the member's connections, who come first wherever people of a party show. */
export function useConnectionIds(): ReadonlySet<string> {
  const connections = useSelector(({ socialNetwork }: RootState) => socialNetwork.allConnections);
  const count = useSelector(({ socialNetwork }: RootState) => socialNetwork.user?.followingUserCount);
  useEffect(() => {
    if (count !== undefined) void keepConnections(count);
  }, [count]);
  return new Set(connections.flatMap(({ userId }) => userId ?? []));
}

/** As many as a row of overlapping pictures has room for. */
const SHOWN = 5;

/** The first few who have joined, the latest connection in front, and the names of the connections among them. */
export function membersInFront<Member extends PartyMember>(
  users: readonly Member[],
  connectionIds: ReadonlySet<string>,
) {
  const members: Member[] = [];
  const connections: string[] = [];
  for (const user of users) {
    if (members.length === SHOWN) break;
    // Somebody can be in two groups of one party.
    if (members.some(({ userId }) => userId === user.userId)) continue;
    if (connectionIds.has(user.userId)) {
      members.unshift(user);
      const name = joinNames(user.userByUserId?.firstName, user.userByUserId?.lastName);
      if (name) connections.unshift(name);
    } else members.push(user);
  }
  return { members, connections };
}
