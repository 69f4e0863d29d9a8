/*
 * Waits until the store has both the note of a newly added funding source and the bank card it
 * names, in whichever order they come. It then makes that card the funding source for the noted
 * transaction type and clears the note.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { TransactionType } from '@/constants/appEnums';
import { promptPinOnTransition, setFundingSource, setNewlyAddedFundingSource } from '@/store/actions';
import { paidByAdded } from '@/store/slices/payment';
import { type StoreState, store } from '@/store/store';

/** A bank card added on the way to a payment pays for it, as soon as the wallet holds the card. */
export function useNewBankCard(): void {
  const { id, paymentMethod, transactionType } = useSelector(
    ({ payment }: StoreState) => payment.newlyAddedFundingSource,
  );
  const bankCards = useSelector(({ payment }: StoreState) => payment.bankCards);

  useEffect(() => {
    if (!id || paymentMethod !== 'BANK_CARD' || !transactionType) return;
    const card = bankCards.find(({ bankCardId }) => bankCardId === id);
    // The card may not be in the wallet yet; the effect runs again when bankCards changes.
    if (!card) return;
    store.dispatch(setFundingSource(card, paidByAdded(transactionType) as TransactionType));
    // Without clearing, each later change of the bank cards would choose this card again, over
    // whatever the member has picked since.
    store.dispatch(setNewlyAddedFundingSource('', '', ''));
    if (!store.getState().user.user.hasPinCode) store.dispatch(promptPinOnTransition(true));
  }, [id, paymentMethod, transactionType, bankCards]);
}
