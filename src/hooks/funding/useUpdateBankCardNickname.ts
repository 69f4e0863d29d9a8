import { tellSuccess } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { useRunning } from '../generic/useRunning';
import { loadFundingSources } from './loadFundingSources';
import { usePaymentMethods } from './usePaymentMethods';

export const UPDATE_BANK_CARD_NICKNAME = graphql(`
  mutation updateBankCardNickname($bankCardId: UUID!, $nickname: String!) {
    updateBankCard(input: { bankCardId: $bankCardId, nickname: $nickname }) {
      success
    }
  }
`);

/** Gives a bank card the member's own name for it, and answers whether that worked. */
export function useUpdateBankCardNickname() {
  const [loading, run] = useRunning();
  const payment = usePaymentMethods();

  async function update(bankCardId: string, nickname: string): Promise<boolean> {
    try {
      const { data } = await graphqlClient.mutate({
        mutation: UPDATE_BANK_CARD_NICKNAME,
        variables: { bankCardId, nickname },
      });
      if (!data?.updateBankCard?.success) throw new Error('The nickname was not taken.');
    } catch (error) {
      tellCouldNot(error, 'save the nickname');
      logErrorMessage({
        fileName: 'useUpdateBankCardNickname',
        functionName: 'updateBankCardNickname',
        loggerMsg: 'Error when updating bank card nickname.',
      });
      // It may have happened all the same: only the wallet tells.
      void loadFundingSources();
      return false;
    }
    payment.updateBankCardNickname(bankCardId, nickname);
    tellSuccess('Bank card nickname was successfully updated.');
    return true;
  }

  return {
    loading,
    updateBankCardNickname: (bankCardId: string, nickname: string) => run(() => update(bankCardId, nickname)),
  };
}
