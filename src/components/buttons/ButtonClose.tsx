/*
 * Draws a black "x" in a padded touch area, labelled "Close" unless the caller names it otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { layout } from '@/theme/layout';
import { size as sizes } from '@/theme/size';
import { IS_IOS } from '@/utils/device';
import { Icon } from '../icons/Icon';
import { Touchable, type TouchableProps } from '../primitives/Touchable';

export interface ButtonCloseProps extends TouchableProps {
  /**
   * The icon's size; the padding comes on top.
   */
  size?: number;
}

/** The "x" of modals, articles and payment headers. */
export function ButtonClose({ size = 30, style, ...rest }: ButtonCloseProps) {
  // Outside iOS the box is 4 smaller than the icon, 26 for the default 30, while the icon keeps
  // its full size.
  const side = IS_IOS ? size : size - 4;
  return (
    <Touchable accessibilityLabel="Close" {...rest} style={[styles.button, style]}>
      <View style={[layout.center, { width: side, height: side }]}>
        <Icon type="Feather" name="x" size={size} color="black" />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { ...layout.center, padding: sizes.fixed.small },
});
