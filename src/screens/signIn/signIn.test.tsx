/*
 * Drives the sign-in screens the way a member would, against a sandbox that answers their
 * requests. A test opens a route by name, types and presses by label, and then checks the
 * navigation history, the alert in the store or the requests that reached the sandbox. Codes are
 * read back from the sandbox by the address or number they were sent to. The store is shared by
 * the tests, so the session and the alert are cleared before each one renders its routes anew.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { hideAlert } from '@/api/alerts';
import { logoutFinished, logoutUser } from '@/hooks/session/logout';
import { setToken } from '@/hooks/session/openSession';
import { saveMFAToken } from '@/hooks/session/twoFactorToken';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { Blank, goBack, history, open, renderRoutes, withoutScreens } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { EmailVerification } from './EmailVerification';
import { LoginWithEmail } from './LoginWithEmail';
import { NewPhoneNumberStack } from './NewPhoneNumberStack';
import { PhoneNumberNotVerified } from './PhoneNumberNotVerified';
import { ResetCode } from './ResetCode';
import { ResetConfirm } from './ResetConfirm';
import { ResetPassword } from './ResetPassword';

const sandbox = sandboxForApp();

/**
 * The keys are the names the screens navigate by, and some differ from the component: `ResetCode`
 * is reached as `ResetPasswordCode`. `Blank` fills the places where it matters only that the
 * member got there, which the tests read from the history. `Entry` is the page a history starts
 * with until something resets it.
 */
const routes: Record<string, ComponentType> = {
  Entry: Blank,
  loginWithEmail: LoginWithEmail,
  EmailVerification,
  ResetPassword,
  ResetPasswordCode: ResetCode,
  ResetPasswordConfirm: ResetConfirm,
  NewPhoneNumberStack,
  PhoneNumberNotVerified,
  Support: Blank,
  HomePageLoadingAnimation: Blank,
  DrawerNav: Blank,
};

// The order matters: the session of the last test is closed and its alert hidden before the routes
// render, so no screen starts out with what an earlier test left in the store.
beforeEach(async () => {
  standIns.reset();
  withoutScreens();
  await logoutUser();
  hideAlert();
  await renderRoutes(routes);
});

// Gives `Date.now` back its real clock after the test that replaces it.
afterEach(() => jest.restoreAllMocks());

const user = userEvent.setup();
/**
 * `findByRole` waits for the button, so a press may directly follow a step that leads to another
 * screen.
 */
const press = async (name: string) => user.press(await screen.findByRole('button', { name }));
const type = async (label: string, text: string) => user.type(await screen.findByLabelText(label), text);
/** The code is sent before its field shows. */
async function typeCode(label: string, sentTo: string) {
  // Waiting for the field has to come first, or `lastCode` could be asked too early and give
  // nothing or an earlier code. If there is none, an empty text is typed and the test fails at its
  // next expectation.
  const field = await screen.findByLabelText(label);
  await user.type(field, (await sandbox.lastCode(sentTo)) ?? '');
}
/**
 * A function and not a value, so that `waitFor` reads the store afresh on each attempt.
 */
const alertTitle = () => store.getState().alerts.alert?.title;
const loginField = () => screen.getByTestId('email-input');
const passwordField = () => screen.getByTestId('pwd-input');

/**
 * Opens a session straight from tokens, past the login screens, for tests that begin with a
 * signed-in member. `act` lets the updates this causes settle before the test goes on.
 */
async function enterSession(name: string) {
  const member = await sandbox.signIn(`${name}@zelto.test`);
  await act(() => setToken(member.accessToken, member.refreshToken));
  return member;
}

describe('the login screen', () => {
  test('another login needs another password, unless a password manager filled in both', async () => {
    const now = jest.spyOn(Date, 'now');
    // The clock stands still, so both fields are filled at the same moment, as a password manager
    // does it. The password goes in first on purpose: the login that follows is the change that
    // could empty it.
    now.mockReturnValue(1_000_000);
    await open('loginWithEmail');
    await user.paste(passwordField(), 'sandbox1');
    await user.paste(loginField(), 'ada@zelto.test');
    expect(passwordField().props.value).toBe('sandbox1');

    // Now 1,002,000 - 1,000,000 = 2,000 ms have passed since the password went in. The same kind
    // of change to the login counts as another person's, and the password is emptied.
    now.mockReturnValue(1_002_000);
    await user.paste(loginField(), 'ben@zelto.test');
    expect(passwordField().props.value).toBe('');
    expect(screen.getByRole('button', { name: 'Login' })).toBeDisabled();
  });

  test('a refused password is emptied, and the login goes out in small letters', async () => {
    await open('loginWithEmail', { userLogin: 'ADA@zelto.test' });
    await type('Your password', 'wrong');
    await press('Login');
    await waitFor(() => expect(passwordField().props.value).toBe(''));
    // Only the request is in small letters; the field keeps what was typed.
    expect(loginField().props.value).toBe('ADA@zelto.test');
    // The default `{}` keeps the destructuring from throwing when no request was recorded; the
    // expectation on `body` then fails with a readable message.
    const [{ body } = {}] = await sandbox.requests('/api/v2/user/login/traditional');
    expect(body).toMatchObject({ credentials: { userLogin: 'ada@zelto.test', password: 'wrong' } });
  });

  // A row holds the words for the test's name, the fault to spread into the sandbox, and the alert
  // titles expected at the login and at the reset. The 422 gives the same title on both screens,
  // the other two faults a different one on each.
  test.each([
    ['refused without a word', { status: 422 }, 'Request failed.', 'Request failed.'],
    ['lost', { happened: true }, 'We can’t log you in right now.', 'We couldn’t confirm this.'],
    [
      'too much for the server',
      { status: 500 },
      'We can’t log you in right now.',
      'We couldn’t confirm this.',
    ],
  ])('a press whose request is %s never ends in silence', async (_, fault, atLogin, atReset) => {
    const isSaid = (title: string) =>
      waitFor(() => expect(store.getState().alerts.alert).toMatchObject({ title, isTransparent: false }));
    await open('loginWithEmail', { userLogin: 'ada@zelto.test' });
    await sandbox.fault({ on: '/api/v2/user/login/traditional', ...fault });
    await type('Your password', 'sandbox1');
    await press('Login');
    await isSaid(atLogin);

    // The first alert has to go before the second half. For the 422 both titles are 'Request
    // failed.', so a leftover alert would satisfy the check even if the reset said nothing.
    await act(hideAlert);
    await open('ResetPassword', { phoneNumber: '+12135550102' });
    await sandbox.fault({ on: '/api/v2/user/forgot-password', ...fault });
    await press('Reset');
    await isSaid(atReset);
  });

  test('opened for Apple it asks Apple at once', async () => {
    // Has to be in place before the screen opens, because the screen asks without a press.
    await sandbox.changeMember('ada@zelto.test', { appleId: 'apple-avery' });
    await open('loginWithEmail', { loginWithApple: 'true' });
    await waitFor(() => expect(history()).toContain('HomePageLoadingAnimation'));
  });

  test('an unverified phone number leads to support only', async () => {
    await open('loginWithEmail', { userLogin: 'dan@zelto.test' });
    await type('Your password', 'sandbox1');
    await press('Login');
    await press('Contact support');
    // Compares the whole history: neither `Entry` nor the login is left in it, so no step back
    // leads there from the support page.
    expect(history()).toEqual(['PhoneNumberNotVerified', 'Support']);
  });
});

describe('the code of a new phone', () => {
  const boxes = 'Code of 6 digits';

  async function openCode() {
    await open('loginWithEmail', { userLogin: 'ben@zelto.test' });
    await type('Your password', 'sandbox1');
    await press('Login');
    await screen.findByLabelText(boxes);
  }

  // The first value fills the `%s` in the name and also sets whether the address is proven. With
  // true the code is looked up under the address, with false under the number, of which the page
  // tells the last four digits, 0102.
  test.each([
    [true, 'ben@zelto.test', 'b…@zelto.test'],
    [false, '+12135550102', 'your phone number ending in 0102'],
  ])(
    'goes to an e-mail address only if that is proven (%s), and the page says where',
    async (proven, to, told) => {
      await sandbox.changeMember('ben@zelto.test', { emailAddressVerified: proven });
      await openCode();
      expect(screen.getByText(new RegExp(`We sent a code to ${told}\\.`))).toBeOnTheScreen();
      await typeCode(boxes, to);
      await press('Submit');
      await waitFor(() => expect(history()).toContain('HomePageLoadingAnimation'));
    },
  );

  test('a wrong code stays on the screen, an expired one leads back and is called so', async () => {
    await openCode();
    await type(boxes, '000000');
    await press('Submit');
    await waitFor(() => expect(alertTitle()).toBe('Wrong code.'));
    // The full history shows that the wrong code neither moved the member on nor put a further
    // page on the stack.
    expect(history()).toEqual(['Entry', 'loginWithEmail', 'EmailVerification']);

    // Between the two presses only the saved token changes, so the different outcome comes from
    // the token and not from the digits.
    await saveMFAToken('expired');
    await press('Submit');
    await waitFor(() => expect(history()).toEqual(['Entry', 'loginWithEmail']));
    expect(alertTitle()).toBe('This code has expired.');
  });

  test('a code that counts but opens no session leads to the login', async () => {
    await openCode();
    // The reply to the confirmation of a number carries no tokens.
    const { params } = await sandbox.openLink({ kind: 'phone-change', login: 'ben@zelto.test' });
    // Made past the app, with the link's token as the bearer. It has the sandbox send a code to
    // the new number and answers with a token for that code.
    const answer = await fetch(`${sandbox.url}/api/v2/user/confirm/update-phone`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${params.jwtToken}`, 'Idempotency-Key': 'once' },
    });
    // Takes the place of the token that the login saved. The page on screen knows nothing of this
    // and will submit the next code with the new token.
    await saveMFAToken((await answer.json()).token);
    // The code has to be the one sent to the link's number, since that is the one the saved token
    // goes with.
    await typeCode(boxes, String(params.phoneNumber));
    await press('Submit');
    await waitFor(() => expect(history()).toEqual(['Entry', 'loginWithEmail']));
    expect(screen.queryByText('THINKING...')).toBeNull();
  });

  test('without a kind it says so and can be left', async () => {
    await open('EmailVerification');
    expect(store.getState().alerts.alert).toMatchObject({
      title: 'Sorry',
      message: 'No verification type is set.',
      buttons: [{ text: 'OK' }],
    });
  });
});

// Ten digits are typed, 2135550199, and the page shows them with the country code in front, as
// +1-213-555-0199. The sentence begins with "If", so it does not tell whether an account has that
// number.
test('a forgotten password goes by the number that was typed, and promises no code for one that nobody has', async () => {
  await open('loginWithEmail');
  await type('Your email or phone number', '2135550199');
  await press('Forgot your password? Reset here');
  await press('Reset');
  expect(
    await screen.findByText(/^If \+1-213-555-0199 is the number of your Zelto account/),
  ).toBeOnTheScreen();
});

test('a signed-in member who sets a new password is signed out, and in again with it', async () => {
  await enterSession('ben');
  // Holds back the answer to `updateDeviceStatus` until `sandbox.release` is called below. That
  // keeps the sign-out unfinished while the member already logs in again, the overlap this test is
  // about.
  await sandbox.fault({ on: 'updateDeviceStatus', held: true });
  await open('ResetPassword', { phoneNumber: store.getState().user.user.phoneNumber });
  await press('Reset');
  await typeCode('Code of 6 digits', '+12135550102');
  await press('Submit');
  await screen.findByLabelText('New password');
  // The first code has counted. A step back leads to where another one is asked for.
  await goBack();
  await press('Reset');
  await typeCode('Code of 6 digits', '+12135550102');
  await press('Submit');
  await type('New password', 'secret');
  // The answer is laid ready before the press, because the dialog opens in the course of it.
  standIns.next('dialog', 'OK');
  await press('Reset password');
  await waitFor(() => expect(history()).toEqual(['Entry', 'loginWithEmail']));

  // The old session is still being closed while the member signs in.
  await type('Your email or phone number', 'ben@zelto.test');
  await type('Your password', 'secret');
  await press('Login');
  // Lets the held request go, and the next line waits until the old session is closed. Only then
  // can the test tell whether that late end disturbs the new login.
  await act(sandbox.release);
  await act(() => logoutFinished());
  // Empty at this point, because the new login still waits for its code. The code that follows
  // must work all the same, which shows that the late sign-out did not take the new token with it.
  expect(store.getState().user.user.userId).toBeNull();
  await typeCode('Code of 6 digits', 'ben@zelto.test');
  await press('Submit');
  await waitFor(() => expect(history()).toContain('HomePageLoadingAnimation'));
});

describe('a phone-change link', () => {
  // The sandbox makes the link's parameters, and they go through the stack's own `screen` and
  // `params` to the page inside it. The helper ends with the press that starts the confirmation,
  // so a test goes on from its outcome.
  async function openLink(login: string) {
    const { params } = await sandbox.openLink({ kind: 'phone-change', login, phoneNumber: '+14155550177' });
    await open('NewPhoneNumberStack', { screen: 'UpdatePhoneNumberEnter', params: { data: params } });
    await press('Begin verification');
  }

  test('leads by the code sent to the new number to a login with that number', async () => {
    await enterSession('ada');
    await openLink('ada@zelto.test');
    // '1x2' is too short to be sent. Typing adds to what the field holds, so the '34' that follows
    // completes a code that may be sent but is wrong.
    await type('Secret code', '1x2');
    expect(screen.getByRole('button', { name: 'Verify code' })).toBeDisabled();
    await type('Secret code', '34');
    await press('Verify code');
    // The refused code must be gone before the right one is typed, or the new digits would be
    // added to the old ones.
    await waitFor(() => expect(screen.getByLabelText('Secret code').props.value).toBe(''));

    await typeCode('Secret code', '+14155550177');
    await press('Verify code');
    await screen.findByText('Your phone number has been successfully verified.');
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    await press('Continue');
    // The login is the one entry left, so there is no way back into the finished confirmation, and
    // it is filled in with the new number.
    expect(history()).toEqual(['loginWithEmail']);
    expect(loginField().props.value).toBe('+14155550177');
    await act(() => logoutFinished());
    expect(store.getState().user.user.userId).toBeNull();
  });

  test('that comes while an earlier one’s page is open shows its own number, and the way back the earlier one', async () => {
    // Opens the page twice without leaving it in between. Each opening must keep its own
    // parameters, or the later number would also show on the earlier page.
    for (const phoneNumber of ['+14155550177', '+14155550178']) {
      const params = { data: { phoneNumber, jwtToken: `token of ${phoneNumber}` } };
      await open('NewPhoneNumberStack', { screen: 'UpdatePhoneNumberEnter', params });
    }
    // Looks the field up at each call, because another page is in front after the step back.
    // `getByLabelText` throws if more than one field matches.
    const shown = () => screen.getByLabelText(/phone/i).props.value;
    expect(shown()).toMatch(/0178$/);
    await goBack();
    expect(shown()).toMatch(/0177$/);
  });

  test('of another member is refused while somebody is signed in', async () => {
    await enterSession('ada');
    await openLink('ben@zelto.test');
    await waitFor(() => expect(alertTitle()).toBe("We can't change this phone number."));
    // An empty list shows that the refusal came before the confirmation was sent, so the link's
    // token was not spent on it.
    expect(await sandbox.requests('/api/v2/user/confirm/update-phone')).toEqual([]);
  });
});
