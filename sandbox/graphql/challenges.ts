/*
 * Lists a member's challenges and takes reports of finished steps. `challengesOf` first pays and
 * settles what is due, then joins each run with its listed challenge and sorts the results by
 * status and audience; the account set-up is built separately and placed in front. The mutations
 * check seat and account through `requireOwn` before they start a challenge or record a step.
 */
import { giveawayEntries } from '../world/appOpens.ts';
import { findChallenge, type Challenge as ListedChallenge, type Milestone } from '../world/challengeList.ts';
import {
  type ChallengeRun,
  progressOf,
  runsOf,
  settleChallenges,
  startChallenge,
  statusOf,
} from '../world/challenges.ts';
import { seedId } from '../world/ids.ts';
import type { Member } from '../world/members.ts';
import { findMerchant } from '../world/merchants.ts';
import { ownAccountId, ownSeat } from '../world/ownership.ts';
import { groupNames, isInGroup, rewardStatusChallengeOf } from '../world/rewardStatus.ts';
import { payWhenComplete, reportStep, setUpChallengeId, setUpChallengeOf } from '../world/setUpChallenge.ts';
import type { World } from '../world/world.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

/**
 * These are also the keys of `userChallengesMap`, so live and locked challenges for an audience
 * missing here would not be shown. LEADER has to stay last: `audiencesFor` cuts off the last entry
 * when it puts LEADER in front.
 */
const AUDIENCES = ['REGISTRATION', 'SPEND', 'SEASONAL', 'RESCUE', 'INFLUENCER', 'LEADER'];

/** Who brings many others sees those challenges first. */
const audiencesFor = ({ tags }: Member) =>
  tags.includes('ENTERPRISE') ? ['LEADER', ...AUDIENCES.slice(0, -1)] : AUDIENCES;

interface Ids {
  accountId: string;
  seatId: string;
}

export const challenges: Resolvers = {
  Query: {
    getMaximizeUserChallenges: (_, _args, context) => challengesOf(context),
    getRewardStatusUserChallenge: (_, _args, { world, session }) =>
      rewardStatusChallengeOf(world, session.accountId),
    userGroupByName: (_, { name }) => (groupNames.includes(name) ? { name } : null),
    getUserAppOpens: (_, _args, { world, member }) => ({
      appOpensInfo: giveawayEntries(world, member.accountId),
    }),
  },
  Mutation: {
    locationAndPushEnabled: (_, { input }, context) => completeStep(context, input, 'LOCATION_AND_PUSH'),
    // Here the request names the step, while the mutation above stands for a fixed one.
    fiveDollarMilestoneComplete: (_, { input }, context) => completeStep(context, input, input.milestoneType),
    startChallenge: (_, { input }, context) => {
      // `requireOwn` runs while the arguments are evaluated, so a seat or account of somebody else
      // is refused before anything starts.
      startChallenge(context.world, requireOwn(context, input), input.challengeId);
      return { challengeId: input.challengeId };
    },
  },
  Challenge: {
    // The set-up challenge has a fixed picture whatever its record says; any other without a
    // picture gives null.
    imageUrl: ({ challengeId, picture }: { challengeId?: string; picture?: string }, _, { host }) => {
      const file = challengeId === setUpChallengeId ? '5-dollar-challenge-new-main.png' : picture;
      return file ? `${host}/sandbox/bonuses/${file}` : null;
    },
  },
  UserGroup: {
    userGroupMembersByGroupIdList: (
      { name }: { name: string },
      { condition },
      { world, member, session },
    ) => {
      // Membership is told for one account only, the caller's own: a list of one if it is in the
      // group, else an empty one.
      const accountId = condition?.accountId ? ownAccountId(member, condition.accountId) : session.accountId;
      return isInGroup(world, accountId, name) ? [{ accountId }] : [];
    },
  },
};

/**
 * Leaves out the target, which the progress record carries beside `current`, and takes the reward
 * type from the challenge.
 */
const milestoneOf = ({ target: _, ...milestone }: Milestone, { rewardType }: ListedChallenge) => ({
  ...milestone,
  rewardType,
  merchantByMerchantId: findMerchant(milestone.merchantId),
});

/**
 * The two payout flags differ at zero: a challenge reward of 0 still counts as a payout because
 * only null means none, while a milestone must pay more than 0.
 */
const definitionOf = (challenge: ListedChallenge) => ({
  ...challenge,
  milestoneActivation: challenge.activation,
  updatedAt: '2026-01-05T15:00:00.000Z',
  payoutOnChallengeComplete: challenge.reward !== null,
  payoutOnMilestoneComplete: challenge.milestones.some(({ reward }) => reward > 0),
  challengeMilestonesByChallengeId: {
    nodes: challenge.milestones.map((milestone) => milestoneOf(milestone, challenge)),
  },
  challengeByPreRequisiteChallengeId: findChallenge(challenge.preRequisiteChallengeId),
});

/**
 * The status is worked out now and, standing after the spread, replaces any that the run holds.
 * Progress ids derive from milestone and run, so they stay the same between queries.
 */
function userChallengeOf(world: World, run: ChallengeRun, challenge: ListedChallenge) {
  return {
    ...run,
    status: statusOf(world, run),
    seatId: null,
    challengeByChallengeId: definitionOf(challenge),
    challengeProgressesByUserChallengeIdList: progressOf(world, run).map(
      ({ milestone, current, status, updatedAt }) => ({
        challengeProgressId: seedId(`${milestone.milestoneId} in ${run.userChallengeId}`),
        milestoneId: milestone.milestoneId,
        current,
        target: milestone.target,
        status,
        updatedAt,
        challengeMilestoneByMilestoneId: milestoneOf(milestone, challenge),
      }),
    ),
  };
}

/** The account set-up is the member's own; a business has none. */
function challengesOf({ world, member, session: { accountId } }: GraphqlContext) {
  // Both calls can change the records that are read below, so they come first.
  payWhenComplete(world, member);
  settleChallenges(world, accountId);
  // A run whose challenge is not in the list is left out.
  const held = runsOf(world, accountId).flatMap((run) => {
    const challenge = findChallenge(run.challengeId);
    return challenge ? [{ challenge, record: userChallengeOf(world, run, challenge) }] : [];
  });
  const setUp = accountId === member.accountId ? [setUpChallengeOf(world, member)] : [];
  const all = [...setUp, ...held.map(({ record }) => record)];
  // A challenge is filed under its first audience alone: one for SPEND and SEASONAL appears under
  // SPEND. Locked ones are taken from `held`, where the listed challenge is at hand, and are shown
  // as a definition without progress.
  const withStatus = (status: string) => all.filter((challenge) => challenge.status === status);
  return {
    liveUserChallenges: {
      order: audiencesFor(member),
      userChallengesMap: Object.fromEntries(
        AUDIENCES.map((audience) => [
          audience,
          {
            userChallenges: withStatus('IN_PROGRESS').filter(
              ({ challengeByChallengeId }) => challengeByChallengeId.audienceType[0] === audience,
            ),
            lockedChallenges: held
              .filter(
                ({ challenge, record }) =>
                  challenge.audienceType[0] === audience && record.status === 'LOCKED',
              )
              .map(({ challenge }) => definitionOf(challenge)),
          },
        ]),
      ),
    },
    completedUserChallenges: withStatus('COMPLETED'),
    expiredUserChallenges: withStatus('EXPIRED'),
  };
}

/**
 * `ownSeat` is called for its check alone; the account id is what the callers can use.
 */
function requireOwn({ world, member }: GraphqlContext, ids: Ids): string {
  ownSeat(world, member, ids.seatId);
  return ownAccountId(member, ids.accountId);
}

/**
 * The step is recorded before the payment is looked at, so the report that completes the set-up
 * can also pay it. `challengesOf` makes the same payment call on each listing, so that call has to
 * bear being repeated.
 */
function completeStep(context: GraphqlContext, ids: Ids, step: string) {
  requireOwn(context, ids);
  reportStep(context.member, step);
  payWhenComplete(context.world, context.member);
  return { challengeId: setUpChallengeId };
}
