import { tellSuccess } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { useRunning } from '../generic/useRunning';
import { loadFundingSources } from './loadFundingSources';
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
      const { data } = await graphqlClient.mutate({
        mutation: UPDATE_BANK_CARD_PREFERRED_MCC,
        variables: { bankCardId, preferredMccId: mccId },
      });
      const answer = data?.updateBankCardPreferredMcc;
      if (!answer?.success) throw new Error('The category was not taken.');
      updatePreferredBankCardMcc({ bankCardId, oldBankCardId: answer.data?.oldBankCardId, mccId });
      tellSuccess('Bank card preferred merchant category code was successfully updated.');
    } catch (error) {
      tellCouldNot(error, 'save the card’s category');
      logErrorMessage({
        fileName: 'useUpdateBankCardPreferredMcc',
        functionName: 'updateBankCardPreferredMcc',
        loggerMsg: 'Error when updating bank card preferred mcc.',
      });
      // It may have happened all the same: only the wallet tells.
      void loadFundingSources();
    }
  }

  return {
    loading,
    updateBankCardPreferredMcc: (bankCardId: string, mccId: string | null) =>
      run(() => update(bankCardId, mccId)),
  };
}
