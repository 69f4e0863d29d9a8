/*
 * Works out the whole purchase on each render. The selected offer gives the earnings, these and
 * the amount give the funding, and the funding names the source that the limits and the final
 * earnings go by. Each hook takes results of those before it, so their order matters. Out comes
 * one plan, with `isInvalid` to hold back the way on and `buy` to start the sale.
 */
import { type RefObject, useEffect, useState } from 'react';
import type { ShakeHandle } from '@/components/amount/useShake';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { stopsPayment } from '@/hooks/funding/transactionValidations';
import { useTransactionFunding } from '@/hooks/funding/useTransactionFunding';
import { useGiftCardSale } from '@/hooks/giftCards/useGiftCardSale';
import { saleOf } from '@/hooks/giftCards/usePurchaseGiftCardRS';
import { useLimitsOf } from '@/hooks/limits/useLimitsAndStats';
import { usableBoostRate } from '@/hooks/merchants/earnFigures';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import { useMerchantOfferRS } from '@/hooks/merchants/useMerchantOfferRS';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { denominationOf, isCardBeyondRange, isWithinLimits, rangeOf, valuesInStock } from './purchaseRules';
import { useOfferAmount } from './useOfferAmount';

/** What the member is about to buy: the card and its offer, what it earns, what pays it, and whether that may be. */
export function usePlannedPurchase(merchant: MerchantAndOffersRS, display: RefObject<ShakeHandle | null>) {
  const selection = useMerchantOfferRS();
  const { offer, offers, setSelectedOffer } = selection;
  // The empty list makes this cleanup wait for the unmount, so the selected offer is emptied when
  // the page goes and not between renders.
  useEffect(() => () => setSelectedOffer({}), []);
  const inStock = valuesInStock(offers?.fixed);
  const range = rangeOf(offers?.variable);
  const hasFixed = inStock.length > 0;
  const hasVariable = !!offers?.variable;
  const isFixed = offer.denominations_type === 'FIXED';
  const isNoCent = offer.denominations_type === 'VARIABLENOCENTS';

  const entry = useOfferAmount(selection, display);
  const { transactionAmount } = entry;
  const amount = Number(transactionAmount);
  // Goes by the coming amount, so the limits suit a picked card before it is entered. With a range
  // of 10 to 100, a card of 5 in stock is beyond it and a card of 50 is not.
  const isBeyondRange = isCardBeyondRange(entry.comingAmount, inStock, range);
  // Only the first render decides: the keypad starts open if the shop has free amounts and no card
  // in stock.
  const [isKeypadOpen, setIsKeypadOpen] = useState(hasVariable && !hasFixed);

  // What pays is worked out here, once: the limits, the sale and the foot of the page go by it.
  const offered = useEarnRS(merchant, false, offer);
  const funding = useTransactionFunding({
    transactionType: TransactionType.GIFT_CARD,
    allowedPaymentMethodTypes: offered.allowedPurchaseMethodTypes ?? allPaymentMethods,
    orderAmount: amount,
    maxPercentageRate: offered.maxBaseRewardValue,
    cashbackVoucherRewardValue: usableBoostRate(offered),
    rateService: true,
  });
  const { fundingSourceInUse } = funding;
  // The earnings are worked out twice because the funding needs them before a source is known.
  // These include the source and go to the page, while the sale gets `offered`.
  const earn = useEarnRS(merchant, false, offer, fundingSourceInUse);
  const sale = useGiftCardSale({ ...saleOf(selection), amount: transactionAmount, earn: offered, funding });
  const limits = useLimitsOf({
    transactionType: TransactionType.GIFT_CARD,
    source: fundingSourceInUse,
    merchant,
    offerDenominations: isFixed && (!isKeypadOpen || isBeyondRange) ? inStock : range,
  });
  // Limits that are still loading count as wrong too, so nothing can be bought before they are
  // known. For an offer without cents 25.50 is wrong, but "25.00" passes as the number 25.
  const isAmountWrong =
    !fundingSourceInUse ||
    (isNoCent && !Number.isInteger(amount)) ||
    (isFixed && !inStock.includes(denominationOf(transactionAmount))) ||
    !limits.isLoadedLimitsAndStats ||
    limits.isLoadingLimitsAndStats ||
    !isWithinLimits(entry.checkTransactionAmountValid(transactionAmount), isBeyondRange);

  /** As it was picked for this purchase, if it was. */
  const [postPrivacy, setPostPrivacy] = useState<UserPrivacySetting>();
  /** The sheet can outlast what made the purchase valid. */
  function buy(privacy = postPrivacy): void {
    // Kept before the checks, so a later call without an argument uses this choice even if this
    // one buys nothing.
    setPostPrivacy(privacy);
    if (!isAmountWrong && !funding.validationErrors.some(stopsPayment))
      void sale.goToPurchaseConfirmation(privacy);
  }

  return {
    entry,
    amount,
    offer,
    offers,
    hasFixed,
    hasVariable,
    isFixed,
    isNoCent,
    isKeypadOpen,
    setIsKeypadOpen,
    funding,
    source: fundingSourceInUse,
    earn,
    limits,
    isInvalid: isAmountWrong || funding.problemsBeforeConfirming.length > 0,
    isLoading: sale.loading || limits.isLoadingLimitsAndStats,
    isSubmitting: sale.isSubmitting,
    buy,
    tryAgain: () => void sale.tryAgain(),
  };
}
