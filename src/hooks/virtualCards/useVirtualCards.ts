/*
 * Gives a component the one-time card operations together with flags that tell which of them are
 * running. The operations themselves live in other modules; here most are wrapped in a runner that
 * belongs to the component, so two components using the hook do not share flags. The page
 * navigation of `useCardPages` is spread into the same object.
 */
import { useState } from 'react';
import { roundNumberToNextLowest5 } from '@/utils/numbers';
import { useRunning } from '../generic/useRunning';
import { updateVirtualCardBalance, updateVirtualCardFundingSource } from './changeCard';
import {
  getActiveVirtualCard,
  getTotalUserCardLinkedOfferPurchaseAmount,
  getVirtualCardById,
  getVirtualCardMerchants,
} from './loadCards';
import { cancelVirtualCard, purchaseVirtualCard, recreateVirtualCard } from './orderCard';
import { revealVirtualCardDetails } from './revealCard';
import { useCardPages } from './useCardPages';

/** The amount if it is within the limits, else the lowest of these in steps of five. False while none is known. */
export function validateBalanceAndRoundDown(
  amount: number,
  limit?: number | null,
  secondLimit?: number | null,
): number | false {
  // A first limit of 0 counts as unknown too, even when the second limit is known.
  if (!limit) return false;
  // A second limit of 0 or null falls back to the first, so it cannot pull the result down to 0.
  const lowest = Math.min(limit, secondLimit || limit);
  // With limits of 100 and 63, an amount of 62 stays 62 although it is no multiple of five, while
  // 80 gives way to 63 rounded down.
  return amount <= lowest ? amount : roundNumberToNextLowest5(lowest);
}

/** One-time cards: everything that can be done with them, and where it leads. The flags tell of what this component does. */
export function useVirtualCards() {
  const [isVirtualCardByIdLoading, runById] = useRunning();
  // Returned by itself but not part of `isLoading`, so this load does not make the component look
  // busy as a whole.
  const [isActiveVirtualCardLoading, runActive] = useRunning();
  const [isVirtualCardMerchantsLoading, runMerchants] = useRunning();
  const [isCancelVirtualCardLoading, runCancel] = useRunning();
  // Shared by buying and recreating a card.
  const [isPurchaseVirtualCardLoading, runPurchase] = useRunning();
  // Reaches the component through `isLoading` alone.
  const [isLimitLoading, runLimit] = useRunning();
  // Switched by the component itself, through the setter returned below.
  const [isUpdateLoading, setUpdateVirtualCardLoading] = useState(false);

  return {
    ...useCardPages(),
    getVirtualCardById: (id: string) => runById(() => getVirtualCardById(id)),
    getActiveVirtualCard: () => runActive(getActiveVirtualCard),
    getVirtualCardMerchants: () => runMerchants(getVirtualCardMerchants),
    cancelVirtualCard: (card: Parameters<typeof cancelVirtualCard>[0]) =>
      runCancel(() => cancelVirtualCard(card)),
    purchaseVirtualCard: (...order: Parameters<typeof purchaseVirtualCard>) =>
      runPurchase(() => purchaseVirtualCard(...order)),
    recreateVirtualCard: (...wanted: Parameters<typeof recreateVirtualCard>) =>
      runPurchase(() => recreateVirtualCard(...wanted)),
    updateVirtualCardBalance: (...change: Parameters<typeof updateVirtualCardBalance>) =>
      runLimit(() => updateVirtualCardBalance(...change)),
    updateVirtualCardFundingSource,
    revealVirtualCardDetails,
    getTotalUserCardLinkedOfferPurchaseAmount,
    validateBalanceAndRoundDown,
    setUpdateVirtualCardLoading,
    isVirtualCardByIdLoading,
    isActiveVirtualCardLoading,
    isVirtualCardMerchantsLoading,
    isPurchaseVirtualCardLoading,
    isCancelVirtualCardLoading,
    isLoading:
      isVirtualCardMerchantsLoading ||
      isPurchaseVirtualCardLoading ||
      isVirtualCardByIdLoading ||
      isCancelVirtualCardLoading ||
      isLimitLoading ||
      isUpdateLoading,
  };
}
