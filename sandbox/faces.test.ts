/*
 * Follows a member's picture from the account query to the image behind its address, and checks
 * the null of a member without one.
 */
import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

test('a member’s picture is at the address that the account names, and not everybody has one', async () => {
  // Signs in on each call, so the query runs with that member's own token.
  const pictureOf = async (login: string) => {
    const { accessToken } = await sandbox.signIn(login);
    const { getAccount } = await client.read<{ getAccount: { accountAvatarUrl: string | null } }>(
      '{ getAccount { accountAvatarUrl } }',
      accessToken,
    );
    return getAccount.accountAvatarUrl;
  };
  const answer = await fetch((await pictureOf('ada@zelto.test')) ?? '');
  expect(answer.headers.get('content-type')).toBe('image/jpeg');
  expect(await pictureOf('max@zelto.test')).toBeNull();
});
