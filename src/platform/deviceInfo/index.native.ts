/*
 * Gathers facts about the phone and the installed app from several Expo libraries. Synchronous
 * reads fall back to a default when the phone gives nothing, while the unique id and the carrier
 * reject instead.
 */
import * as Application from 'expo-application';
import * as Cellular from 'expo-cellular';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { DeviceInfo } from './types';

/**
 * An empty text counts as unknown too. Both callers are async, so the throw reaches their callers
 * as a rejection.
 */
function known(value: string | null, what: string): string {
  if (!value) throw new Error(`The phone does not tell its ${what}.`);
  return value;
}

/**
 * Read once when the module loads, as neither changes while the app runs.
 */
const version = Application.nativeApplicationVersion ?? '';
const build = Application.nativeBuildVersion ?? '';

export const deviceInfo: DeviceInfo = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  version,
  build,
  readableVersion: () => `${version}.${build}`,
  uniqueId: async () =>
    known(
      Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId(),
      'unique id',
    ),
  // Android's makers put the name of a build there.
  systemName: () => (Platform.OS === 'ios' ? (Device.osName ?? '') : 'Android'),
  systemVersion: () => Device.osVersion ?? '',
  isTablet: () => Device.deviceType === Device.DeviceType.TABLET,
  brand: () => Device.brand ?? '',
  model: () => Device.modelName ?? '',
  isEmulator: async () => !Device.isDevice,
  carrier: async () => known(await Cellular.getCarrierNameAsync(), 'carrier'),
  /** Both systems hide the real address from apps. */
  async macAddress() {
    throw new Error('Phones no longer tell their MAC address.');
  },
  // The first locale is the one the member prefers; one without a region counts as US.
  country: () => getLocales()[0].regionCode ?? 'US',
};
