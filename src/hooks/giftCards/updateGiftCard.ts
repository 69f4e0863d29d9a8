import graphqlClient from '@/api/graphql/client';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { type ParseErrorOptions, parseError } from '@/api/parseError';
import { ClientError } from '@/errors';
import { UPDATE_GIFT_CARD_DETAILS } from './cardDocuments';
import type { UpdateGiftCardDetailsInput } from './zeltoCards';

/** Changes a held card on the server. Answers its new status, or false when that has failed and been reported. */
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
    return false;
  }
}
