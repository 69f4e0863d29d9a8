import type { ViewProps } from 'react-native';

/** What a screen reader is told of a progress indicator; without a value, that something runs. */
export function percentRole(percent?: number): ViewProps {
  if (percent === undefined)
    return { accessible: true, accessibilityRole: 'progressbar', accessibilityState: { busy: true } };
  const now = Math.round(Math.min(Math.max(percent || 0, 0), 100));
  return {
    accessible: true,
    accessibilityRole: 'progressbar',
    accessibilityValue: { min: 0, max: 100, now },
  };
}
