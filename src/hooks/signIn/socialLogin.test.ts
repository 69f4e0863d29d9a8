/*
 * Drives socialLogin from the provider's answer to the screen it ends on, with scripted platform
 * services and a sandbox as the backend. The cases look at the requests recorded for the login
 * path, the alert in the store and the moves that a small navigator collects. Services, alert and
 * moves are shared between the tests, so they are reset before each one.
 */
import { hideAlert } from '@/api/alerts';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import type { SocialProvider } from './socialCredential';
import { socialLogin } from './socialLogin';

const sandbox = sandboxForApp();
const PATH = '/api/v2/user/login/social-oauth';
const moves: [name: string, params: unknown][] = [];

beforeEach(() => {
  standIns.reset();
  hideAlert();
  // Emptied in place, because the navigator below and the assertions hold this same array.
  moves.length = 0;
  NavigationService.setTopLevelNavigator({
    dispatch: ({ payload }) => {
      const { routes, ...route } = payload as { name: string; params: unknown; routes?: (typeof route)[] };
      // An action that resets the navigation names its target inside routes, others name it
      // directly. Both { routes: [{ name: 'Registration', params }] } and { name: 'Registration',
      // params } are recorded as ['Registration', params].
      const { name, params } = routes?.[0] ?? route;
      moves.push([name, params]);
    },
  });
});

test.each([
  [
    'apple',
    { authToken: 'sandbox-apple-avery', appleId: 'apple-avery', authorizationCode: 'sandbox-apple-code' },
    { emailAddress: 'avery@example.com', firstName: 'Avery', lastName: 'Appleseed' },
  ],
  [
    'facebook',
    { authToken: 'sandbox-facebook-frida', facebookId: 'facebook-frida' },
    { emailAddress: 'frida@example.com', firstName: 'Frida', lastName: 'Feed' },
  ],
  [
    'google',
    { authToken: 'sandbox-google-gino', googleId: 'google-gino' },
    { emailAddress: 'gino@example.com', firstName: 'Gino', lastName: 'Search' },
  ],
] as const)('an account of %s that belongs to nobody starts a sign-up', async (provider, proof, profile) => {
  await socialLogin(provider);
  // The empty default lets the expectations below fail with a readable difference when nothing was
  // sent, instead of a TypeError here.
  const [{ body, headers } = {}] = await sandbox.requests(PATH);
  expect(body).toMatchObject({ deviceDetails: {}, fingerprintData: {} });
  // An exact comparison, so it also shows that the first and last name are not sent. They appear
  // only in what the registration screen receives.
  expect((body as { credentials: object }).credentials).toEqual({
    ...proof,
    emailAddress: profile.emailAddress,
  });
  expect(headers).toMatchObject({
    authorization: expect.stringMatching(/^Basic /),
    'omit-logging': 'true',
  });
  expect(moves).toEqual([
    ['Registration', { isSocialAuth: true, socialAuthObject: { ...proof, ...profile } }],
  ]);
});

test('a name that the provider has told stays where our server knows none', async () => {
  // Held before the spy is in place, so that the replacement can call the earlier function and not
  // itself.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const answer = await send(input, init);
    if (!String(input).endsWith(PATH)) return answer;
    // Null and the empty string are the two forms of an unknown value that the login filters out.
    // The address differs from the one Apple tells, which shows that a value the server does know
    // wins.
    const socialAuth = { emailAddress: 'relay@example.com', firstName: null, lastName: '' };
    return Response.json({ ...(await answer.json()), socialAuth });
  });
  await socialLogin('apple');
  const told = { emailAddress: 'relay@example.com', firstName: 'Avery', lastName: 'Appleseed' };
  expect(moves).toEqual([
    ['Registration', expect.objectContaining({ socialAuthObject: expect.objectContaining(told) })],
  ]);
});

/**
 * Title, message and level, in the order the assertion compares them. This general wording covers
 * a failing identity provider and a name that is no provider at all.
 */
const nobody = ["Social login couldn't be completed.", 'Error with authentication provider.', 'warning'];

test.each([
  [
    'apple',
    'appleSignIn',
    'cancel',
    [
      "Apple Social login couldn't be completed since it was cancelled.",
      'Sign-in with Apple was cancelled',
      'danger',
    ],
  ],
  [
    'apple',
    'appleSignIn',
    'fail',
    [
      "Apple Social login couldn't be completed due to an issue on our end. Please try again later.",
      'There was an error getting credentials from Apple.',
      'danger',
    ],
  ],
  [
    'facebook',
    'facebookLogin',
    'fail',
    ["Facebook Social login couldn't be completed.", 'Sign-in with Facebook was cancelled', 'danger'],
  ],
  [
    'google',
    'googleSignIn',
    'cancel',
    [
      "Google Social login couldn't be completed since it was cancelled.",
      'Sign-in with Google was cancelled',
      'danger',
    ],
  ],
  ['google', 'identityProvider', 'fail', nobody],
  ['toString', 'appleSignIn', 'succeed', nobody],
] as const)(
  '%s, when %s answers "%s": told, and nothing is sent',
  async (provider, service, answer, alert) => {
    // Must be set before the login starts. For 'toString' it plays no part, because that name is
    // refused before a service is asked.
    standIns.next(service, answer);
    await socialLogin(provider as SocialProvider);
    const { title, message, level, duration } = store.getState().alerts.alert ?? {};
    expect([title, message, level]).toEqual(alert);
    expect(duration).toBe(5000);
    // The login gives up before it calls the server, and it resolves: a rejection would have
    // failed the test above.
    expect(await sandbox.requests(PATH)).toEqual([]);
    expect(moves).toEqual([]);
  },
);

test('a member whose phone number was never verified is stopped', async () => {
  // Gives an existing member the id that the Google answer carries, so the login finds somebody
  // instead of starting a sign-up.
  await sandbox.changeMember('dan@zelto.test', { googleId: 'google-gino' });
  await expect(socialLogin('google')).rejects.toThrow();
  expect(moves).toEqual([['PhoneNumberNotVerified', null]]);
});
