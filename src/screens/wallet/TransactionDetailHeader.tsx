/*
 * Draws the top of the detail page: the back and eye buttons, title and line, the avatar, the
 * amounts, and up to two notices. Whether a button exists follows from the handlers the page
 * passes in; a missing handler removes the eye or leaves the avatar without a role. `hasPost` is
 * exported so that the page can decide about the eye before it renders the header. The notices are
 * worked out here from the transaction alone.
 */
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { CircleButton } from '@/components/buttons/CircleButton';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { TransactionAvatar } from '@/components/wallet/TransactionAvatar';
import { fullName } from '@/components/wallet/transactionTexts';
import { BonusType } from '@/constants/appEnums';
import { endOfGiftCard } from '@/hooks/giftCards/zeltoCards';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { DetailAmounts } from './DetailAmounts';
import { detailLine, detailTitle, formerRoyalty } from './detailTexts';
import { InfoBanner } from './InfoBanner';

interface TransactionDetailHeaderProps {
  transaction: TransactionHistoryItem;
  onBack: () => void;
  /** Missing when nobody else ever sees the transaction. */
  onEye?: () => void;
  /** Missing for a member or a merchant whom nobody knows. */
  onViewProfile?: () => void;
  onViewMerchant?: () => void;
}

const { black_150, black_500 } = colors.quarla.functional;

/**
 * Typed as plain strings so that `includes` accepts a `depositType` outside these three. A
 * transaction with one of them counts as having no post, whatever its `transactionType` is.
 */
const bonusTypes: readonly string[] = [BonusType.CHALLENGE, BonusType.INVITE, BonusType.PARTY];

/** Only what makes a post has an audience to choose. */
export const hasPost = ({ depositType, transactionType }: TransactionHistoryItem) =>
  !bonusTypes.includes(depositType ?? '') && transactionType !== 'DEPOSIT' && transactionType !== 'WITHDRAW';

/** Why a royalty is not yet, or no longer, what it first was. */
function royaltyNotice(row: TransactionHistoryItem) {
  // Other kinds get no notice from here, even while their purchase is still processing.
  if (row.transactionType !== 'ROYALTY') return null;
  // Tested before the adjustment, so a pending royalty is announced as pending even when
  // `formerRoyalty` already has a value for it.
  if (row.purchaseStatus === 'PROCESSING') {
    // A private purchase must not reveal its buyer, so the text then begins "A private user's
    // purchase is still pending."
    const buyer = row.isPrivate ? 'A private user' : fullName(row.purchaser);
    return {
      title: 'Pending transaction',
      subTitle: `${buyer}'s purchase is still pending. Once settled, your royalty amount will be finalized.`,
    };
  }
  // Compared with undefined and not by truthiness, so a former royalty of 0 still counts as an
  // adjustment.
  if (formerRoyalty(row) === undefined) return null;
  // Has no `subTitle`; the whole message is the title. The object is spread into `InfoBanner`, so
  // its keys must remain names of that component's props.
  return {
    title:
      'The final amount was different than what was initially authorized. Your royalty has been adjusted.',
  };
}

export function TransactionDetailHeader({
  transaction,
  onBack,
  onEye,
  onViewProfile,
  onViewMerchant,
}: TransactionDetailHeaderProps) {
  const { transactionType, type, isPrivate, giftCard } = transaction;
  const notice = royaltyNotice(transaction);
  // Without a card id there is no end to look up, and the falsy value draws no banner. It is
  // independent of the royalty notice: when both exist, both are shown, the card's first.
  const cardNotice = giftCard?.giftCardId && endOfGiftCard(giftCard.status, transaction.status).notice;
  // A public royalty leads to the member behind it, a gift card transaction to its merchant. The
  // result is undefined when neither fits, or when the page had no id and passed no handler. The
  // avatar is then still drawn, but without the button role and label, so that screen readers do
  // not announce a button that does nothing.
  const onAvatar =
    transactionType === 'ROYALTY' && !isPrivate
      ? onViewProfile
      : type === 'GIFT_CARD'
        ? onViewMerchant
        : undefined;
  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <BackButton onPress={onBack} />
        {onEye ? (
          <CircleButton hasBackground accessibilityLabel="Who can see this?" onPress={onEye}>
            <icons.securityAndPrivacy.Eye width="100%" height="100%" />
          </CircleButton>
        ) : null}
      </View>
      <View style={styles.names}>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={typo.h5}>
            {detailTitle(transaction)}
          </Text>
          <Text style={styles.line}>{detailLine(transaction)}</Text>
        </View>
        <Touchable
          accessibilityRole={onAvatar ? 'button' : undefined}
          accessibilityLabel={onAvatar ? (transactionType === 'ROYALTY' ? 'Profile' : 'Merchant') : undefined}
          onPress={onAvatar}
        >
          <TransactionAvatar {...transaction} size={70} />
        </Touchable>
      </View>
      <DetailAmounts transaction={transaction} />
      {cardNotice ? <InfoBanner title={cardNotice} style={styles.notice} /> : null}
      {notice ? <InfoBanner {...notice} style={styles.notice} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: size.fixed.small },
  bar: { ...layout.row.init, justifyContent: 'space-between' },
  names: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    gap: size.fixed.small,
  },
  texts: { flex: 1, gap: 5 },
  line: { ...typo.p3, lineHeight: 20, color: black_150 },
  notice: { backgroundColor: black_500 },
});
