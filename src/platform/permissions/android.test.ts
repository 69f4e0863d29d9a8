/*
 * Tests Android's permissions with a phone made of fakes. The fakes are written onto React
 * Native's PermissionsAndroid object itself, so the loaded module meets them, and each test can
 * change the phone between two questions.
 */
import type { Permissions } from './types';

// Nothing is asked of it here, and it warns of the place where it runs.
jest.mock('expo-notifications', () => ({}));

const { PermissionsAndroid } = jest.requireActual<typeof import('react-native')>('react-native');
const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const { permissions }: { permissions: Permissions } = jest.requireActual('./index.android');

/** Android 12 and later: a question for the exact place alone gets no dialog and no permission. */
function phoneWhoseMemberAllows(...allowed: string[]) {
  const answer = (names: string[]) => {
    // The exact place alone is one name and is denied even if allowed. Asked for with the rough
    // one there are two names, and each goes by what the member allows.
    const isIgnored = names.length === 1 && names[0] === PERMISSIONS.ACCESS_FINE_LOCATION;
    return Object.fromEntries(
      names.map((name) => [name, !isIgnored && allowed.includes(name) ? 'granted' : 'denied']),
    );
  };
  const phone = {
    request: async (name: string) => answer([name])[name],
    requestMultiple: async (names: string[]) => answer(names),
  };
  Object.assign(PermissionsAndroid, phone);
}

test('the exact place is asked for together with the rough one', async () => {
  phoneWhoseMemberAllows(PERMISSIONS.ACCESS_FINE_LOCATION, PERMISSIONS.ACCESS_COARSE_LOCATION);
  expect(await permissions.request('android.fineLocation')).toBe('granted');

  // Now only the rough place is allowed, which must not pass for the exact one.
  phoneWhoseMemberAllows(PERMISSIONS.ACCESS_COARSE_LOCATION);
  expect(await permissions.request('android.fineLocation')).toBe('denied');
  expect(await permissions.request('android.coarseLocation')).toBe('granted');
});

test('what the phone will not ask again is known until the member allows it in the settings', async () => {
  let result: string = RESULTS.NEVER_ASK_AGAIN;
  // Both functions read result when called, so assigning it later changes the phone's answer.
  const phone = { request: async () => result, check: async () => result === RESULTS.GRANTED };
  Object.assign(PermissionsAndroid, phone);
  // check tells only yes or no, so the block cannot be known before a request.
  expect(await permissions.check('android.readContacts')).toBe('denied');
  expect(await permissions.request('android.readContacts')).toBe('blocked');
  // check still answers false, so 'blocked' can only come from remembering the request.
  expect(await permissions.check('android.readContacts')).toBe('blocked');

  result = RESULTS.GRANTED;
  expect(await permissions.check('android.readContacts')).toBe('granted');
  // The grant must have wiped that memory: the same false now reads 'denied'.
  result = RESULTS.DENIED;
  expect(await permissions.check('android.readContacts')).toBe('denied');
});
