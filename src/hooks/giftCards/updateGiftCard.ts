import graphqlClient from '@/api/graphql/client';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logError } from '@/api/logger';
import type { ParseErrorOptions } from '@/api/parseError';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { type ChangeContext, change } from '../generic/change';
import { UPDATE_GIFT_CARD_DETAILS } from './cardDocuments';
import type { UpdateGiftCardDetailsInput } from './zeltoCards';

/** Changes a held card on the server. Answers its new status, or false when that has failed and the member has been told. */
export async function updateGiftCard(
  input: UpdateGiftCardDetailsInput,
  report: ParseErrorOptions,
  onAnswer?: () => void,
): Promise<string | false> {
  let status: string | null | undefined;
  async function send(context: ChangeContext) {
    const { data } = await graphqlClient.mutate({
      mutation: UPDATE_GIFT_CARD_DETAILS,
      variables: withErrorOptions({ input }, report),
      context,
    });
    const [card] = data?.updateGiftCardDetails?.giftCard ?? [];
    status = card?.status;
    return card && true;
  }
  const { ending, cause } = await change<true>({
    of: `gift card/${input.giftcardId}/${input.method === 'UPDATEBALANCE' ? 'balance' : 'status'}`,
    to: true,
    send,
    // The card alone can't be asked for without a PIN; what is set twice is the same afterwards.
    ask: send,
    show: () => {},
  });
  if (ending === 'holds') {
    onAnswer?.();
    return status ?? false;
  }
  logError(cause, report.loggerDetails);
  tellFailureUnlessTold(cause, {
    level: ZeltoNotificationLevel.WARNING,
    title: 'We couldn’t update your card.',
    message: 'It is as it was before. Please try again.',
  });
  return false;
}
