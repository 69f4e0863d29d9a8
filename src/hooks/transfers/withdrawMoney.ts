import graphqlClient from '@/api/graphql/client';
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { PaymentMethodType } from '@/constants/appEnums';
import { requireOutcome, sendMovement } from '../payments/sendMovement';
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

/** Moves money out of the balance, once. Answers whether the payout is under way; rejects when nobody could say. */
export async function withdrawMoney(input: WithdrawInput): Promise<boolean> {
  const { data } = await sendMovement('withdrawMoney', input, (context) =>
    graphqlClient.mutate({ mutation: WITHDRAW_MONEY, variables: { input }, context }),
  );
  const { displayStatus } = requireOutcome(data?.withdrawMoney?.withdraw[0]);
  return displayStatus === 'PENDING' || displayStatus === 'SUCCESS';
}
