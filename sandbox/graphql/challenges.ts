import type { Resolvers } from './service.ts';

const AUDIENCES = ['REGISTRATION', 'INFLUENCER', 'RESCUE', 'SEASONAL', 'LEADER', 'SPEND'];

/** No challenge runs in this world yet, and no one has earned a status. */
export const challenges: Resolvers = {
  Query: {
    getMaximizeUserChallenges: () => ({
      liveUserChallenges: {
        order: AUDIENCES,
        userChallengesMap: Object.fromEntries(
          AUDIENCES.map((audience) => [audience, { userChallenges: [], lockedChallenges: [] }]),
        ),
      },
      completedUserChallenges: [],
      expiredUserChallenges: [],
    }),
    getRewardStatusUserChallenge: () => null,
    userGroupByName: (_, { name }) => ({ name }),
  },
  UserGroup: {
    userGroupMembersByGroupIdList: () => [],
  },
};
