import { useState } from 'react';
import { getGraphQLError } from '@/api/graphqlErrors';
import { TransactionType, VirtualCardDeclineType } from '@/constants/appEnums';
import { BackendErrorCode } from '@/errors';
import { errorInstanceOf } from '@/errors/errorRecords';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { useConfirmationPrompt } from '@/hooks/generic/useConfirmationPrompt';
import { merchantOfOffer } from '@/hooks/virtualCards/cardOffer';
import { selectMerchantOfOffer } from '@/hooks/virtualCards/heldCards';
import { getVirtualCardMerchants } from '@/hooks/virtualCards/loadCards';
import { replacedLimit } from '@/hooks/virtualCards/orderCard';
import { useVirtualCards } from '@/hooks/virtualCards/useVirtualCards';
import type { VirtualCardView } from '@/store/records/virtualCards';
import { store } from '@/store/store';
import { formatCurrency } from '@/utils/money';
import { useCardOrder } from './useCardOrder';

const { BACKUP_PAYMENT_REQUIRED, UNABLE_TO_RESET_CARD } = VirtualCardDeclineType;

/** The merchant that a card was made for, which the pages that led here may not have loaded. */
async function merchantOf({ offerId }: VirtualCardView) {
  const { virtualCards } = store.getState();
  if (virtualCards.virtualCardOffers.length === 0) await getVirtualCardMerchants();
  selectMerchantOfOffer(offerId);
  return merchantOfOffer(store.getState().virtualCards.virtualCardOffers, offerId) ?? null;
}

/** The id of a card that is still to be ended. The last try may have done that, and then come to nothing. */
function liveIdOf(card: VirtualCardView) {
  const { selectedVirtualCardPurchase: held } = store.getState().virtualCards;
  const { isActive, virtualCard } = held && held.purchaseId === card.purchaseId ? held : card;
  return isActive ? virtualCard?.virtualCardId : undefined;
}

/** Gives a member another number in place of the one that they have, for the same shop and limit. */
export function useCardReset(card: VirtualCardView) {
  const { askConfirmationPrompt } = useConfirmationPrompt();
  const { recreateVirtualCard, navigateToReLinkBank } = useVirtualCards();
  const { isOrdering, confirmOrder } = useCardOrder();
  const funding = useSelectedFundingSource({
    transactionType: TransactionType.VIRTUAL_CARD,
    allowVidazAvu: true,
  });
  const [failure, setFailure] = useState<VirtualCardDeclineType>();
  const spendLimit = Number(card.virtualCard?.initialAmount ?? 0);
  const { availableBalance } = funding;
  // One that is used up leaves everything to the bank.
  const balance = { availableBalance, applyBalance: funding.applyBalance && availableBalance > 0 };
  const newLimit = replacedLimit({ ...balance, spendLimit });

  const reset = () =>
    confirmOrder({
      merchantName: card.merchant?.name,
      amount: newLimit,
      funding,
      order: async (token) =>
        recreateVirtualCard(
          {
            virtualCardId: liveIdOf(card),
            spendLimit,
            virtualCardMerchantOffer: await merchantOf(card),
            source: funding.selectedFundingSource,
            ...balance,
          },
          token,
        ),
      onRefused: (error) =>
        setFailure(
          error &&
            errorInstanceOf(getGraphQLError(error), BackendErrorCode.BankAccount.MISSING_BACKUP_PAYMENT)
            ? BACKUP_PAYMENT_REQUIRED
            : UNABLE_TO_RESET_CARD,
        ),
    });

  return {
    isRunning: isOrdering,
    failure,
    forgetFailure: () => setFailure(undefined),
    ask: () => {
      // A card always needs a bank behind it.
      if (!funding.selectedFundingSource) return navigateToReLinkBank();
      askConfirmationPrompt({
        title: 'Get a new card number?',
        description: [
          'The number that you have now will stop working.',
          ...(newLimit < spendLimit
            ? [`Your new card can spend ${formatCurrency(newLimit)}, which is your Zelto balance.`]
            : []),
        ].join(' '),
        denyButtonText: 'Keep it',
        denyButtonType: 'cancel',
        acceptButtonText: 'New number',
        onAccept: () => void reset(),
      });
    },
  };
}
