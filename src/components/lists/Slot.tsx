import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** A box for one part of a row or a card. Without content there is no box either. */
export function Slot({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const isEmpty = children === undefined || children === null || children === false || children === '';
  return isEmpty ? null : <View style={style}>{children}</View>;
}
