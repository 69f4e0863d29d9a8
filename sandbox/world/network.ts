import { refuse } from '../refusal.ts';
import { findReferral, linksOf, type Seat, seatsOf } from './accounts.ts';
import { crowdOf } from './crowd.ts';
import { daysAgo, inDays } from './days.ts';
import type { Domain, Receiver } from './domain.ts';
import { cashbacksOf } from './earnings.ts';
import { seedId } from './ids.ts';
import { addMember } from './joining.ts';
import { type Member, ownersOf } from './members.ts';
import { monthStart } from './months.ts';
import { type Purchase, purchasesOf, remember } from './purchases.ts';
import type { World } from './world.ts';

export interface NetworkGoal {
  inviteEffortGoal: number;
  growthPercent: number;
}

/** Keeps an account in its place when the network closes up over those who buy nothing. */
export interface Exemption {
  id: string;
  createdAt: string;
  validUntil: string;
  eventType: string;
}

export interface NetworkState {
  /** By seat. */
  networkGoals: Map<string, NetworkGoal>;
  /** By account what it was given, null for nothing, and when. What it does since then extends it. */
  exemptions: Map<string, { given: Exemption | null; at: string }>;
  /** By account: everybody below it, as they stood when the list was made. It is there from `readyAt` on. */
  networkLists: Map<string, { readyAt: number; userIds: string[] }>;
  /** By member: how often a wrong refer code was entered. */
  wrongReferCodes: Map<string, number>;
}

declare module './world.ts' {
  interface World extends NetworkState {}
  interface Gifts {
    /** For how many days the member keeps their network; below zero it has run out, null: never had it. */
    eligibility: number | null;
    /** So many more people who joined by the member's invitation a year ago, bought nothing and are followed by the member. */
    friends: number;
  }
}

/** Whoever has bought nothing for so long is about to lose their place. */
const QUIET_DAYS = 150;
/** What an account does keeps its network for so long. */
const EXEMPT_MONTHS = 6;
/** An invited member counts once they have spent so much in a month. */
export const QUALIFYING_CENTS = 1500;
const LIST_TAKES_MS = 4000;
const MOST_WRONG_CODES = 10;

export const seatsBelow = (world: World, seatId: string): Seat[] => {
  const invited = [...world.seats.values()].filter((seat) => seat.referrerSeatId === seatId);
  return [...invited, ...invited.flatMap((seat) => seatsBelow(world, seat.seatId))];
};

export const invitedSeats = (world: World, seatId: string): Seat[] =>
  [...world.seats.values()]
    .filter((seat) => seat.referrerSeatId === seatId)
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));

/** Everybody below an account, whoever is nearest first. */
export const networkOf = (world: World, accountId: string): Member[] =>
  seatsOf(world, accountId)
    .flatMap(({ seatId }) => seatsBelow(world, seatId))
    .flatMap((seat) => ownersOf(world, seat));

/** Only the first seat of an account buys. */
export const purchasesOfSeat = (world: World, seat: Seat): Purchase[] =>
  seat.seatNumber === 1 ? purchasesOf(world, seat.seatOwnerId) : [];

export const centsOfAll = (records: readonly { cents: number }[]): number =>
  records.reduce((sum, { cents }) => sum + cents, 0);

/** What one account has earned on another's purchases. */
export const earnedFrom = (world: World, accountId: string, buyerId: string): number =>
  centsOfAll(
    cashbacksOf(world, accountId).filter(
      ({ purchaseId, status }) =>
        status !== 'CANCELLED' &&
        purchasesOf(world, buyerId).some((purchase) => purchase.purchaseId === purchaseId),
    ),
  );

function exemptionSince(accountId: string, createdAt: string, eventType: string): Exemption {
  const end = new Date(createdAt);
  end.setUTCMonth(end.getUTCMonth() + EXEMPT_MONTHS);
  const id = seedId(`exemption of ${accountId} since ${createdAt}`);
  return { id, createdAt, validUntil: end.toISOString(), eventType };
}

/** The account's latest purchase or invitation keeps its network, or else what it had before. A newcomer has nothing of it. */
export function exemptionOf(world: World, accountId: string): Exemption | null {
  const held = world.exemptions.get(accountId);
  const joined = world.accounts.get(accountId)?.createdAt ?? new Date().toISOString();
  const bought = purchasesOf(world, accountId)[0]?.at ?? '';
  const invited = seatsOf(world, accountId).flatMap(({ seatId }) => invitedSeats(world, seatId));
  const latest = [bought, ...invited.map(({ createdAt }) => createdAt)].sort().at(-1) ?? '';
  if (latest > (held?.at ?? joined))
    return exemptionSince(accountId, latest, latest === bought ? 'PURCHASE' : 'INVITE');
  return held?.given ?? null;
}

export function isAtRisk(world: World, { accountId }: Member): boolean {
  const latest = purchasesOf(world, accountId)[0]?.at ?? world.accounts.get(accountId)?.createdAt ?? '';
  return latest < daysAgo(QUIET_DAYS) && (exemptionOf(world, accountId)?.validUntil ?? '') < inDays(0);
}

const within = (from: string, to: string) => (record: { at: string }) => record.at >= from && record.at < to;

/** Those whom the account itself invited and who have spent enough in that month. */
export const qualifiedReferrals = (world: World, accountId: string, from: string, to: string): number =>
  seatsOf(world, accountId)
    .flatMap(({ seatId }) => invitedSeats(world, seatId))
    .filter((seat) => centsOfAll(purchasesOfSeat(world, seat).filter(within(from, to))) >= QUALIFYING_CENTS)
    .length;

export const spentBetween = (world: World, accountId: string, from: string, to: string): number =>
  centsOfAll(purchasesOf(world, accountId).filter(within(from, to)));

const level = (
  levelName: string,
  accountMonthlyDistributionCap: number,
  userMonthlyTransactionVolume: number,
  userMonthlyQualifiedReferrals: number,
) => ({
  levelName,
  accountMonthlyDistributionCap,
  userMonthlyTransactionVolume,
  userMonthlyQualifiedReferrals,
});

/** Each asks for its spending or for its invited members, in a month. */
const levels = [
  level('MAX 100', 100, 0, 0),
  level('MAX 250', 250, 50, 1),
  level('MAX 1K', 1000, 100, 2),
  level('MAX 5K', 5000, 250, 4),
  level('MAX 20K', 20_000, 500, 8),
  level('MAX 50K', 50_000, 1000, 12),
  level('MAX 100K', 100_000, 2500, 20),
  level('Premier', 1_000_000, 5000, 40),
].map((each, index) => ({
  ...each,
  networkMembershipLevelId: seedId(`royalty level ${each.levelName}`),
  levelRank: index + 1,
  levelupBonus: index * 5,
  lifetimeQualifiedReferrals: each.userMonthlyQualifiedReferrals * 3,
  userYearlyTransactionVolume: each.userMonthlyTransactionVolume * 10,
  startFrom: '2024-01-01T05:00:00.000Z',
  endAt: null,
}));

export type RoyaltyMonth = ReturnType<typeof royaltyMonth>;

function royaltyMonth(world: World, accountId: string, from: string) {
  const to = monthStart(from, 1);
  const earned = cashbacksOf(world, accountId).filter(within(from, to));
  const unlocked = earned.filter(({ status }) => status === 'AVAILABLE');
  const heldBack = earned.filter(({ status }) => status === 'PENDING');
  const spent = spentBetween(world, accountId, from, to) / 100;
  const referrals = qualifiedReferrals(world, accountId, from, to);
  const isPremier = world.members.get(seedId('Keiko Mori'))?.accountId === accountId;
  const reached = levels.filter(
    (each) =>
      spent >= each.userMonthlyTransactionVolume ||
      (each.userMonthlyQualifiedReferrals > 0 && referrals >= each.userMonthlyQualifiedReferrals),
  );
  return {
    accountNetworkMembershipId: seedId(`royalties of ${accountId} since ${from}`),
    membershipMonth: from,
    unlockedCents: centsOfAll(unlocked),
    unlockedCount: unlocked.length,
    heldCents: centsOfAll(heldBack),
    heldCount: heldBack.length,
    level: isPremier ? levels.at(-1) : reached.at(-1),
    hasBegun: isPremier || earned.length > 0 || spent > 0 || referrals > 0,
  };
}

/**
 * One row for each month in which the account has been there, the latest first. This month's is made with the first thing that
 * counts.
 */
export function royaltyMonths(world: World, accountId: string, since = ''): RoyaltyMonth[] {
  const first = monthStart(world.accounts.get(accountId)?.createdAt);
  const rows: RoyaltyMonth[] = [];
  for (let month = monthStart(); month >= first && month >= since; month = monthStart(month, -1)) {
    const row = royaltyMonth(world, accountId, month);
    if (row.hasBegun || month < monthStart()) rows.push(row);
  }
  return rows;
}

/** The list is a copy of a network that can be large, and takes a while to make. */
export function networkList(
  world: World,
  accountId: string,
  isWanted: boolean,
): { at: string; users: Member[] } | null {
  const held = world.networkLists.get(accountId);
  if (isWanted && (!held || held.readyAt <= Date.now())) {
    const userIds = networkOf(world, accountId).map(({ userId }) => userId);
    const readyAt = Date.now() + LIST_TAKES_MS;
    // What is there stays until then.
    setTimeout(() => world.networkLists.set(accountId, { readyAt, userIds }), LIST_TAKES_MS).unref();
  }
  return held
    ? {
        at: new Date(held.readyAt).toISOString(),
        users: held.userIds.flatMap((userId) => world.members.get(userId) ?? []),
      }
    : null;
}

export function keepNetworkList(world: World, accountId: string): void {
  const userIds = networkOf(world, accountId).map(({ userId }) => userId);
  world.networkLists.set(accountId, { readyAt: Date.now(), userIds });
}

/** Who invited a member decides who earns on them: it is settled once, and codes cannot be tried out. */
export function moveSeat(world: World, member: Member, seat: Seat, code: string): Seat {
  const wrong = world.wrongReferCodes.get(member.userId) ?? 0;
  if (wrong >= MOST_WRONG_CODES) throw refuse('N-0006');
  const link = findReferral(world, { code });
  if (!link) {
    world.wrongReferCodes.set(member.userId, wrong + 1);
    throw refuse('N-0001');
  }
  const above = world.seats.get(link.seatId);
  if (above?.seatOwnerId === seat.seatOwnerId) throw refuse('N-0004');
  if (seat.referrerSeatId) throw refuse('N-0002');
  if (invitedSeats(world, seat.seatId).length > 0) throw refuse('N-0003');
  if (!seat.seatCanBeMoved) throw refuse('N-0005');
  seat.referrerSeatId = link.seatId;
  seat.seatCanBeMoved = false;
  return seat;
}

/** The old code is over with it. A repeated request finds its own code and changes nothing. */
export function changeReferCode(world: World, seat: Seat, code: string) {
  if (!/^[A-Z\d_]{4,}$/.test(code)) throw refuse('ARG-0001');
  const [link] = linksOf(world, seat.seatId);
  const holder = findReferral(world, { code });
  if (!link) throw refuse('ARG-0001');
  if (holder && holder !== link) throw refuse('N-0007');
  link.referralCode = code;
  return link;
}

/** Two of them have bought nothing for months. */
const quiet = [20, 33];

function seedNetwork(world: World): void {
  const shops = ['Harbor Coffee', 'Quickstep', 'Trail & Tent', 'Bluebird Bakehouse', 'Corner Kick'];
  for (const [index, { userId, accountId }] of crowdOf(world).entries()) {
    for (let bought = 0; bought <= index % 3; bought++) {
      remember(
        world,
        { userId, accountId },
        {
          shop: shops[(index + bought) % shops.length] as string,
          dollars: 10 + ((index * 7 + bought * 13) % 60),
          days: (quiet.includes(index) ? 155 : 3) + ((index * 5 + bought * 31) % 21),
          purchaseId: seedId(`purchase ${bought} of the crowd's ${index}`),
        },
      );
    }
    if (quiet.includes(index)) world.exemptions.set(accountId, { given: null, at: inDays(0) });
  }
  const accountOf = (name: string) => seedId(`account of ${seedId(name)}`);
  giveEligibility(world, accountOf('Ada'), 45);
  giveEligibility(world, accountOf('Ben'), 20);
  giveEligibility(world, accountOf('Hana'), -3);
  giveEligibility(world, accountOf('Ivo'), null);
  keepNetworkList(world, accountOf('Ada'));
  openSecondSeat(world, accountOf('Ada'));
}

/** Nobody has come by it yet. */
function openSecondSeat(world: World, seatOwnerId: string): void {
  const seatId = seedId(`second seat of ${seatOwnerId}`);
  const createdAt = daysAgo(30);
  const place = { seatNumber: 2, seatCanBeMoved: false, referrerSeatId: null };
  world.seats.set(seatId, { seatId, createdAt, seatOwnerId, ...place });
  const referralLinkId = seedId(`referral link of ${seatId}`);
  world.referralLinks.set(referralLinkId, {
    referralLinkId,
    seatId,
    referralCode: 'ADASECOND',
    expired: false,
  });
}

function giveEligibility(world: World, accountId: string, days: number | null): void {
  const given =
    days === null
      ? null
      : { ...exemptionSince(accountId, inDays(days - 180), 'PURCHASE'), validUntil: inDays(days) };
  world.exemptions.set(accountId, { given, at: inDays(0) });
}

function giveFriends(world: World, member: Receiver, count: number): void {
  const [seat] = seatsOf(world, member.accountId);
  for (let place = 0; place < count; place += 1) {
    const firstName = `Friend ${place + 1}`;
    const { userId } = addMember(
      world,
      {
        userId: seedId(`${firstName} of ${member.userId}`),
        firstName,
        lastName: null,
        phoneNumber: `+1415${5_000_000 + place}`,
        emailAddress: `friend${place + 1}@crowd.zelto.test`,
        createdAt: daysAgo(365),
      },
      seat?.seatId,
    );
    world.follows.push({ from: member.userId, to: userId });
  }
  keepNetworkList(world, member.accountId);
}

export const domain: Domain<NetworkState> = {
  empty: () => ({
    networkGoals: new Map(),
    exemptions: new Map(),
    networkLists: new Map(),
    wrongReferCodes: new Map(),
  }),
  seed: seedNetwork,
  seedsAfter: ['crowd', 'fundingSeeds', 'historySeeds'],
  give: {
    eligibility: (world, { accountId }, days) => giveEligibility(world, accountId, days),
    friends: giveFriends,
  },
};
