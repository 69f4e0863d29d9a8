import { LinearGradient } from 'expo-linear-gradient';
import type { ColorValue } from 'react-native';
import { colors } from '@/theme/colors';
import { Touchable, type TouchableProps } from '../primitives/Touchable';
import { type SectionSpacing, takeSpacing } from './spacing';

const backgrounds: Record<string, string> = {
  gray: colors.black_600,
  'gray-light': colors.black_600,
  white: colors.basic.white,
  'green-light': colors.green_500,
};

export interface PageContainerProps extends TouchableProps, SectionSpacing {
  /** "gray", "gray-light", "white", "green-light" or a colour; two or more colours run from left to right. */
  background?: string | readonly string[] | null;
  /** The fill by another name. */
  backgroundColor?: string;
  showBorder?: boolean;
}

/** A section of a page. Screens stack them, and their spacing types give all pages one rhythm. */
export function PageContainer(props: PageContainerProps) {
  const { padding, others } = takeSpacing(props);
  const { backgroundColor: fill, background = fill, showBorder = false, onPress, style, ...rest } = others;
  const base = [padding, showBorder && { borderWidth: 1, borderColor: colors.black_500, borderRadius: 6 }];

  const [first, second, ...more] = typeof background === 'string' ? [background] : (background ?? []);
  if (first && second) {
    const across: [ColorValue, ColorValue, ...ColorValue[]] = [first, second, ...more];
    const { disabled: _, ref: __, ...view } = rest;
    return (
      <LinearGradient
        colors={across}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[base, style]}
        {...view}
      />
    );
  }
  const backgroundColor = first ? (backgrounds[first] ?? first) : 'transparent';
  return (
    <Touchable
      keepsTouches
      activeOpacity={onPress ? 0.8 : 1}
      onPress={onPress}
      style={[{ backgroundColor }, base, style]}
      {...rest}
    />
  );
}
