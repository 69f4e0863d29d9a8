/*
 * Lists what shops tried to charge to a card, each entry with logo, name, day and amount. A
 * declined entry also gets a reason, worked out from the activity together with the card's limit.
 * Nothing is kept here: the list is drawn from its props alone.
 */
import { StyleSheet, View } from 'react-native';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Text } from '@/components/primitives/Text';
import type { Decimal } from '@/store/records/amounts';
import type { VirtualCardActivity } from '@/store/records/virtualCards';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { dayLocale } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { isInternationalTransaction } from './cardTexts';
import { declineReasonOf, declineTransactionMapper } from './declineTexts';

/** What the shop asked for, in its own money. */
function amountOf({ virtualCard }: VirtualCardActivity): string {
  const { originalCurrencyAmount: amount, originalCurrencyCode: currency } = virtualCard ?? {};
  const text = formatCurrency(Number(amount ?? 0));
  // The dollar sign goes because the amount is in another currency: if formatCurrency gives
  // "$12.50" and the code is EUR, the text becomes "12.50 EUR". A missing amount counts as 0.
  return isInternationalTransaction(currency) ? `${text.replace('$', '')} ${currency}` : text;
}

/** What happened with a card at the shops, and why not. */
export function CardActivities({
  activities,
  limit,
}: {
  activities: readonly VirtualCardActivity[];
  limit?: Decimal | null;
}) {
  // With no activity the heading goes too, so the page shows no empty section.
  if (activities.length === 0) return null;
  return (
    <View style={styles.list}>
      <Text accessibilityRole="header" style={typo.h8}>
        Activity
      </Text>
      {activities.map((activity) => {
        const { merchant, dateTime } = activity;
        const isDeclined = activity.transactionStatus === 'DECLINED';
        // The limit passed in is the card's present one, so a reason that depends on it can change
        // once the limit is edited. Entries that weren't declined get no message line.
        const decline = isDeclined ? declineTransactionMapper(declineReasonOf(activity, limit)) : undefined;
        // Marked accessible, the whole row is read out as one item instead of a string of loose
        // texts.
        return (
          <View key={`${dateTime} ${activity.transactionStatus}`} accessible style={styles.row}>
            <Thumbnail uri={merchant?.logo} size={40} />
            <View style={styles.texts}>
              <Text style={typo.title5}>{merchant?.name}</Text>
              <Text style={styles.small}>{dateTime ? dayLocale(dateTime) : ''}</Text>
              {decline && <Text style={styles.message}>{decline.message}</Text>}
            </View>
            <View style={styles.right}>
              <Text right style={typo.title5}>
                {amountOf(activity)}
              </Text>
              {isDeclined && (
                <Text right style={styles.declined}>
                  Declined
                </Text>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: size.fixed.small },
  row: { ...layout.row.init, gap: size.fixed.small },
  texts: { flex: 1, gap: 4 },
  small: { ...typo.cardBody4, color: colors.secondaryText },
  message: typo.cardBody2,
  right: { gap: 4 },
  declined: { ...typo.label4, color: colors.quarla.functional.red },
});
