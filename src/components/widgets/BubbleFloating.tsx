/*
 * Lays a count over whatever its parent holds: the bubble is positioned absolutely, so it takes no
 * room in the layout. The caller's `style` comes last and can move it or replace its look.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { platformShadow } from '@/components/primitives/platformShadow';
import { Text } from '@/components/primitives/Text';
import { type ColorName, colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { shadows } from '@/theme/shades';
import { typo } from '@/theme/typo';

export interface BubbleFloatingProps {
  /** Without one, and at 0, there is no bubble. */
  count?: number;
  /**
   * A larger count is cut to this and a plus: by default 99 shows as "99" and 100 as "99+".
   */
  maxCount?: number;
  /** A name that the colour table does not hold gives red. */
  color?: ColorName | (string & Record<never, never>);
  textColor?: string;
  /**
   * Added on both sides, so the inside stays 16 high: with 2 the bubble is 20 high with a radius
   * of 10.
   */
  borderWidth?: number;
  hasShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A small count over the corner of an icon. */
export function BubbleFloating({
  count,
  maxCount = 99,
  color = 'red_100',
  textColor = colors.white,
  borderWidth = 0,
  hasShadow = false,
  style,
}: BubbleFloatingProps) {
  if (!count) return null;
  // The own-property test keeps out inherited names such as `toString`. An entry that is a group,
  // such as `primary`, is found but is not a string, so it ends in red too.
  const named = Object.hasOwn(colors, color) ? colors[color as ColorName] : undefined;
  return (
    <View
      style={[
        styles.bubble,
        {
          height: 16 + 2 * borderWidth,
          borderRadius: 8 + borderWidth,
          borderWidth,
          backgroundColor: typeof named === 'string' ? named : colors.red_100,
        },
        hasShadow && styles.shadow,
        style,
      ]}
    >
      <Text style={[typo.caption2, { lineHeight: 16 - borderWidth, color: textColor }]}>
        {count > maxCount ? `${maxCount}+` : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    ...layout.center,
    position: 'absolute',
    bottom: 20,
    left: 16,
    minWidth: 16,
    paddingHorizontal: 4.5,
    borderColor: colors.white,
  },
  shadow: platformShadow({ color: shadows.floating, y: 2, radius: 4, elevation: 1 }),
});
