import graphqlClient from '@/api/graphql/client';
import { socialContext } from '@/api/graphql/graphql';
import { currentSession, ofSession, requireSession } from '@/api/sessionState';
import type { SocialMember } from '@/store/records/social';
import { store } from '@/store/store';
import { GET_USER_FOLLOWING } from './socialDocuments';

const PAGE = 20;

const keep = (allConnections: { userId?: string }[]) =>
  store.dispatch({ type: 'SET_SOCIAL_CONNECTIONS', allConnections });

const held = () => store.getState().socialNetwork.allConnections;

const load = ofSession(() => ({ isRunning: false }));

/** All whom the member follows. Lists of people put them first. Nothing is asked while their number is the one held. */
export async function keepConnections(count: number): Promise<void> {
  const session = currentSession();
  const own = load();
  if (own.isRunning || count === held().length) return;
  own.isRunning = true;
  const all: SocialMember[] = [];
  try {
    for (let offset = 0; offset < count; offset += PAGE) {
      const { data } = await graphqlClient.query({
        query: GET_USER_FOLLOWING,
        variables: { offset },
        context: socialContext,
        fetchPolicy: 'no-cache',
      });
      requireSession(session);
      const page = data?.socialUserByUserId?.following ?? [];
      all.push(...page);
      if (page.length < PAGE) break;
    }
    keep(all);
  } catch {
    // The client has reported it; the next load of the profile tries again.
  } finally {
    own.isRunning = false;
  }
}

/** So that somebody else, followed instead, is noticed by the number. */
export const dropConnection = (userId: string) =>
  keep(held().filter((connection) => connection.userId !== userId));
