/*
 * Serves a pretended address book in the browser, once the contacts permission of the chosen
 * system is granted. The setting names one of two ready-made books or is itself the list of
 * entries.
 */
import { permissions } from '@/platform/permissions';
import { standIns } from '../standIns';
import { answeredPermission } from '../standIns/permissions';
import { addressBook, largeAddressBook } from './addressBook';
import type { DeviceContacts } from './types';

/** Whom the member chooses who shares only some contacts. */
const shared = [2, 5] as const;

export const deviceContacts: DeviceContacts = {
  async readAll() {
    const name = standIns.get('os') === 'ios' ? 'ios.contacts' : 'android.readContacts';
    if ((await permissions.check(name)) !== 'granted')
      throw new Error('The address book is closed to the app.');
    const chosen = standIns.get('addressBook');
    const all = chosen === 'large' ? largeAddressBook() : chosen === 'friends' ? addressBook : chosen;
    // The end of a slice is left out: from the friends' book, 2 to 5 gives Cleo, Mira and Noah.
    return answeredPermission(name) === 'limited' ? all.slice(...shared) : all;
  },
};
