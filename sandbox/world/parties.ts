import { refuse } from '../refusal.ts';
import { centsOf } from './balances.ts';
import { crowdOf } from './crowd.ts';
import { inDays } from './days.ts';
import type { Domain, Receiver } from './domain.ts';
import { newId, seedId } from './ids.ts';
import { type MerchantOffer, rewardsOf } from './merchantOffers.ts';
import { findMerchant, merchantNamed, shopPicture } from './merchants.ts';
import type { Purchase, PurchasesState } from './purchases.ts';
import type { World } from './world.ts';

interface PartyTier {
  tierNumber: number;
  rewardRatePercent: number;
  /** What all members together must have spent for it to begin. */
  minCents: number;
}

/** A time in which a merchant pays more to those who join in. */
export interface Party {
  exclusiveRateId: string;
  merchantId: string;
  offerId: string;
  type: 'PARTY';
  name: string;
  description: string | null;
  startDate: string;
  endDate: string;
  /** From then on members may join. */
  rsvpStartDate: string | null;
  rsvpMin: number | null;
  rsvpMax: number | null;
  isPaused: boolean;
  /** Its bonus has been paid. */
  isPaidOut: boolean;
  isFeatured: boolean;
  /** Per cent that a purchase earns at once. Without one it earns what the shop pays anyway. */
  instantRate: number | null;
  /** Card values, or the lowest and highest amount. */
  denominations: number[];
  /** The most that one member may spend in it. */
  spendLimitCents: number | null;
  tiers: PartyTier[];
  /** File names below `/sandbox/shops/`. */
  pictures: { featured: string[]; rsvp: string[]; live: string[] } | null;
  /** Those who have joined, in that order. */
  guests: Receiver[];
}

export interface PartiesState {
  parties: Party[];
}

declare module './world.ts' {
  interface World extends PartiesState {}
  interface Gifts {
    /** By a name of your own, from which `seedId` makes the id: afterwards there are no other parties. */
    parties: Record<string, SeedParty & { shop: string }>;
  }
}

type State = PartiesState & PurchasesState;

const nowText = () => new Date().toISOString();

export const findParty = (world: PartiesState, id: unknown): Party | undefined =>
  world.parties.find(({ exclusiveRateId }) => exclusiveRateId === id);

/** A party's own pictures. One without any shows those of the app. */
export function mediaOf({ pictures }: Party, host: string) {
  const listOf = (files: string[]) => files.map((file) => ({ url: shopPicture(host, file) }));
  return (
    pictures && {
      featured_image: listOf(pictures.featured),
      rsvp_media: listOf(pictures.rsvp),
      live_media: listOf(pictures.live),
      is_rsvp_and_live_media_same: false,
    }
  );
}

export const hasEnded = ({ endDate }: Party) => endDate <= nowText();
export const isRunning = (party: Party) => party.startDate <= nowText() && !hasEnded(party);
const isOpenForRsvp = ({ rsvpStartDate, startDate }: Party) =>
  Boolean(rsvpStartDate && rsvpStartDate <= nowText()) && startDate > nowText();

export function statusOf(party: Party): 'ACTIVE' | 'INACTIVE' | 'COMPLETED' {
  if (hasEnded(party)) return 'COMPLETED';
  return party.isPaused ? 'INACTIVE' : 'ACTIVE';
}

export const purchasesIn = ({ purchases }: PurchasesState, { exclusiveRateId }: Party): Purchase[] =>
  purchases.filter((purchase) => purchase.exclusiveRateId === exclusiveRateId);

export const spentIn = (world: PurchasesState, party: Party, accountId?: string): number =>
  purchasesIn(world, party)
    .filter((purchase) => !accountId || purchase.accountId === accountId)
    .reduce((sum, { cents }) => sum + cents, 0);

export const earnedIn = (world: PurchasesState, party: Party, accountId?: string): number =>
  purchasesIn(world, party)
    .filter((purchase) => !accountId || purchase.accountId === accountId)
    .reduce((sum, { rewardCents }) => sum + rewardCents, 0);

/** The tier that the party is in lies between those that it has passed and those ahead. */
export function tierStatus(world: PurchasesState, party: Party, { minCents }: PartyTier) {
  const spent = spentIn(world, party);
  if (spent < minCents) return 'LOCKED';
  const isPassed = party.tiers.some((other) => other.minCents > minCents && other.minCents <= spent);
  return isPassed ? 'COMPLETED' : 'IN_PROGRESS';
}

export const isGuest = ({ guests }: Party, wanted: Partial<Receiver>) =>
  guests.some(
    ({ userId, accountId }) => userId === wanted.userId || (!wanted.userId && accountId === wanted.accountId),
  );

/** Whoever joins again is in already, so that a request may be repeated. */
export function joinParty(world: PartiesState, id: unknown, guest: Receiver): void {
  const party = findParty(world, id);
  if (!party) throw refuse('ARG-0001');
  if (party.guests.some(({ accountId }) => accountId === guest.accountId)) return;
  if (hasEnded(party)) throw refuse('ER-0001');
  if (party.isPaused) throw refuse('ER-0002');
  if (party.rsvpMax && party.guests.length >= party.rsvpMax) throw refuse('ER-0003');
  if (!isRunning(party) && !isOpenForRsvp(party)) throw refuse('ER-0004');
  party.guests.push(guest);
}

/** What a member may still spend in it. Undefined when there is no limit. */
export function spendLeft(world: PurchasesState, party: Party, accountId: string): number | undefined {
  if (!party.spendLimitCents) return undefined;
  return Math.max(0, party.spendLimitCents - spentIn(world, party, accountId));
}

/** Refuses whoever may not buy this card in the party now, whatever their app has let through. */
export function requirePartyPurchase(
  world: State,
  id: unknown,
  { accountId, offerId, cents }: Pick<Purchase, 'accountId' | 'offerId' | 'cents'>,
): Party {
  const party = findParty(world, id);
  if (party?.offerId !== offerId) throw refuse('ARG-0001');
  if (hasEnded(party)) throw refuse('ER-0001');
  if (!isRunning(party)) throw refuse('ER-0006');
  if (party.isPaused) throw refuse('ER-0002');
  if (!isGuest(party, { accountId })) throw refuse('ER-0005');
  const values = party.denominations.map(centsOf);
  const isSold =
    offerOfParty(party)?.denominationsType === 'FIXED'
      ? values.includes(cents)
      : cents >= Math.min(...values) && cents <= Math.max(...values);
  if (!isSold) throw refuse('ARG-0001');
  if (cents > (spendLeft(world, party, accountId) ?? cents)) throw refuse('ER-0007');
  return party;
}

const byEnd = (one: Party, other: Party) => one.endDate.localeCompare(other.endDate);
const byStart = (one: Party, other: Party) => one.startDate.localeCompare(other.startDate);

/** The lists that the app asks for, by the name of their filter. */
export const partyFilters: Record<string, (world: PartiesState, accountId: string) => Party[]> = {
  active: ({ parties }) => parties.filter(isRunning).sort(byEnd),
  past: ({ parties }) => parties.filter(hasEnded).sort(byEnd).reverse(),
  featured: ({ parties }) => parties.filter((party) => party.isFeatured && !hasEnded(party)).sort(byStart),
  rsvp: ({ parties }) => parties.filter(isOpenForRsvp).sort(byStart),
  users_current: ({ parties }, accountId) =>
    parties.filter((party) => isRunning(party) && isGuest(party, { accountId })).sort(byEnd),
  users_past: (world, accountId) => partiesAttended(world, accountId).sort(byEnd).reverse(),
  users_upcoming: ({ parties }, accountId) =>
    parties.filter((party) => party.startDate > nowText() && isGuest(party, { accountId })).sort(byStart),
};

export const partiesAttended = ({ parties }: PartiesState, accountId: string): Party[] =>
  parties.filter((party) => hasEnded(party) && isGuest(party, { accountId }));

/** Bought by somebody whom nobody plays. It moves the party on and no member's money. */
export function buyInParty(
  world: State,
  party: Party,
  guest: Receiver,
  cents: number,
  at = party.endDate < nowText() ? party.startDate : nowText(),
): void {
  world.purchases.push({
    purchaseId: newId(),
    ...guest,
    merchantId: party.merchantId,
    offerId: party.offerId,
    type: 'GIFT_CARD',
    status: 'COMPLETED',
    cents,
    balanceCents: 0,
    rewardCents: Math.floor((cents * earnedRateOf(party)) / 100),
    paymentMethods: ['BANK_ACCOUNT'],
    sourceId: null,
    exclusiveRateId: party.exclusiveRateId,
    at,
  });
}

export const rateAtOnce = ({ instantRate }: Party, shopRate: number): number => instantRate ?? shopRate;

/** What the shop pays outside the party. */
const shopRateOf = ({ merchantId, offerId }: Party): number =>
  findMerchant(merchantId)?.offers.find((offer) => offer.offerId === offerId)?.reward ?? 0;

/** Per cent that each purchase in a party has earned already when the bonus is paid. */
export const earnedRateOf = (party: Party): number => rateAtOnce(party, shopRateOf(party));

export interface SeedParty extends Partial<Omit<Party, 'tiers' | 'guests'>> {
  /** Days from today. */
  from: number;
  to: number;
  /** How many people of the crowd have joined. */
  crowd?: number;
  /** They have spent so much in all, and the member so much beside them. */
  spentCents?: number;
  ownSpentCents?: number;
  /** Per cent and dollars, the first tier first. */
  tiers?: [number, number][];
  isJoined?: boolean;
}

const MINUTE = 1 / 1440;

const adasSeedId = seedId('Ada');
const ada: Receiver = { userId: adasSeedId, accountId: seedId(`account of ${adasSeedId}`) };

function addParty(world: World, member: Receiver, key: string, shop: string, seed: SeedParty): void {
  const { from, to, crowd = 0, spentCents = 0, ownSpentCents = 0, tiers = [], isJoined, ...details } = seed;
  const merchant = merchantNamed(shop);
  const offer = merchant.offers[0] as MerchantOffer;
  const party: Party = {
    exclusiveRateId: seedId(key),
    merchantId: merchant.merchantId,
    offerId: offer.offerId,
    type: 'PARTY',
    name: shop,
    description: `Shop at ${shop} together. The more we all spend, the more everybody earns.`,
    startDate: inDays(from),
    endDate: inDays(to),
    rsvpStartDate: inDays(from - 7),
    rsvpMin: 5,
    rsvpMax: 100,
    isPaused: false,
    // What it paid is a seed of its own.
    isPaidOut: to <= 0,
    isFeatured: false,
    instantRate: 5,
    denominations: offer.denominations,
    spendLimitCents: 50_000,
    tiers: tiers.map(([rewardRatePercent, dollars], index) => ({
      tierNumber: index + 1,
      rewardRatePercent,
      minCents: centsOf(dollars),
    })),
    pictures: {
      featured: [`${merchant.slug}-party`],
      // Texts lie over the first, and a shop's card has letters of its own.
      rsvp: [`${merchant.slug}-party`, `${merchant.slug}-card`],
      live: [`${merchant.slug}-party`, `${merchant.slug}-card`],
    },
    guests: [
      ...(isJoined ? [member] : []),
      ...crowdOf(world)
        .slice(0, crowd)
        .map(({ userId, accountId }) => ({ userId, accountId })),
    ],
    ...details,
  };
  world.parties.push(party);
  if (spentCents > 0) {
    const buyer = party.guests.at(-1);
    if (buyer) buyInParty(world, party, buyer, spentCents);
  }
  // Not today, so that the member's limits are whole.
  if (ownSpentCents > 0) buyInParty(world, party, member, ownSpentCents, party.startDate);
}

const pastRates: Pick<SeedParty, 'instantRate' | 'tiers'> = {
  instantRate: 5,
  tiers: [
    [6, 500],
    [9, 1500],
    [12, 3000],
  ],
};

/** Whoever joins earns no less at once than outside, and the most by the one step that the party's page shows. */
function offerAt(shop: string): Pick<SeedParty, 'instantRate' | 'tiers'> {
  const outside = merchantNamed(shop).offers.map((offer) => {
    const { base, special } = rewardsOf(offer, true);
    return special || base;
  });
  const instantRate = Math.ceil(Math.max(5, ...outside));
  return { instantRate, tiers: [[Math.max(12, instantRate + 2), 500]] };
}

/**
 * One party for each state that a member can meet, and enough of the past to page through. The app reckons from what was
 * spent how many have shopped: while the goal is ahead, that is no more than have joined.
 */
function seedParties(world: World): void {
  const add = (key: string, shop: string, seed: SeedParty) =>
    addParty(world, ada, key, shop, { ...offerAt(shop), ...seed });
  const joined = { isJoined: true };
  // These three are named by links, pending actions and purchases of the past.
  add('party', 'Quickstep', {
    from: -1,
    to: 4,
    crowd: 18,
    spentCents: 8500,
    isFeatured: true,
  });
  add('next party', 'Quickstep', { from: 20, to: 25 });
  add('past party', 'Harbor Coffee', {
    from: -30,
    to: -25,
    ...pastRates,
    ...joined,
    crowd: 9,
    spentCents: 61_000,
  });

  add('party that Ada joined', 'Bluebird Bakehouse', {
    ...{ from: -0.5, to: 0.15, ...joined, crowd: 45, spentCents: 100_000, isFeatured: true },
  });
  add('party with its goal met', 'Trail & Tent', {
    ...{ from: -2, to: 1.5, ...joined, crowd: 30, spentCents: 320_000 },
  });
  add('party with a little left to spend', 'Sunday Skin', {
    ...{ from: -2, to: 5, ...joined, crowd: 14, spentCents: 500 },
    ...{ spendLimitCents: 10_000, ownSpentCents: 6990 },
  });
  add('party in whole dollars', 'Milepost Fuel', {
    ...{ from: -1, to: 5, ...joined, crowd: 7, spentCents: 3500 },
  });
  // The shop has an offer for each card value, and the party goes by one of them.
  add('party by one card', 'Corner Kick', {
    ...{ from: -1, to: 4, ...joined, crowd: 10, spentCents: 25_000, spendLimitCents: null },
    ...{ offerId: merchantNamed('Corner Kick').offers[2]?.offerId, denominations: [25, 50, 100] },
  });
  add('paused party', 'Night Owl Books', { from: -1, to: 2, isPaused: true, crowd: 4 });
  add('full party', 'Corner Kick', { from: -1, to: 3, rsvpMax: 12, crowd: 12 });
  add('party without tiers', 'Kettle & Clove', { from: -1, to: 6, pictures: null, crowd: 3, tiers: [] });

  add('party in an hour', 'Corner Kick', {
    from: 60 * MINUTE,
    to: 2,
    crowd: 6,
    isFeatured: true,
  });
  add('party tomorrow', 'Thimble & Twine', { from: 1.1, to: 3, ...joined, crowd: 11 });
  add('party in three days', 'Humming Ear Audio', { from: 3.1, to: 6, rsvpMin: null });
  add('paused party ahead', 'Harbor Coffee', { from: 2, to: 6, isPaused: true });

  const past = ['Trail & Tent', 'Bluebird Bakehouse', 'Quickstep', 'Corner Kick'];
  for (let index = 0; index < 22; index++) {
    const shop = past[index % past.length] as string;
    const from = -40 - 8 * index;
    const spentCents = index % 3 ? 18_000 : 350_000;
    add(`past party ${index}`, shop, { from, to: from + 3, ...pastRates, ...joined, crowd: 8, spentCents });
  }

  // A business has a life of its own.
  const bakery = { userId: seedId('Gia'), accountId: seedId('account of the bakery') };
  for (const key of ['party with its goal met', 'party tomorrow', 'past party 2']) {
    findParty(world, seedId(key))?.guests.push(bakery);
  }
}

export const domain: Domain<PartiesState> = {
  empty: () => ({ parties: [] }),
  seed: seedParties,
  seedsAfter: ['crowd'],
  give: {
    parties: (world, to, gift) => {
      world.parties = [];
      for (const [key, { shop, ...seed }] of Object.entries(gift)) addParty(world, to, key, shop, seed);
    },
  },
};

/** The offer by which its gift cards are sold. */
export const offerOfParty = ({ merchantId, offerId }: Party): MerchantOffer | undefined =>
  findMerchant(merchantId)?.offers.find((offer) => offer.offerId === offerId);
