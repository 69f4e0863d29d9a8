/*
 * Changes the billing address of a linked card, first on the server through `changeSource`, then
 * in the app's store, and tells the member how it ended. The hook wraps this in `useRunning`,
 * whose flag it hands out as `loading`. A failure at any step is told, logged and thrown again.
 */
import { tellSuccess } from '@/api/alerts';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { UPDATE_BANK_CARD_ADDRESS as SET_CARD_ADDRESS } from '@/store/actions';
import { store } from '@/store/store';
import { changeSource } from '../funding/changeSource';
import { useRunning } from '../generic/useRunning';

export const UPDATE_BANK_CARD_ADDRESS = graphql(`
  mutation updateBankCardAddress($bankCardId: UUID!, $addressId: UUID!) {
    updateBankCard(input: { bankCardId: $bankCardId, addressId: $addressId }) {
      success
    }
  }
`);

async function updateBankCardAddress(bankCardId: string, addressId: string): Promise<void> {
  try {
    // `found` reads from the member's bank cards which address the card has, to be held against
    // `to`. A card that is not among them, or has no billing address, yields null.
    await changeSource({
      of: `address/${bankCardId}`,
      to: addressId,
      async send({ mutate }) {
        const data = await mutate(UPDATE_BANK_CARD_ADDRESS, { bankCardId, addressId });
        // Only a missing answer turns into undefined; a plain `false` is passed on as it is.
        return data?.updateBankCard?.success ?? undefined;
      },
      found: ({ bankCards }) =>
        bankCards.find((card) => card.bankCardId === bankCardId)?.userAddressByBillingAddressId?.addressId ??
        null,
    });
    // The store takes the whole address record, not just its id, so it is looked up among the
    // billing addresses once the change has gone through.
    const address = store.getState().user.addressesBilling.find((each) => each.addressId === addressId);
    if (!address) throw new Error('The card’s new address is not among the member’s.');
    store.dispatch({ type: SET_CARD_ADDRESS, bankCardId, address });
    tellSuccess('Bank card address was successfully updated.');
  } catch (error) {
    tellFailure(error, {
      level: ZeltoNotificationLevel.DANGER,
      title: 'Failure',
      message: 'Bank card address update failed.',
    });
    logErrorMessage({
      fileName: 'useUpdateBankCardAddress',
      functionName: 'updateBankCardAddress',
      loggerMsg: 'Error when updating bank card address.',
    });
    // Thrown on so that a caller awaiting the update does not carry on as after a success.
    throw error;
  }
}

/** Gives a linked card another of the member's addresses. Rejects when that fails, and has then told the member. */
export function useUpdateBankCardAddress() {
  const [loading, run] = useRunning();
  return {
    loading,
    updateBankCardAddress: (bankCardId: string, addressId: string) =>
      run(() => updateBankCardAddress(bankCardId, addressId)),
  };
}
