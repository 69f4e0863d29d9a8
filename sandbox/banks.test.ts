/*
 * Drives the bank-linking endpoints as the app would, from the link token to the saved account and
 * its balances. The helper `link` walks the first steps and hands back what populate-user-data
 * needs, so each test decides who takes the last step and how often. The tests share one sandbox,
 * so what one leaves in it can be seen by the next.
 */
import { clientOf, sandboxForTests } from './testClient.ts';
import type { BankChoice } from './world/bankLinks.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

const signIn = async (name: string) => (await sandbox.signIn(`${name}@zelto.test`)).accessToken;

async function ask(token: string, path: string, body: object = {}) {
  const answer = await client.post(`/plaid/${path}`, body, token);
  return { status: answer.status, data: answer.body.data as Record<string, string> };
}

async function link(token: string, choice?: Partial<BankChoice>, memberId?: string) {
  // Only a renewal has a memberId: its token goes into create-link-token, and so the bank's pages
  // mend that login. Without one `renewal` is undefined and a new link begins.
  const renewal = memberId && (await ask(token, 'access-token', { memberId })).data.token;
  const pages = await ask(token, 'create-link-token', { accessToken: renewal, deviceOs: 'IOS' });
  const { publicToken } = await sandbox.signInAtBank(pages.data.link_token ?? '', choice);
  const { data } = await ask(token, 'exchange-public-token', { publicToken });
  return { accessToken: data.access_token, itemId: data.item_id, memberId };
}

test('a linked account has a balance; its login breaks and is renewed without a second account', async () => {
  await sandbox.give('finn@zelto.test', { bankAccounts: [] });
  const finn = await signIn('finn');
  const first = await ask(finn, 'populate-user-data', await link(finn, { needsAddress: true }));
  expect(first.data).toMatchObject({ bankInstitutionName: 'First Harbor Bank', requiresAddress: true });
  const balance = { bank_account_id: first.data.bankAccountId, amount: 1264.8 };
  expect((await ask(finn, 'refresh-user-data')).data).toEqual({ status: 200, balances: [balance] });

  await sandbox.breakBankLogins('finn@zelto.test');
  // The 202 stands in the data, beside the members whose login has to be renewed.
  const { data } = await ask(finn, 'refresh-user-data');
  expect(data).toMatchObject({ status: 202, verifyMembers: [{ memberId: expect.any(String) }] });
  const [{ memberId }] = data.verifyMembers as unknown as [{ memberId: string }];
  const renewed = await ask(finn, 'populate-user-data', await link(finn, {}, memberId));
  expect(renewed.data).toMatchObject({ bankAccountId: first.data.bankAccountId, requiresAddress: false });
  expect((await ask(finn, 'refresh-user-data')).data.balances).toEqual([balance]);
});

test('what opens a bank is good once, for one step and for its member', async () => {
  const [ada, ben] = [await signIn('ada'), await signIn('ben')];
  const linked = await link(ada);
  expect((await ask(ben, 'populate-user-data', linked)).status).toBe(403);
  expect(
    (await ask(ada, 'create-link-token', { accessToken: linked.accessToken, deviceOs: 'IOS' })).status,
  ).toBe(403);
  // The two refusals above did not use the token up: it still works for its own member and step,
  // and only this success spends it.
  expect((await ask(ada, 'populate-user-data', linked)).status).toBe(200);
  expect((await ask(ada, 'populate-user-data', linked)).status).toBe(403);
});
