/*
 * Keeps, by account, the payments made outside the app and works out the cashback they would have
 * brought. Each payment is turned into whole cents once, and the total and the groupings by shop
 * and by shelf all add up those same amounts. Shops are looked up by exact name, so an unknown one
 * throws when the earnings are read.
 */
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { merchantNamed } from './merchants.ts';

/** What a member paid in a shop without the app, as their linked bank tells. */
interface PaidElsewhere {
  shop: string;
  dollars: number;
  daysAgo: number;
}

interface MissedEarningsLink {
  isActive: boolean;
  payments: PaidElsewhere[];
}

export interface MissedEarningsState {
  /** By account. */
  missedEarningsLinks: Map<string, MissedEarningsLink>;
}

declare module './world.ts' {
  interface World extends MissedEarningsState {}
  interface Gifts {
    missedEarnings: MissedEarningsLink;
  }
}

export const domain: Domain<MissedEarningsState> = {
  empty: () => ({ missedEarningsLinks: new Map() }),
  seed: (world) => {
    world.missedEarningsLinks.set(seedId(`account of ${seedId('Ada')}`), {
      isActive: true,
      payments: [
        { shop: 'Harbor Coffee', dollars: 42, daysAgo: 4 },
        { shop: 'Quickstep', dollars: 120, daysAgo: 50 },
      ],
    });
  },
  give: {
    // Replaces the whole link, including payments that were seeded.
    missedEarnings: (world, { accountId }, link) => {
      world.missedEarningsLinks.set(accountId, link);
    },
  },
};

/**
 * The limit itself still counts: of the seeded payments, the one 4 days ago is in and the one 50
 * days ago is out.
 */
const MONTH_DAYS = 30;

/**
 * Dollars times per cent gives cents: 42 dollars at 2.5 is 105 cents. Only the first offer's plain
 * reward counts, and fractions of a cent are dropped per payment.
 */
const centsMissed = ({ shop, dollars }: PaidElsewhere) =>
  Math.floor(dollars * (merchantNamed(shop).offers[0]?.reward ?? 0));

/** Dollars under each name that the payments go by. */
function sumBy(payments: PaidElsewhere[], nameOf: (payment: PaidElsewhere) => string) {
  const groups = Object.entries(Object.groupBy(payments, nameOf));
  return groups.map(([name, group = []]) => ({ name, missedEarnings: total(group) }));
}

/**
 * Adds whole cents and divides once at the end, which keeps rounding errors from piling up.
 */
const total = (payments: PaidElsewhere[]) =>
  payments.reduce((sum, payment) => sum + centsMissed(payment), 0) / 100;

export function missedEarningsOf(world: MissedEarningsState, accountId: string) {
  // An account without a link gets zeros and empty lists.
  const payments = world.missedEarningsLinks.get(accountId)?.payments ?? [];
  const byShop = ({ shop }: PaidElsewhere) => shop;
  return {
    totalMissedEarnings: total(payments),
    potentialInviteeMissedEarnings: 0,
    totalMissedByCategories: sumBy(payments, ({ shop }) => merchantNamed(shop).shelf),
    lastMonthMissedByMerchants: sumBy(
      payments.filter(({ daysAgo }) => daysAgo <= MONTH_DAYS),
      byShop,
    ),
    totalMissedByMerchants: sumBy(payments, byShop),
  };
}
