import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

interface Limits {
  getLimitsAndStats: { transaction: { transaction: { values: Record<string, unknown>[] } } };
}

test('a second withdrawal on the same day finds less left, and nothing beyond it happens', async () => {
  await sandbox.give('ada@zelto.test', { cash: 2000, rewards: 20 });
  const { accessToken: ada } = await sandbox.signIn('ada@zelto.test');
  const { token } = (await client.post('/user/pin-code/check', { pin: '1234' }, ada)).body;

  const left = async () => {
    const { getLimitsAndStats } = await client.read<Limits>(
      `{ getLimitsAndStats(input: { transactionType: "WITHDRAW", paymentMethodType: "VENMO" }) {
        transaction { transaction { values { limitType remainingAmount } } }
      } }`,
      ada,
    );
    const { values } = getLimitsAndStats.transaction.transaction;
    return values.find(({ limitType }) => limitType === 'DAILY_PAYMENT_METHOD_TYPE')?.remainingAmount;
  };
  const withdraw = async (amount: number) => {
    const { body } = await client.query(
      'mutation ($input: WithdrawMutationInput!) { withdrawMoney(input: $input) { user { userId } } }',
      ada,
      { input: { method: 'VENMO', venmoAccountId: '+12135550101', amount, token } },
    );
    return !body.errors;
  };

  expect([await left(), await withdraw(200.01), await left()]).toEqual([300, true, 99.99]);
  expect([await withdraw(4), await withdraw(120), await left()]).toEqual([false, false, 99.99]);
  // What was earned is paid out beside the limit.
  expect(await withdraw(119.99)).toBe(true);
});
