/*
 * Fills the space it is given with white or light grey; the caller's style comes later and can
 * override both.
 */
import { View, type ViewProps } from 'react-native';
import { colors } from '@/theme/colors';

export interface PageProps extends ViewProps {
  /** Light grey instead of white. */
  hasBackground?: boolean;
}

export function Page({ hasBackground = false, style, ...rest }: PageProps) {
  const backgroundColor = hasBackground ? colors.black_600 : colors.basic.white;
  return <View style={[{ flex: 1, backgroundColor }, style]} {...rest} />;
}
