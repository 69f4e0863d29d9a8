import type { Member } from '../world/members.ts';
import { ownAccountId, ownSeat } from '../world/ownership.ts';
import { payWhenComplete, reportStep, setUpChallengeId, setUpChallengeOf } from '../world/setUpChallenge.ts';
import type { World } from '../world/world.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

const AUDIENCES = ['REGISTRATION', 'INFLUENCER', 'RESCUE', 'SEASONAL', 'LEADER', 'SPEND'];

/** The account set-up is the one challenge that runs so far, and no one has earned a reward status. */
export const challenges: Resolvers = {
  Query: {
    getMaximizeUserChallenges: (_, _args, { world, member }) => challengesOf(world, member),
    getRewardStatusUserChallenge: () => null,
    userGroupByName: (_, { name }) => ({ name }),
  },
  Mutation: {
    locationAndPushEnabled: (_, { input }, context) => completeStep(context, input, 'LOCATION_AND_PUSH'),
    fiveDollarMilestoneComplete: (_, { input }, context) => completeStep(context, input, input.milestoneType),
  },
  Challenge: {
    imageUrl: ({ challengeId }: { challengeId?: string }, _, { host }) =>
      challengeId === setUpChallengeId ? `${host}/sandbox/bonuses/5-dollar-challenge-new-main.png` : null,
  },
  UserGroup: {
    userGroupMembersByGroupIdList: () => [],
  },
};

function challengesOf(world: World, member: Member) {
  payWhenComplete(world, member);
  const setUp = setUpChallengeOf(world, member);
  const withStatus = (status: string) => (setUp.status === status ? [setUp] : []);
  return {
    liveUserChallenges: {
      order: AUDIENCES,
      userChallengesMap: Object.fromEntries(
        AUDIENCES.map((audience) => [
          audience,
          {
            userChallenges: audience === 'REGISTRATION' ? withStatus('IN_PROGRESS') : [],
            lockedChallenges: [],
          },
        ]),
      ),
    },
    completedUserChallenges: withStatus('COMPLETED'),
    expiredUserChallenges: withStatus('EXPIRED'),
  };
}

function completeStep(
  { world, member }: GraphqlContext,
  ids: { accountId: string; seatId: string },
  step: string,
) {
  ownAccountId(member, ids.accountId);
  ownSeat(world, member, ids.seatId);
  reportStep(member, step);
  payWhenComplete(world, member);
  return { challengeId: setUpChallengeId };
}
