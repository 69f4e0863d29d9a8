import type { AddressBookEntry } from '../deviceContacts/types';
import { hasPage, storage } from './storage';

/** What the browser build pretends to run on. Kept over a reload, so that a whole run can be an Android run. */
export interface StandInSettings {
  os: 'ios' | 'android';
  sensor: 'FaceID' | 'TouchID' | 'Biometrics' | null;
  /** Null follows the browser's own network state. */
  online: boolean | null;
  /** The address that started the app. */
  launchUrl: string | null;
  /** Where the phone is. Null follows the browser's own location. */
  position: { longitude: number; latitude: number } | null;
  /** The version on sale in the store. Null while the store cannot tell. */
  storeVersion: string | null;
  /** Whether the phone has a wallet, and whether that takes the app's cards. */
  deviceWallet: 'ready' | 'refuses' | 'missing';
  /** The phone's address book: some friends, three thousand of them, or whatever a test names. */
  addressBook: 'friends' | 'large' | AddressBookEntry[];
  /** The last digits of the app's cards that the wallet holds. */
  walletPasses: string[];
  /** What stands in the phone's calendar. */
  calendarEvents: { id: string; title: string; startDate: string }[];
}

const defaults: StandInSettings = {
  os: 'ios',
  sensor: 'FaceID',
  online: null,
  launchUrl: null,
  position: hasPage ? null : { longitude: -73.9857, latitude: 40.7484 },
  storeVersion: null,
  deviceWallet: 'ready',
  walletPasses: [],
  calendarEvents: [],
  addressBook: 'friends',
};

const saved = storage('stand-ins');
const listeners = new Set<() => void>();

export function setting<K extends keyof StandInSettings>(key: K): StandInSettings[K] {
  const value = saved.get(key);
  return value === null ? defaults[key] : JSON.parse(value);
}

export function changeSetting<K extends keyof StandInSettings>(key: K, value: StandInSettings[K]) {
  saved.set(key, JSON.stringify(value));
  for (const listener of [...listeners]) listener();
}

export function onSettingsChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
