import { startSandbox, type TestSandbox } from './testing.ts';

let sandbox: TestSandbox;

beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.stop());

test('start', async () => {
  const ada = await sandbox.signIn('ada@zelto.test');
  expect(ada.userId).toBeTruthy();
  const r = await fetch(sandbox.url + '/api/v2/user/profile', { headers: { authorization: 'Bearer ' + ada.accessToken } });
  expect(await r.json()).toEqual({});
});
