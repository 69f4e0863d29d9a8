import graphqlClient from '@/api/graphql/client';
import { change } from '../generic/change';
import { GET_NETWORK, UPDATE_NETWORK_GOAL } from './networkDocuments';

interface NetworkGoal {
  inviteEffortGoal: number;
  growthPercent: number;
}

/** How large a seat's network is meant to become. Never rejects. */
export const saveNetworkGoal = (seatId: string, goal: NetworkGoal) =>
  change<Partial<NetworkGoal>>({
    of: `network goal/${seatId}`,
    to: goal,
    async send(context) {
      const variables = { input: { seatId, ...goal } };
      const { data } = await graphqlClient.mutate({ mutation: UPDATE_NETWORK_GOAL, variables, context });
      return data?.updateNetworkGoalOnSeat ? true : undefined;
    },
    async ask(context) {
      const { data } = await graphqlClient.query({
        query: GET_NETWORK,
        variables: { seatId },
        context,
        fetchPolicy: 'network-only',
      });
      const { inviteEffortGoal, growthGoalPercent } = data?.getReferralLinkBySeatId ?? {};
      return (
        data && {
          inviteEffortGoal: inviteEffortGoal ?? undefined,
          growthPercent: growthGoalPercent ?? undefined,
        }
      );
    },
    // Pages read it from the cache, where the question has left it.
    show: () => {},
  });
