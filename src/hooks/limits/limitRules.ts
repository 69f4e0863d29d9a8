import { LimitsAndStats, Tier } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { LimitCategories, LimitsAndStatsValue } from '@/store/records/limits';
import { addAmounts } from '@/utils/money';
import { TIER_LIMIT } from '../funding/tierRules';

const { Category, LimitType, Type } = LimitsAndStats;

/** By its name, also of a kind that this app has never heard of. Every other one caps an amount. */
const isMinimum = ({ limitType }: LimitsAndStatsValue) => !!limitType?.startsWith('MINIMUM');

/** Of equal limits the one that stands first binds; what is in no list stands before all of it. */
const categoryOrder: string[] = [Category.OFFER, Category.TRANSACTION, Category.USER_SPEND];
const kindOrder: string[] = [LimitType.DAILY, LimitType.WEEKLY, LimitType.MONTHLY];

const valuesIn = (group: unknown): LimitsAndStatsValue[] =>
  (group as { values?: LimitsAndStatsValue[] | null } | null | undefined)?.values ?? [];

/** The backend may add categories: whatever holds limits counts, by whatever name. */
function limitsIn(report: LimitCategories): LimitsAndStatsValue[] {
  return Object.values(report).flatMap((category) => {
    if (!category || typeof category !== 'object') return [];
    return 'values' in category ? valuesIn(category) : Object.values(category).flatMap(valuesIn);
  });
}

const remaining = ({ remainingAmount }: LimitsAndStatsValue) => Number(remainingAmount);

/** The lowest minimum and the lowest maximum of a report. */
export function bindingLimits(report: LimitCategories) {
  const limits = limitsIn(report).filter(({ remainingAmount }) => remainingAmount != null);
  const [minLimit] = limits.filter(isMinimum).sort((a, b) => remaining(a) - remaining(b));
  const [maxLimit] = limits
    .filter((limit) => !isMinimum(limit))
    .sort(
      (a, b) =>
        remaining(a) - remaining(b) ||
        categoryOrder.indexOf(a.category) - categoryOrder.indexOf(b.category) ||
        kindOrder.indexOf(a.limitType) - kindOrder.indexOf(b.limitType),
    );
  return { minLimit, maxLimit };
}

interface LimitedSource {
  limitedTierLevel?: number | null;
  limitedTierSpent?: Decimal | null;
}

/** Sources of the first tier share one budget; in the second each has its own. */
function tierLimit(
  { limitedTierLevel, limitedTierSpent }: LimitedSource,
  tier1TotalSpent?: number | null,
): LimitsAndStatsValue[] {
  if (limitedTierLevel !== Tier.TIER_1 && limitedTierLevel !== Tier.TIER_2) return [];
  const isFirst = limitedTierLevel === Tier.TIER_1;
  const usedAmount = Number((isFirst ? tier1TotalSpent : limitedTierSpent) ?? 0);
  return [
    {
      category: Category.TIER_SPEND,
      type: Type.TIER_SPEND,
      limitType: isFirst ? LimitType.TIER_1 : LimitType.TIER_2,
      order: isFirst ? 0 : 1,
      isLimitTypeWithStats: true,
      isCIPLimit: false,
      limitAmount: TIER_LIMIT,
      usedAmount,
      remainingAmount: addAmounts(TIER_LIMIT, -usedAmount),
    },
  ];
}

/** What may still be spent through a funding source that the backend has limited. */
export const tierSpendCategory = (source: LimitedSource, tier1TotalSpent?: number | null) => ({
  category: Category.TIER_SPEND,
  order: 2,
  tierSpend: {
    category: Category.TIER_SPEND,
    type: Type.TIER_SPEND,
    order: 0,
    values: tierLimit(source, tier1TotalSpent),
  },
});

const denominationLimit = (limitType: string, order: number, denomination?: Decimal | null) =>
  Number(denomination) > 0
    ? [
        {
          category: Category.OFFER,
          type: Type.OFFER,
          limitType,
          order,
          isLimitTypeWithStats: false,
          isCIPLimit: false,
          limitAmount: Number(denomination),
          remainingAmount: Number(denomination),
        },
      ]
    : [];

/** The smallest and the largest card of an offer, whose denominations come in ascending order. */
export const offerCategory = (denominations: readonly Decimal[]) => ({
  category: Category.OFFER,
  order: 3,
  offer: {
    category: Category.OFFER,
    type: Type.OFFER,
    order: 0,
    values: [
      ...denominationLimit(LimitType.MINIMUM_OFFER_DENOMINATION, 0, denominations[0]),
      ...denominationLimit(LimitType.MAXIMUM_OFFER_DENOMINATION, 1, denominations.at(-1)),
    ],
  },
});

/** The first limit that an amount goes beyond. */
export function checkSpendLimitReached(
  limits: readonly LimitsAndStatsValue[] | null | undefined,
  amount: Decimal,
) {
  const reached = limits?.find((limit) => remaining(limit) < Number(amount));
  if (!reached) return { spendLimitReached: false } as const;
  return {
    spendLimitReached: true,
    limitType: reached.limitType.toLowerCase(),
    remainingAmount: reached.remainingAmount,
    isCIPLimit: reached.isCIPLimit,
  } as const;
}
