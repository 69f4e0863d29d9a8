/*
 * Runs registerUser against a sandbox server and the app's store, and checks what it resolves to,
 * which requests went out and where the app navigated. Before each test the member is logged out,
 * the sign-up answers are put back and the phone number is confirmed with a code, so a test only
 * sets up the answer or fault it is about. The first tests settle which inviter counts, the later
 * ones what happens after a failed request or a lost answer, and the last one what gets logged.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { sessionReplay } from '@/platform/sessionReplay';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp, skipWaits } from '../../../sandbox/appTesting';
import { authRequest } from '../session/authRequest';
import { logoutUser } from '../session/logout';
import { registerUser } from './registerUser';
import { registrationErrorMessages } from './registrationErrors';

const sandbox = sandboxForApp();
const moves: string[] = [];

const phoneNumber = '+1-213-555-0155';
const answers = {
  cca2: 'US',
  phoneNumber,
  phoneNumberVerified: true,
  emailAddress: 'avery@example.com',
  firstName: 'Avery',
  lastName: 'Appleseed',
  dateOfBirth: '05/17/1990',
  appleId: 'apple-avery',
  authToken: 'secret-token',
  authorizationCode: 'secret-code',
  refreshToken: 'secret-refresh',
};

beforeEach(async () => {
  standIns.reset();
  NavigationService.setTopLevelNavigator({
    dispatch: ({ payload }) => void moves.push((payload as { name: string }).name),
  });
  await logoutUser();
  // Emptied in place, because the navigator above writes to this very array, and after logoutUser,
  // so that a move made by logging out is not taken for one of the sign-up.
  moves.length = 0;
  store.dispatch({ type: 'RESET_REGISTRATION' });
  store.dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields: answers });

  // The order matters: this request yields the token and has the code sent, and both are needed to
  // verify the number.
  const { token } = await authRequest('/user/confirm/phone', { body: { phoneNumber, cca2: 'US' } });
  const twoFactorAuthCode = await sandbox.lastCode();
  await authRequest('/two-factor-auth/verify', { body: { twoFactorAuthCode }, bearer: token });
});
afterEach(() => jest.restoreAllMocks());

const invite = async () => {
  const { params } = await sandbox.openLink({ kind: 'invite', login: 'ada@zelto.test' });
  store.dispatch({ type: 'SET_REFERRAL', referral: params });
  return params.referral_link_id;
};
const typeCode = (referralCode: string) =>
  store.dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields: { referralCode } });
const sentReferral = async () => {
  // Without a register request the empty default makes the result undefined, which shows that no
  // sign-up went out.
  const [{ body } = {}] = await sandbox.requests('/api/v2/user/register');
  return (body as { referralDetails?: object } | undefined)?.referralDetails;
};
const expired = { message: registrationErrorMessages.ReferralCodeOld };

test('an invitation counts more than a typed code', async () => {
  const referralLinkId = await invite();
  typeCode('BAKERY');
  expect(await registerUser()).toBeUndefined();
  // BAKERY was typed too, but registerUser sets referralCode to null once the link's id is found
  // to exist.
  expect(await sentReferral()).toEqual({ referralLinkId });
});

test('a typed code steps in for an expired invitation; without one it is asked for', async () => {
  await invite();
  await sandbox.expireInvitation('ada@zelto.test');
  expect(await registerUser()).toMatchObject(expired);
  expect(store.getState().attribution.referralId).toBeNull();

  // The invitation is still expired. This time registerUser finds a typed code after dropping the
  // link, and goes on with that.
  await invite();
  typeCode('BAKERY');
  expect(await registerUser()).toBeUndefined();
  expect(await sentReferral()).toEqual({ referralCode: 'BAKERY' });
});

test('a typed code that has expired is forgotten', async () => {
  typeCode('GONE');
  expect(await registerUser()).toMatchObject(expired);
  expect(store.getState().registration.registrationObject.referralCode).toBeNull();
});

test('a lost answer costs nobody their inviter', async () => {
  const referralLinkId = await invite();
  typeCode('BAKERY');
  // Two failures for two sign-ups: the first stops at the invitation, the second, after
  // RESET_REFERRAL, at the typed code. An unknown result must neither clear the code nor let the
  // sign-up go ahead.
  await sandbox.fault({ on: '/api/v2/check-existence/referral', status: 429, times: 2 });
  expect(await registerUser()).toMatchObject({
    user_friendly: true,
    message: expect.stringMatching('try again'),
  });
  store.dispatch({ type: 'RESET_REFERRAL' });
  expect(await registerUser()).toMatchObject({ message: expect.stringMatching('try again') });
  expect(store.getState().registration.registrationObject.referralCode).toBe('BAKERY');
  expect(await sentReferral()).toBeUndefined();
  expect(referralLinkId).toBeTruthy();
});

test.each([
  ['at once', 0, 1],
  ['after a while or a restart', 660_000, 2],
])('whoever repeats a sign-up %s whose answer was lost gets into the new account', async (_, wait, keys) => {
  await sandbox.fault({ on: '/api/v2/user/register', happened: true });
  expect(await registerUser()).toMatchObject({ message: expect.stringMatching('No answer has reached us') });
  // The real function is kept before the spy replaces it; calling Date.now inside the mock would
  // call the mock again without end.
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + wait);
  expect(await registerUser()).toBeUndefined();
  expect(moves).toEqual(['HomePageLoadingAnimation']);
  expect(store.getState().user).toMatchObject({ status: 'NEW_USER', user: { firstName: 'Avery' } });
  const requests = await sandbox.requests('/api/v2/user/register');
  // Repeated at once, both requests carry the same idempotency key. After 660,000 ms, which is 11
  // minutes, the key is a new one, and the member gets in all the same.
  expect(new Set(requests.map(({ headers }) => headers['idempotency-key'])).size).toBe(keys);
});

test('a number that somebody else has stays taken', async () => {
  const newRegistrationFields = { phoneNumber: '+1 213 555 0101' };
  store.dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields });
  for (const fault of [{ status: 503 }, { delay: 1 }]) {
    await sandbox.fault({ on: '/api/v2/user/register', ...fault });
    await registerUser();
  }
  // Even if the failed attempts left this number marked as unconfirmed, Avery's answers do not
  // open the other person's account, so the refusal comes through.
  expect(await registerUser()).toMatchObject({ errorRecord: { code: 'AUTH-0026' } });
  expect(moves).toEqual([]);
});

test('whoever signs up again with an account of old is let in, and not led about as if new', async () => {
  const own = { phoneNumber: '+1 213 555 0101', emailAddress: 'ada@zelto.test', password: 'sandbox1' };
  store.dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields: own });
  // This failure is what the test rests on: it leaves unconfirmedFor at this number, and only then
  // does createAccount try the answers on an account that is already there.
  await sandbox.fault({ on: '/api/v2/user/register', status: 503 });
  await registerUser();
  expect(await registerUser()).toBeUndefined();
  expect(store.getState().user).toMatchObject({
    user: { firstName: 'Ada' },
    status: '',
    newUserNavigateFirstDollarChallenge: false,
  });
});

test('an account whose session did not load is entered, not created once more', async () => {
  skipWaits();
  // Each access token has run out by the time it is used.
  await sandbox.settings({ accessTokenSeconds: 20 });
  await sandbox.fault({ on: '/api/v2/user/profile', status: 400 });
  standIns.next('dialog', 'Try again');
  expect(await registerUser()).toBeUndefined();
  expect(moves).toEqual(['HomePageLoadingAnimation']);
  // "Try again" has to repeat the loading of the session alone; a second register request would
  // mean that the account was being created again.
  expect(await sandbox.requests('/api/v2/user/register')).toHaveLength(1);
});

test('the log tells which answers were given, and none of them', async () => {
  const log = jest.spyOn(sessionReplay, 'log');
  expect(await registerUser()).toBeUndefined();
  const lines = JSON.stringify(log.mock.calls);
  // Shows that the sign-up was logged at all, without which the next check would pass on an empty
  // log. The last name, for one, is logged as true instead of its text.
  expect(lines).toContain('logRegisteredUser');
  expect(lines).not.toMatch(/secret|Appleseed|555-0155/);
});
