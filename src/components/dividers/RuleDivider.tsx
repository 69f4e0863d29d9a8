import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';

const heights = { sm: 1, md: 2, lg: 6 };

export interface RuleDividerProps {
  /** Without a size the rule takes its height from `style`. */
  size?: keyof typeof heights;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A rule across the whole width: thick between sections, thin between rows. */
export function RuleDivider({ size, color = colors.quarla.functional.black_500, style }: RuleDividerProps) {
  return <View style={[{ width: '100%', backgroundColor: color, height: size && heights[size] }, style]} />;
}
