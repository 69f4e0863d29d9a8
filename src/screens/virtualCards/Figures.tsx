import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface Figure {
  label: string;
  value: string | null | undefined;
  isTotal?: boolean;
}

/** Amounts under each other, with what they are. */
export const Figures = ({ rows }: { rows: readonly Figure[] }) => (
  <View style={styles.panel}>
    {rows.map(({ label, value, isTotal = false }) => (
      <View key={label} accessible style={styles.row}>
        <Text style={isTotal ? styles.total : styles.label}>{label}</Text>
        <Text right numberOfLines={2} style={isTotal ? typo.title3 : styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
    borderRadius: 20,
    backgroundColor: colors.quarla.functional.black_500,
  },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    gap: size.fixed.small,
  },
  total: typo.title4,
  label: { ...typo.cardBody1, color: colors.secondaryText },
  value: { ...typo.title5, flexShrink: 1 },
});
