/*
 * Draws a rounded button with a label, recoloured and given a cross while it is active. It keeps
 * no state: a press calls onPress, and the look changes when the caller passes another isActive.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface TagProps {
  name: string;
  isActive?: boolean;
  /**
   * Called for a press in either state. The cross has no handler of its own, so it is no separate
   * way to switch off.
   */
  onPress?: () => void;
  /**
   * Applied last, so it can override the pill's own padding, margin and background.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

const { black_100, black_200, black_450, white } = colors.quarla.functional;

/** A pill that turns a filter on and off. The screen keeps which ones are on. */
export function Tag({ name, isActive = false, onPress, containerStyle }: TagProps) {
  return (
    <Touchable
      accessibilityState={{ selected: isActive }}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: isActive ? black_100 : black_450 }, containerStyle]}
    >
      <Text style={[typo.button3, { color: isActive ? white : black_200 }]}>{name}</Text>
      {isActive ? (
        <View style={styles.cross}>
          <Icon type="Zelto" name="XCircle" size={18} color={white} />
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...layout.row.init,
    ...layout.row.vCenter,
    paddingVertical: 8,
    paddingHorizontal: 12,
    marginVertical: 4,
    borderRadius: 27,
  },
  cross: { width: 18, height: 18, marginLeft: 5 },
});
