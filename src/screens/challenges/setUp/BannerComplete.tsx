/*
 * Draws a finished item as a title and a check mark inside a gradient border. The theme colours
 * both the border and the circle, and the circle gets no onPress, so it serves only as a mark.
 */
import { StyleSheet } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';

const { black_100, black_500 } = colors.quarla.functional;

/** Something that the member has finished. */
export const BannerComplete = ({ theme, title }: { theme: ThemeChoice; title: string }) => (
  <PaddedGradientBorder
    theme={theme}
    direction="secondaryGradient"
    borderThickness={2}
    backgroundColor={black_500}
    style={styles.frame}
    contentStyle={styles.row}
  >
    <Text style={[typo.title6, styles.title]}>{title}</Text>
    <CircleButton size="sm" theme={theme}>
      <Icon type="Zelto" name="Check" size={14} color={black_100} />
    </CircleButton>
  </PaddedGradientBorder>
);

/**
 * The inner radius is the outer one less the border's thickness, 15 - 2 = 13, which keeps the two
 * curves parallel. A change to borderThickness calls for a new inner radius. The title takes the
 * free width and so pushes the circle to the edge.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 15 },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    padding: size.fixed.small,
    borderRadius: 13,
  },
  title: { flex: 1 },
});
