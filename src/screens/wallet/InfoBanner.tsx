/*
 * Draws a yellow-tinted notice with an info icon, a title and an optional second line. The title
 * is bold only if a second line follows.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface InfoBannerProps {
  title: string;
  /**
   * An empty string counts as none: the title loses its bold and no blank line is drawn.
   */
  subTitle?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied last to both lines, so it overrides their own styles.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** A notice. A title that stands alone looks like a text. */
export const InfoBanner = ({ title, subTitle, style, textStyle }: InfoBannerProps) => (
  <View style={[styles.banner, style]}>
    <icons.Info width={18} height={18} color={colors.quarla.functional.black_100} />
    <View style={styles.texts}>
      <Text style={[subTitle ? typo.p4Bold : styles.text, textStyle]}>{title}</Text>
      {subTitle ? <Text style={[styles.text, textStyle]}>{subTitle}</Text> : null}
    </View>
  </View>
);

/**
 * The suffix 40 is hex for 64 of 255, about 25% opacity, and needs a six-digit hex colour in
 * front.
 */
const styles = StyleSheet.create({
  banner: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    width: '100%',
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: `${colors.quarla.functional.yellow}40`,
  },
  texts: { flex: 1 },
  text: { ...typo.p5, lineHeight: 17 },
});
