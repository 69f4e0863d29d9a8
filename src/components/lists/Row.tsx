import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { layout } from '@/theme/layout';

export interface RowProps extends TouchableProps {
  left?: ReactNode;
  right?: ReactNode;
  /** The column between them, usually texts. It takes the room that is left. */
  children?: ReactNode;
  columnStyle?: StyleProp<ViewStyle>;
  /** Laid over the row's own style; a `style` replaces that. */
  containerStyle?: StyleProp<ViewStyle>;
  /** A row that is chosen or locked stands still even with an `onPress`. */
  isPressable?: boolean;
}

/**
 * The row under every list row of the kit. A mark in its slots that only repeats the row's action needs no
 * handler of its own: a press on it is a press on the row.
 */
export function Row({
  left,
  right,
  children,
  columnStyle,
  containerStyle,
  isPressable = true,
  onPress,
  onLongPress,
  ...rest
}: RowProps) {
  return (
    <Touchable
      onPress={isPressable ? onPress : undefined}
      onLongPress={isPressable ? onLongPress : undefined}
      style={[styles.row, containerStyle]}
      {...rest}
    >
      {left}
      <View style={[styles.column, columnStyle]}>{children}</View>
      {right}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter },
  column: { flexGrow: 1, flexShrink: 1 },
});
