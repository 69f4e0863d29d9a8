import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_IOS } from '@/utils/device';

/** A status bar higher than this stands beside a notch or an island. */
const PLAIN_STATUS_BAR = 24;

export function useHasNotch() {
  const { top } = useSafeAreaInsets();
  return IS_IOS && top > PLAIN_STATUS_BAR;
}
