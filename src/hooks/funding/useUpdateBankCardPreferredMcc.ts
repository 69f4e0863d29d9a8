import { tellSuccess } from '@/api/alerts';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { store } from '@/store/store';
import { noteHeld } from '../generic/change';
import { useRunning } from '../generic/useRunning';
import { changeSource } from './changeSource';
import { usePaymentMethods } from './usePaymentMethods';

export const UPDATE_BANK_CARD_PREFERRED_MCC = graphql(`
  mutation updateBankCardPreferredMcc($bankCardId: UUID!, $preferredMccId: UUID) {
    updateBankCardPreferredMcc(input: { bankCardId: $bankCardId, preferredMccId: $preferredMccId }) {
      success
      data {
        bankCardId
        oldBankCardId
      }
    }
  }
`);

/** Makes a card the first to pay at one kind of shop, or at none. Never rejects. */
export function useUpdateBankCardPreferredMcc() {
  const [loading, run] = useRunning();
  const { updatePreferredBankCardMcc } = usePaymentMethods();

  async function update(bankCardId: string, mccId: string | null): Promise<void> {
    try {
      let oldBankCardId: string | null | undefined;
      await changeSource({
        of: `category/${bankCardId}`,
        to: mccId,
        async send({ mutate }) {
          const data = await mutate(UPDATE_BANK_CARD_PREFERRED_MCC, { bankCardId, preferredMccId: mccId });
          const answer = data?.updateBankCardPreferredMcc;
          oldBankCardId = answer?.data?.oldBankCardId;
          return answer?.success ?? undefined;
        },
        found: ({ preferredBankCardMcc }) => preferredBankCardMcc[bankCardId],
      });
      // One card alone is preferred for a kind of shop.
      for (const [other, category] of Object.entries(store.getState().payment.preferredBankCardMcc))
        if (mccId && category === mccId && other !== bankCardId) noteHeld(`source/category/${other}`, null);
      updatePreferredBankCardMcc({ bankCardId, oldBankCardId, mccId });
      tellSuccess('Bank card preferred merchant category code was successfully updated.');
    } catch (error) {
      tellCouldNot(error, 'save the card’s category');
      logErrorMessage({
        fileName: 'useUpdateBankCardPreferredMcc',
        functionName: 'updateBankCardPreferredMcc',
        loggerMsg: 'Error when updating bank card preferred mcc.',
      });
    }
  }

  return {
    loading,
    updateBankCardPreferredMcc: (bankCardId: string, mccId: string | null) =>
      run(() => update(bankCardId, mccId)),
  };
}
