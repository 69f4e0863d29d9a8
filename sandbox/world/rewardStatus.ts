/*
 * Works out an account's reward level from what was spent in a calendar year, and shows the
 * current year as a challenge. Spending is turned into the list of levels whose targets it meets,
 * and the length of that list is the level. The held level weighs this year against the one
 * before, while the challenge counts this year alone, so the two can differ.
 */
import { seedId } from './ids.ts';
import { memberBehind } from './members.ts';
import { yearStart } from './months.ts';
import { spentBetween } from './network.ts';
import type { World } from './world.ts';

/** What a year's purchases have to come to, in dollars, and the group that a level leads into. */
const personal = [
  { name: 'Silver', group: 'Silver', target: 100 },
  { name: 'Gold', group: 'Gold', target: 1000 },
  { name: 'Platinum', group: 'Platinum', target: 2500 },
];
const business = [
  { name: 'business silver', group: 'Silver_Business', target: 10_000 },
  { name: 'business gold', group: 'Gold_Business', target: 100_000 },
  { name: 'business platinum', group: 'Platinum_Business', target: 250_000 },
];

/**
 * An account counts as a business when the member behind it has another account as their own, and
 * also when no member is found.
 */
const isBusiness = (world: World, accountId: string) =>
  memberBehind(world, accountId)?.accountId !== accountId;

const levelsFor = (world: World, accountId: string) => (isBusiness(world, accountId) ? business : personal);

/**
 * Spending is in cents and targets are in dollars. Targets rise, so the result is an unbroken run
 * from the lowest level: 120,000 cents are 1,200 dollars, which gives a personal account Silver
 * and Gold, length 2.
 */
const reached = (world: World, accountId: string, from: string, to: string) => {
  const dollars = spentBetween(world, accountId, from, to) / 100;
  return levelsFor(world, accountId).filter(({ target }) => dollars >= target);
};

/** A level lasts until the end of the year after the one in which it was reached. */
const held = (world: World, accountId: string, at: string) => {
  const thisYear = yearStart(at);
  // With 1,200 dollars last year and 150 so far this year, before has two levels and now has one,
  // so Gold still holds. Next year the 150 become the earlier year, and only Silver is left unless
  // more is spent.
  const before = reached(world, accountId, yearStart(at, -1), thisYear);
  const now = reached(world, accountId, thisYear, at);
  return now.length > before.length ? now : before;
};

/**
 * One millisecond ahead, so that a purchase made at this very moment lies before the end of the
 * range.
 */
const soon = () => new Date(Date.now() + 1).toISOString();

/** 0 for an account without a status, 3 for the highest. */
export const heldLevel = (world: World, accountId: string, at = soon()): number =>
  held(world, accountId, at).length;

export const isInGroup = (world: World, accountId: string, group: string): boolean =>
  held(world, accountId, soon()).some((level) => level.group === group);

export const groupNames = [...personal, ...business].map(({ group }) => group);

/** The year's spending as a challenge, whose milestones are the levels. */
export function rewardStatusChallengeOf(world: World, accountId: string) {
  if (memberBehind(world, accountId)?.hasLeast) return null;
  const startDate = yearStart();
  const current = spentBetween(world, accountId, startDate, soon()) / 100;
  const levels = levelsFor(world, accountId);
  // The first level not yet reached, or -1 when all are, which completes the challenge. At 1,200
  // dollars it is 2: Silver and Gold are completed and Platinum is in progress. At 50 it is 0, and
  // the two above Silver are locked.
  const open = levels.findIndex(({ target }) => current < target);
  const challengeId = seedId(`reward status ${levels[0]?.group}`);
  return {
    userChallengeId: seedId(`reward status of ${accountId} from ${startDate}`),
    challengeId,
    status: open < 0 ? 'COMPLETED' : 'IN_PROGRESS',
    accountId,
    seatId: null,
    startDate,
    endDate: yearStart(startDate, 1),
    challengeByChallengeId: {
      challengeId,
      audienceType: ['SPEND'],
      name: 'reward_status',
      milestoneActivation: 'SEQUENTIAL',
      updatedAt: startDate,
      displayName: 'Reward status',
      payoutOnChallengeComplete: false,
      payoutOnMilestoneComplete: false,
    },
    challengeProgressesByUserChallengeIdList: levels.map(({ name, target }, index) => {
      const milestoneId = seedId(`reward status ${name}`);
      return {
        challengeProgressId: seedId(`${name} of ${accountId} from ${startDate}`),
        milestoneId,
        current,
        target,
        status: current >= target ? 'COMPLETED' : index === open ? 'IN_PROGRESS' : 'LOCKED',
        updatedAt: startDate,
        challengeMilestoneByMilestoneId: {
          milestoneId,
          name,
          title: name,
          level: index + 1,
          type: 'PURCHASE_TOTAL',
        },
      };
    }),
  };
}
