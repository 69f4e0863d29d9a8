/*
 * Draws a white icon on a disc in the primary colour, with an optional label below. The whole
 * column takes the touch, label included.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { Icon, markOf, type NamedIcon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { Touchable, type TouchableProps } from '../primitives/Touchable';

export type ButtonCircleProps = TouchableProps & NamedIcon & CircleLook;

interface CircleLook {
  /**
   * The disc's width and height; the icon follows at size / 1.7, about 23.5 for 40.
   */
  size?: number;
  /** Under the disc. */
  label?: string;
  /** The disc's. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function ButtonCircle({
  iconName,
  iconType,
  size = 40,
  label,
  containerStyle,
  style,
  ...rest
}: ButtonCircleProps) {
  // `style` goes to the column and `containerStyle` to the disc, where it can override the size
  // but leaves the icon as it is.
  return (
    <Touchable {...rest} style={[styles.column, style]}>
      <View style={[styles.disc, { width: size, height: size }, containerStyle]}>
        <Icon {...markOf({ iconType, iconName } as NamedIcon)} size={size / 1.7} color={colors.white} />
      </View>
      {!!label && <Text style={styles.label}>{label}</Text>}
    </Touchable>
  );
}

/**
 * A radius of 100 keeps discs round up to a size of 200.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  disc: { ...layout.center, borderRadius: 100, backgroundColor: colors.primary.color1 },
  label: { ...bodyFont, fontSize: 15, letterSpacing: -0.35, marginTop: 15 },
});
