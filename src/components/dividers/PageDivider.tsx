/*
 * Draws a full-width rule whose thickness and default margin scale with the screen height.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useGround } from '@/theme/ground';
import { scaleHeight } from '@/theme/scale';
import { greys } from '@/theme/shades';

export interface PageDividerProps {
  marginVertical?: number;
  backgroundColor?: string;
  styleProps?: StyleProp<ViewStyle>;
}

/** A thin light rule with space above and below. */
export function PageDivider({
  marginVertical = scaleHeight(10),
  backgroundColor,
  styleProps,
}: PageDividerProps) {
  const ground = useGround();
  // A given colour wins. Otherwise a dark ground supplies its own line colour, and any other
  // ground gets the fixed grey.
  const color = backgroundColor ?? (ground.name === 'dark' ? ground.line : greys.pageDivider);
  return (
    <View
      style={[{ width: '100%', height: scaleHeight(1), marginVertical, backgroundColor: color }, styleProps]}
    />
  );
}
