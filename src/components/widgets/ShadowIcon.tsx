/*
 * Draws an information icon on a white, shadowed disc, and `color` tints the icon alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { platformShadow } from '@/components/primitives/platformShadow';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { IS_IOS } from '@/utils/device';

export interface ShadowIconProps {
  color?: string;
  /**
   * Goes to the disc, after its own styles. The radius of 12 is half of 24, so a new size needs a
   * new radius to stay round.
   */
  style?: StyleProp<ViewStyle>;
}

/** A badge that says there is more to know. What it stands on takes the press. */
export function ShadowIcon({ color = colors.primary.color1, style }: ShadowIconProps) {
  return (
    <View style={[styles.disc, style]}>
      <Icon type="Feather" name="info" size={18} color={color} containerStyle={IS_IOS && styles.lower} />
    </View>
  );
}

/**
 * `lower` shifts the icon by 2 on iOS only.
 */
const styles = StyleSheet.create({
  disc: {
    ...layout.center,
    ...platformShadow({ y: 1, radius: 3, elevation: 3 }),
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  lower: { top: 2 },
});
