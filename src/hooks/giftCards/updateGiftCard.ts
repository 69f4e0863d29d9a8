/*
 * Sends one change of a held card through changeByRepeating, copies the returned status and value
 * into the saved cards, and boils the outcome down to a status text or false. A thrown failure is
 * logged, told to the member and answered with false, without calling onAnswer.
 */
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logError } from '@/api/logger';
import type { ParseErrorOptions } from '@/api/parseError';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { changeByRepeating } from '../generic/change';
import { UPDATE_GIFT_CARD_DETAILS } from './cardDocuments';
import { noteGiftCard } from './savedCards';
import type { UpdateGiftCardDetailsInput } from './zeltoCards';

/** Changes a held card on the server. Answers its new status, or false when that has failed and the member has been told. */
export async function updateGiftCard(
  input: UpdateGiftCardDetailsInput,
  report: ParseErrorOptions,
  onAnswer?: () => void,
): Promise<string | false> {
  let status: string | null | undefined;
  // Every method but UPDATEBALANCE shares the status key: for card-1 the keys are "gift
  // card/card-1/balance" and "gift card/card-1/status".
  const field = input.method === 'UPDATEBALANCE' ? 'balance' : 'status';
  try {
    await changeByRepeating(`gift card/${input.giftcardId}/${field}`, async ({ mutate }) => {
      const data = await mutate(UPDATE_GIFT_CARD_DETAILS, withErrorOptions({ input }, report));
      const [card] = data?.updateGiftCardDetails?.giftCard ?? [];
      status = card?.status;
      if (card) noteGiftCard(input.giftcardId, { status: card.status, currentValue: card.currentValue });
      return card && true;
    });
  } catch (error) {
    logError(error, report.loggerDetails);
    tellFailureUnlessTold(error, {
      level: ZeltoNotificationLevel.WARNING,
      title: 'We couldn’t update your card.',
      message: 'It is as it was before. Please try again.',
    });
    return false;
  }
  onAnswer?.();
  // A null or missing status becomes false here, so callers need no third case.
  return status ?? false;
}
