/*
 * Checks what the store still holds after a logout, after a sign-in over an open session and after
 * a change of account. The tests fill the slices with marked values, make the change, and compare
 * what `heldBy` picks out by the `owners` table with a clean state. They share one store, so
 * `beforeEach` has to reset it first.
 */
import { standIns } from '@/platform/standIns';
import { type RootState, slices } from '@/store/allSlices';
import { setBiometryStatus } from '@/store/memberActions';
import { type Owner, owners } from '@/store/owners';
import { RESTORE_SLICE } from '@/store/rootReducer';
import { isBiometryEnabledFor } from '@/store/slices/biometry';
import { store } from '@/store/store';
import { withoutScreens } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { seedId } from '../../../sandbox/world/ids.ts';
import { changeSessionContext } from './changeSessionContext';
import { logoutUser } from './logout';
import { setToken } from './openSession';

const sandbox = sandboxForApp();
const fresh = slices(undefined, { type: 'RESET_USER' });
const MARK = 'left by Ada';

beforeEach(async () => {
  standIns.reset();
  withoutScreens();
  // The logout comes before the restore because it keeps some things on purpose, such as who has
  // biometrics on; the restore wipes those too.
  await logoutUser();
  store.dispatch({ type: RESTORE_SLICE, restored: fresh });
  // It would come in the background, at any time.
  await sandbox.fault({ on: '/api/v2/plaid/refresh-user-data', status: 503, times: 99 });
});

async function signIn(name: string) {
  const { accessToken, refreshToken } = await sandbox.signIn(`${name}@zelto.test`);
  await setToken(accessToken, refreshToken);
}

/** Another value of the same kind: whatever a feature may have put there. */
function marked(value: unknown): unknown {
  if (Array.isArray(value)) return [MARK];
  if (typeof value === 'boolean') return !value;
  if (typeof value === 'number') return value + 7;
  return typeof value === 'object' && value !== null ? { ...value, [MARK]: MARK } : MARK;
}

/** Every field of every slice, but for those by which the app knows who is signed in. */
function leaveMarks() {
  const { user, accountSeats, selectedAccount } = store.getState();
  const restored = Object.fromEntries(
    Object.entries(store.getState()).map(([name, slice]) => [
      name,
      Object.fromEntries(Object.entries(slice).map(([field, value]) => [field, marked(value)])),
    ]),
  );
  // Only the inner `user.user` is put back in the user slice; its other fields stay marked.
  store.dispatch({
    type: RESTORE_SLICE,
    restored: {
      ...restored,
      user: { ...(restored.user as object), user: user.user } as RootState['user'],
      accountSeats,
      selectedAccount,
    },
  });
}

/** The slices of these owners, without what they keep on purpose. */
function heldBy(...names: string[]) {
  const state = store.getState();
  const rows = Object.entries(owners) as [keyof RootState, Owner<unknown>][];
  return Object.fromEntries(
    rows.flatMap(([name, row]) => {
      const isRow = typeof row !== 'string';
      if (!names.includes(isRow ? row.owner : row)) return [];
      const kept = isRow ? Object.keys(row.keeps(state[name])) : [];
      return [[name, Object.fromEntries(Object.entries(state[name]).filter(([key]) => !kept.includes(key)))]];
    }),
  );
}

test('somebody else who signs in finds a phone as if nobody had used it before', async () => {
  await signIn('gia');
  const expected = heldBy('member', 'account');
  // Without Gia's name in it, `expected` could be empty and the comparisons below would prove
  // nothing.
  expect(JSON.stringify(expected)).toContain('Gia');
  // All others are forgotten. A slice that belongs here holds nothing by which a member could be told from the next.
  expect(Object.keys(heldBy('phone'))).toEqual([
    'registration',
    'alerts',
    'privacy',
    'introTooltip',
    'attribution',
    'nativePayment',
    'navigation',
    'calendarEvents',
    'homepage',
  ]);
  await logoutUser();

  await signIn('ada');
  leaveMarks();
  // Dispatched after the marks, which would otherwise overwrite it, and while Ada is still signed
  // in, as the choice is held per member.
  store.dispatch(setBiometryStatus(true));
  await logoutUser();
  // Looked at before Gia signs in, since her records could cover marks that the logout had left.
  expect(JSON.stringify(heldBy('member', 'account'))).not.toContain(MARK);
  await signIn('gia');
  expect(heldBy('member', 'account')).toEqual(expected);

  const { biometry } = store.getState();
  expect(['Ada', 'Gia'].map((name) => isBiometryEnabledFor(biometry, seedId(name)))).toEqual([true, false]);

  // Over an open session, as when the portal signs in somebody else.
  await logoutUser();
  await signIn('ada');
  leaveMarks();
  // No logout goes before this one, so the sign-in itself has to clear what Ada left.
  await signIn('gia');
  expect(heldBy('member', 'account')).toEqual(expected);
});

test('another account of the same member starts afresh, and what is the member’s or the phone’s stays', async () => {
  await signIn('gia');
  leaveMarks();
  await changeSessionContext({
    userId: seedId('Gia'),
    sessionContext: 'BUSINESS',
    sessionContextId: seedId('account of the bakery'),
    refreshToken: '',
  });
  expect(JSON.stringify(heldBy('account'))).not.toContain(MARK);
  const { validationErrors, introTooltip, virtualCards, idempotentTransactions } = store.getState();
  expect([validationErrors, introTooltip]).not.toEqual([fresh.validationErrors, fresh.introTooltip]);
  // `marked` turned this flag from false to true; it alone outlives the change, while the other
  // card fields are back at their defaults.
  expect(virtualCards).toEqual({ ...fresh.virtualCards, previewExperienceSeen: true });
  expect(idempotentTransactions.idempotencyKey).toBe(MARK);
});
