/*
 * Checks how the native bank link tells an ending apart by its moment. Once the session has
 * opened, the library's exit reaches onExit; before that, open rejects and onExit stays silent.
 * The mocked library hands over its callbacks through config, so a test can end the pages when it
 * likes.
 */
import * as library from 'react-native-plaid-link-sdk';

jest.mock('react-native-plaid-link-sdk', () => ({ createPlaidLinkSession: jest.fn() }));
const { bankLink }: typeof import('./index.native') = jest.requireActual('./index.native');

type Config = Parameters<typeof library.createPlaidLinkSession>[0];
const create = jest.mocked(library.createPlaidLinkSession);
const exit = (errorCode?: string) =>
  ({ error: errorCode ? { errorCode } : {}, metadata: {} }) as library.LinkExit;
const onExit = jest.fn();
const open = () => bankLink.open({ token: 'token', onSuccess: () => {}, onExit });
let config: Config;

beforeEach(() => {
  jest.useFakeTimers();
  onExit.mockClear();
  create.mockImplementation(async (given) => {
    config = given;
    return { open: async () => {} };
  });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['the member has closed', undefined, undefined],
  ['have failed', 'INVALID_MFA', { errorCode: 'INVALID_MFA' }],
])('pages that %s tell so', async (_how, errorCode, told) => {
  await open();
  config.onExit(exit(errorCode));
  expect(onExit.mock.calls).toEqual([[told]]);
});

test('pages that never load, or end while they load, have not opened', async () => {
  create.mockImplementation((given) => {
    config = given;
    return new Promise(() => {});
  });
  // The expectation is attached before the clock moves, so the rejection has a handler when it
  // comes. Sixty seconds go well past the thirty that loading may take.
  const late = expect(open()).rejects.toThrow('in time');
  await jest.advanceTimersByTimeAsync(60_000);
  await late;
  const refused = expect(open()).rejects.toThrow('INVALID_LINK_TOKEN');
  // open calls create before its first await, so config already belongs to this second opening.
  config.onExit(exit('INVALID_LINK_TOKEN'));
  await refused;
  expect(onExit).not.toHaveBeenCalled();
});
