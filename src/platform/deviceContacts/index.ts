import { permissions } from '@/platform/permissions';
import { standIns } from '../standIns';
import { addressBook, largeAddressBook } from './addressBook';
import type { DeviceContacts } from './types';

export const deviceContacts: DeviceContacts = {
  async readAll() {
    const name = standIns.get('os') === 'ios' ? 'ios.contacts' : 'android.readContacts';
    if ((await permissions.check(name)) !== 'granted')
      throw new Error('The address book is closed to the app.');
    const chosen = standIns.get('addressBook');
    if (Array.isArray(chosen)) return chosen;
    return chosen === 'large' ? largeAddressBook() : addressBook;
  },
};
