import graphqlClient from '@/api/graphql/client';
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { outcomeSeen } from '@/api/movementAttempts';
import { PaymentMethodType } from '@/constants/appEnums';
import type { IsOwn } from '../app/closePages';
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

/** What was made; rejects when nobody could say. */
const madeBy = ({ data }: Awaited<ReturnType<typeof send>>) =>
  requireOutcome(data?.withdrawMoney?.withdraw[0]);

/**
 * Moves money out of the balance, once. The member has proven themselves with the token, or types the PIN. Answers whether the
 * payout is under way, and its id.
 */
export async function withdrawMoney(
  input: Omit<WithdrawInput, 'token'>,
  token?: string | null,
  pages?: IsOwn,
) {
  const { displayStatus, withdrawId } = madeBy(await pay('withdrawMoney', { input, send, pages }, token));
  return { isUnderWay: displayStatus === 'PENDING' || displayStatus === 'SUCCESS', withdrawId };
}

/** Has the backend pay out later. It takes that without a PIN, for a paused account alone. */
export async function scheduleWithdrawal(wanted: Omit<WithdrawInput, 'token'>) {
  const input = { ...wanted, isPendingWithdraw: true };
  const made = madeBy(await sendMovement('withdrawMoney', input, (context) => send(input, context)));
  // The row of the bank shows it.
  outcomeSeen(made.withdrawId);
  return made;
}
