import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { store } from '@/store/store';
import { noteHeld } from '../generic/change';

export const SEND_REQUEST = graphql(`
  mutation requestVerification($userId: UUID!, $cardId: UUID!) {
    requestBankChargeVerification(input: { userId: $userId, bankCardId: $cardId }) {
      status
    }
  }
`);

export const VERIFY_MUTATION = graphql(`
  mutation VerifyBankCharge($cardId: UUID!, $amount: Float!) {
    verifyBankCharge(input: { bankCardId: $cardId, verificationAmount: $amount }) {
      verified
      remainingAttempts
    }
  }
`);

/** None of them may lie below the confirmation: they would ask for the verified card once more. */
export const verificationPages = ['VerifyCard', 'VerifyCardEnterAmount'] as const;

/** Wrong amounts until a card can no longer be verified. */
export const MOST_ATTEMPTS = 5;

/** Has a small hold placed on the card. Rejects when there will be none; the caller tells the member. */
export async function requestHold(cardId: string): Promise<void> {
  const userId = store.getState().user.user.userId ?? '';
  await graphqlClient.mutate({
    mutation: SEND_REQUEST,
    variables: withErrorOptions({ userId, cardId }, { showNotification: false }),
  });
}

/** Whether the hold has this amount, and how many tries are left. Rejects without an answer. */
export async function verifyHold(cardId: string, amount: number) {
  const { data } = await graphqlClient.mutate({
    mutation: VERIFY_MUTATION,
    variables: { cardId, amount },
  });
  if (data?.verifyBankCharge?.verified) noteHeld(`source/verified/${cardId}`, true);
  return data?.verifyBankCharge ?? { verified: false, remainingAttempts: MOST_ATTEMPTS };
}
