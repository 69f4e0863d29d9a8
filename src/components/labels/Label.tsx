/*
 * Draws a badge by combining three choices: `presentation` picks a look, the look names a colour
 * set of the resolved theme, and `size` gives the measures. The drawing grows from the inside out:
 * first the box with icons and texts, then a gradient behind it if the look has one, then a frame
 * if a border is wanted. The result stands in a `Ground` named after the fill colour, inside an
 * outer view that takes the caller's `style`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Ground, groundOf } from '@/theme/ground';
import { type GradientTheme, type ThemeChoice, useResolvedTheme } from '@/theme/themes';
import { GradientBackground, type GradientDirection } from '../gradients/GradientBackground';
import { isPlainText } from '../primitives/isPlainText';
import { Text } from '../primitives/Text';
import { labelSizes } from './labelSizes';

interface LabelLook {
  /**
   * The key under which the resolved theme keeps this look's text, wrapper and border styles.
   */
  colours: 'primaryLabel' | 'secondaryLabel' | 'borderlessLabel' | 'gradientLabel';
  /**
   * A look without it gets no gradient, whatever `direction` the caller passes.
   */
  gradient?: GradientDirection;
  /** Stacked, as wide as its parent, with two square corners. */
  isTall?: boolean;
}

/**
 * `satisfies` checks each look but keeps the exact keys, from which the type of `presentation` is
 * made.
 */
const looks = {
  primary: { colours: 'primaryLabel' },
  secondary: { colours: 'secondaryLabel' },
  /** For a `backgroundColor` of the caller's own. */
  dynamic: { colours: 'secondaryLabel' },
  tall: { colours: 'secondaryLabel', isTall: true },
  borderless: { colours: 'borderlessLabel' },
  gradient: { colours: 'gradientLabel', gradient: 'primaryGradient' },
  'horizontal-gradient': { colours: 'gradientLabel', gradient: 'secondaryGradient' },
  'tall-gradient': { colours: 'gradientLabel', gradient: 'primaryGradient', isTall: true },
} satisfies Record<string, LabelLook>;

export interface LabelProps {
  /** Null and a name that no theme has both mean "dual1". */
  theme?: ThemeChoice;
  size?: keyof typeof labelSizes;
  /** A text outside the list means "primary". */
  presentation?: keyof typeof looks | (string & Record<never, never>);
  /** Which way a gradient runs. The look says so by itself. */
  direction?: GradientDirection;
  /**
   * Drawn only when there are no children.
   */
  text?: string | number | null;
  /** Applies to `text`, not to a text given as children. */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Plain text is wrapped in a text element with the label's own style; anything else is placed as
   * it is.
   */
  children?: ReactNode;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Short texts beside the content. */
  leftElement?: ReactNode;
  rightElement?: string | number | null;
  /** Puts the left icon and the left text in one row above the content of a tall label. */
  isFlexofLeftItems?: boolean;
  hasBorder?: boolean;
  /**
   * Has an effect only together with `hasBorder`; it then replaces the theme's frame colour.
   */
  borderColor?: string;
  backgroundColor?: string;
  innerLabelStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A small coloured badge: a rate, "NEW", the days that are left. */
export function Label({
  theme = 'dual2',
  size = 'label3',
  presentation = 'primary',
  direction,
  text,
  textStyle,
  children,
  leftIcon,
  rightIcon,
  leftElement,
  rightElement,
  isFlexofLeftItems = false,
  hasBorder = false,
  borderColor,
  backgroundColor,
  innerLabelStyle,
  style,
}: LabelProps) {
  // The default "dual2" applies only when `theme` is left out. Null passes the default by and ends
  // at the fallback "dual1".
  const resolvedTheme = useResolvedTheme(theme, 'dual1');
  const sizes = labelSizes[size] ?? labelSizes.label3;
  // An own-key check, not a plain lookup: a text such as "toString" would otherwise find an
  // inherited member instead of falling back to primary.
  const look: LabelLook = Object.hasOwn(looks, presentation)
    ? looks[presentation as keyof typeof looks]
    : looks.primary;
  const isTall = look.isTall ?? false;
  const colours: Partial<GradientTheme['primaryLabel']> = resolvedTheme[look.colours];
  const contentStyle = [sizes.text, colours.text, styles.text];
  // Follows the same order as the box below: the caller's colour first, then the theme's. The
  // wrapper is flattened because a style may be nested in arrays.
  const fill = backgroundColor ?? StyleSheet.flatten(colours.wrapper)?.backgroundColor;

  // `!!` turns an empty text or 0 into false; React Native does not accept bare text inside a
  // `View`. In a tall label the icon brings its own space below, unless it shares a row, which has
  // that space already.
  const icon = !!leftIcon && (
    <View
      style={[
        isTall ? sizes.tallLeftIcon : sizes.leftIcon,
        isTall && !isFlexofLeftItems && { marginBottom: 5 },
      ]}
    >
      {leftIcon}
    </View>
  );
  // Alone in a tall label the text keeps 30 below it; in the shared row the row's 5 replaces that.
  const caption = !!leftElement && (
    <Text style={[sizes.leftElement, styles.text, isTall && !isFlexofLeftItems && { marginBottom: 30 }]}>
      {leftElement}
    </Text>
  );

  // Later styles win, so the order counts: the tall measures replace the radius of
  // `sizes.wrapper`, the caller's background replaces the theme's, and `innerLabelStyle` can
  // override them all.
  let drawing = (
    <View
      style={[
        colours.wrapper,
        sizes.wrapper,
        isTall ? [sizes.tallWrapper, styles.tall] : styles.row,
        !!backgroundColor && { backgroundColor },
        innerLabelStyle,
      ]}
    >
      {isFlexofLeftItems ? (
        <View style={[styles.row, styles.leftItems]}>
          {icon}
          {caption}
        </View>
      ) : (
        <>
          {icon}
          {caption}
        </>
      )}
      {!!children && (isPlainText(children) ? <Text style={contentStyle}>{children}</Text> : children)}
      {!children && !!text && <Text style={[contentStyle, textStyle]}>{text}</Text>}
      {!!rightIcon && (
        <View style={[isTall ? sizes.tallRightIcon : sizes.rightIcon, !children && { marginLeft: 0 }]}>
          {rightIcon}
        </View>
      )}
      {!!rightElement && (
        <Text style={[sizes.rightElement, styles.text, isTall && { marginBottom: 5 }]}>{rightElement}</Text>
      )}
    </View>
  );

  if (look.gradient) {
    // The background needs rounded corners of its own, as it lies outside the box; `overflow:
    // 'hidden'` then cuts the content to them.
    const shape = isTall ? styles.tallGradient : { borderRadius: sizes.wrapper.borderRadius };
    drawing = (
      <GradientBackground
        theme={resolvedTheme}
        direction={direction ?? look.gradient}
        style={[shape, styles.gradient]}
      >
        {drawing}
      </GradientBackground>
    );
  }
  // The frame is a padded view behind the drawing, not a border line, so it surrounds the gradient
  // too. For "label3" the padding of 4 shows as an edge 4 wide.
  if (hasBorder) {
    const frameColour = borderColor ? { backgroundColor: borderColor } : colours.border;
    drawing = <View style={[sizes.border, frameColour]}>{drawing}</View>;
  }
  // The row lets a label hug its text wherever it stands.
  return (
    <View style={[!isTall && styles.row, style]}>
      <Ground name={groundOf(String(fill))}>{drawing}</Ground>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tall: { width: '100%', alignItems: 'center' },
  leftItems: { justifyContent: 'center', gap: 4, marginBottom: 5 },
  text: { textAlign: 'center' },
  gradient: { overflow: 'hidden' },
  tallGradient: { borderRadius: 20, borderTopRightRadius: 0, borderBottomLeftRadius: 0 },
});
