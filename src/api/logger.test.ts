import './rest';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../sandbox/appTesting';
import { logError, logErrorMessage, logInfo, logToServer } from './logger';

const sandbox = sandboxForApp();
const path = '/api/v2/app-client/logger';

/** Uploads are started and forgotten. */
async function upload() {
  // A request without a status has not been answered yet, so it is asked for again. The loop has
  // no limit of its own: an upload that never comes keeps it running.
  for (;;) {
    const [request] = await sandbox.requests(path);
    if (request?.status) return request;
  }
}

const replayLines = () =>
  standIns.calls('sessionReplay').map(({ args: [level, text] }) => [level, JSON.parse(String(text))]);

beforeEach(() => standIns.reset());
afterEach(() => store.dispatch({ type: 'RESET_USER' }));

test('an error reaches the crash reporter, the session log and the server', async () => {
  store.dispatch({ type: 'SET_USER', user: { userId: 'u1' } });
  const where = {
    loggerMsg: 'Invite send error.',
    fileName: 'useInviteContact',
    functionName: 'inviteContact',
  };
  const message = 'Invite send error. Error caught in File: useInviteContact | Function: inviteContact. ';
  // The caller's `deviceId` shows the order of merging: the session log keeps it, while in the
  // upload the device's own id takes its place.
  logError(new TypeError('broken'), where, { step: 2, deviceId: 'replaced by the real one' });

  expect(standIns.calls('crashReporter')[0]?.args).toEqual(['TypeError: broken']);
  expect(replayLines()).toEqual([
    [
      'error',
      {
        message,
        error: 'TypeError: broken',
        additionalDetails: { step: 2, deviceId: 'replaced by the real one' },
      },
    ],
  ]);
  const { headers, body } = await upload();
  expect(headers).toMatchObject({ 'x-zelto-logger': 'true', 'cache-control': 'no-cache' });
  expect(body).toMatchObject({
    message,
    error: 'TypeError: broken',
    additional_details: {
      userId: 'u1',
      step: 2,
      interface: 'IOS',
      deviceId: expect.stringMatching(/^[\da-f-]{36}$/),
    },
  });
});

test('a message without an error uploads none, and tells that nobody is signed in', async () => {
  logErrorMessage({ fileName: 'a', functionName: 'b' });
  const { body } = await upload();
  expect(body).toMatchObject({
    message: 'Error caught in File: a | Function: b. ',
    additional_details: { userId: null },
  });
  // `toMatchObject` ignores extra fields, so the absence of `error` needs a check of its own.
  expect(body).not.toHaveProperty('error');
});

test('an info line is uploaded only on request', async () => {
  logInfo('quiet', { a: 1 });
  logInfo('get-giftcard-stocks', { a: 1 }, true);
  expect(replayLines()).toEqual([
    ['info', { message: 'quiet', data: { a: 1 } }],
    ['info', { message: 'get-giftcard-stocks', data: { a: 1 } }],
  ]);
  expect((await upload()).body).toMatchObject({
    message: 'get-giftcard-stocks',
    additional_details: { a: 1 },
  });
  // The answered upload is that of the second line, so a count of one proves that the quiet line
  // sent nothing.
  expect(await sandbox.requests(path)).toHaveLength(1);
});

test('a refused upload is neither repeated nor reported', async () => {
  // More faults are set than one attempt uses up, so a repeated upload would fail too and show in
  // the count.
  await sandbox.fault({ on: path, status: 500, times: 5 });
  expect(await logToServer('x')).toBeUndefined();
  expect(await sandbox.requests()).toHaveLength(1);
  expect(standIns.calls('crashReporter')).toEqual([]);
});
