import graphqlClient from '@/api/graphql/client';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { type ParseErrorOptions, parseError } from '@/api/parseError';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import { UPDATE_GIFT_CARD_DETAILS } from './cardDocuments';
import type { UpdateGiftCardDetailsInput } from './zeltoCards';

/** Changes a held card on the server. Answers its new status, or false when that has failed and the member has been told. */
export async function updateGiftCard(
  input: UpdateGiftCardDetailsInput,
  report: ParseErrorOptions,
  onAnswer?: () => void,
): Promise<string | false> {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: UPDATE_GIFT_CARD_DETAILS,
      variables: withErrorOptions({ input }, report),
    });
    onAnswer?.();
    const [card] = data?.updateGiftCardDetails?.giftCard ?? [];
    if (!card) throw new ClientError('Update GiftCard Details Error');
    return card.status ?? false;
  } catch (error) {
    // The client itself has reported everything else.
    if (error instanceof ClientError) parseError(error, report);
    tellFailureUnlessTold(error, {
      level: ZeltoNotificationLevel.WARNING,
      title: 'We couldn’t update your card.',
      message: 'It is as it was before. Please try again.',
    });
    return false;
  }
}
