import { Platform, type ViewProps } from 'react-native';

/** What a screen reader is told of a progress indicator; without a value, that something runs. */
export function percentRole(percent?: number): ViewProps {
  if (percent === undefined) {
    return { accessible: true, role: 'progressbar', 'aria-busy': true, 'aria-label': 'Loading' };
  }
  const now = Math.round(Math.min(Math.max(percent || 0, 0), 100));
  return {
    accessible: true,
    role: 'progressbar',
    // Within a button phones read names only.
    'aria-label': now === 0 ? 'Not started' : `${now}% done`,
    // They would say the figure twice.
    ...(Platform.OS === 'web' && { 'aria-valuemin': 0, 'aria-valuemax': 100, 'aria-valuenow': now }),
  };
}
