/*
 * Draws one bought card as a list row with its shop, date, balance and kind. A press on the row
 * opens the details, and a gift card also has a button for its options. A card that is no longer
 * active gets an extra column, for which `ZeltoCardStatus` picks word and colour from the refund
 * flag and the status.
 */
import { StyleSheet, View } from 'react-native';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Icon } from '@/components/icons/Icon';
import { innerAction } from '@/components/lists/innerAction';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { reachAround, Touchable } from '@/components/primitives/Touchable';
import { GiftCardStatus, type ZeltoCardItem } from '@/hooks/giftCards/zeltoCards';
import { cardNameOf } from '@/hooks/virtualCards/cardOffer';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { dayLocale } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';

interface Props {
  card: ZeltoCardItem;
  goToCardDetail: () => void;
  openOptions: () => void;
}

/**
 * Looked up by the card's `type`. A type without an entry yields undefined, and the line under the
 * balance has no words.
 */
const typeLabels: Record<string, string> = { GIFT_CARD: 'Gift Card', VIRTUAL_CARD: '1-time Card' };

/** A bought card in a list. */
export function ZeltoCard({ card, goToCardDetail, openOptions }: Props) {
  const { merchant, transactionDate, isActive, balance, type } = card;
  const name = cardNameOf(merchant);
  // Governs both the button with the dots and the action given to `innerAction`, so the two cannot
  // disagree. A one-time card has neither.
  const hasOptions = type === 'GIFT_CARD';
  // One label for both routes to the options. It holds the shop's name so that rows can be told
  // apart by ear.
  const more = `More for ${name}`;
  return (
    <ListItemAdvance
      {...innerAction(more, hasOptions ? openOptions : undefined)}
      onPress={goToCardDetail}
      leftElement={<Thumbnail uri={merchant?.logoUrl} size={45} />}
      leftElementContainer={styles.logo}
      title={name}
      titleEllipsizeMode
      titleContainer={styles.title}
      subTitle={transactionDate ? dayLocale(transactionDate) : undefined}
      subTitleStyle={styles.date}
      rightElement={
        <View style={styles.right}>
          {!isActive && <ZeltoCardStatus card={card} />}
          <View style={styles.amount}>
            <Text right style={typo.title5}>
              {formatCurrency(balance)}
            </Text>
            <Text right style={styles.small}>
              {typeLabels[type]}
            </Text>
            {hasOptions && (
              <Touchable aria-label={more} hitSlop={reachAround(22)} onPress={openOptions}>
                <Icon type="Feather" name="more-horizontal" size={22} />
              </Touchable>
            )}
          </View>
        </View>
      }
    />
  );
}

/**
 * Taken from the top level of the theme, not from `colors.quarla.functional` as in the
 * neighbouring components.
 */
const { black_100, green_100, red_100, orange_100 } = colors;

/**
 * Several statuses share the word "Used", so the label does not reveal the exact one. A refund has
 * no entry, because it comes from a flag of its own.
 */
const statusLabels: Record<string, [label: string, color: string]> = {
  [GiftCardStatus.RESTRICTED]: ['Used', black_100],
  [GiftCardStatus.DISPUTED]: ['Chargeback', red_100],
  [GiftCardStatus.USED]: ['Used', black_100],
  [GiftCardStatus.ARCHIVED]: ['Used', black_100],
  [GiftCardStatus.CANCELLED]: ['Cancelled', orange_100],
  [GiftCardStatus.EXPIRED]: ['Expired', black_100],
  [GiftCardStatus.NOT_ACTIVE]: ['Used', black_100],
};

/** Why a card is over. */
function ZeltoCardStatus({ card: { isRefunded, status } }: { card: ZeltoCardItem }) {
  // A refund outranks the status: a refunded card that has also expired reads "Refund" in green,
  // not "Expired". For a status without an entry the empty array keeps the destructuring from
  // throwing; the "Status" heading then stands without a word below it.
  const [label, color] = (isRefunded ? ['Refund', green_100] : statusLabels[status ?? '']) ?? [];
  return (
    <View style={styles.status}>
      <Text center style={styles.small}>
        Status
      </Text>
      <Text center style={[typo.label3, { color }]}>
        {label}
      </Text>
    </View>
  );
}

/**
 * `title` stops at 150 to leave room for the right side, and the `minWidth` of 62 keeps a short
 * balance from narrowing its column.
 */
const styles = StyleSheet.create({
  logo: { marginRight: size.fixed.extraSmall },
  title: { maxWidth: 150 },
  date: { ...typo.cardBody4, color: colors.secondaryText },
  right: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    marginLeft: size.fixed.extraSmall,
  },
  amount: { alignItems: 'flex-end', minWidth: 62 },
  small: { ...typo.cardBody4, color: colors.secondaryText },
  status: { alignItems: 'center' },
});
