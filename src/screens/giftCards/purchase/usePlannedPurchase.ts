import { type RefObject, useEffect, useState } from 'react';
import type { ShakeHandle } from '@/components/amount/useShake';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { TransactionType, TransactionTypeErrors, TransactionValidationEntry } from '@/constants/appEnums';
import { useEarnRS, useLimitsAndStats, useMerchantOfferRS, usePurchaseGiftCardRS } from '@/hooks';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { store } from '@/store/store';
import { isCardBeyondRange, isWithinLimits, rangeOf, valuesInStock } from './purchaseRules';
import { useOfferAmount } from './useOfferAmount';

/** What the member is about to buy: the card and its offer, what it earns, what pays it, and whether that may be. */
export function usePlannedPurchase(merchant: MerchantAndOffersRS, display: RefObject<ShakeHandle | null>) {
  const selection = useMerchantOfferRS();
  const { offer, offers, setSelectedOffer } = selection;
  const inStock = valuesInStock(offers?.fixed);
  const range = rangeOf(offers?.variable);
  const hasFixed = inStock.length > 0;
  const hasVariable = !!offers?.variable;
  const isFixed = offer.denominations_type === 'FIXED';
  const isNoCent = offer.denominations_type === 'VARIABLENOCENTS';

  const entry = useOfferAmount(selection, display);
  const { transactionAmount } = entry;
  const amount = Number(transactionAmount);
  const isBeyondRange = isCardBeyondRange(entry.comingAmount, inStock, range);
  const [isKeypadOpen, setIsKeypadOpen] = useState(hasVariable && !hasFixed);

  const { goToPurchaseConfirmation, validationErrors, fundingSourceInUse, loading, isSubmitting } =
    usePurchaseGiftCardRS(transactionAmount);
  const earn = useEarnRS(merchant, false, offer, fundingSourceInUse);

  const limits = useLimitsAndStats(
    TransactionType.GIFT_CARD,
    earn.allowedPaymentMethodsByOffer.allowVidazAvu,
    transactionAmount,
    merchant,
    isFixed && (!isKeypadOpen || isBeyondRange) ? inStock : range,
  );
  const fundingProblems = validationErrors.filter(({ validationLocation }) =>
    validationLocation.includes(TransactionValidationEntry.PRE_CONFIRM),
  );
  const isAmountWrong =
    !fundingSourceInUse ||
    (isNoCent && !Number.isInteger(amount)) ||
    !limits.isLoadedLimitsAndStats ||
    limits.isLoadingLimitsAndStats ||
    !isWithinLimits(entry.checkTransactionAmountValid(transactionAmount), isBeyondRange);

  const [postPrivacy, setPostPrivacy] = useState<UserPrivacySetting | undefined>(
    () => store.getState().socialNetwork.user?.postPrivacySetting ?? undefined,
  );
  /**
   * The sheet and the decline can outlast what made the purchase valid. Only a missing backup is no obstacle here: on the
   * way to the PIN the member is asked for one.
   */
  function buy(privacy = postPrivacy): void {
    setPostPrivacy(privacy);
    const isRefused = fundingProblems.some(({ type }) => type !== TransactionTypeErrors.BACKUP_REQUIRED);
    if (!isAmountWrong && !isRefused) void goToPurchaseConfirmation(privacy);
  }

  useEffect(() => () => setSelectedOffer({}), []);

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
    source: fundingSourceInUse,
    earn,
    limits,
    isInvalid: isAmountWrong || fundingProblems.length > 0,
    isLoading: loading || limits.isLoadingLimitsAndStats,
    isSubmitting,
    buy,
  };
}
