import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Ground, useGround } from '@/theme/ground';
import type { GradientTheme } from '@/theme/themes';
import { GradientBackground } from '../gradients/GradientBackground';
import { Touchable, type TouchableProps } from '../primitives/Touchable';
import type { PillLook } from './looks';

interface PillProps extends Omit<TouchableProps, 'style'> {
  theme: GradientTheme;
  look: PillLook;
  borderRadius: number;
  isFullWidth?: boolean;
  isDimmed?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The shape under the text buttons: a pressable body, with a layer of colour around or behind it. */
export function Pill({
  theme,
  look,
  borderRadius,
  isFullWidth = false,
  isDimmed = false,
  bodyStyle,
  children,
  ...rest
}: PillProps) {
  const page = useGround();
  const width = isFullWidth && styles.fullWidth;
  const layer = [{ borderRadius }, styles.layer, width];
  let drawing = (
    <View style={[{ borderRadius }, width, bodyStyle]}>
      <Ground name={look.ground ?? page.name}>{children}</Ground>
    </View>
  );
  if (look.gradient) {
    drawing = (
      <GradientBackground theme={theme} direction={look.gradient} style={[layer, look.isRing && styles.ring]}>
        {drawing}
      </GradientBackground>
    );
  } else if (look.fill) {
    drawing = <View style={[layer, { backgroundColor: look.fill }]}>{drawing}</View>;
  }

  const button = (
    <Touchable {...rest} style={[styles.button, width, { opacity: isDimmed ? 0.75 : 1 }]}>
      {drawing}
    </Touchable>
  );
  // In a column a child is as wide as its parent; the row around it lets the button hug its text.
  return isFullWidth ? button : <View style={styles.row}>{button}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  button: { flexShrink: 1 },
  fullWidth: { width: '100%' },
  layer: { overflow: 'hidden' },
  ring: { padding: 1.5 },
});
