import { BoostStatus } from '@/components/merchants/boostStatus';

export interface Boosts {
  purchaseCount?: number | null;
  isReferred?: boolean | null;
  boostCount?: number | null;
  boostExpiredCount?: number | null;
}

/** An unknown count is neither less nor more than anything. */
const isBelow = (count: number | null | undefined, limit: number) => count != null && count < limit;
const isAtLeast = (count: number | null | undefined, limit: number) => count != null && count >= limit;

/** Whoever was invited is a newcomer through the first purchase, anybody else until it. */
const limitFor = ({ isReferred }: Boosts) => (isReferred ? 2 : 1);

export const isNewcomer = (boosts: Boosts): boolean => isBelow(boosts.purchaseCount, limitFor(boosts));

/** How the shops are offered: with boosts, after they ran out, or as to everybody. Undefined while it cannot be told. */
export function boostPresentation(boosts: Boosts): BoostStatus | undefined {
  const hasBoosts = isAtLeast(boosts.boostCount, 1);
  const hasExpired = isAtLeast(boosts.boostExpiredCount, 1);
  if (isNewcomer(boosts) && hasBoosts) return BoostStatus.AVAILABLE;
  if (isNewcomer(boosts) && hasExpired) return BoostStatus.EXPIRED;
  const isRegular = isAtLeast(boosts.purchaseCount, limitFor(boosts));
  return isRegular || (!hasBoosts && !hasExpired) ? BoostStatus.POST : undefined;
}
