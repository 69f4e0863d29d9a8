/*
 * Passes its content and touches on to `Touchable` and marks the active choice twice: by the
 * border's colour for the eye, and by the selected state for screen readers.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { scaleHeight, scaleWidth } from '@/theme/scale';
import { platformShadow } from '../primitives/platformShadow';
import { Touchable, type TouchableProps } from '../primitives/Touchable';

/**
 * Whoever renders the box holds the choice; the box keeps no state of its own.
 */
export interface ButtonActiveProps extends TouchableProps {
  active?: boolean;
  activeColor?: string;
  inactiveColor?: string;
  hasShadow?: boolean;
}

/** A white box whose border shows whether it is the active choice. */
export function ButtonActive({
  active = false,
  activeColor = colors.black_100,
  inactiveColor = colors.quarla.functional.black_150,
  hasShadow = true,
  style,
  ...rest
}: ButtonActiveProps) {
  // The border colour comes after the caller's `style`, so the style cannot hide which box is
  // active. An `accessibilityState` from the caller replaces the one here whole, `selected`
  // included.
  return (
    <Touchable
      accessibilityState={{ selected: active }}
      {...rest}
      style={[
        styles.box,
        hasShadow && styles.shadow,
        style,
        { borderColor: active ? activeColor : inactiveColor },
      ]}
    />
  );
}

/**
 * The scaled paddings are worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.white,
    borderWidth: 1,
    borderRadius: 6,
    paddingVertical: scaleHeight(6),
    paddingHorizontal: scaleWidth(6),
  },
  shadow: platformShadow({ x: 1, y: 2, radius: 3, elevation: 3 }),
});
