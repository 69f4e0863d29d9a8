import { type RefObject, useEffect, useState } from 'react';
import type { ShakeHandle } from '@/components/amount/useShake';
import { TransactionType } from '@/constants/appEnums';
import { useTransactionAmountEntry } from '@/hooks/limits/useTransactionAmountEntry';
import type { useMerchantOfferRS } from '@/hooks/merchants/useMerchantOfferRS';
import { denominationOf } from './purchaseRules';

type Selection = ReturnType<typeof useMerchantOfferRS>;

/**
 * The amount of a gift card together with the offer that sells it. A typed amount goes first and the offer follows what the
 * entry has kept of it. A card that is picked goes the other way round: it would be cut to the range of the former offer.
 */
export function useOfferAmount(selection: Selection, shakeRef: RefObject<ShakeHandle | null>) {
  const { offers, selectMerchantOfferDenominationType, updateSelectedFixedOfferId } = selection;
  const entry = useTransactionAmountEntry(TransactionType.GIFT_CARD, shakeRef);
  const { transactionAmount, enteredAmount } = entry;
  const [picked, setPicked] = useState<{ card: string; hasLimits: boolean }>();

  function selectOffer(amount: string): void {
    const card = denominationOf(amount);
    const fixed = offers?.fixed?.[card];
    const kind = offers?.variable?.denominations_type;
    const isTyped = !fixed?.inStock && !!kind;
    // Most keys leave the offer as it is, and choosing it again would draw the page once more.
    if (selection.offer === (isTyped ? offers?.variable : fixed)) return;
    if (isTyped) selectMerchantOfferDenominationType(kind);
    else if (fixed) updateSelectedFixedOfferId(card);
  }

  useEffect(() => {
    const isCard = selection.offer.denominations_type === 'FIXED';
    const isSoldOut = offers?.fixed?.[denominationOf(transactionAmount)]?.inStock === false;
    // The limits would go on with the next best card, which nobody has asked for.
    if (isCard && isSoldOut) entry.resetAmounts();
  }, [offers]);

  // What the shop sells may change.
  useEffect(() => selectOffer(transactionAmount), [transactionAmount, enteredAmount, offers]);

  useEffect(() => {
    if (!picked) return;
    // The limits of the card's own offer hold from the next drawing on.
    if (!picked.hasLimits) return setPicked({ ...picked, hasLimits: true });
    setPicked(undefined);
    entry.pickAmount(picked.card);
  }, [picked]);

  function pickCard(card: string): void {
    selectOffer(card);
    setPicked({ card, hasLimits: false });
  }

  return {
    ...entry,
    /** What will be the amount in a moment. */
    comingAmount: picked?.card ?? transactionAmount,
    pickCard,
  };
}
