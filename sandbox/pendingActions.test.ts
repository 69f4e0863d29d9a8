/*
 * Checks the actions a member is asked to take: what may mark them as completed, which boost or
 * bank they refer to, and which account sees them. Each test prepares a member through the
 * sandbox, signs in, and then works through the pending-action addresses with that token. Whatever
 * the member is to have is given before an action about it is raised.
 */
import { clientOf, sandboxForTests } from './testClient.ts';
import { seedId } from './world/ids.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);
const login = 'ada@zelto.test';

// `completed != true` would match the very action given here, so the 400 shows that the comparison
// itself is refused. The inbox is read afterwards to make sure that nothing was completed all the
// same.
test.each([
  ['no condition', []],
  ['a field that a phone does not know', [{ fieldPath: '__proto__', opStr: '==', value: null }]],
  ['another comparison', [{ fieldPath: 'completed', opStr: '!=', value: true }]],
])('%s completes nothing', async (_, query_clause) => {
  await sandbox.give(login, { pendingActions: [{ eventName: 'PARTY_INVITE' }] });
  const { accessToken } = await sandbox.signIn(login);
  const { status } = await client.post('/pending-action/complete', { query_clause }, accessToken);
  expect(status).toBe(400);
  expect((await client.get('/pending-action', accessToken)).body).toMatchObject({
    inboxMessage: [{ completed: false }],
  });
});

test('what the service asks is about something that the member has', async () => {
  const lapsed = { days: -1 };
  // The lapsed boost stands first, so simply taking the first one would name the wrong voucher.
  await sandbox.give(login, { boosts: [lapsed, { cashbackVoucherId: 'good' }], bankAccounts: [900] });
  await sandbox.breakBankLogins(login);
  const { accessToken } = await sandbox.signIn(login);
  const raise = (eventName: string) => client.post('/pending-action/create', { eventName }, accessToken);
  await raise('BOOST_EXPIRING');
  await raise('BANK_CONNECT_STATUS_CHANGED');
  const { body } = await client.get('/pending-action', accessToken);
  // Matching against an array also checks its length, so exactly these two are there, in the order
  // they were raised.
  expect(body.inboxMessage).toMatchObject([
    { cashbackVoucherId: 'good' },
    { memberId: expect.any(String), bankInstitutionAuthId: expect.any(String) },
  ]);
});

test('each account is asked for what is its own, and both for whom the member is', async () => {
  const gia = 'gia@zelto.test';
  const bakery = seedId('account of the bakery');
  await sandbox.give(gia, { pendingActions: [{ eventName: 'USER_PENDING_DOCUMENTS' }] });
  // Signed in before the acting account changes, so this token stays with the personal account and
  // the next one gets the bakery.
  const personal = await sandbox.signIn(gia);
  await sandbox.changeMember(gia, { actingAccountId: bakery });
  const business = await sandbox.signIn(gia);
  const card = { eventName: 'VIRTUAL_CARD_GENERATED' };
  await client.post('/pending-action/create', card, business.accessToken);

  // Returns the names of the open actions twice, from the home page and from the inbox, as both
  // have to agree.
  const asked = async ({ accessToken }: { accessToken: string }) => {
    const headers = { authorization: `Bearer ${accessToken}` };
    const home = await (await fetch(`${sandbox.url}/api/v3/home-query`, { headers })).json();
    const inbox = (await client.get('/pending-action', accessToken)).body.inboxMessage;
    return ([home.pendingActions, inbox] as { eventName: string; completed: boolean }[][]).map((list) =>
      list.filter(({ completed }) => !completed).map(({ eventName }) => eventName),
    );
  };
  const both = ['USER_PENDING_DOCUMENTS'];
  const own = [...both, card.eventName];
  expect(await asked(personal)).toEqual([both, both]);
  expect(await asked(business)).toEqual([own, own]);

  const query_clause = [{ fieldPath: 'eventName', opStr: '==', value: card.eventName }];
  // The condition fits the bakery's card, but the token is the personal account's, so the card
  // stays open.
  await client.post('/pending-action/complete', { query_clause }, personal.accessToken);
  expect(await asked(business)).toEqual([own, own]);
});
