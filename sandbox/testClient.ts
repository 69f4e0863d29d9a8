import { randomUUID } from 'node:crypto';
import { startSandbox, type TestSandbox } from './testing.ts';

interface Answer {
  status: number;
  body: Record<string, unknown>;
}

/** Gives a test file a sandbox of its own, fresh for each test. */
export function sandboxForTests(): TestSandbox {
  const sandbox = {} as TestSandbox;
  beforeAll(async () => void Object.assign(sandbox, await startSandbox()));
  beforeEach(() => sandbox.reset());
  afterAll(() => sandbox.stop());
  return sandbox;
}

/** Speaks to the sandbox as the app does, each call under a key of its own, but shows every answer as it is. */
export function clientOf(sandbox: TestSandbox) {
  const send = async (
    method: string,
    path: string,
    token: string | undefined,
    body?: unknown,
    headers = {},
  ): Promise<Answer> => {
    const app = `Basic ${btoa('sandbox-app:sandbox-app')}`;
    const answer = await fetch(sandbox.url + path, {
      method,
      headers: {
        'content-type': 'application/json',
        authorization: token === undefined ? app : `Bearer ${token}`,
        'idempotency-key': randomUUID(),
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return { status: answer.status, body: await answer.json() };
  };
  const query = (document: string, token: string, variables = {}, headers = {}) =>
    send('POST', '/api/v2/graphql', token, { query: document, variables }, headers);

  return {
    /** Without a token the request carries the app's own credential. */
    post: (path: string, body: unknown, token?: string, headers = {}) =>
      send('POST', `/api/v2${path}`, token, body, headers),
    patch: (path: string, body: unknown, token?: string) => send('PATCH', `/api/v2${path}`, token, body),
    get: (path: string, token?: string) => send('GET', `/api/v2${path}`, token),
    query,
    /** The same of the social service. */
    social: async <Data>(document: string, token: string) =>
      (await send('POST', '/api/v1/graphql', token, { query: document })).body.data as Data,
    read: async <Data>(document: string, token: string) => (await query(document, token)).body.data as Data,
  };
}
