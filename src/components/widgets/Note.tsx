/*
 * Draws a coloured block that holds a title, a description and the caller's children, in that
 * order, each of them optional. Everything inside stands on a light `Ground`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const backgrounds = {
  green: colors.green_500,
  orange: colors.orange_500,
  primary: colors.primary_400,
  yellow: colors.yellow_500,
  blue: colors.blue_500,
  gray: colors.black_500,
};

export interface NoteProps {
  /**
   * An empty string counts as none, so it leaves no blank line behind.
   */
  title?: string;
  description?: string;
  /** A name outside the table means "primary". */
  theme?: keyof typeof backgrounds | (string & Record<never, never>);
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the colour that `theme` chose, and so can replace it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Note({
  title,
  description,
  theme = 'green',
  titleStyle,
  descriptionStyle,
  containerStyle,
  children,
}: NoteProps) {
  // The two fallbacks differ: a theme left out is green, while an unknown name is primary. The
  // own-property test keeps an inherited name such as `toString` from passing as a theme.
  const backgroundColor = Object.hasOwn(backgrounds, theme)
    ? backgrounds[theme as keyof typeof backgrounds]
    : backgrounds.primary;
  return (
    <View style={[styles.box, { backgroundColor }, containerStyle]}>
      <Ground name="light">
        {title ? <Text style={[typo.title5, titleStyle]}>{title}</Text> : null}
        {description ? <Text style={[styles.description, descriptionStyle]}>{description}</Text> : null}
        {children}
      </Ground>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: size.fixed.regular,
    paddingTop: size.fixed.regular,
    paddingBottom: size.fixed.small,
  },
  description: { ...typo.p2, color: colors.black_200 },
});
