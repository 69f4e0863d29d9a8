/*
 * Decides which buttons a transaction offers, in two steps: `actionsOf` proposes them by the kind
 * of row, and `cardActions` drops those whose target the row does not name.
 */
import { BonusType } from '@/constants/appEnums';
import { endOfGiftCard } from '@/hooks/giftCards/zeltoCards';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';

export type CardAction =
  'View card' | 'View merchant' | 'View party' | 'Go to Maximize' | 'View challenge' | 'View profile';

/** What a transaction leads to, by the titles of the buttons. What is not known leads nowhere. */
export function cardActions(row: TransactionHistoryItem): CardAction[] {
  const { giftCard, merchant, exclusiveRateId, inviteeUserId } = row;
  // Actions absent from this table need no id and pass through `?? true` below. A card must also
  // not be void: one that is ARCHIVED loses its button once its purchase is REFUNDED.
  const isKnown: Partial<Record<CardAction, boolean>> = {
    'View card': !!giftCard?.giftCardId && !endOfGiftCard(giftCard.status, row.status).isVoid,
    'View merchant': !!merchant?.merchantId,
    'View party': !!exclusiveRateId,
    'View profile': !!inviteeUserId,
  };
  return actionsOf(row).filter((action) => isKnown[action] ?? true);
}

/**
 * The first match wins, so a gift card keeps its own buttons whatever its `depositType` says.
 */
function actionsOf(row: TransactionHistoryItem): CardAction[] {
  const { type, transactionType, depositType, isParty, isPrivate } = row;
  if (type === 'GIFT_CARD')
    return isParty ? ['View card', 'View party', 'View merchant'] : ['View card', 'View merchant'];
  if (depositType === BonusType.CHALLENGE) return ['Go to Maximize', 'View challenge'];
  if (depositType === BonusType.INVITE || (transactionType === 'ROYALTY' && !isPrivate))
    return ['View profile'];
  return depositType === BonusType.PARTY ? ['View merchant', 'View party'] : [];
}
