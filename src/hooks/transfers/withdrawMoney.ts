import graphqlClient from '@/api/graphql/client';
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { outcomeSeen } from '@/api/movementAttempts';
import { PaymentMethodType } from '@/constants/appEnums';
import { pay } from '../payments/pay';
import { type MovementContext, requireOutcome, sendMovement } from '../payments/sendMovement';
import { type PayoutAccount, payoutIdOf } from './payoutAccounts';

const WITHDRAW_MONEY = graphql(`
  mutation withdrawMoney($input: WithdrawMutationInput!) {
    withdrawMoney(input: $input) {
      user {
        userId
      }
      account {
        accountId
      }
      withdraw {
        withdrawId
        amount
        status
        payoutId
        emailAddress
        displayStatus
        seatId
        createdAt
      }
    }
  }
`);

type WithdrawInput = VariablesOf<typeof WITHDRAW_MONEY>['input'];

/** The fields of a withdrawal that say where the money goes: exactly one id is set. */
export function destinationOf(type: string, account: PayoutAccount) {
  const id = payoutIdOf(account);
  return {
    method: type,
    bankAccountId: type === PaymentMethodType.BANK_ACH ? id : null,
    paypalVaultId: type === PaymentMethodType.PAYPAL ? id : null,
    venmoAccountId: type === PaymentMethodType.VENMO ? id : null,
  };
}

const send = (input: WithdrawInput, context: MovementContext) =>
  graphqlClient.mutate({ mutation: WITHDRAW_MONEY, variables: { input }, context });

/** Whether the payout is under way, and its id; rejects when nobody could say. */
function outcomeOf({ data }: Awaited<ReturnType<typeof send>>) {
  const { displayStatus, withdrawId } = requireOutcome(data?.withdrawMoney?.withdraw[0]);
  return { isUnderWay: displayStatus === 'PENDING' || displayStatus === 'SUCCESS', withdrawId };
}

/** Moves money out of the balance, once. The member has proven themselves with the token, or types the PIN. */
export const withdrawMoney = async (input: Omit<WithdrawInput, 'token'>, token?: string | null) =>
  outcomeOf(await pay('withdrawMoney', { input, send }, token));

/** Has the backend pay out later. It takes that without a PIN, for a paused account alone. */
export async function scheduleWithdrawal(wanted: Omit<WithdrawInput, 'token'>): Promise<boolean> {
  const input = { ...wanted, isPendingWithdraw: true };
  const outcome = outcomeOf(await sendMovement('withdrawMoney', input, (context) => send(input, context)));
  // The row of the bank shows it.
  outcomeSeen(outcome.withdrawId);
  return outcome.isUnderWay;
}
