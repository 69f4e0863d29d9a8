import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { useRunning } from '../generic/useRunning';
import { changeSource } from './changeSource';
import { loadFundingSources } from './loadFundingSources';

export const DELETE_PAYMENT_METHOD = graphql(`
  mutation deleteBankCard($bankCardId: String!, $userId: String!, $accountId: String!) {
    deleteBankCard(input: { bankCardId: $bankCardId, userId: $userId, accountId: $accountId }) {
      status
    }
  }
`);

async function removeMethod(bankCardId: string): Promise<void> {
  const { accountSeats, user } = store.getState();
  try {
    const userId = user.user.userId ?? '';
    const accountId = accountSeats.account.accountId ?? '';
    await changeSource({
      of: `status/${bankCardId}`,
      to: true,
      async send({ mutate }) {
        const data = await mutate(DELETE_PAYMENT_METHOD, { bankCardId, userId, accountId });
        return data?.deleteBankCard?.status ? true : undefined;
      },
      found: ({ bankCards }) => !bankCards.some((card) => card.bankCardId === bankCardId),
    });
    riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_REMOVED);
    store.dispatch({ type: 'REMOVE_BANK_CARD', bankCardId });
    // Only the backend knows what the card was preferred for, and what takes its place.
    await soon(loadFundingSources());
  } catch (error) {
    tellCouldNot(error, 'remove the card');
    logErrorMessage({
      fileName: 'useDeletePaymentMethod',
      functionName: 'removeMethod',
      loggerMsg: 'Error when removing bank card.',
    });
  }
}

/** Removes a bank card. `isLoading` from the call until the wallet is without it. */
export function useDeletePaymentMethod() {
  const [isLoading, run] = useRunning();
  return { isLoading, removeMethod: (bankCardId: string) => run(() => removeMethod(bankCardId)) };
}
