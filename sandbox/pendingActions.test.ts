import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);
const login = 'ada@zelto.test';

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
  await sandbox.give(login, { boosts: [lapsed, { cashbackVoucherId: 'good' }], bankAccounts: [900] });
  await sandbox.breakBankLogins(login);
  const { accessToken } = await sandbox.signIn(login);
  const raise = (eventName: string) => client.post('/pending-action/create', { eventName }, accessToken);
  await raise('BOOST_EXPIRING');
  await raise('BANK_CONNECT_STATUS_CHANGED');
  const { body } = await client.get('/pending-action', accessToken);
  expect(body.inboxMessage).toMatchObject([
    { cashbackVoucherId: 'good' },
    { memberId: expect.any(String), bankInstitutionAuthId: expect.any(String) },
  ]);
});
