import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { IS_IOS } from '@/utils/device';

const atStart = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };

/** What the system covers at each edge of the screen. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? atStart;

/** A status bar higher than this stands beside a notch or an island. */
const PLAIN_STATUS_BAR = 24;

export function useHasNotch() {
  const { top } = useInsets();
  return IS_IOS && top > PLAIN_STATUS_BAR;
}
