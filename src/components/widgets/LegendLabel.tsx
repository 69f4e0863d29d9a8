/*
 * Draws a coloured dot, a title and a value side by side.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface LegendLabelProps {
  title: string;
  /**
   * Left out, it shows as 0. A string is drawn as it stands, so a caller can pass a figure already
   * formatted.
   */
  value?: number | string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** One row of a chart's legend. */
export function LegendLabel({ title, value = 0, color = colors.primary.color1, style }: LegendLabelProps) {
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={styles.title}>{title}</Text>
      <Text style={typo.label4}>{value}</Text>
    </View>
  );
}

/**
 * The dot is round because its radius is half its side, 5 of 10; a new size needs a new radius.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter },
  dot: { width: 10, height: 10, borderRadius: 5 },
  title: { ...bodyFont, letterSpacing: -0.23, marginLeft: 5, marginRight: 2 },
});
