import graphqlClient from '@/api/graphql/client';
import { changeOrThrow } from '../generic/change';
import { GET_NETWORK, UPDATE_NETWORK_GOAL } from './networkDocuments';

interface NetworkGoal {
  inviteEffortGoal: number;
  growthPercent: number;
}

/** How large a seat's network is meant to become. Rejects unless it holds. */
export const saveNetworkGoal = (seatId: string, goal: NetworkGoal) =>
  changeOrThrow<Partial<NetworkGoal>>({
    of: `network goal/${seatId}`,
    to: goal,
    async send({ mutate }) {
      const data = await mutate(UPDATE_NETWORK_GOAL, { input: { seatId, ...goal } });
      return data?.updateNetworkGoalOnSeat ? true : undefined;
    },
    async ask({ query }) {
      const data = await query(GET_NETWORK, { seatId });
      // Pages read it from the cache.
      if (data) graphqlClient.writeQuery({ query: GET_NETWORK, variables: { seatId }, data });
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
