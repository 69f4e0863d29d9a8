/*
 * Draws an arrow in a disc, inside a touch area with invisible padding. One icon serves all four
 * directions by being turned. Colours are picked in order: the caller's own, then those of `alt`,
 * then the default dark disc with a white arrow.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { Icon, markOf, type NamedIcon } from '../icons/Icon';
import { platformShadow } from '../primitives/platformShadow';
import { Touchable, type TouchableProps } from '../primitives/Touchable';

/**
 * Clockwise from an icon that points up. Another `iconName` is turned by the same angles, so it
 * should point up too.
 */
const turns = { up: '0deg', right: '90deg', down: '180deg', left: '270deg' };

const small = { disc: 28, fontSize: 18, arrowHeight: 10 };
/**
 * "large" is the same as "small"; only "medium" has a bigger arrow. The disc is 28 in each.
 */
const sizes = { small, medium: { disc: 28, fontSize: 22, arrowHeight: 14 }, large: small };

export type ButtonChevronProps = TouchableProps & NamedIcon & ChevronLook;

interface ChevronLook {
  direction?: keyof typeof turns;
  size?: keyof typeof sizes;
  /** A white disc with a shadow and a dark arrow. */
  alt?: boolean;
  /**
   * Wins over `alt`, which then still gives the shadow and the dark arrow.
   */
  customBackgroundColor?: string;
  customArrowColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  /** The disc's; `style` is the touch area's. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A small round arrow. Its touch area is larger than the disc, which keeps its place all the same. */
export function ButtonChevron({
  direction = 'up',
  size = 'small',
  alt = false,
  customBackgroundColor,
  customArrowColor,
  iconName = 'chevron-up',
  iconType = 'Feather',
  iconStyle,
  containerStyle,
  style,
  ...rest
}: ButtonChevronProps) {
  // An unknown size falls back to "small", as an unknown direction does to "up" below.
  const { disc, fontSize, arrowHeight } = sizes[size] ?? sizes.small;
  const backgroundColor = customBackgroundColor || (alt ? colors.white : colors.black_100);
  // The icon's box is lower than its letter size, 10 against 18 for "small", and the line height
  // follows the box: 10 * 1.3 = 13. `iconStyle` comes last and can replace the turn, since a new
  // `transform` does not add to the old one.
  return (
    <Touchable {...rest} style={[styles.reach, style]}>
      <View
        style={[
          layout.center,
          { width: disc, height: disc, borderRadius: disc / 2, backgroundColor },
          alt && styles.shadow,
          containerStyle,
        ]}
      >
        <Icon
          {...markOf({ iconType, iconName } as NamedIcon)}
          size={fontSize}
          color={customArrowColor || (alt ? colors.black_100 : colors.basic.white)}
          style={[
            {
              height: arrowHeight,
              lineHeight: arrowHeight * 1.3,
              transform: [{ rotate: turns[direction] ?? turns.up }],
            },
            styles.arrow,
            iconStyle,
          ]}
        />
      </View>
    </Touchable>
  );
}

/**
 * The padding makes the area 48 by 38 around the disc of 28. The negative margins take back the
 * left and top padding, so the disc stands where it would without them; the right and bottom
 * padding still push neighbours away.
 */
const styles = StyleSheet.create({
  reach: { paddingVertical: 5, paddingHorizontal: 10, marginLeft: -10, marginTop: -5 },
  shadow: platformShadow({ y: 1, radius: 2, elevation: 0 }),
  arrow: { textAlign: 'center' },
});
