/*
 * Draws one button in two shapes: a full one with a title and something at either side, or a round
 * one with a single icon. Size and theme are looked up first, and from them come the colours, the
 * paddings and the icon's measures. `side` draws the left and right ends, while `insets` keeps the
 * title clear of the icons there. The content stands in a `Ground` that names the surface behind
 * it. While loading, a spinner replaces the title or the round icon, but the sides stay.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Ground, groundOf, useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { Icon, type IconMark, type IconProps } from '../icons/Icon';
import { Spinner } from '../panels/Spinner';
import { platformShadow } from '../primitives/platformShadow';
import { Text, type TextProps } from '../primitives/Text';
import { reachAbove, reachAround, Touchable, type TouchableProps } from '../primitives/Touchable';
import { ProgressCircle } from '../progress/ProgressCircle';
import { buttonSizes } from './buttonSizes';
import { type ButtonThemeName, buttonThemes } from './buttonThemes';

/**
 * `isLoading` stands in for `busy`, which is therefore not accepted from the caller.
 */
export interface ButtonProps extends Omit<TouchableProps, 'busy' | 'keepsTouches'> {
  title?: string;
  /**
   * Spread before the title's style, so a `style` in here is replaced; `textStyle` is the way to
   * change the look.
   */
  titleProps?: Omit<TextProps, 'children'>;
  textStyle?: StyleProp<TextStyle>;
  uppercase?: boolean;
  /** The title stays as it is written, which it does anyway without `uppercase`. */
  noUppercase?: boolean;
  /** Keeps the title in the middle when only one side has an icon. */
  centerText?: boolean;
  /** A name outside the list means "primary1". */
  theme?: ButtonThemeName | (string & Record<never, never>);
  /**
   * Wins over the theme's colour for the title, the spinner and, unless `icon` has a colour, the
   * icons.
   */
  textColor?: string;
  size?: keyof typeof buttonSizes;
  /**
   * Clear inside, with the theme's main colour for the text.
   */
  outline?: boolean;
  /** Round, with `icon` alone. */
  isRound?: boolean;
  /**
   * Drawn only with `isRound`, but its colour also tints the side icons.
   */
  icon?: IconProps;
  iconLeft?: IconMark;
  iconRight?: IconMark;
  /**
   * Also goes to the progress circle of a round button that is loading.
   */
  iconStyle?: StyleProp<TextStyle>;
  /** Drawn where the icon of that side is missing. */
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  leftElementContainerStyle?: StyleProp<ViewStyle>;
  rightElementContainerStyle?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  /** Hugs the content instead of filling the width. */
  widthAuto?: boolean;
  /**
   * Applied after `containerStyle` and before `style`, so only the latter can change the shadow.
   */
  hasShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The flat text button of the first design generation. */
export function Button({
  title = 'Click Me',
  titleProps,
  textStyle,
  uppercase = false,
  noUppercase = false,
  centerText = true,
  theme = 'primary1',
  textColor,
  size = 'large',
  outline = false,
  isRound = false,
  icon,
  iconLeft,
  iconRight,
  iconStyle,
  leftElement,
  rightElement,
  leftElementContainerStyle,
  rightElementContainerStyle,
  isLoading = false,
  disabled = false,
  widthAuto = false,
  hasShadow = false,
  containerStyle,
  style,
  ...rest
}: ButtonProps) {
  const page = useGround();
  const sizes = buttonSizes[size] ?? buttonSizes.large;
  // `theme` may be any string, so only the table's own keys count. A plain lookup of "toString"
  // would find an inherited function instead of falling back.
  const colours = Object.hasOwn(buttonThemes, theme)
    ? buttonThemes[theme as ButtonThemeName]
    : buttonThemes.primary1;
  const color = textColor || (outline ? colours.mainColor : colours.textColor);
  // An icon is a quarter larger than the letters: 20 for a font size of 16.
  const iconProps = {
    size: sizes.fontSize * 1.25,
    color: icon?.color ?? color,
    style: iconStyle,
  };

  // An icon wins over an element on the same side. Both are placed absolutely, so they take no
  // part in the layout of the title.
  const side = (edge: 'left' | 'right') => {
    const sideIcon = edge === 'left' ? iconLeft : iconRight;
    const element = edge === 'left' ? leftElement : rightElement;
    const elementStyle = edge === 'left' ? leftElementContainerStyle : rightElementContainerStyle;
    const place = [styles.side, { [edge]: sizes.iconPosition }];
    // `iconProps` comes last here, so the button's size and colour win over the icon's own. The
    // round icon further down has it the other way about, and its own props win.
    if (sideIcon && !isRound) {
      return (
        <View style={place}>
          <Icon {...sideIcon} {...iconProps} />
        </View>
      );
    }
    // A round button skips its side icons but still draws an element given for that side.
    return element ? <View style={[place, elementStyle]}>{element}</View> : null;
  };

  // The order of the styles matters: paddings and theme colours come first, so `containerStyle`
  // and `style` can override them. A round button shows no title and sets no label from it, so the
  // caller should pass an `accessibilityLabel`. Disabled wins over loading for the opacity. With
  // `outline` the page shows through, so the content keeps the page's ground.
  return (
    <Touchable
      accessibilityLabel={isRound ? undefined : title}
      hitSlop={isRound ? reachAround(sizes.height) : reachAbove(sizes.height)}
      {...rest}
      disabled={disabled}
      busy={isLoading}
      style={[
        insets(sizes, { iconLeft: !!iconLeft, iconRight: !!iconRight, centerText, isRound }),
        {
          height: sizes.height,
          minWidth: sizes.height,
          width: widthAuto || isRound ? 'auto' : '100%',
          borderRadius: sizes.borderRadius,
          borderWidth: outline || colours.borderColor ? 2 : 0,
          borderColor: colours.borderColor ?? colours.mainColor,
          backgroundColor: outline ? 'transparent' : colours.mainColor,
          opacity: disabled ? 0.15 : isLoading ? 0.8 : 1,
        },
        styles.button,
        containerStyle,
        hasShadow && styles.shadow,
        style,
      ]}
    >
      <Ground name={outline ? page.name : groundOf(colours.mainColor)}>
        {side('left')}
        {!isRound && !isLoading && (
          <Text
            numberOfLines={1}
            {...titleProps}
            style={[
              {
                color,
                fontFamily: sizes.fontFamily,
                fontWeight: sizes.fontWeight,
                fontSize: sizes.fontSize,
                letterSpacing: sizes.letterSpacing,
              },
              styles.title,
              uppercase && !noUppercase && styles.uppercase,
              textStyle,
            ]}
          >
            {title}
          </Text>
        )}
        {!isRound && isLoading && (
          <View style={layout.center}>
            <Spinner type="ThreeBounce" size={sizes.height * 0.7} color={color} />
          </View>
        )}
        {side('right')}
        {isRound && icon && (
          <View style={[layout.absolute, layout.center]}>
            {isLoading ? (
              <ProgressCircle
                indeterminate
                thickness={2}
                borderWidth={2}
                color={color}
                style={iconStyle as StyleProp<ViewStyle>}
              />
            ) : (
              <Icon {...iconProps} {...icon} />
            )}
          </View>
        )}
      </Ground>
    </Touchable>
  );
}

/**
 * Only whether there is an icon matters here, not which one. Side elements are not counted and get
 * no room.
 */
interface InsetFacts {
  iconLeft: boolean;
  iconRight: boolean;
  centerText: boolean;
  isRound: boolean;
}

/** An icon takes its room from the title; a centred title gives as much on the other side. */
function insets(
  { paddingHorizontal, iconOffset }: (typeof buttonSizes)['large'],
  { iconLeft, iconRight, centerText, isRound }: InsetFacts,
) {
  // The round icon is centred over the whole button, so padding would serve nothing.
  if (isRound) return { paddingLeft: 0, paddingRight: 0 };
  const left = paddingHorizontal + (iconLeft ? iconOffset : 0);
  const right = paddingHorizontal + (iconRight ? iconOffset : 0);
  // With a padding of 20, an offset of 10 and an icon on the left only, a centred title gets 30 on
  // both sides; otherwise it gets 30 and 20.
  const larger = Math.max(left, right);
  return centerText
    ? { paddingLeft: larger, paddingRight: larger }
    : { paddingLeft: left, paddingRight: right };
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', justifyContent: 'center' },
  shadow: platformShadow({ y: 2, radius: 3, elevation: 2 }),
  side: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  // Android would make room above the letters, which moves them out of the middle.
  title: { textAlign: 'center', includeFontPadding: false },
  uppercase: { textTransform: 'uppercase' },
});
