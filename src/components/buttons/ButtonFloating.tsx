/*
 * Pins a `Button` over its parent's content and hands all props on to it unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { shadows } from '@/theme/shades';
import { platformShadow } from '../primitives/platformShadow';
import { Button, type ButtonProps } from './Button';

/** A `Button` in the bottom right corner of its parent. */
export function ButtonFloating(props: ButtonProps) {
  return (
    <View style={styles.corner}>
      <Button {...props} />
    </View>
  );
}

/**
 * Placed absolutely, the corner takes no room in the parent, so content can lie under it. The
 * shadow belongs to this wrapper, apart from the button's `hasShadow`.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    bottom: 10,
    right: 10,
    borderRadius: 100,
    ...platformShadow({ color: shadows.floating, y: 2, radius: 4, elevation: 1 }),
  },
});
