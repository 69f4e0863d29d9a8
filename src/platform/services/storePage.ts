import * as Application from 'expo-application';
import { Platform } from 'react-native';
import { serviceSettings } from '../settings';

/** The app's page in the store of this phone. Null on iOS without the store id. */
export function storePage(): string | null {
  if (Platform.OS === 'android') {
    return `https://play.google.com/store/apps/details?id=${Application.applicationId}`;
  }
  return serviceSettings.appStoreId ? `https://apps.apple.com/app/id${serviceSettings.appStoreId}` : null;
}
