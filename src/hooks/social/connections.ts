import { askAgainLater } from '@/api/askAgain';
import graphqlClient from '@/api/graphql/client';
import { socialContext, socialGraphql } from '@/api/graphql/graphql';
import { currentSession, ofSession, requireSession } from '@/api/sessionState';
import { store } from '@/store/store';

const GET_CONNECTION_IDS = socialGraphql(`
  query connectionIds($offset: Int!, $first: Int!) {
    socialUserByUserId {
      userId
      following(offset: $offset, first: $first) {
        userId
      }
    }
  }
`);

const PAGE = 500;

interface Connection {
  userId?: string;
}

const keep = (allConnections: Connection[]) =>
  store.dispatch({ type: 'SET_SOCIAL_CONNECTIONS', allConnections });

const held = () => store.getState().socialNetwork.allConnections;

const load = ofSession(() => ({ isRunning: false }) as { isRunning: boolean; answeredFor?: number });

/** All whom the member follows, for pages that put them first. Nothing is asked while their number is the one held. */
export async function keepConnections(count: number): Promise<void> {
  const session = currentSession();
  const own = load();
  // The number can count members whom the list leaves out, and then the two never agree.
  if (own.isRunning || count === held().length || count === own.answeredFor) return;
  own.isRunning = true;
  const all: Connection[] = [];
  try {
    // The service may give less at a time than it is asked for.
    for (let isMore = count > 0; isMore; ) {
      const { data } = await graphqlClient.query({
        query: GET_CONNECTION_IDS,
        variables: { offset: all.length, first: PAGE },
        context: socialContext,
        fetchPolicy: 'no-cache',
      });
      requireSession(session);
      const page = data?.socialUserByUserId?.following ?? [];
      all.push(...page);
      isMore = page.length > 0 && all.length < count;
    }
    keep(all);
    own.answeredFor = count;
  } catch {
    // The client has reported it.
    if (session === currentSession()) askAgainLater(() => keepConnections(count));
  } finally {
    own.isRunning = false;
  }
}

/** Keeps up with the member's own taps. What they change on another phone is noticed by the number. */
export function markConnection(userId: string, isFollowed: boolean): void {
  const others = held().filter((connection) => connection.userId !== userId);
  keep(isFollowed ? [...others, { userId }] : others);
}
