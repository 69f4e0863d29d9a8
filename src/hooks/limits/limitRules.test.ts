/*
 * Checks how limits are chosen from a report and how the app builds limits of its own for funding
 * tiers and offers. Short names such as "TRANSACTION DAILY" are turned into full limits, grouped
 * into the nested shape of a report, and turned back into names for comparison. The last test
 * takes a plain list, where position decides instead of size.
 */
import type { LimitCategories, LimitsAndStatsValue } from '@/store/records/limits';
import { bindingLimits, checkSpendLimitReached, offerCategory, tierSpendCategory } from './limitRules';

const limit = (name: string, remainingAmount: number): LimitsAndStatsValue => {
  const [category = '', limitType = ''] = name.split(' ');
  return {
    category,
    type: category,
    limitType,
    order: 0,
    isLimitTypeWithStats: false,
    isCIPLimit: false,
    limitAmount: remainingAmount,
    remainingAmount,
  };
};

/** Limits in the order in which the backend reported them, each in the category that it names. */
function report(...limits: [string, number][]): LimitCategories {
  const all = limits.map(([name, amount]) => limit(name, amount));
  const groups = Map.groupBy(all, ({ category }) => category);
  // The limits sit one level down, under a key inside their category, beside a plain text and a
  // number. The search must pass over those two and still find the values.
  return Object.fromEntries(
    [...groups].map(([category, values]) => [category, { category, order: 0, [category]: { values } }]),
  );
}

// Equal amounts test the tie-breaks: category first, then kind, whatever the order reported.
// TIER_SPEND is in no list, so its index of -1 puts it before OFFER. An unknown category wins
// simply by being lower, 40 against 100.
test.each<[[string, number][], string | undefined, string | undefined]>([
  [[], undefined, undefined],
  [[['TRANSACTION MINIMUM_SINGLE', 1]], 'TRANSACTION MINIMUM_SINGLE', undefined],
  [
    [
      ['TRANSACTION MINIMUM_SINGLE', 1],
      ['OFFER MINIMUM_OFFER_DENOMINATION', 5],
    ],
    'TRANSACTION MINIMUM_SINGLE',
    undefined,
  ],
  [
    [
      ['USER_SPEND DAILY', 100],
      ['TRANSACTION DAILY', 100],
    ],
    undefined,
    'TRANSACTION DAILY',
  ],
  [
    [
      ['TRANSACTION MONTHLY', 100],
      ['TRANSACTION WEEKLY', 100],
    ],
    undefined,
    'TRANSACTION WEEKLY',
  ],
  [
    [
      ['OFFER MAXIMUM_OFFER_DENOMINATION', 100],
      ['TIER_SPEND TIER_1', 100],
    ],
    undefined,
    'TIER_SPEND TIER_1',
  ],
  [
    [
      ['TRANSACTION DAILY', 100],
      ['TRANSACTION MINIMUM_FIRST', 20],
    ],
    'TRANSACTION MINIMUM_FIRST',
    'TRANSACTION DAILY',
  ],
  // Other kinds and categories that this app does not know cap an amount all the same.
  [
    [
      ['TRANSACTION DAILY', 100],
      ['LOYALTY HOURLY', 40],
    ],
    undefined,
    'LOYALTY HOURLY',
  ],
])('of %j the minimum %s and the maximum %s bind', (limits, minimum, maximum) => {
  // The total is a bare number among the categories, and must be skipped rather than searched for
  // limits.
  const { minLimit, maxLimit } = bindingLimits({ ...report(...limits), tier1TotalSpent: 3 });
  const name = (found?: LimitsAndStatsValue) => found && `${found.category} ${found.limitType}`;
  expect([name(minLimit), name(maxLimit)]).toEqual([minimum, maximum]);
});

// The first tier counts the shared total: 500 - 620 = -120, not raised to 0. The second counts its
// own spending, 500 - 450.35 = 49.65, and ignores the total. A missing total counts as nothing
// spent, and level 0 yields no limit at all.
test.each([
  [1, 620, undefined, -120],
  [1, undefined, undefined, 500],
  [2, 620, '450.35', 49.65],
  [0, 620, 10, undefined],
])('tier %s with $%s in all and $%s of its own leaves $%s', (limitedTierLevel, total, own, left) => {
  const { tierSpend } = tierSpendCategory({ limitedTierLevel, limitedTierSpent: own }, total);
  expect(tierSpend.values[0]?.remainingAmount).toBe(left);
});

test('the denominations of an offer set its smallest and its largest card', () => {
  const bounds = (denominations: (number | string)[]) =>
    offerCategory(denominations).offer.values.map(({ limitType, remainingAmount }) => [
      limitType.split('_')[0],
      remainingAmount,
    ]);
  // Only the first and last entries are read, and texts become numbers. Nothing is sorted, so the
  // input must ascend.
  expect(bounds(['5', '25.50', 100])).toEqual([
    ['MINIMUM', 5],
    ['MAXIMUM', 100],
  ]);
  // A denomination of 0 sets no bound, so the minimum drops out and the maximum stays.
  expect(bounds([0, 100])).toEqual([['MAXIMUM', 100]]);
  expect(bounds([])).toEqual([]);
});

test('an amount names the first limit that it goes beyond', () => {
  const limits = [limit('TRANSACTION DAILY', 100), limit('TRANSACTION WEEKLY', 50)];
  // Spending exactly what is left is allowed; only more than that reaches the limit.
  expect(checkSpendLimitReached(limits, '50')).toEqual({ spendLimitReached: false });
  // 100 just fits the daily limit, so the search goes on to the weekly one.
  expect(checkSpendLimitReached(limits, '100')).toMatchObject({ limitType: 'weekly', remainingAmount: 50 });
  expect(checkSpendLimitReached(null, 100)).toEqual({ spendLimitReached: false });
});
