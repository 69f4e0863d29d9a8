import { TransactionType } from '@/constants/appEnums';
import { stopsPayment } from '@/hooks/funding/transactionValidations';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { usableBoostRate } from '@/hooks/merchants/earnFigures';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { findFlashDeal, isCardBeyondRange, isWithinLimits, rangeOf, valuesInStock } from './purchaseRules';
import type { usePlannedPurchase } from './usePlannedPurchase';

/**
 * The card a little above the amount for which the member earns more dollars, boosts and fees included, as long as they can pay
 * it: what covers the amount may not cover the card.
 */
export function useFlashDeal(
  merchant: MerchantAndOffersRS,
  { offer, offers, entry, funding }: ReturnType<typeof usePlannedPurchase>,
) {
  const deal = findFlashDeal(offers?.fixed, offer, entry.transactionAmount);
  const value = deal?.denominationForEarnMore ?? '0';
  const earn = useEarnRS(merchant, false, offers?.fixed?.[value] ?? offer);
  const dealFunding = useSelectedFundingSource({
    transactionType: TransactionType.GIFT_CARD,
    allowVidazAvu: funding.allowVidazAvu,
    orderAmount: value,
    maxPercentageRate: earn.maxBaseRewardValue,
    voucherPercentageRate: usableBoostRate(earn),
  });
  if (!deal || dealFunding.extraAmount <= funding.extraAmount) return undefined;

  const isBeyondRange = isCardBeyondRange(value, valuesInStock(offers?.fixed), rangeOf(offers?.variable));
  const canPay =
    dealFunding.isFundingSourceValid &&
    isWithinLimits(entry.checkTransactionAmountValid(value), isBeyondRange) &&
    !dealFunding.validationErrors.some(stopsPayment);
  return canPay ? deal : undefined;
}
