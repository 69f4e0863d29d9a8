/*
 * Runs the PIN pages against a sandbox server and the app's store, from typed keys to the token
 * that onSuccess receives. A member is signed in before each test, which then renders routes and
 * opens a pad. Faults are set before the keys whose requests they are to hit, and a held request
 * stays open until sandbox.release, so that a test can act while the answer is outstanding.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { heldPinToken } from '@/hooks/security/heldToken';
import { standIns } from '@/platform/standIns';
import { increaseUserPurchaseCount } from '@/store/actions';
import { setPIN } from '@/store/slices/auth';
import { store } from '@/store/store';
import { Blank, goBack, history, open, renderRoutes, typeFast } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { CheckPin } from './CheckPin';
import { Pin, type PinProps } from './Pin';

const sandbox = sandboxForApp();
const CHECK = '/api/v2/user/pin-code/check';
const Code = () => <Text>The code page</Text>;
const Pad = ({ route }: { route: { params: PinProps } }) => <Pin {...route.params} />;

beforeEach(() => signInOnPhone(sandbox, 'ada'));
afterEach(() => jest.restoreAllMocks());

describe('checking the PIN', () => {
  const onSuccess = jest.fn();
  beforeEach(() => onSuccess.mockReset());

  async function showCheck() {
    await renderRoutes({ Home: Blank, CheckPin });
    await open('CheckPin', { onSuccess, onCancelGoBack: true });
  }

  test('the page closes itself, hands on the token and spares the member the next question', async () => {
    const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
    say.mockClear();
    await showCheck();
    // The fourth key locks the entry and submits it, so the 9 is ignored and the request checked
    // below carries only 1234.
    await typeFast('12349');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
    // With the page gone, submit ends in finish instead of start, which leaves the four drawn dots
    // as they are.
    expect(history()).toEqual(['Home']);
    // Nothing of an empty entry, as if the PIN had been refused.
    expect(say.mock.calls.map(([text]) => text).at(-1)).toBe('4 of 4 digits entered');
    const [token] = onSuccess.mock.calls[0];
    expect(token).toBe(heldPinToken());
    expect(store.getState().biometry.isBiometrySession).toMatchObject({ token });
    expect((await sandbox.requests(CHECK)).map(({ body }) => body)).toEqual([{ pin: '1234' }]);
  });

  test('a wrong PIN empties the entry, and the member tries again', async () => {
    await showCheck();
    await typeFast('0000');
    await screen.findByText('This PIN is not right.');
    await screen.findByLabelText('0 of 4 digits entered');
    // Keys are ignored until start has unlocked the entry, just before the busy state ends. Typing
    // as soon as the dots are empty could lose digits, since fail clears them earlier.
    await waitFor(() => expect(screen.queryByText('THINKING...')).toBeNull());
    expect(history()).toEqual(['Home', 'CheckPin']);
    await typeFast('1234');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  });

  test('a right PIN does not wait for the rest: the member’s record, or a sensor that the server refuses', async () => {
    store.dispatch(increaseUserPurchaseCount());
    await showCheck();
    standIns.next('biometrics', 'succeed');
    await userEvent.press(await screen.findByText('Enable Face ID'));
    await sandbox.fault({ on: '/api/v2/user/biometric-auth', status: 400 });
    // The record stays unanswered until after the assertion on onSuccess, so the pad can only
    // succeed by giving up the wait.
    await sandbox.fault({ on: 'userByUserId', held: true });
    await typeFast('1234');
    await screen.findByText(/Face ID could not be switched on/);
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), { timeout: 10_000 });
    await act(sandbox.release);
  });

  test('whoever closes the page while the PIN is on its way moves no money', async () => {
    await showCheck();
    await sandbox.fault({ on: CHECK, held: true });
    const { user } = store.getState().user;
    await typeFast('1234');
    await sandbox.heldRequest();
    await goBack();
    expect(history()).toEqual(['Home']);
    await act(sandbox.release);
    // The reload comes after the PIN was accepted and just before submit asks isWanted. Waiting
    // for it, and then letting pending promises run, gives an unwanted call of onSuccess the time
    // to show itself.
    await waitFor(() => expect(store.getState().user.user).not.toBe(user));
    await act(async () => {});
    expect(onSuccess).not.toHaveBeenCalled();
  });

  // Ages are in seconds: a token counts at 299 and no longer at 300, and a negative age, which is
  // a stamp from the future, does not count either. With updatePin, or a command other than check,
  // the pad does not look for a token at all.
  test.each([
    [299, {}, true],
    [300, {}, false],
    [-5, {}, false],
    [1, { updatePin: true }, false],
    [1, { command: 'create' }, false],
  ])('a PIN typed %p seconds ago on a pad with %p counts: %p', async (age, props, counts) => {
    store.dispatch({ ...setPIN('held'), pinSince: Date.now() - age * 1000 });
    await renderRoutes({ Home: Blank, Pad });
    await open('Pad', { command: 'check', onSuccess, ...props });
    expect(onSuccess.mock.calls.map(([, token]) => token)).toEqual(counts ? ['held'] : []);
  });

  test('a new PIN may be typed twice in one go', async () => {
    await signInOnPhone(sandbox, 'finn');
    await renderRoutes({ Home: Blank, Pad });
    await open('Pad', { command: 'create', onSuccess });
    // The second four keys arrive during the 300 ms pause after the first entry; they are
    // collected and then replayed as the second entry.
    await typeFast('12341234');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
    expect(onSuccess.mock.calls[0][2]).toBe('1234');
  });

  test('a PIN that was made without an answer is no first one again, though no record tells of it yet', async () => {
    await signInOnPhone(sandbox, 'finn');
    await renderRoutes({ Home: Blank, Pad });
    await open('Pad', { command: 'create', onSuccess });
    await sandbox.changeMember('finn@zelto.test', { pin: { digits: '1234', wrongTries: 0, provenUntil: 0 } });
    // Both reloads fail, the one in proveInForce and the one in send, so hasPinCode has to come
    // from noteSaved.
    await sandbox.fault({ on: 'userByUserId', status: 400, times: 2 });
    await typeFast('12341234');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
    expect(store.getState().user.user.hasPinCode).toBe(true);
  });

  test('while the caller works, digits go nowhere and do not block the pad afterwards', async () => {
    await renderRoutes({ Home: Blank, Pad });
    const pad = { command: 'check', onSuccess };
    await open('Pad', { ...pad, loading: true });
    await typeFast('1234');
    // The end of loading empties the full entry; otherwise its four digits would make press drop
    // each further key.
    await open('Pad', { ...pad, loading: false });
    expect(await sandbox.requests(CHECK)).toEqual([]);
    await typeFast('1234');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  });
});

describe('a forgotten PIN', () => {
  const pages = { CheckPin, ResetPinAuthCode: Code };

  test('leads to the code page, which takes the place of the pad', async () => {
    await renderRoutes({ Home: Blank, ...pages });
    await open('CheckPin');
    await userEvent.press(screen.getByText('Forgot PIN?'));
    expect(history()).toEqual(['Home', 'ResetPinAuthCode']);
    // The page changes without waiting for the code to be sent, so its arrival is polled.
    await waitFor(async () => expect(await sandbox.lastCode('+12135550101')).toBeTruthy());
  });

  test('no code is announced that cannot be sent', async () => {
    const { user } = store.getState().user;
    // With this number phoneForReset yields nothing, and goToResetPin returns before it navigates.
    store.dispatch({ type: 'SET_USER', user: { ...user, phoneNumber: '12' } });
    await renderRoutes({ Home: Blank, ...pages });
    await open('CheckPin');
    await userEvent.press(screen.getByText('Forgot PIN?'));
    expect(history()).toEqual(['Home', 'CheckPin']);
    expect(screen.getByText('We cannot send you a code')).toBeTruthy();
  });
});
