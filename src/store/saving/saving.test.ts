/*
 * Runs the real root reducer and persistor over test storage and checks what survives a restart,
 * what must stay out of plain storage, and what happens when storage is slow, broken or full. A
 * restart is simply a second store over the same storage: `restart` lets the writes of the first
 * one land, then `startApp` reads them back. Storage is therefore the one thing the two stores
 * share, and it is emptied before each test. Tests that need trouble replace single functions of
 * `asyncStore` or `secureStore`.
 */
import { legacy_createStore } from 'redux';
import { asyncStore } from '@/platform/asyncStore';
import { secureStore } from '@/platform/secureStore';
import { clearStorage } from '@/platform/standIns/storage';
import {
  addIdempotentTransactionKey,
  createAlert,
  setNavigationReady,
  setPreviewExperienceSeen,
} from '../actions';
import { rootReducer } from '../rootReducer';
import { setBiometrySession } from '../slices/biometry';
import { addCalendarEvent } from '../slices/calendarEvents';
import { createPersistor, type SavingFailure } from './createPersistor';
import { savedSlices } from './savedSlices';

/**
 * Returns once reading back has finished or been given up. `failures` is a live array: saves that
 * fail later in the test are added to it too.
 */
async function startApp() {
  const store = legacy_createStore(rootReducer);
  const persistor = createPersistor(store);
  const failures: SavingFailure[] = [];
  persistor.onFailure((failure) => failures.push(failure));
  await persistor.restored;
  return { store, failures, saved: persistor.saved };
}

/**
 * A timer fires after the promise callbacks already queued, so writes begun by a dispatch can
 * finish first. Under fake timers this would hang until somebody advances them.
 */
const written = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Without the wait, the new store could read storage before the old one's last write has landed
 * there.
 */
async function restart() {
  await written();
  return startApp();
}

/**
 * An empty keychain shows as the string 'null', because the answer passes through JSON.stringify;
 * the tests below compare with that.
 */
const signUpInKeychain = async () => JSON.stringify(await secureStore.get('ZeltoSignUp'));

/** Phones hold these: a slice that loses its key has forgotten what it knew. */
const storedKeys = [
  'accountResolutionCenter',
  'accountSeats',
  'attribution',
  'banking',
  'biometry',
  'calendarEvents',
  'homepage',
  'idempotentTransactions',
  'intro-tooltip',
  'nativePayment',
  'permissions',
  'reg',
  'selectedAccount',
  'user',
  'userCashBalanceSettings',
  'userVirtualCardSettings',
  'virtualCards',
];

/**
 * Covers plain storage only. The keychain is left out on purpose of the search, so a credential
 * found in this text has been written to the wrong place.
 */
async function everythingStored() {
  const entries = storedKeys.map((key) => asyncStore.get(key));
  return (await Promise.all(entries)).join();
}

beforeEach(clearStorage);
// Gives storage its own functions back even if a test fails halfway. Fake timers are not undone by
// this; the tests that use them switch back themselves.
afterEach(() => jest.restoreAllMocks());

test('a first start has every slice at its initial state and writes nothing', async () => {
  const { store, failures } = await restart();
  expect(store.getState()).toEqual(legacy_createStore(rootReducer).getState());
  // A missing entry joins as an empty string, so seventeen missing entries leave sixteen commas
  // and nothing else.
  expect(await everythingStored()).toBe(','.repeat(storedKeys.length - 1));
  // Compares the whole list, so a key that is added, dropped or renamed fails here. `storedKeys`
  // has to stay in alphabetical order, as the other side is sorted.
  expect(
    Object.values(savedSlices)
      .map(({ storageKey }) => storageKey)
      .sort(),
  ).toEqual(storedKeys);
  expect(failures).toEqual([]);
});

describe('half a social sign-up', () => {
  // Every sensitive value in these tests contains the word "secret", so that one search of the
  // stored text finds whichever of them leaks.
  const credentials = { authToken: 'secret-a', authorizationCode: 'secret-b', refreshToken: 'secret-c' };

  // The writes may still be under way when this returns. Callers go on through `restart` or
  // `written` before they look at storage.
  async function halfASignUp() {
    const { store } = await startApp();
    store.dispatch({ type: 'SOCIAL_AUTH', socialAuthObject: { googleId: 'g1', ...credentials } });
    store.dispatch({
      type: 'SET_REGISTRATION_FIELD',
      newRegistrationFields: { firstName: 'Ada', password: 'secret-password' },
    });
    store.dispatch({ type: 'SET_REGISTRATION_KEY', newIndex: 4 });
    return store;
  }

  test('comes back without its password; the credentials come from the keychain alone', async () => {
    await halfASignUp();
    const { store } = await restart();
    expect(store.getState().registration).toMatchObject({ socialAuth: true, index: 4 });
    // An exact comparison: a password that came back would be an extra field and fail it.
    expect(store.getState().registration.registrationObject).toEqual({
      googleId: 'g1',
      firstName: 'Ada',
      ...credentials,
    });
    // Shows that the sign-up was written at all; with empty storage the next check would pass
    // without proving anything.
    expect(await everythingStored()).toContain('Ada');
    expect(await everythingStored()).not.toContain('secret');
  });

  test.each([
    ['an e-mail sign-up', { type: 'EMAIL_AUTH' }],
    ['the end of the sign-up', { type: 'RESET_REGISTRATION' }],
    ['a sign-in that brings none', { type: 'SOCIAL_AUTH', socialAuthObject: { facebookId: 'f1' } }],
  ] as const)('%s takes the credentials out of the keychain', async (_name, action) => {
    await halfASignUp();
    // The credentials in this store came out of the keychain, not from a sign-in, so the action
    // must also clear what was merely restored.
    const { store } = await restart();
    store.dispatch(action);
    await written();
    expect(await signUpInKeychain()).toBe('null');
    // A second restart shows that the credentials are gone for the member as well, not just from
    // the keychain entry.
    expect((await restart()).store.getState().registration.registrationObject).not.toHaveProperty(
      'authToken',
    );
  });

  test('what an earlier install left in the keychain joins no later sign-up', async () => {
    await halfASignUp();
    await written();
    // Removes the plain entry alone and leaves the keychain as it was: credentials without the
    // sign-up they belonged to.
    await asyncStore.remove('reg');
    const { store } = await startApp();
    store.dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields: { firstName: 'Bo' } });
    const { registration } = (await restart()).store.getState();
    expect(registration.registrationObject).toEqual({ firstName: 'Bo' });
    expect(await signUpInKeychain()).toBe('null');
  });

  test.each([
    ['locked', () => Promise.reject(new Error('locked'))],
    ['damaged', async () => ({ username: '', password: '{"authToken":"secret-a' })],
  ])('a keychain that is %s costs the credentials only', async (_name, get) => {
    await halfASignUp();
    await written();
    jest.spyOn(secureStore, 'get').mockImplementation(get);
    const { store, failures } = await startApp();
    expect(store.getState().registration.registrationObject).toEqual({ googleId: 'g1', firstName: 'Ada' });
    expect(failures).toMatchObject([{ slice: 'registration', step: 'restore' }]);
    expect(String(failures[0]?.error)).not.toContain('secret');

    // They wait for a better day, unless the sign-up goes on without them.
    await written();
    // With the real function back, the entry must still be there: a failed read may not be taken
    // for "no credentials" and written over the keychain.
    jest.restoreAllMocks();
    expect(await signUpInKeychain()).toContain('secret-a');
    store.dispatch({ type: 'EMAIL_AUTH' });
    await written();
    expect(await signUpInKeychain()).toBe('null');
  });
});

test('a restart keeps what is saved and forgets what must stay in memory', async () => {
  const { store } = await startApp();
  store.dispatch({ type: 'SET_USER', user: { userId: 'u1', firstName: 'Ada' } });
  store.dispatch({ type: 'SET_INITIAL_TAB_CLICK', initialTabClicks: { u1: { Party: true } } });
  store.dispatch({ type: 'SET_INTRO_TOOLTIP', paymentAmountInputFixed: true });
  store.dispatch(setPreviewExperienceSeen(true));
  // `cardBalance` is not among the fields that `storable` of this slice names, so it is back at
  // null after the restart.
  store.dispatch({ type: 'virtual-card/SET_VIRTUAL_CARD_BALANCE', cardBalance: 12 });
  // The same dismissal goes to warning and danger. Only the warning's is stored; `dangerDismissed`
  // is taken out before writing, so the danger shows again.
  const dismissal = { accountId: 'a1', appVersion: '1.0.0', dismissed: true };
  store.dispatch({ type: 'SET_RESOLUTION_CENTER_WARNING_DISMISSED', ...dismissal });
  store.dispatch({ type: 'SET_RESOLUTION_CENTER_DANGER_DISMISSED', ...dismissal });
  store.dispatch({ type: 'SET_BIOMETRY_STATUS', payload: { userId: 'u1', isBiometryEnabled: true } });
  store.dispatch(setBiometrySession('secret-pin-token'));
  store.dispatch(addIdempotentTransactionKey('key-1'));
  // From here on the dispatches concern slices that have no entry in `savedSlices`: the new card,
  // the sign-in, the alerts.
  store.dispatch({ type: 'SET_CARD_NUMBER', cardNumber: 'secret-4111' });
  store.dispatch({ type: 'auth/SET_INPUT_PIN', inputPin: 'secret-1234' });
  store.dispatch(setNavigationReady());
  store.dispatch(createAlert({ message: 'Hello' }));

  const state = (await restart()).store.getState();
  expect(state.user.user).toEqual({ userId: 'u1', firstName: 'Ada' });
  expect(state.homepage.initialTabClicks).toEqual({ u1: { Party: true } });
  expect(state.introTooltip).toEqual({
    paymentAmountInputVariable: false,
    paymentAmountInputFixed: true,
    paymentSelectDynamicRate: false,
  });
  expect(state.virtualCards).toMatchObject({ previewExperienceSeen: true, cardBalance: null });
  expect(state.accountResolutionCenter).toMatchObject({ warningDismissed: true, dangerDismissed: false });
  // The session is left out of the stored copy and so returns to its initial false, while the
  // member's own setting under `u1` is kept.
  expect(state.biometry).toEqual({ isBiometrySession: false, u1: { isBiometryEnabled: true } });
  expect(state.idempotentTransactions.idempotencyKey).toBe('key-1');
  expect(state).toMatchObject({
    newCard: { cardNumber: '' },
    auth: { inputPin: '', navigationReady: false },
  });
  expect(state.alerts.alert).toBeNull();
  expect(await everythingStored()).not.toContain('secret');
});

test('an entry of an older or a damaged shape is read as far as it fits', async () => {
  await asyncStore.set('user', JSON.stringify({ user: { firstName: 'Ada' }, addressesBilling: null }));
  await asyncStore.set('permissions', JSON.stringify({ enableBioAuthCheckCompleted: true }));
  await asyncStore.set(
    'biometry',
    JSON.stringify({ isBiometryEnabled: true, isBiometrySession: { success: true, token: 't' } }),
  );
  const state = (await startApp()).store.getState();
  // Depth 2 fills the gap inside `user` with the initial `userId`. The null for `addressesBilling`
  // is refused because the initial value is a list, and `status`, absent from the entry, keeps its
  // initial value.
  expect(state.user).toMatchObject({
    user: { userId: null, firstName: 'Ada' },
    addressesBilling: [],
    status: '',
  });
  expect(state.permissions).toEqual({
    pushAndLocationCheckCompleted: false,
    enableBioAuthCheckCompleted: true,
  });
  // A field the initial state does not know is taken over: it is undefined in both the initial and
  // the current state, which counts as unchanged.
  expect(state.biometry).toEqual({ isBiometryEnabled: true, isBiometrySession: false });
});

test('one broken and one unreadable entry neither cost the others nor keep the app shut', async () => {
  const { store } = await startApp();
  store.dispatch({ type: 'SET_ACCOUNT', account: { accountId: 'a1' } });
  store.dispatch(addCalendarEvent('p1', 'e1'));
  await written();
  // Cut off in the middle, so that `parseRecord` throws. Its message is fixed, which is why the
  // name inside must not turn up in the failures.
  await asyncStore.set('user', '{"user":{"firstName":"Ada"');
  // Kept before the spy is set, so the mock can pass the other keys on to the real function
  // instead of calling itself.
  const read = asyncStore.get;
  const reading = jest
    .spyOn(asyncStore, 'get')
    .mockImplementation((key) =>
      key === 'calendarEvents' ? Promise.reject(new Error('locked')) : read(key),
    );

  const next = await startApp();
  expect(next.store.getState().accountSeats.account).toEqual({ accountId: 'a1' });
  expect(next.failures.map(({ slice }) => slice).sort()).toEqual(['calendarEvents', 'user']);
  expect(next.failures.map(({ error }) => String(error)).join()).not.toContain('Ada');

  // Once storage can be read again, the first write keeps what lay there.
  reading.mockRestore();
  // This store knows only `p2`, as `p1` could not be read. Both can survive only if the stored
  // entry is read again and merged before it is overwritten.
  next.store.dispatch(addCalendarEvent('p2', 'e2'));
  // The damaged `user` entry stays unreadable, yet it must not block saving for good: the new
  // state takes its place.
  next.store.dispatch({ type: 'SET_USER', user: { userId: 'u1' } });
  const state = (await restart()).store.getState();
  expect(state.calendarEvents).toEqual({ p1: 'e1', p2: 'e2' });
  expect(state.user.user.userId).toBe('u1');
});

test('slow storage lets people in after a while, and its late answer still counts', async () => {
  await asyncStore.set('attribution', JSON.stringify({ giftCardMerchantId: 'm1', branchParams: 'old' }));
  const read = asyncStore.get;
  let answer = () => {};
  // Stays open until the test calls `answer`, which holds back the one entry while the others are
  // read as usual.
  const asked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.spyOn(asyncStore, 'get').mockImplementation(async (key) => {
    if (key === 'attribution') await asked;
    return read(key);
  });
  // Must come before `startApp`, so that the timeout it sets runs on the fake clock. The 5000
  // below is the `PATIENCE` of `createPersistor`.
  jest.useFakeTimers();
  const starting = startApp();
  await jest.advanceTimersByTimeAsync(5000);
  const { store } = await starting;
  // `written` needs a real timer to resolve.
  jest.useRealTimers();

  // Changed before the late answer arrives, so `mergeStored` finds it newer than the stored 'old'
  // and leaves it. `giftCardMerchantId` is still at its initial value and takes 'm1'.
  store.dispatch({ type: 'SET_BRANCH_PARAMS', branchParams: 'new' });
  answer();
  await written();
  const expected = { giftCardMerchantId: 'm1', branchParams: 'new' };
  expect(store.getState().attribution).toMatchObject(expected);
  // The merged result has to reach storage too, or the next start would read 'old' again.
  expect((await restart()).store.getState().attribution).toMatchObject(expected);
});

test('a slow write is not overtaken by the next one, and the last state wins', async () => {
  const { store } = await startApp();
  const write = asyncStore.set;
  // Holds one resolver for each write that has begun; the write reaches storage only when its
  // resolver is called.
  const waiting: (() => void)[] = [];
  jest.spyOn(asyncStore, 'set').mockImplementation(async (key, value) => {
    await new Promise<void>((resolve) => waiting.push(resolve));
    await write(key, value);
  });
  for (const key of ['first', 'second', 'last']) {
    store.dispatch(addIdempotentTransactionKey(key));
    await written();
  }
  while (waiting.length > 0) {
    // Releases the newest write first. Were all three under way at once, 'first' would land last
    // and win; when each waits for the one before it, there is just one to release, and the next
    // begins during the wait below.
    waiting.pop()?.();
    await written();
  }
  expect((await startApp()).store.getState().idempotentTransactions.idempotencyKey).toBe('last');
});

test('a write that fails is told once and tried again until it works; whoever needs the record hears of it', async () => {
  const { store, failures, saved } = await startApp();
  const writing = jest.spyOn(asyncStore, 'set').mockRejectedValue(new Error('full'));
  store.dispatch(addIdempotentTransactionKey('key-1'));
  // The wait for the record rejects with storage's own error, so the caller can stop before
  // relying on it.
  await expect(saved('idempotentTransactions')).rejects.toThrow('full');
  expect(failures).toMatchObject([{ slice: 'idempotentTransactions', step: 'save' }]);

  jest.useFakeTimers();
  store.dispatch(addIdempotentTransactionKey('key-2'));
  await jest.advanceTimersByTimeAsync(10_000);
  // Still one, although a second key was dispatched and ten seconds went by with storage full: a
  // run of failures is reported once.
  expect(failures).toHaveLength(1);
  writing.mockRestore();
  // Nothing is dispatched after storage works again, so only a retry on a timer can have written
  // 'key-2'.
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  const stored = (await startApp()).store.getState().idempotentTransactions.idempotencyKey;
  expect(stored).toBe('key-2');
  // The call that rejected above now resolves, since storage holds the current state.
  await saved('idempotentTransactions');
});
