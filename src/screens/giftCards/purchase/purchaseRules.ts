import type { FlashDealOffer } from '@/components/giftCards/SuggestionRows';
import { LimitsAndStats } from '@/constants/appEnums';
import type { AmountValidationResponse } from '@/hooks/limits/amountRules';
import type { RateServiceOffer } from '@/store/records/merchants';
import { decimalText } from '@/utils/decimals';
import { addAmounts } from '@/utils/money';

type Fixed = Record<string, RateServiceOffer> | null | undefined;

const rateOf = ({ rateServiceRate }: RateServiceOffer) => Number(rateServiceRate ?? 0);

/** By which the offers of card values go: "25.50" is "25.5". */
export const denominationOf = (amount: string): string => decimalText(Number(amount));

/** The card values that can be bought now, the smallest first. */
export const valuesInStock = (fixed: Fixed): string[] =>
  Object.entries(fixed ?? {})
    .filter(([, offer]) => offer.inStock)
    .map(([value]) => value)
    .sort((one, other) => Number(one) - Number(other));

/** What a free amount lies between. */
export const rangeOf = (variable: RateServiceOffer | null | undefined) =>
  variable?.offer_rates?.[0]?.denominations ?? undefined;

/** A card of its own value, which no free amount could reach. */
export function isCardBeyondRange(amount: string, inStock: string[], range: ReturnType<typeof rangeOf>) {
  if (!range?.length || !inStock.includes(denominationOf(amount))) return false;
  const values = range.map(Number);
  return Number(amount) < Math.min(...values) || Number(amount) > Math.max(...values);
}

const { MINIMUM_OFFER_DENOMINATION, MAXIMUM_OFFER_DENOMINATION } = LimitsAndStats.LimitType;
const ofOffer: (string | undefined)[] = [MINIMUM_OFFER_DENOMINATION, MAXIMUM_OFFER_DENOMINATION];

/** The range of free amounts says nothing about a card that has a value of its own. */
export const isWithinLimits = ({ isValid, limit }: AmountValidationResponse, isBeyondRange: boolean) =>
  isValid || (isBeyondRange && ofOffer.includes(limit?.limit.limitType));

/** Further than this nobody goes for a better rate. Dollars. */
const MOST_TO_ADD = 5;

/** The first flash deal a little above the amount that earns more than the offer of that amount. */
export function findFlashDeal(
  fixed: Fixed,
  offer: RateServiceOffer,
  amount: string,
): FlashDealOffer | undefined {
  if (!fixed || offer.isFlashDeal) return undefined;
  for (const [value, deal] of Object.entries(fixed)) {
    const amountToAdd = addAmounts(value, -Number(amount));
    const isNear = amountToAdd > 0 && amountToAdd <= MOST_TO_ADD;
    if (isNear && deal.isFlashDeal && deal.inStock && rateOf(deal) > rateOf(offer)) {
      return {
        denominationForEarnMore: value,
        currentRate: rateOf(offer),
        amountToAdd,
        potentialRate: rateOf(deal),
      };
    }
  }
  return undefined;
}
