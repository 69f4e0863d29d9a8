import graphqlClient from '@/api/graphql/client';
import { graphql, type ResultOf, type VariablesOf } from '@/api/graphql/graphql';
import { parseError } from '@/api/parseError';
import { currentSession, requireSession } from '@/api/sessionState';
import { TransactionType } from '@/constants/appEnums';
import { store } from '@/store/store';
import { useSelectedFundingSource } from '../funding/useSelectedFundingSource';
import { useRunning } from '../generic/useRunning';
import { deviceMarks, paymentCredential } from '../payments/paymentCredential';
import { requireOutcome, sendMovement } from '../payments/sendMovement';
import { useBTClient } from '../payments/useBTClient';
import { withPinToken } from '../security/withPinToken';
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

type DepositInput = VariablesOf<typeof DEPOSIT_CASH_BALANCE>['input'];
export type CashBalanceDepositRecord = ResultOf<typeof CASH_BALANCE_DEPOSIT>;

async function send(input: DepositInput): Promise<CashBalanceDepositRecord> {
  const { data } = await sendMovement('depositCashBalance', input, (context) =>
    graphqlClient.mutate({ mutation: DEPOSIT_CASH_BALANCE, variables: { input }, context }),
  );
  return requireOutcome(data?.depositCashBalance?.cashBalanceDeposits[0]);
}

/** Moves money from the chosen funding source into the cash balance. The amount is text as typed, without the fee. */
export function useCashBalanceDeposit(orderAmount: string) {
  const { getDeviceCollector, purchaseWithNativePay } = useBTClient();
  const [depositLoading, run] = useRunning();
  const { fundingSourceInUse, chargeAmount } = useSelectedFundingSource({
    transactionType: TransactionType.DEPOSIT,
    allowVidazAvu: false,
    orderAmount,
  });

  /** Answers with the deposit, or with nothing when none was made. Never rejects: the member has been told. */
  async function depositCashBalance(token?: string): Promise<CashBalanceDepositRecord | undefined> {
    const session = currentSession();
    try {
      const credential = await paymentCredential(fundingSourceInUse, TransactionType.DEPOSIT, () =>
        purchaseWithNativePay({ merchant: { name: 'Zelto Balance Deposit' }, value: chargeAmount }),
      );
      const input = {
        ...credential,
        ...(await deviceMarks(getDeviceCollector)),
        depositAmount: Number(orderAmount),
        seatId: String(store.getState().accountSeats.selectedSeat.seatId),
      };
      requireSession(session);
      const deposit = await withPinToken((proof) => send({ ...input, token: proof }), token);
      requireSession(session);
      return deposit;
    } catch (error) {
      const loggerDetails = { fileName: 'useCashBalanceDeposit', functionName: 'depositCashBalance' };
      // What the member should know of a refused or lost request, the client has said.
      parseError(error, { loggerDetails, showNotification: false });
      return undefined;
    }
  }

  return { depositCashBalance: (token?: string) => run(() => depositCashBalance(token)), depositLoading };
}
