import { StyleSheet, View } from 'react-native';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface MetricBoxProps {
  label: string;
  value: string | number;
  /** Leads to what the figure counts. */
  onPress?: () => void;
}

/** One figure of the member's life in parties. */
export function MetricBox({ label, value, onPress }: MetricBoxProps) {
  const { secondaryText } = useGround();
  return (
    <Touchable onPress={onPress} style={styles.box}>
      <View style={styles.row}>
        <Text textColor={secondaryText} style={[typo.cardTitle3, styles.label]}>
          {label}
        </Text>
        {onPress && <icons.ChevronRight width={16} height={16} color={secondaryText} />}
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={typo.h6}>
        {value}
      </Text>
    </Touchable>
  );
}

/** Keeps the place of a figure that nobody knows. */
export const PartyMetricsPlaceholder = () => (
  <View style={styles.box}>
    <PlaceholderGraidnet style={styles.bar} />
    <PlaceholderGraidnet style={[styles.bar, styles.short]} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    justifyContent: 'space-between',
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: colors.quarla.functional.black_120,
  },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
  label: { flex: 1 },
  bar: { width: '100%', height: 20, borderRadius: 5 },
  short: { width: '50%' },
});
