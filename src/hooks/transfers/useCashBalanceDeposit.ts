import graphqlClient from '@/api/graphql/client';
import { graphql, type ResultOf, type VariablesOf } from '@/api/graphql/graphql';
import { parseError } from '@/api/parseError';
import { TransactionType } from '@/constants/appEnums';
import { store } from '@/store/store';
import type { IsOwn } from '../app/closePages';
import { useSelectedFundingSource } from '../funding/useSelectedFundingSource';
import { useRunning } from '../generic/useRunning';
import { pay } from '../payments/pay';
import { requireOutcome } from '../payments/sendMovement';
import { CASH_BALANCE_DEPOSIT } from '../wallet/depositDocuments';

export const DEPOSIT_CASH_BALANCE = graphql(
  `
    mutation depositCashBalance($input: DepositCashBalanceInput!) {
      depositCashBalance(input: $input) {
        cashBalanceDeposits {
          ...CashBalanceDeposit
        }
      }
    }
  `,
  [CASH_BALANCE_DEPOSIT],
);

export type DepositInput = VariablesOf<typeof DEPOSIT_CASH_BALANCE>['input'];
export type CashBalanceDepositRecord = ResultOf<typeof CASH_BALANCE_DEPOSIT>;

/** Moves money from the chosen funding source into the cash balance. The amount is text as typed, without the fee. */
export function useCashBalanceDeposit(orderAmount: string) {
  const [depositLoading, run] = useRunning();
  const { fundingSourceInUse, chargeAmount } = useSelectedFundingSource({
    transactionType: TransactionType.DEPOSIT,
    allowVidazAvu: false,
    orderAmount,
  });

  /** Answers with the deposit, or with nothing when none was made. Never rejects: the member has been told. */
  async function depositCashBalance(
    token?: string,
    pages?: IsOwn,
  ): Promise<CashBalanceDepositRecord | undefined> {
    try {
      const { data } = await pay(
        'depositCashBalance',
        {
          source: fundingSourceInUse,
          sheet: { merchant: { name: 'Zelto Balance Deposit' }, value: chargeAmount },
          input: {
            depositAmount: Number(orderAmount),
            seatId: String(store.getState().accountSeats.selectedSeat.seatId),
          },
          send: (input: DepositInput, context) =>
            graphqlClient.mutate({ mutation: DEPOSIT_CASH_BALANCE, variables: { input }, context }),
          pages,
        },
        token,
      );
      return requireOutcome(data?.depositCashBalance?.cashBalanceDeposits[0]);
    } catch (error) {
      const loggerDetails = { fileName: 'useCashBalanceDeposit', functionName: 'depositCashBalance' };
      // What the member should know of a refused or lost request, the client has said.
      parseError(error, { loggerDetails, showNotification: false });
      return undefined;
    }
  }

  return {
    depositCashBalance: (token?: string, pages?: IsOwn) => run(() => depositCashBalance(token, pages)),
    depositLoading,
  };
}
