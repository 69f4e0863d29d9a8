/*
 * Covers three steps that build on each other: finding a record by its code, making a client error
 * from it, and reading a record or code back off an error. The log that the first test installs is
 * module state, so it stays in place for the tests after it.
 */
import { setErrorLog } from './errorLog';
import { errorInstanceOf, getErrorRecord, isZeltoRestError } from './errorRecords';
import {
  BackendErrorCode,
  ClientError,
  ClientErrorCode,
  FetchError,
  getErrorPayloadByCode,
  RozazEzuzodError,
} from './index';

const pinMessage = 'Sorry, we cannot verify your PIN with our service. Please try again later.';

// "toString" is a name that every plain object inherits: a lookup on the merged object itself
// would find a function there.
test.each(['CLIENT:G-0002', 'nowhere', '', 'toString'])(
  'the code "%s" has no record: logged, "Internal" instead',
  (code) => {
    const log = jest.fn();
    setErrorLog(log);
    expect(getErrorPayloadByCode(code)).toMatchObject({ name: 'Internal', user_friendly: true });
    expect(log.mock.calls).toEqual([[`Unsupported error code: ${code}`]]);
  },
);

test('the options of one client error never reach the next', () => {
  const { UNABLE_TO_VERIFY_PIN } = ClientErrorCode.Pin;
  // All five errors come from the same record, one after the other. Text appended to the shared
  // record would show in the third message as "Twice. Twice.", and an empty override counts as
  // none.
  const messages = [
    { overrideMessage: 'Wrong PIN.' },
    { appendMessage: 'Twice.' },
    { appendMessage: 'Twice.' },
    { overrideMessage: '' },
    {},
  ].map((options) => new RozazEzuzodError(UNABLE_TO_VERIFY_PIN, options).message);
  expect(messages).toEqual([
    'Wrong PIN.',
    `${pinMessage} Twice.`,
    `${pinMessage} Twice.`,
    pinMessage,
    pinMessage,
  ]);
});

test('errors are told apart by the code of their record', () => {
  const declined = new FetchError(400, 'No', { code: 'BC-0004' });
  expect(errorInstanceOf(declined, BackendErrorCode.BankCard.DECLINED)).toBe(true);
  expect(errorInstanceOf(declined, 'bc-0004')).toBe(false);
  expect(errorInstanceOf(new RozazEzuzodError('CLIENT:PIN-0001'), 'CLIENT:PIN-0001')).toBe(false);
  // Both halves are needed: the second is a FetchError without a record, the third is no
  // FetchError.
  expect([declined, new FetchError(500), new TypeError('x')].map(isZeltoRestError)).toEqual([
    true,
    false,
    false,
  ]);
  expect(getErrorRecord(new TypeError('x'))).toBeUndefined();
});

test('a client error keeps the options it was given and invents none', () => {
  const fields = ({ user_friendly, notification_details, transparent }: ClientError) => ({
    user_friendly,
    notification_details,
    transparent,
  });
  expect(fields(new ClientError('x'))).toEqual({
    user_friendly: false,
    notification_details: {},
    transparent: false,
  });
  // `toEqual` ignores undefined fields, so this passes only while the two options left out are not
  // filled with defaults.
  expect(fields(new ClientError('x', { user_friendly: true }))).toEqual({ user_friendly: true });
});
