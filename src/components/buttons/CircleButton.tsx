/*
 * Draws a round button around its children, or around a close mark when there are none. The fill
 * is the theme's gradient, a given colour, the page's panel colour or nothing. `Ground` tells the
 * content what it stands on, so that choice has to follow the fill. With a theme and a thin
 * border, an inner disc covers the gradient except for its rim.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { Ground, groundOf, useGround } from '@/theme/ground';
import type { ThemeChoice } from '@/theme/themes';
import { GradientBackground } from '../gradients/GradientBackground';
import { Icon } from '../icons/Icon';
import { reachAround, Touchable, type TouchableProps } from '../primitives/Touchable';
import { kitSizes } from './kitSizes';

/** The 47-point size has no member here and goes by the plain text "lg". */
export const ButtonSize = { md: 'md', sm: 'sm', mid: 'mid', xl: 'xl' } as const;

export type CircleButtonSize = keyof typeof kitSizes.CircleButton;

const { black_500 } = colors.quarla.functional;

/**
 * `loading` stands in for `busy`, which callers cannot pass.
 */
export interface CircleButtonProps extends Omit<TouchableProps, 'busy' | 'keepsTouches'> {
  size?: CircleButtonSize;
  /** Fills the button with the theme's gradient. */
  theme?: ThemeChoice;
  /** Dims the button and stops presses. */
  loading?: boolean;
  /**
   * An automatic margin on the other side takes up the free room and pushes the button over.
   */
  rightAlign?: boolean;
  leftAlign?: boolean;
  /**
   * Fills with the page's panel colour unless `backgroundColor` is given. A theme overrules both.
   */
  hasBackground?: boolean;
  backgroundColor?: string;
  /** Tint of the close mark that stands in for missing children. */
  color?: string;
  /** With a theme: a disc inside a thin gradient rim, filled with `borderColor`. */
  hasThinBorder?: boolean;
  /**
   * Has no effect without both a theme and `hasThinBorder`.
   */
  borderColor?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function CircleButton({
  size = ButtonSize.md,
  theme,
  loading = false,
  disabled = false,
  rightAlign = false,
  leftAlign = false,
  hasBackground = false,
  backgroundColor,
  color,
  hasThinBorder = false,
  borderColor = black_500,
  children,
  style,
  ...rest
}: CircleButtonProps) {
  const page = useGround();
  // Follows the order of the fills: a gradient counts as light, a given colour is judged by
  // itself, and otherwise the page's ground goes on.
  const under = theme ? 'light' : backgroundColor ? groundOf(backgroundColor) : page.name;
  const { border, icon, gradientBorder } = kitSizes.CircleButton[size] ?? kitSizes.CircleButton.md;
  const hasFill = !theme && (hasBackground || backgroundColor);
  // What the paddings on both sides leave for the close mark: a width of 47 with paddings of 3 and
  // 10 would give 47 - 2 * 13 = 21.
  const drawingSize = border.width - 2 * (border.padding + icon.padding);

  const content = (
    <View style={styles.content}>
      <Ground name={under}>
        {children || <Icon type="Zelto" name="Close" size={drawingSize} color={color} />}
      </Ground>
    </View>
  );
  return (
    <Touchable
      accessibilityLabel={children ? undefined : 'Close'}
      hitSlop={reachAround(border.width)}
      {...rest}
      disabled={disabled}
      busy={loading}
      style={[
        { opacity: disabled || loading ? 0.75 : 1 },
        rightAlign && { marginLeft: 'auto' },
        leftAlign && { marginRight: 'auto' },
        hasFill && { backgroundColor: backgroundColor || page.panel },
        border,
        style,
        hasThinBorder && { padding: 2 },
        !!theme && { overflow: 'hidden' },
      ]}
    >
      {!!theme && <GradientBackground theme={theme} direction="horizontal" style={StyleSheet.absoluteFill} />}
      {theme && hasThinBorder ? (
        <View style={[styles.disc, gradientBorder, { backgroundColor: borderColor }]}>{content}</View>
      ) : (
        content
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  disc: { width: '100%', height: '100%', borderRadius: 110, borderWidth: 2, borderColor: 'transparent' },
});
