import { isMovement, movementOfPath, sentOnce } from '@zelto/backend-constants/sentOnce';
import { parse } from 'graphql';
import { UnconfirmedError } from '@/errors';
import { store } from '@/store/store';
import { sandboxForApp, skipWaits } from '../../sandbox/appTesting';
import { hideAlert } from './alerts';
import { graphqlClient } from './graphql/client';
import { withErrorOptions } from './graphql/reportFailure';
import { memberRequest } from './memberRequest';
import { fetchRest } from './rest';
import { saveToken } from './tokens';

const sandbox = sandboxForApp();
const graphqlPath = '/api/v2/graphql';

const rows = [
  ...sentOnce.fields.map((field) => ({
    name: field,
    isMovement: isMovement(field),
    path: graphqlPath,
    method: 'POST',
    body: JSON.stringify({ query: `mutation { ${field} }` }),
    send: () => graphqlClient.mutate({ mutation: parse(`mutation anyName { ${field} }`) }),
  })),
  ...sentOnce.paths.map((row) => {
    const [method = '', path = ''] = row.replaceAll('*', 'x1').split(' ');
    const send = () => fetchRest(`${sandbox.url}${path}?from=app`, { method });
    return { name: row, isMovement: !!movementOfPath(method, path), path, method, body: undefined, send };
  }),
];

test('what must happen once leaves once, under a key of its own; a movement only under a stored one', async () => {
  skipWaits();
  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  const keys = new Set();
  for (const { name, isMovement, path, method, body, send } of rows) {
    await sandbox.forgetRequests();
    if (!isMovement) await sandbox.fault({ on: path, status: 503 });
    await send().catch(() => undefined);
    const sent = (await sandbox.requests(path)).map(({ headers }) => headers['idempotency-key']);
    expect([name, sent]).toEqual([name, isMovement ? [] : [expect.stringMatching(/^[\da-f-]{36}$/)]]);
    keys.add(sent[0] ?? name);

    const bare = await fetch(sandbox.url + path, { method, body }).catch((error: unknown) => error);
    expect([name, bare]).toEqual([name, expect.objectContaining({ status_code: 400 })]);
    expect(String(bare)).toContain('Idempotency-Key');
  }
  expect(keys.size).toBe(rows.length);
});

test('a try whose answer was lost is not counted again when the member repeats it', async () => {
  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  const path = '/api/v2/user/pin-code/check';
  const check = (pin: string) =>
    memberRequest<{ token?: string }>('/user/pin-code/check', { method: 'POST', body: { pin } });

  for (let lost = 0; lost < 6; lost += 1) {
    await sandbox.fault({ on: path, happened: true });
    await expect(check('0000')).rejects.toThrow(UnconfirmedError);
  }
  expect(await check('0000')).toMatchObject({ success: false });
  expect((await check('1234'))?.token).toBeTruthy();

  // Whoever knows what became of a try starts another one.
  await check('0000');
  const keys = (await sandbox.requests(path)).map(({ headers }) => headers['idempotency-key']);
  expect(new Set(keys).size).toBe(3);
});

test('what a member was about to do is forgotten when their session ends', async () => {
  const path = '/api/v2/user/pin-code/check';
  const check = async () => {
    const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
    await saveToken(refreshToken, accessToken);
    await sandbox.fault({ on: path, happened: true });
    await memberRequest('/user/pin-code/check', { method: 'POST', body: { pin: '1234' } }).catch(
      () => undefined,
    );
  };
  await check();
  await check();
  const [first, second] = (await sandbox.requests(path)).map(({ headers }) => headers['idempotency-key']);
  expect(second).not.toBe(first);
});

test('an answer that says nothing is no answer: the member hears so, and the same again brings what was lost', async () => {
  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  for (const field of sentOnce.fields) {
    const mutation = parse(`mutation anyName { ${field} }`);
    await sandbox.forgetRequests();
    await sandbox.fault({ on: 'anyName', empty: true, times: 2 });
    for (let tries = 0; tries < 2; tries += 1) {
      const sent = graphqlClient.mutate({
        mutation,
        variables: withErrorOptions({}, { showNotification: false }),
        // A movement brings its own.
        context: isMovement(field) ? { headers: { 'Idempotency-Key': field } } : undefined,
      });
      await expect(sent).rejects.toThrow(UnconfirmedError);
      expect(store.getState().alerts.alert?.title).toBe('We couldn’t confirm this.');
      hideAlert();
    }
    const keys = (await sandbox.requests('anyName')).map(({ headers }) => headers['idempotency-key']);
    expect([field, new Set(keys).size, keys.length]).toEqual([field, 1, 2]);
  }
});
