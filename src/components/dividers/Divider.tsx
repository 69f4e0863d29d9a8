/*
 * Draws either a small dot between inline items or a horizontal line with space around it. For the
 * line, spaceOf settles the space above and below, the reset settings can remove it, and the
 * result becomes margin or padding. The colour comes from the caller or else from the ground the
 * divider lies on.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ColorName, colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { scaleHeight } from '@/theme/scale';
import { size } from '@/theme/size';
import { Touchable } from '../primitives/Touchable';

const thicknesses = { line: 1, double: 6 };

export interface DividerProps {
  /** A dot stands between inline items and has no other setting than `style`. */
  type?: 'horizontal' | 'dot';
  color?: ColorName;
  /**
   * A number is used directly as the line's width; a name is looked up in thicknesses.
   */
  borderType?: keyof typeof thicknesses | number;
  /** Above and below. A named space shrinks on short screens and never grows. */
  paddingSize?: keyof typeof size.fixed | number;
  /** The space belongs to the block instead of lying around it. */
  usePadding?: boolean;
  /**
   * Removes the space on both sides, whatever resetTop and resetBottom say.
   */
  reset?: boolean;
  resetTop?: boolean;
  resetBottom?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Numbers pass through unscaled. A named length of 20 becomes 18 where scaling gives 18, but stays
 * 20 where scaling gives 23.
 */
function spaceOf(paddingSize: NonNullable<DividerProps['paddingSize']>) {
  if (typeof paddingSize === 'number') return paddingSize;
  const length = size.fixed[paddingSize];
  return Math.min(length, scaleHeight(length));
}

export function Divider({
  type = 'horizontal',
  color,
  borderType = 'line',
  paddingSize = 'small',
  usePadding = false,
  reset = false,
  resetTop = false,
  resetBottom = false,
  style,
}: DividerProps) {
  const ground = useGround();
  // Returns only after useGround has run, so a change of type does not alter the order of hooks.
  if (type === 'dot') return <View style={[styles.dot, style]} />;

  const top = reset || resetTop ? 0 : spaceOf(paddingSize);
  const bottom = reset || resetBottom ? 0 : spaceOf(paddingSize);
  // The caller's style comes last and can override the computed margin or padding.
  return (
    <Touchable
      keepsTouches
      activeOpacity={1}
      style={[
        usePadding ? { paddingTop: top, paddingBottom: bottom } : { marginTop: top, marginBottom: bottom },
        style,
      ]}
    >
      <View
        style={{
          borderBottomColor: color ? colors[color] : ground.line,
          borderBottomWidth: typeof borderType === 'number' ? borderType : thicknesses[borderType],
        }}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  dot: { width: 3, height: 3, borderRadius: 3, marginHorizontal: 5, backgroundColor: colors.black_200 },
});
