import { deviceInfo } from '@/platform/deviceInfo';
import { serviceSettings } from '@/platform/settings';
import { openExternal } from './openExternal';

/** By what the stores know the app. */
export const APPLE_APP_ID = serviceSettings.appStoreId;
export const ANDROID_APP_PACKAGE_NAME = 'com.zelto.app';

/** The app's own page in the store of this phone. Answers whether it opened. */
export function openStorePage(): Promise<boolean> {
  return openExternal(
    deviceInfo.os === 'ios'
      ? `https://apps.apple.com/us/app/id${APPLE_APP_ID}`
      : `market://details?id=${ANDROID_APP_PACKAGE_NAME}`,
  );
}
