import { CardStyleInterpolators, type StackCardStyleInterpolator } from '@react-navigation/stack';
import { deviceInfo } from '@/platform/deviceInfo';

/** The transition of a screen that rises from below. */
export function cardStyleInterpolatorVertical(): StackCardStyleInterpolator {
  return deviceInfo.os === 'ios'
    ? CardStyleInterpolators.forVerticalIOS
    : CardStyleInterpolators.forRevealFromBottomAndroid;
}
