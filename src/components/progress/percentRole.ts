import type { ViewProps } from 'react-native';

/** What a screen reader is told of a progress indicator; without a value, that something runs. */
export function percentRole(percent?: number): ViewProps {
  if (percent === undefined) {
    return { accessible: true, role: 'progressbar', 'aria-busy': true, 'aria-label': 'Loading' };
  }
  const now = Math.round(Math.min(Math.max(percent || 0, 0), 100));
  return {
    accessible: true,
    role: 'progressbar',
    'aria-label': 'Progress',
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': now,
  };
}
