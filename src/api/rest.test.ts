import { FetchError } from '@/errors';
import { sandboxForApp, skipWaits } from '../../sandbox/appTesting';
import { ANSWER_LIMIT_MS } from './answerLimit';
import { appClientAuthorization } from './appClient';
import { extractAndStoreAttributionInfo } from './marketingAttribution';
import { memberRequest } from './memberRequest';
import { fetchRest } from './rest';
import { saveToken } from './tokens';

const sandbox = sandboxForApp();
const path = '/api/v2/app-client/logger';

const send = (retryLimit?: number) =>
  fetchRest(
    `${sandbox.url}${path}`,
    { method: 'POST', headers: { Authorization: appClientAuthorization() }, body: '{}' },
    retryLimit,
  );
const failure = (request: Promise<unknown>) => request.catch((error: unknown) => error);

afterEach(() => jest.restoreAllMocks());

test.each([
  [202, undefined, 4],
  [401, undefined, 1],
  [408, undefined, 4],
  [422, undefined, 1],
  [429, undefined, 1],
  [498, undefined, 4],
  [500, 4, 5],
  [503, 0, 1],
])('status %i with the retry limit %s is sent %i times', async (status, limit, times) => {
  skipWaits();
  await sandbox.fault({ on: path, status, times: 9 });
  const error = await failure(send(limit));
  expect(error).toBeInstanceOf(FetchError);
  expect(error).toMatchObject({ status_code: status });
  expect(await sandbox.requests(path)).toHaveLength(times);
});

test('a library is told what its own service answers', async () => {
  await sandbox.fault({ on: path, status: 400 });
  const outside = sandbox.url.replace('localhost', '127.0.0.1');
  expect(outside).not.toBe(sandbox.url);
  expect((await fetch(`${outside}${path}`, { method: 'POST', body: '{}' })).status).toBe(400);
});

test('the wait doubles, with up to a second on top, and ends at 30 s', async () => {
  const waits = skipWaits();
  await sandbox.fault({ on: path, status: 503, times: 7 });
  const { status } = await send(7);
  expect(status).toBe(200);
  expect(waits.map((wait) => Math.floor(wait / 1000))).toEqual([1, 2, 4, 8, 16, 30, 30]);
});

test('without an answer the platform error comes at once', async () => {
  await sandbox.fault({ on: path, happened: true });
  expect(await failure(send())).not.toBeInstanceOf(FetchError);
  expect(await sandbox.requests(path)).toHaveLength(1);
});

test('a server that never answers counts as none', async () => {
  await sandbox.fault({ on: path, held: true });
  const start = globalThis.setTimeout;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation(((work: () => void, wait?: number) =>
      start(work, wait === ANSWER_LIMIT_MS ? 100 : wait)) as typeof setTimeout);
  const error = await failure(send());
  expect(error).toBeInstanceOf(Error);
  expect(error).not.toBeInstanceOf(FetchError);
  await sandbox.release();
});

test('headers of every form arrive, with the campaign on top, and the options stay as they were', async () => {
  extractAndStoreAttributionInfo({ utm_campaign: 'spring' });
  const forms = [{ 'x-own': '1' }, [['x-own', '1']] as [string, string][], new Headers({ 'x-own': '1' })];
  for (const headers of forms) {
    const options = { method: 'POST', headers, body: '{}' };
    await failure(fetch(`${sandbox.url}${path}`, options));
    expect(options.headers).toBe(headers);
  }
  await failure(fetch(`${sandbox.url}${path}`));
  const requests = await sandbox.requests();
  expect(requests.map(({ headers }) => [headers['x-own'], headers['utm-campaign']])).toEqual([
    ['1', 'spring'],
    ['1', 'spring'],
    ['1', 'spring'],
    [undefined, undefined],
  ]);
});

test('a member’s request whose token the server no longer takes goes out again with a new one', async () => {
  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  await sandbox.fault({ on: '/api/v2/user/profile', status: 498 });
  expect(await memberRequest('/user/profile')).toHaveProperty('user_profile');
  const paths = (await sandbox.requests()).map(({ path }) => path);
  const profile = '/api/v2/user/profile';
  expect(paths).toEqual([profile, '/api/v2/app-client/token/refresh', profile]);
});

test('a member’s request can be an upload, and go to another version of the interface', async () => {
  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  const body = new FormData();
  body.append('file', new Blob(['picture']), 'picture.png');
  await failure(memberRequest('/nothing', { version: 'v3', method: 'POST', body }));
  const [request] = await sandbox.requests('/api/v3/nothing');
  expect(request?.headers).toMatchObject({
    authorization: `Bearer ${accessToken}`,
    'content-type': expect.stringMatching(/^multipart\/form-data; ?boundary=/),
  });
});

test.each([undefined, 400])(
  "nobody hears of a request of the last member's that ends with %s",
  async (status) => {
    const signIn = async (login: string) => {
      const { refreshToken, accessToken } = await sandbox.signIn(login);
      await saveToken(refreshToken, accessToken);
    };
    await signIn('ada@zelto.test');
    expect(await memberRequest('/user/profile')).toHaveProperty('user_profile');

    await sandbox.fault({ on: '/api/v2/user/profile', held: true, status });
    const late = failure(memberRequest('/user/profile'));
    await sandbox.heldRequest();
    await signIn('gia@zelto.test');
    await sandbox.release();
    expect(await late).not.toBeInstanceOf(FetchError);
    expect(await late).toEqual(new Error('The session of this request is over.'));
  },
);
