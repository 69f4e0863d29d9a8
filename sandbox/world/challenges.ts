import { refuse } from '../refusal.ts';
import { seatsOf } from './accounts.ts';
import { centsOf, type Pocket } from './balances.ts';
import { boostFor } from './boosts.ts';
import {
  type Challenge,
  challengeNamed,
  findChallenge,
  type Milestone,
  type RewardType,
} from './challengeList.ts';
import { inDays } from './days.ts';
import type { Domain, Receiver } from './domain.ts';
import { payBonus } from './earnings.ts';
import { seedId } from './ids.ts';
import { invitedSeats, purchasesOfSeat } from './network.ts';
import { purchasesOf } from './purchases.ts';
import type { World } from './world.ts';

/** An account's own run of a challenge. How far it is follows from what the account did meanwhile. */
export interface ChallengeRun {
  userChallengeId: string;
  challengeId: string;
  accountId: string;
  /** Nothing while another challenge has to be finished first. */
  startDate: string | null;
  endDate: string | null;
  /** What a test or a person added to a milestone. */
  moves: { milestoneId: string; amount: number; at: string }[];
  /** The milestones, or the challenge, whose reward has been paid. */
  paid: string[];
}

export interface ChallengesState {
  challengeRuns: ChallengeRun[];
}

interface ChallengeGift {
  /** As in `challengeList.ts`. */
  name: string;
  /** Days from today. One that starts later than today is upcoming. */
  starts?: number;
  ends?: number | null;
  /** How far each milestone is, apart from what purchases add. What they earned has been paid long ago. */
  done?: number[];
}

declare module './world.ts' {
  interface World extends ChallengesState {}
  interface Gifts {
    challenges: ChallengeGift[];
  }
}

export const domain: Domain<ChallengesState> = {
  empty: () => ({ challengeRuns: [] }),
  seed: seedChallenges,
  seedsAfter: ['historySeeds', 'boosts', 'network'],
  give: { challenges: giveChallenges },
};

interface Fact {
  at: string;
  amount: number;
}

/** What counts for a milestone after a moment, the earliest first. */
function factsOf(world: World, run: ChallengeRun, milestone: Milestone, after: string): Fact[] {
  const { type, merchantId, milestoneId } = milestone;
  const counts = ({ at }: { at: string }) => at > after && (!run.endDate || at <= run.endDate);
  const once = ({ at }: { at: string }) => ({ at, amount: 1 });
  const purchases = purchasesOf(world, run.accountId, merchantId)
    .filter((purchase) => purchase.status !== 'REFUNDED' && counts(purchase))
    .reverse();
  const invited = () => seatsOf(world, run.accountId).flatMap(({ seatId }) => invitedSeats(world, seatId));

  const facts = {
    PURCHASE_COUNT: () => purchases.map(once),
    MERCHANT_TRANSACTION_COUNT: () => purchases.map(once),
    PURCHASE_TOTAL_AT_MERCHANT: () => purchases.map(({ at, cents }) => ({ at, amount: cents / 100 })),
    MERCHANT_COUNT: () =>
      purchases
        .filter(
          ({ merchantId: shop }, index) =>
            purchases.findIndex((purchase) => purchase.merchantId === shop) === index,
        )
        .map(once),
    INVITE_COUNT: () => invited().map(({ createdAt }) => once({ at: createdAt })),
    INVITEE_FIRST_PURCHASE: () =>
      invited().flatMap((seat) => purchasesOfSeat(world, seat).slice(-1).map(once)),
  }[type]();
  const moves = run.moves.filter((move) => move.milestoneId === milestoneId);
  return [...facts, ...moves].filter(counts).sort((one, other) => one.at.localeCompare(other.at));
}

const definitionOf = ({ challengeId }: ChallengeRun): Challenge => {
  const challenge = findChallenge(challengeId);
  if (!challenge) throw new Error(`No challenge ${challengeId}`);
  return challenge;
};

const isOver = ({ endDate }: ChallengeRun) => !!endDate && Date.parse(endDate) < Date.now();

/** One after another, a milestone counts only what came after the one before it was reached. */
export function progressOf(world: World, run: ChallengeRun) {
  const { activation, milestones } = definitionOf(run);
  let after = run.startDate;
  return milestones.map((milestone) => {
    let cents = 0;
    let updatedAt: string | null = null;
    let doneAt: string | null = null;
    for (const { at, amount } of after ? factsOf(world, run, milestone, after) : []) {
      cents += centsOf(amount);
      updatedAt = at;
      if (cents < centsOf(milestone.target)) continue;
      doneAt = at;
      break;
    }
    const status = doneAt ? 'COMPLETED' : isOver(run) ? 'EXPIRED' : after ? 'IN_PROGRESS' : 'LOCKED';
    if (activation === 'SEQUENTIAL') after = doneAt;
    return { milestone, current: cents / 100, status, updatedAt, doneAt };
  });
}

export function statusOf(
  world: World,
  run: ChallengeRun,
): 'LOCKED' | 'COMPLETED' | 'EXPIRED' | 'IN_PROGRESS' {
  if (!run.startDate) return 'LOCKED';
  if (progressOf(world, run).every(({ doneAt }) => doneAt)) return 'COMPLETED';
  return isOver(run) ? 'EXPIRED' : 'IN_PROGRESS';
}

export const runsOf = (world: ChallengesState, accountId: string): ChallengeRun[] =>
  world.challengeRuns.filter((run) => run.accountId === accountId);

/** Rewards that have been earned and not been paid. The whole challenge's bears no milestone. */
function unpaidRewards(world: World, run: ChallengeRun) {
  const challenge = definitionOf(run);
  const progress = progressOf(world, run);
  const whole = { id: challenge.challengeId, amount: challenge.reward ?? 0, milestone: undefined };
  const steps = progress
    .filter(({ doneAt }) => doneAt)
    .map(({ milestone }) => ({
      id: milestone.milestoneId,
      amount: milestone.reward,
      milestone: milestone.title,
    }));
  return [...steps, ...(progress.every(({ doneAt }) => doneAt) ? [whole] : [])].filter(
    ({ id, amount }) => amount > 0 && !run.paid.includes(id),
  );
}

type Payer = (world: World, run: ChallengeRun, amount: number, challenge: string, milestone?: string) => void;

const bonusInto =
  (pocket: Pocket): Payer =>
  (world, { accountId }, amount, challenge, milestone) => {
    const category = milestone ? 'MILESTONE' : 'CHALLENGE';
    payBonus(world, { accountId, type: milestone ?? challenge, category, cents: centsOf(amount) }, pocket);
  };

const payers: Record<RewardType, Payer> = {
  CASH: bonusInto('rewards'),
  VOUCHER: (world, run, amount, challenge, milestone) => {
    const type = milestone ? 'MILESTONE' : 'CHALLENGE';
    const { userChallengeId } = run;
    for (let count = 0; count < amount; count++) {
      world.boosts.push(
        boostFor(run, 60, { type, challenge, milestone, userChallengeId, createdAt: inDays(0) }),
      );
    }
  },
  GIFT_CARD_PREPAYMENT: bonusInto('giftCard'),
};

/** Pays what has been reached, and starts what that unlocks. */
export function settleChallenges(world: World, accountId: string): void {
  for (const run of runsOf(world, accountId)) {
    const { displayName, rewardType } = definitionOf(run);
    for (const { id, amount, milestone } of unpaidRewards(world, run)) {
      run.paid.push(id);
      payers[rewardType](world, run, amount, displayName, milestone);
    }
  }
  for (const run of runsOf(world, accountId)) {
    if (!run.startDate && !isLockedFor(world, accountId, definitionOf(run))) run.startDate = inDays(0);
  }
}

function isLockedFor(world: World, accountId: string, { preRequisiteChallengeId }: Challenge): boolean {
  if (!preRequisiteChallengeId) return false;
  const first = runsOf(world, accountId).find(({ challengeId }) => challengeId === preRequisiteChallengeId);
  return !first || statusOf(world, first) !== 'COMPLETED';
}

const OPEN_DAYS = 30;
/** Long enough ago for something to have happened since. */
const SOME_HOURS = -0.4;

/** A challenge runs once for an account, and not before the one that it follows. */
export function startChallenge(world: World, accountId: string, challengeId: unknown): void {
  const challenge = findChallenge(challengeId);
  const isHeld = runsOf(world, accountId).some((run) => run.challengeId === challengeId);
  if (!challenge || isHeld || isLockedFor(world, accountId, challenge)) throw refuse('ARG-0001');
  addRun(world, { accountId }, { name: challenge.name, ends: OPEN_DAYS });
}

/** A milestone comes nearer by so much; without an amount, all that is open is finished. */
export function moveOn(world: World, run: ChallengeRun, level?: number, amount?: number): void {
  for (const [index, { milestone, doneAt }] of progressOf(world, run).entries()) {
    if (doneAt || (level && milestone.level !== level)) continue;
    // Each a moment after the other, so that they count one after another.
    const at = new Date(Date.now() + index).toISOString();
    run.moves.push({ milestoneId: milestone.milestoneId, amount: amount ?? milestone.target, at });
  }
}

export function expireRun(run: ChallengeRun): void {
  run.endDate = new Date(Date.now() - 1).toISOString();
}

function addRun(
  world: World,
  { accountId }: Pick<Receiver, 'accountId'>,
  { name, done = [], starts = done.length > 0 ? SOME_HOURS : 0, ends = OPEN_DAYS }: ChallengeGift,
): void {
  const challenge = challengeNamed(name);
  const startDate = isLockedFor(world, accountId, challenge) ? null : inDays(starts);
  const run: ChallengeRun = {
    userChallengeId: seedId(`${name} of ${accountId}`),
    challengeId: challenge.challengeId,
    accountId,
    startDate,
    endDate: ends === null ? null : inDays(ends),
    moves: [],
    paid: [],
  };
  // One after another, between its start and its end or today.
  const from = Date.parse(startDate ?? inDays(0));
  const pause = (Math.min(Date.now(), Date.parse(run.endDate ?? inDays(0))) - from) / (done.length + 1);
  for (const [index, { milestoneId }] of challenge.milestones.entries()) {
    const amount = done[index];
    if (amount)
      run.moves.push({ milestoneId, amount, at: new Date(from + pause * (index + 1)).toISOString() });
  }
  world.challengeRuns.push(run);
  run.paid = unpaidRewards(world, run).map(({ id }) => id);
}

function giveChallenges(world: World, to: Receiver, gift: ChallengeGift[]): void {
  world.challengeRuns = world.challengeRuns.filter(({ accountId }) => accountId !== to.accountId);
  for (const each of gift) addRun(world, to, each);
}

/** One challenge of every kind and state. */
const everyState: ChallengeGift[] = [
  { name: 'three_steps', ends: 21, done: [1] },
  { name: 'around_town', ends: 12, done: [3, 1] },
  { name: 'cup_regular', ends: 0.5, done: [3, 12.4] },
  { name: 'tea_and_travel', starts: SOME_HOURS, ends: 45 },
  { name: 'boost_hunt', ends: 9, done: [2] },
  { name: 'bonus_card', ends: 28, done: [1] },
  { name: 'leader_friends', ends: 60, done: [1] },
  { name: 'next_season', starts: 5, ends: 35 },
  { name: 'plain', starts: SOME_HOURS, ends: null },
  { name: 'town_champion', ends: 60 },
  // What comes before it was never offered here.
  { name: 'inner_circle', ends: 60 },
  { name: 'first_week', starts: -300, ends: -270, done: [2] },
  { name: 'rocket_start', starts: -250, ends: -220, done: [1] },
  { name: 'birthday_bonus', starts: -80, ends: -50, done: [1] },
  { name: 'long_weekend', starts: -40, ends: -37, done: [1, 1] },
];

function seedChallenges(world: World): void {
  const accountOf = (name: string) => ({ accountId: seedId(`account of ${seedId(name)}`) });
  for (const each of everyState) addRun(world, accountOf('Ada'), each);
  for (const name of ['leader_friends', 'three_steps']) {
    addRun(world, accountOf('Noa'), { name, starts: SOME_HOURS, ends: 40 });
  }
  addRun(world, accountOf('Ben'), { name: 'three_steps', starts: SOME_HOURS, ends: 20 });
}
