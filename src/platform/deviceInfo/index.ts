import Constants from 'expo-constants';
import { randomId } from '@/platform/randomId';
import { standIns } from '../standIns';
import { storage } from '../standIns/storage';
import type { DeviceInfo } from './types';

const phones = {
  ios: { system: 'iOS', systemVersion: '26.0', brand: 'Apple', model: 'iPhone' },
  android: { system: 'Android', systemVersion: '16', brand: 'google', model: 'Pixel' },
};

/**
 * Looked up at each call, so a changed setting shows at the next read.
 */
const phone = () => phones[standIns.get('os')];
const area = storage('device');

export const deviceInfo: DeviceInfo = {
  get os() {
    return standIns.get('os');
  },
  // Read when asked for: loading the manifest while the app's script is still running costs a tenth of a second.
  get version() {
    return Constants.expoConfig?.version ?? '0.0.0';
  },
  build: '1',
  // Reads through `this`, so it has to be called on the object and not as a loose function.
  readableVersion() {
    return `${this.version}.${this.build}`;
  },
  // The first call makes and stores an id, and later calls return that one for as long as the
  // storage keeps it.
  async uniqueId() {
    const known = area.get('id');
    if (known) return known;
    const id = randomId();
    area.set('id', id);
    return id;
  },
  systemName: () => phone().system,
  systemVersion: () => phone().systemVersion,
  isTablet: () => false,
  brand: () => phone().brand,
  model: () => phone().model,
  isEmulator: async () => true,
  async carrier() {
    throw new Error('A browser has no mobile carrier.');
  },
  async macAddress() {
    throw new Error('A browser does not tell its MAC address.');
  },
  country() {
    // "en-GB" gives GB. A plain "de" has no second part, and the one in "zh-Hant-TW" has four
    // letters, so both end up as US.
    const region = typeof navigator === 'undefined' ? undefined : navigator.language?.split('-')[1];
    return region?.length === 2 ? region.toUpperCase() : 'US';
  },
};
