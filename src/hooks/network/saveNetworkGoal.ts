/*
 * Saves a seat's network goal and brings the cached network into line with it. `saveNetworkGoal`
 * gives `changeOrThrow` the ways to send the goal and to ask for the present one, and updates the
 * cache only after that has resolved. `besideGoal` finds a change by the same key from `choiceOf`,
 * and both lay the goal over the network with `withGoal`.
 */
import graphqlClient from '@/api/graphql/client';
import type { ResultOf } from '@/api/graphql/graphql';
import { besideChanges, changeOrThrow } from '../generic/change';
import { GET_NETWORK, UPDATE_NETWORK_GOAL } from './networkDocuments';

interface NetworkGoal {
  inviteEffortGoal: number;
  growthPercent: number;
}

type Network = ResultOf<typeof GET_NETWORK>;

const choiceOf = (seatId: string) => `network goal/${seatId}`;

/**
 * Returns the same object if the seat has no link or either number is missing or 0. Otherwise it
 * copies, as cached results must not be altered in place.
 */
function withGoal(network: Network, { inviteEffortGoal, growthPercent }: Partial<NetworkGoal>): Network {
  const { getReferralLinkBySeatId: link } = network;
  if (!link || !inviteEffortGoal || !growthPercent) return network;
  return { getReferralLinkBySeatId: { ...link, inviteEffortGoal, growthGoalPercent: growthPercent } };
}

/** For the query of the network. */
export const besideGoal = besideChanges((network: Network, of, goal, { seatId }: { seatId: string }) =>
  of === choiceOf(seatId) ? withGoal(network, goal as NetworkGoal) : network,
);

/** How large a seat's network is meant to become. Rejects unless it holds. */
export async function saveNetworkGoal(seatId: string, goal: NetworkGoal): Promise<void> {
  // Pages read it from the cache.
  const page = { query: GET_NETWORK, variables: { seatId } };
  await changeOrThrow<Partial<NetworkGoal>>({
    of: choiceOf(seatId),
    to: goal,
    async send({ mutate }) {
      const data = await mutate(UPDATE_NETWORK_GOAL, { input: { seatId, ...goal } });
      return data?.updateNetworkGoalOnSeat ? true : undefined;
    },
    // Stores the fresh answer in the cache too, and turns null goals into undefined.
    async ask({ query }) {
      const data = await query(GET_NETWORK, { seatId });
      if (data) graphqlClient.writeQuery({ ...page, data });
      const { inviteEffortGoal, growthGoalPercent } = data?.getReferralLinkBySeatId ?? {};
      return (
        data && {
          inviteEffortGoal: inviteEffortGoal ?? undefined,
          growthPercent: growthGoalPercent ?? undefined,
        }
      );
    },
    show: () => {},
  });
  // With nothing cached, `held` is null and nothing is written.
  graphqlClient.cache.updateQuery(page, (held) => held && withGoal(held, goal));
}
