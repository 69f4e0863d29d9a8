/*
 * Turns the service's answer about challenges into the flat records and id lists that the store
 * keeps. Each challenge is first flattened, by one mapper for the member's own and another for
 * locked ones, and then given its display data; one that fails on the way is logged and left out.
 * The live ones are collected audience by audience and sorted by the order the answer brings, the
 * ended ones by date. The lists hold ids only, and the records themselves are looked up in one
 * common map.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import { logError } from '@/api/logger';
import type { ChallengeMilestone, UserChallenge } from '@/store/records/challenges';
import { differenceInUnitOfTime } from '@/utils/dates';
import { addAmounts } from '@/utils/money';
import { detailShowChallenge } from './challengeDisplay';
import type { GET_USER_CHALLENGES } from './challengeDocuments';
import { NEVER } from './mapChallengeDetails';

export type ChallengesAnswer = NonNullable<ResultOf<typeof GET_USER_CHALLENGES>['getMaximizeUserChallenges']>;
type ServerChallenge = ChallengesAnswer['completedUserChallenges'][number];
/**
 * SPEND speaks for all audiences here, because the query's type contains only that one.
 */
type Category = ChallengesAnswer['liveUserChallenges']['userChallengesMap']['SPEND'];
type ServerLockedChallenge = Category['lockedChallenges'][number];

/** Challenges that compare equal stay in this order of their audiences. */
const audiences = ['SPEND', 'SEASONAL', 'RESCUE', 'REGISTRATION', 'LEADER', 'INFLUENCER'] as const;

/**
 * Compared with a challenge's name, not with its displayName or an id.
 */
export const SET_UP_CHALLENGE = 'five_dollar_v2';
const NEW_DAYS = 10;

interface Payout {
  reward: number | null;
  payoutOnChallengeComplete: boolean;
  payoutOnMilestoneComplete: boolean;
}

/** All that a challenge can pay. */
function totalReward(challenge: Payout, milestones: { reward?: number | null }[]): number {
  // A missing reward counts as 0. The milestones' sum is also the answer when neither payout flag
  // is set.
  const own = challenge.reward ?? 0;
  const ofMilestones = addAmounts(...milestones.map(({ reward }) => reward ?? 0));
  if (!challenge.payoutOnChallengeComplete) return ofMilestones;
  return challenge.payoutOnMilestoneComplete ? addAmounts(ofMilestones, own) : own;
}

const byLevel = (one: { level?: number | null }, other: { level?: number | null }) =>
  (one.level ?? 0) - (other.level ?? 0);

/**
 * A missing or unreadable date parses to NaN, which would upset every comparison. As 0 it is older
 * than any date since 1970 and sorts last where the latest comes first.
 */
const time = (date: string | null | undefined) => Date.parse(date ?? '') || 0;

/**
 * Compares instants but returns the date's own text. Of two equal instants the first stays, and
 * with no dates the result is NEVER.
 */
const latest = (dates: (string | null | undefined)[]) =>
  dates.reduce<string>((newest, date) => (date && time(date) > time(newest) ? date : newest), NEVER);

/**
 * A start in the future outweighs whatever status was sent, except LOCKED. Without a start date
 * the sent status stands.
 */
function statusOf({ status, startDate }: ServerChallenge): string {
  return status !== 'LOCKED' && time(startDate) > Date.now() ? 'UPCOMING' : status;
}

/** One of the member's challenges, flat. */
export function mapChallenge(challenge: ServerChallenge): UserChallenge {
  const {
    challengeByChallengeId: definition,
    challengeProgressesByUserChallengeIdList: progresses,
    ...own
  } = challenge;
  const milestones = progresses
    .map(({ challengeMilestoneByMilestoneId, target, ...progress }): ChallengeMilestone => {
      // A progress entry and its milestone become one object, with target renamed to goal.
      // Spreading a null milestone does not fail, so such an entry gets through here and breaks
      // only at merchantId below.
      return { ...progress, goal: target, ...challengeMilestoneByMilestoneId };
    })
    .sort(byLevel);
  // The difference is negative for the past, so the sign is turned: a start three days ago gives
  // 3, one 30 hours ahead gives -1 and is not new.
  const daysSinceStart = -differenceInUnitOfTime(own.startDate, 'day');
  // The order matters, as later keys win. The definition brings its own reward and updatedAt, and
  // both have to be overwritten: the reward by the total, the date by that of the latest progress.
  return {
    ...own,
    merchantId: progresses[0]?.challengeMilestoneByMilestoneId.merchantId,
    ...definition,
    challengeMilestonesByChallengeIdList: milestones,
    reward: totalReward(definition, milestones),
    isNew: daysSinceStart >= 0 && daysSinceStart <= NEW_DAYS,
    updatedAt: latest(milestones.map(({ updatedAt }) => updatedAt)),
    status: statusOf(challenge),
  };
}

/** A challenge that another one has to unlock. It has no progress yet. */
export function mapLockedChallenge(challenge: ServerLockedChallenge): UserChallenge {
  const {
    challengeMilestonesByChallengeId,
    challengeByPreRequisiteChallengeId: unlockedBy,
    ...definition
  } = challenge;
  // Copied first, because sort works in place and would reorder the answer itself.
  const milestones = [...challengeMilestonesByChallengeId.nodes].sort(byLevel);
  // There is no userChallengeId here, so the record is stored under its challengeId later on.
  return {
    ...definition,
    status: 'LOCKED',
    reward: totalReward(challenge, milestones),
    challengeMilestonesByChallengeIdList: [],
    challengeMilestonesByChallengeId: milestones,
    preRequisiteChallengeDisplayName: unlockedBy?.displayName,
  };
}

/** With what pages and cards show of each. One that the service sends without some part of it takes no other along. */
const mapEach = <Sent>(challenges: Sent[] | null | undefined, map: (challenge: Sent) => UserChallenge) =>
  (challenges ?? []).flatMap((challenge) => {
    // The mappers read nested parts without checking them and throw where one is null. Catching
    // inside the loop confines that to one challenge, and the empty array makes flatMap drop it.
    try {
      return detailShowChallenge(map(challenge));
    } catch (error) {
      logError(error, { fileName: 'mapUserChallenges', functionName: 'mapEach' });
      return [];
    }
  });

/** What runs comes before what waits, then the audience that matters most to this member, then the latest end. */
function compareLive(order: string[]) {
  const waits = ({ status }: UserChallenge) => status === 'UPCOMING' || status === 'LOCKED';
  // Only the first audience type of a challenge counts for its rank.
  const rank = ({ audienceType }: UserChallenge) => order.indexOf(audienceType?.[0] ?? '');
  return (one: UserChallenge, other: UserChallenge): number => {
    if (one.status === 'IN_PROGRESS' && waits(other)) return -1;
    if (other.status === 'IN_PROGRESS' && waits(one)) return 1;
    // Equal ranks subtract to 0, which lets the end dates decide. A challenge without an end comes
    // after those that have one.
    return rank(one) - rank(other) || time(other.endDate) - time(one.endDate);
  };
}

/**
 * An entry without an id vanishes, since flatMap flattens the empty array away.
 */
const idsOf = (challenges: UserChallenge[]) =>
  challenges.flatMap(({ userChallengeId }) => userChallengeId ?? []);

/** Everything that the `challenges` slice holds of an answer. */
export function mapUserChallenges(answer: ChallengesAnswer) {
  const order = answer.liveUserChallenges?.order ?? [];
  // Typed more loosely than the answer, so that the other audiences can be looked up and may be
  // absent.
  const userChallengesMap: Partial<Record<string, Category>> =
    answer.liveUserChallenges?.userChallengesMap ?? {};
  // An audience that the service has dropped must not take the others along.
  const categories = audiences.map((audience): Partial<Category> => userChallengesMap[audience] ?? {});
  // The sort is stable, which is what keeps equal challenges in the order of audiences.
  const live = categories
    .flatMap(({ userChallenges }) => mapEach(userChallenges, mapChallenge))
    .sort(compareLive(order));
  // Not sorted across audiences; only the milestones inside each one are.
  const locked = categories.flatMap(({ lockedChallenges }) => mapEach(lockedChallenges, mapLockedChallenge));
  const expired = mapEach(answer.expiredUserChallenges, mapChallenge).sort(
    (one, other) => time(other.endDate) - time(one.endDate),
  );
  // By the latest progress, as mapChallenge has set it. Those without any carry NEVER and come
  // last.
  const completed = mapEach(answer.completedUserChallenges, mapChallenge).sort(
    (one, other) => time(other.updatedAt) - time(one.updatedAt),
  );
  // Of a challenge that the member had more than once, the last one here counts.
  const all = [...live, ...expired, ...completed];
  // Undefined when nothing is live, and then stored as an empty object.
  const [top] = live;

  // The common map has two kinds of keys: the userChallengeId for the member's own challenges and
  // the challengeId for locked ones. In ucToCIdMap the challengeId is the key and the
  // userChallengeId the value. There a repeated challenge ends up with its completed record if it
  // has one, else with the expired one, because completed ones are written last.
  return {
    mappedUserChallenges: Object.fromEntries([
      ...all.map((challenge) => [challenge.userChallengeId, challenge] as const),
      ...locked.map((challenge) => [challenge.challengeId, challenge] as const),
    ]) as Record<string, UserChallenge>,
    liveUserChallengeIds: idsOf(live),
    expiredUserChallengeIds: idsOf(expired),
    completedUserChallengeIds: idsOf(completed),
    lockedChallengeIds: locked.flatMap(({ challengeId }) => challengeId ?? []),
    topChallengeData: top ?? {},
    accountSetUpChallengeId:
      [...live, ...completed].find(({ name }) => name === SET_UP_CHALLENGE)?.userChallengeId ?? '',
    isRegularUserData:
      order.indexOf('SPEND') < order.indexOf('INFLUENCER') &&
      order.indexOf('SPEND') < order.indexOf('LEADER'),
    ucToCIdMap: Object.fromEntries(
      all.map(({ challengeId, userChallengeId }) => [challengeId, userChallengeId]),
    ) as Record<string, string>,
  };
}
