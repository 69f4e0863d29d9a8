/*
 * Renders one limit as a stack of titled rows, each closed by a divider. limitRows supplies the
 * texts and returns either one row or three. A row takes its styles by position, so the table of
 * looks and the order of that result must change together. A limit left undefined becomes an empty
 * object, which still gives one row, titled "Limit" with a zero amount.
 */
import { StyleSheet, View } from 'react-native';
import { PageDivider } from '@/components/dividers/PageDivider';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import type { TransactionType } from '@/constants/appEnums';
import type { LimitsAndStatsValue } from '@/store/records/limits';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { limitRows } from './limitTexts';

const { black_100, black_300 } = colors.quarla.functional;

/** In the order of a limit's rows: its size, what was used, what is left. */
const looks = [
  { title: [typo.s3, { color: black_100 }], value: typo.p5 },
  { title: [typo.p5, { color: black_300 }], value: typo.p5 },
  { title: [typo.s3, { color: black_300 }], value: typo.s3 },
];

export interface TransactionLimitItemProps {
  transactionType: TransactionType;
  limit?: Partial<LimitsAndStatsValue>;
}

/** One limit with what was used of it. */
export function TransactionLimitItem({ transactionType, limit = {} }: TransactionLimitItemProps) {
  // The title is the React key, so the titles within one limit have to differ. A fourth row would
  // get undefined styles instead of failing.
  return (
    <View>
      {limitRows(transactionType, limit).map(({ title, value }, index) => (
        <View key={title}>
          <ListItemAdvance
            title={title}
            titleStyle={looks[index]?.title}
            rightElement={<Text style={looks[index]?.value}>{value}</Text>}
            containerStyle={styles.row}
          />
          <PageDivider marginVertical={0} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6 },
});
