/*
 * Fills the place of a history without rows with a picture and a line of advice. With `isFiltered`
 * it suggests other filters, and otherwise it says where transactions will appear. If one month
 * was asked for, its name stands on top.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';

export interface TransactionHistoryEmptyProps {
  isFiltered?: boolean;
  /** "YYYY-M": the one month that was asked for. */
  filterDate?: string;
}

/**
 * `Date` counts months from 0, hence the minus one: "2024-3" becomes `new Date(2024, 2)` and reads
 * "March 2024". A date without a month is taken as January.
 */
function monthName(date: string): string {
  const [year = 0, month = 1] = date.split('-').map(Number);
  return formatDate(new Date(year, month - 1), 'MMMM YYYY');
}

/** In place of a history without rows. */
export function TransactionHistoryEmpty({ isFiltered = false, filterDate }: TransactionHistoryEmptyProps) {
  return (
    <View style={styles.block}>
      {filterDate ? <Text style={typo.h9}>{monthName(filterDate)}</Text> : null}
      <Image source={require('../../../assets/wallet/empty_jar.png')} style={styles.picture} />
      <Text center style={typo.h8}>
        No transactions yet
      </Text>
      <Text center style={styles.text}>
        {isFiltered ? 'Try adjusting your filters' : 'Your Zelto transactions will appear here'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: size.fixed.extraSmall, padding: size.fixed.large },
  picture: { width: 100, height: 100, marginVertical: size.fixed.extraSmall },
  text: { ...typo.p4, color: colors.secondaryText },
});
