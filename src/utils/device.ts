import { deviceInfo } from '@/platform/deviceInfo';
import { scaleHeight, scaleModerately } from '@/theme/scale';

export const IS_IOS = deviceInfo.os === 'ios';

/** Lengths drawn for the design's screen, on this phone. */
export const fontScale = (size: number) => scaleModerately(size + 1.6, deviceInfo.os === 'ios' ? 1 : 0.5);
export const lineHeightScale = (size: number) => scaleModerately(size, deviceInfo.os === 'ios' ? 1.5 : 1);
export const zeltoVertScale = scaleHeight;
