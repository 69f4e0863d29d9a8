/*
 * Wraps children in a view whose hidden overflow cuts them to the radius; `containerStyle` comes
 * last, so it can override both.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface BoxProps {
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Clips its content to round corners. */
export function Box({ borderRadius = 8, containerStyle, children }: BoxProps) {
  return <View style={[{ borderRadius, overflow: 'hidden' }, containerStyle]}>{children}</View>;
}
