/*
 * Draws one row for a bank card: its thumbnail and, unless showLimit is off, a text on what it may
 * pay. The other props pass through to ListItemAdvance, but leftElement is set after them and so
 * replaces one from the caller.
 */
import { VerifyCardCardThumbnail } from '@/components/cards/VerifyCardCardThumbnail';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { typo } from '@/theme/typo';

interface Props extends ListItemAdvanceProps {
  cardProcesser?: string | null;
  lastFourDigits?: string | null;
  /** Dollars that the card may pay. */
  limit?: number;
  bankCardStatus?: string | null;
  showLimit?: boolean;
}

function limitText(status: string | null | undefined, limit: number): string {
  // The status goes before the number: a FAILED card with a limit of 500 reads "Contact support".
  if (status === 'BLOCKED') return 'Restricted';
  if (status === 'FAILED') return 'Contact support';
  // Infinity and NaN read "No limit", 500 reads "$500 limit". A limit left out has already become
  // 175.
  return Number.isFinite(limit) ? `$${limit} limit` : 'No limit';
}

/** A bank card with what it may pay. */
export const VerifyCardListItem = ({
  cardProcesser,
  lastFourDigits,
  limit = 175,
  bankCardStatus,
  showLimit = true,
  ...row
}: Props) => (
  <ListItemAdvance
    {...row}
    leftElement={
      <>
        <VerifyCardCardThumbnail cardProcesser={cardProcesser} lastFourDigits={lastFourDigits} />
        {showLimit && <Text style={typo.p2}>{` —  ${limitText(bankCardStatus, limit)}`}</Text>}
      </>
    }
  />
);
