import { Platform, type ViewStyle } from 'react-native';
import { shadows } from '@/theme/shades';
import { IS_IOS } from '@/utils/device';

interface Shadow {
  /** With its transparency. */
  color?: string;
  x?: number;
  y: number;
  radius: number;
  /** Android draws its own shadow from this height alone. */
  elevation: number;
}

/**
 * For what lies over its neighbours on a page. Android draws the higher ones last, whatever the order says, and a bar with
 * a shadow is higher than a cover without.
 */
export const onTop = (place: number): ViewStyle => ({ zIndex: place, elevation: 20 + place });

export function platformShadow({ color = shadows.standard, x = 0, y, radius, elevation }: Shadow): ViewStyle {
  // A browser's blur is twice the radius that a phone takes.
  if (Platform.OS === 'web') return { boxShadow: `${x}px ${y}px ${2 * radius}px ${color}` };
  if (!IS_IOS) return { elevation };
  return {
    shadowColor: color,
    shadowOffset: { width: x, height: y },
    shadowRadius: radius,
    shadowOpacity: 1,
  };
}
