import { tellSuccess } from '@/api/alerts';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { useRunning } from '../generic/useRunning';
import { changeSource } from './changeSource';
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
      await changeSource({
        of: `nickname/${bankCardId}`,
        to: nickname,
        async send({ mutate }) {
          const data = await mutate(UPDATE_BANK_CARD_NICKNAME, { bankCardId, nickname });
          return data?.updateBankCard?.success ?? undefined;
        },
        found: ({ bankCards }) => bankCards.find((card) => card.bankCardId === bankCardId)?.nickname ?? null,
      });
    } catch (error) {
      tellCouldNot(error, 'save the nickname');
      logErrorMessage({
        fileName: 'useUpdateBankCardNickname',
        functionName: 'updateBankCardNickname',
        loggerMsg: 'Error when updating bank card nickname.',
      });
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
