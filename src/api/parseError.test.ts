import { ClientError, ClientErrorCode, FetchError } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { hideAlert } from './alerts';
import { removeDeclineAlert } from './declineAlerts';
import { formatGraphQLError, getGraphQLError, isGraphQLError } from './graphqlErrors';
import { type ParseErrorOptions, parseError } from './parseError';

const alert = () => store.getState().alerts.alert;
const decline = () => store.getState().declineAlert.alert;
const logged = () => standIns.calls('sessionReplay').map(({ args }) => JSON.parse(String(args[1])).error);

const friendly = { code: 'US-0002', message: 'Limit reached.', user_friendly: true };
const unfriendly = { code: 'X-1', message: 'stack trace', user_friendly: false };
const requestFailed = { title: 'Request failed.', level: 'danger', isTransparent: true, duration: 5000 };

beforeEach(() => {
  standIns.reset();
  hideAlert();
  removeDeclineAlert();
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, unknown, ParseErrorOptions, object | null]>([
  ['502', new FetchError(502), {}, requestFailed],
  ['498 without a record', new FetchError(498), {}, requestFailed],
  ['a status of the GraphQL client', { statusCode: 500 }, {}, requestFailed],
  [
    'a refusal that has words and no record',
    new FetchError(401, 'x', undefined, 'Wrong password.'),
    {},
    { ...requestFailed, message: 'Wrong password.' },
  ],
  [
    'a server in trouble that has words',
    new FetchError(500, 'x', undefined, 'null is not an object'),
    {},
    { ...requestFailed, message: expect.stringMatching('some issues with our services') },
  ],
  ['408', new FetchError(408), {}, { title: 'Retrying...', level: 'warning' }],
  ['429', new FetchError(429), {}, { title: 'Too many failed attempts.', autoDismiss: false }],
  [
    'a record for the log only',
    new FetchError(400, 'x', unfriendly),
    {},
    {
      title: 'Sorry, we are unable to complete your request at this time.',
      level: 'warning',
    },
  ],
  ['a friendly record', new FetchError(400, 'x', friendly), {}, { message: 'Limit reached.' }],
  ['a friendly record of status 498', new FetchError(498, 'x', { ...friendly, status_code: 498 }), {}, null],
  ['a failure of the phone', new TypeError('x'), {}, null],
  [
    'a forced code over a friendly record',
    new FetchError(400, 'x', friendly),
    { forcedErrorCode: ClientErrorCode.Pin.UNABLE_TO_VERIFY_PIN },
    { level: 'danger' },
  ],
  [
    'a friendly record over a fallback',
    new FetchError(400, 'x', friendly),
    { fallbackErrorCode: ClientErrorCode.Pin.UNABLE_TO_VERIFY_PIN },
    { message: 'Limit reached.' },
  ],
  [
    'a fallback over the status',
    new FetchError(500),
    { fallbackError: new ClientError('Later.', { user_friendly: true }) },
    { message: 'Later.' },
  ],
  ['notifications off', new FetchError(500), { showNotification: false }, null],
  [
    'notifications off in the details',
    new FetchError(500),
    { notificationOptions: { showNotification: false } },
    null,
  ],
  [
    'the outer switch over the inner',
    new FetchError(500),
    { showNotification: true, notificationOptions: { showNotification: false } },
    requestFailed,
  ],
  [
    'defaults where the record is silent',
    new FetchError(400, 'x', { ...friendly, notification_details: { title: undefined, level: 'danger' } }),
    { notificationOptions: { title: 'Mine', level: 'info' } },
    { title: 'Mine', level: 'danger' },
  ],
  [
    'a record with no word on how to show it',
    new FetchError(400, 'x', { ...friendly, notification_details: null as unknown as undefined }),
    {},
    { message: 'Limit reached.' },
  ],
  ['502 after a press', new FetchError(502), { isAwaited: true }, { ...requestFailed, isTransparent: false }],
  ['a dead network after a press', new TypeError('x'), { isAwaited: true }, { title: 'That didn’t work.' }],
])('the banner for %s', (_, error, options, banner) => {
  parseError(error, options);
  if (banner) expect(alert()).toMatchObject(banner);
  else expect(alert()).toBeNull();
  expect(logged()).toHaveLength(1);
});

test('a banner that nobody sees takes the place of none that is read', () => {
  parseError(new FetchError(400, 'x', friendly));
  parseError(new FetchError(502));
  expect(alert()?.message).toBe('Limit reached.');
});

test('a declined purchase shows the sheet with its own words; all else has the banner', () => {
  const error = new FetchError(400, 'x', { ...friendly, code: 'BC-0006' });
  parseError(error, { hasDeclineSheet: true, showNotification: false });
  expect(decline()).toBeNull();
  parseError(error);
  expect([decline(), alert()?.message]).toEqual([null, friendly.message]);
  hideAlert();
  parseError(error, { hasDeclineSheet: true });
  expect(decline()).toMatchObject({ action: 0, title: "We can't complete this transaction" });
  expect(alert()).toBeNull();
});

test('the details choose the full screen or the native dialog', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockResolvedValue();
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue();
  const dialog = jest.spyOn(system, 'dialog').mockReturnValue();
  const buttons = [{ text: 'OK', destination: { type: 'SCREEN' as const, value: 'back' } }];
  const error = new FetchError(400, 'x', friendly);

  parseError(error, { notificationOptions: { type: 'FULLSCREEN_ALERT', title: 'Title', buttons } });
  expect(navigate).toHaveBeenCalledWith('FullscreenAlert', {
    level: 'warning',
    title: 'Title',
    message: 'Limit reached.',
    buttons,
  });

  parseError(error, { notificationOptions: { type: 'ALERT_DIALOG', title: 'Title', buttons } });
  expect(dialog).toHaveBeenCalledWith(
    'Title',
    'Limit reached.',
    [expect.objectContaining({ text: 'OK' })],
    undefined,
  );
  dialog.mock.calls[0]?.[2]?.[0]?.onPress?.();
  expect(goBack).toHaveBeenCalled();

  // Requests that fail together open one dialog, and the next failure another.
  const fail = () => parseError(error, { notificationOptions: { type: 'ALERT_DIALOG' } });
  dialog.mockClear();
  fail();
  fail();
  expect(dialog).toHaveBeenCalledTimes(1);
  dialog.mock.calls[0]?.[2]?.[0]?.onPress?.();
  fail();
  expect(dialog).toHaveBeenCalledTimes(2);
  expect(alert()).toBeNull();
});

test('a delayed notice comes later; the log line does not, and a late failure is caught', () => {
  jest.useFakeTimers();
  parseError(new FetchError(500), { notificationOptions: { delayAlertMs: 400 } });
  jest.advanceTimersByTime(399);
  expect([alert(), logged().length]).toEqual([null, 1]);
  jest.advanceTimersByTime(1);
  expect(alert()).toMatchObject(requestFailed);

  jest.spyOn(store, 'dispatch').mockImplementation(() => {
    throw new Error('no store');
  });
  parseError(new FetchError(500), { notificationOptions: { delayAlertMs: 400 } });
  jest.advanceTimersByTime(400);
  expect(logged().at(-1)).toBe('Error handling error! Error: Error: no store');
  jest.useRealTimers();
});

test('no error at all is logged, and so is the failure to handle it', () => {
  parseError(undefined);
  expect(logged()).toEqual([null, expect.stringContaining('Error handling error! Error: ')]);
});

test('the record of a GraphQL error is lifted to where the handler looks', () => {
  const plain = { message: 'a' };
  const exception = { ...friendly, errorRecord: friendly, status_code: 400 };
  const carrying = { message: 'b', extensions: { exception } };
  expect(getGraphQLError({ graphQLErrors: [carrying, plain] })).toMatchObject({
    errorRecord: friendly,
    status_code: 400,
  });
  expect(carrying).not.toHaveProperty('errorRecord');
  expect(formatGraphQLError(plain)).toBe(plain);
  expect(getGraphQLError({ graphQLErrors: [] })).toBeUndefined();
  expect([{ graphQLErrors: [] }, { networkError: {} }, new FetchError(500)].map(isGraphQLError)).toEqual([
    true,
    true,
    false,
  ]);
});
