import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useGround } from '@/theme/ground';

const heights = { sm: 1, md: 2, lg: 6 };

export interface RuleDividerProps {
  /** Without a size the rule takes its height from `style`. */
  size?: keyof typeof heights;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A rule across the whole width: thick between sections, thin between rows. */
export function RuleDivider({ size, color, style }: RuleDividerProps) {
  const ground = useGround();
  // A thick rule parts as clearly in the fainter of the two.
  const backgroundColor = color ?? (size === 'lg' ? ground.panel : ground.line);
  return <View style={[{ width: '100%', backgroundColor, height: size && heights[size] }, style]} />;
}
