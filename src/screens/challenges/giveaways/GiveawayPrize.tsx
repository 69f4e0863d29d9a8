import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import type { Decimal } from '@/store/records/amounts';
import { fontFamilies } from '@/theme/fonts';
import { formatCurrency } from '@/utils/money';

interface GiveawayPrizeProps {
  /** In dollars. Without it the middle line stays blank and keeps its height. */
  rewardAmount?: Decimal | null;
  /** The letters' height in the middle line, which is the largest. */
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** "WIN THE ZELTO $1,000 GIVEAWAY", in three lines. */
export const GiveawayPrize = ({ rewardAmount, size, style }: GiveawayPrizeProps) => (
  <View style={[styles.lines, style]}>
    <Line size={size * 0.45} text="WIN THE ZELTO" />
    <Line size={size} text={Number(rewardAmount) ? formatCurrency(rewardAmount ?? 0, 0) : ' '} />
    <Line size={size * 0.6} text="GIVEAWAY" />
  </View>
);

const Line = ({ size, text }: { size: number; text: string }) => (
  <LinearTextGadient
    theme="multi11"
    gradientDirection="secondaryGradient"
    style={[styles.line, { fontSize: size, lineHeight: Math.ceil(size * 1.1) }]}
  >
    {text}
  </LinearTextGadient>
);

const styles = StyleSheet.create({
  lines: { alignItems: 'center' },
  line: { fontFamily: fontFamilies.greed.regular, fontWeight: '600', textAlign: 'center' },
});
