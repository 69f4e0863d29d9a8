/*
 * Pads its children by 2% on both sides; `style` comes later, so a caller can replace that
 * padding.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface ContainerProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Keeps narrow margins left and right. */
export function Container({ style, children }: ContainerProps) {
  return <View style={[{ paddingHorizontal: '2%' }, style]}>{children}</View>;
}
