/*
 * Shows a budget and the amount spent from it as two labelled rows between dividers. It only
 * formats what it is given: nothing is added up, and spending above the budget is shown as it is.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

interface Props {
  budgetTypeDescriptionMsg: string;
  totalBudget?: number | null;
  /** "Day" or "Month"; without one the budget is for good. */
  budgetTimeRange?: string;
  budgetSpentMsg: string;
  budgetTotalSpent?: number | string | null;
}

/** A budget, and what of it was spent. */
export function BudgetSpendingDetails({
  budgetTypeDescriptionMsg,
  totalBudget,
  budgetTimeRange,
  budgetSpentMsg,
  budgetTotalSpent,
}: Props) {
  // A missing budget is shown as zero, so the page cannot tell the two apart. With 500 and "Month"
  // the row reads the formatted 500 followed by " / Month"; without a range the amount stands
  // alone.
  const budget = formatCurrency(totalBudget ?? 0);
  return (
    <View>
      <Divider />
      <Line
        label={budgetTypeDescriptionMsg}
        value={budgetTimeRange ? `${budget} / ${budgetTimeRange}` : budget}
      />
      <Divider />
      <Line label={budgetSpentMsg} value={formatCurrency(budgetTotalSpent ?? 0)} />
      <Divider />
    </View>
  );
}

const Line = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={typo.p3Bold}>{value}</Text>
  </View>
);

/**
 * Only the label may shrink, so a long one wraps while the amount keeps its width.
 */
const styles = StyleSheet.create({
  line: { ...layout.row.init, justifyContent: 'space-between' },
  label: { ...typo.p3, flexShrink: 1, color: colors.secondaryText },
});
