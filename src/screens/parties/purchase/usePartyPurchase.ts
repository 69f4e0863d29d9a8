/*
 * Joins all that the purchase page of a party needs into one object. The card offered in the party
 * sets the terms of the funding, the funding source then in use feeds both the earnings and the
 * limits, and the sale takes card, amount and funding together. The amount in the entry runs
 * through all of these as text or as a number. Each render judges the pieces anew as isInvalid,
 * and buy goes on to the confirmation only if that verdict is false.
 */
import { type RefObject, useState } from 'react';
import { showAlert } from '@/api/alerts';
import type { ShakeHandle } from '@/components/amount/useShake';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { TransactionType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { stopsPayment } from '@/hooks/funding/transactionValidations';
import { useTransactionFunding } from '@/hooks/funding/useTransactionFunding';
import { useGiftCardSale } from '@/hooks/giftCards/useGiftCardSale';
import { useOfferedCard } from '@/hooks/giftCards/usePurchaseGiftCard';
import { usePurchaseRefresh } from '@/hooks/giftCards/usePurchaseRefresh';
import type { EffectiveLimit } from '@/hooks/limits/effectiveLimits';
import { useLimitsOf } from '@/hooks/limits/useLimitsAndStats';
import { useTransactionAmountEntry } from '@/hooks/limits/useTransactionAmountEntry';
import { usableBoostRate } from '@/hooks/merchants/earnFigures';
import { useEarn } from '@/hooks/merchants/useEarn';
import { useMerchantOffer } from '@/hooks/merchants/useMerchantOffer';
import { useIsSelling } from '@/hooks/parties/usePartyStage';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { decimalText } from '@/utils/decimals';
import { formatCurrency } from '@/utils/money';
import { useIsPartyOfferChosen } from './PartyOffer';
import { amountsOf, cardsOf } from './partyCards';

export interface PartyOnSale {
  party: PurchasePartyRecord;
  /**
   * While this is undefined, amountsOf and cardsOf fall back on the values the party itself lists
   * and count each as in stock.
   */
  merchant: MerchantAndOffersRS | undefined;
  /** The record is the one by which the purchase would go. */
  isCurrent: boolean;
}

/**
 * An overdrawn limit reads as nothing left: a remaining amount of -5 is shown as 0.
 */
const cardLimitText = ({ limit }: EffectiveLimit) =>
  `You can spend ${formatCurrency(Math.max(0, Number(limit.remainingAmount)))} at the moment.`;

const transactionType = TransactionType.GIFT_CARD;

/** What the member is about to buy in a party: the amount, what it earns, what pays it, and whether that may be. */
export function usePartyPurchase(
  { party, merchant, isCurrent }: PartyOnSale,
  display: RefObject<ShakeHandle | null>,
) {
  const partyId = party.exclusive_rate_id;
  const hasFixed = party.denominations_type === 'FIXED';
  const isNoCent = party.denominations_type === 'VARIABLENOCENTS';

  const entry = useTransactionAmountEntry(transactionType, display);
  const { transactionAmount } = entry;
  const amount = Number(transactionAmount);

  // The offered terms come from here and not from useEarn below, because useEarn needs the funding
  // source, which is chosen only after these terms are known.
  const card = useOfferedCard(partyId);
  const { earn: offered } = card;
  const funding = useTransactionFunding({
    transactionType,
    allowedPaymentMethodTypes: offered.allowedPurchaseMethodTypes ?? allPaymentMethods,
    orderAmount: amount,
    maxPercentageRate: offered.maxBaseRewardValue,
    cashbackVoucherRewardValue: usableBoostRate(offered),
  });
  const source = funding.fundingSourceInUse;
  const selection = useMerchantOffer();
  const earn = useEarn(selection.merchant, false, selection.offer, source, party);
  const sale = useGiftCardSale({ ...card, amount: transactionAmount, funding });

  const limits = useLimitsOf({ transactionType, source, offerDenominations: amountsOf(party, merchant) });
  usePurchaseRefresh({
    merchantName: party.merchant_name,
    isVoucher: earn.isVoucher,
    // The old figures are dropped before the new ones are asked for. The purchase is held back by
    // isWrong until limits are loaded and no longer loading.
    loadLimits: () => {
      limits.resetLimitsAndStats();
      void limits.initPartyLimitsAndStats(partyId);
    },
  });

  // Undefined for a party of free amounts, which makes isWrong skip the test for a card in stock.
  const cards = hasFixed ? cardsOf(party, merchant, earn.maxBaseRewardValue) : undefined;
  /** No other value would do in place of a card that is beyond the member's limits. */
  function chooseCard(card: string): void {
    // The value is checked before it is entered, so a card beyond the limit leaves the present
    // amount as it was and only shows the warning.
    const { isAmountExceedsMaxLimit, limit } = entry.checkTransactionAmountValid(card);
    if (isAmountExceedsMaxLimit && limit) {
      showAlert({ level: ZeltoNotificationLevel.WARNING, title: cardLimitText(limit) });
    } else entry.pickAmount(card);
  }

  const isOfferChosen = useIsPartyOfferChosen(party);
  const isSelling = useIsSelling(party);
  // Card keys are written by decimalText, so the amount must be too: "25.00" becomes 25 and finds
  // the key of the 25 card. An amount of 30 with no such card finds nothing and is wrong, as is a
  // card that is sold out. Without cents, 25.5 fails and 25 passes.
  const isWrong =
    !isSelling ||
    !isCurrent ||
    !isOfferChosen ||
    !source ||
    (isNoCent && !Number.isInteger(amount)) ||
    // The limits may have cut the value of a card.
    (!!cards && !cards[decimalText(amount)]?.inStock) ||
    !limits.isLoadedLimitsAndStats ||
    limits.isLoadingLimitsAndStats ||
    !entry.checkTransactionAmountValid(transactionAmount).isValid;
  const isInvalid = isWrong || funding.problemsBeforeConfirming.some(stopsPayment);

  /** As it was picked for this purchase, if it was. */
  const [postPrivacy, setPostPrivacy] = useState<UserPrivacySetting>();
  /** The sheet can outlast what made the purchase valid. */
  function buy(privacy = postPrivacy): void {
    // The choice is kept even if the purchase is refused. The new state shows only in the next
    // render, so the confirmation is given the argument itself.
    setPostPrivacy(privacy);
    if (!isInvalid) void sale.goToPurchaseConfirmation(privacy, true);
  }

  return {
    entry,
    chooseCard,
    earn,
    funding,
    cards,
    hasFixed,
    isNoCent,
    isOfferChosen,
    isSelling,
    isInvalid,
    isLoading: sale.loading || limits.isLoadingLimitsAndStats,
    isSubmitting: sale.isSubmitting,
    buy,
    tryAgain: () => void sale.tryAgain(),
  };
}
