import { randomUUID } from 'node:crypto';
import { clientOf, sandboxForTests } from './testClient.ts';
import type { Address } from './world/members.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

const home: Address = {
  addressId: randomUUID(),
  type: 'LEGAL',
  streetAddressLine1: '12 Harbor Street',
  streetAddressLine2: null,
  city: 'Oakland',
  state: 'CA',
  postalCode: '94607',
  country: 'United States',
};

async function jo() {
  const { accessToken, userId } = await sandbox.signIn('jo@zelto.test');
  return {
    accessToken,
    check: async (last4SSN: string, key: string = randomUUID()) =>
      (await client.post('/user/cip/verify', { last4SSN }, accessToken, { 'idempotency-key': key })).body,
    standing: async () => {
      const document = `{ userByUserId(userId: "${userId}") { kycStatus trustStatus requireCipVerification } }`;
      return (await client.read<{ userByUserId: object }>(document, accessToken)).userByUserId;
    },
  };
}

test('four digits cannot be guessed, on whatever phone', async () => {
  await sandbox.changeMember('jo@zelto.test', { addresses: [home], requireCipVerification: true });
  const phone = await jo();
  const other = await jo();
  await phone.check('0001', 'one press');
  expect(await phone.check('0001', 'one press')).toEqual({ success: false, remaining_attempts: 4 });
  for (const digits of ['0002', '0003', '0004']) await other.check(digits);
  expect(await phone.check('42')).toMatchObject({ errorRecord: { code: 'ARG-0001' } });
  expect(await other.check('0005')).toEqual({ success: false, remaining_attempts: 0 });
  expect(await phone.check('0042')).toEqual({ success: false, remaining_attempts: 0 });
  expect(await phone.standing()).toMatchObject({ requireCipVerification: true });
});

test.each([
  ['nothing else is wrong', [home], null, { success: true, remaining_attempts: 5 }, 'PASS'],
  ['nobody knows an address', [], null, { success: false, remaining_attempts: 4 }, 'PASS'],
  [
    'the member lives abroad',
    [{ ...home, country: 'Canada' }],
    null,
    { success: false, status: 'INTERNATIONAL_ADDRESS_DETECTED', remaining_attempts: 5 },
    'PASS',
  ],
  [
    'a person has to look',
    [home],
    'REVIEW',
    { success: false, status: 'REVIEW', remaining_attempts: 5 },
    'REVIEW',
  ],
] as const)('the right digits when %s', async (_, addresses, finding, answer, trustStatus) => {
  await sandbox.changeMember('jo@zelto.test', { requireCipVerification: true, addresses: [...addresses] });
  await sandbox.give('jo@zelto.test', { identityCheck: { finding } });
  const phone = await jo();
  expect(await phone.check('0042')).toEqual(answer);
  expect(await phone.standing()).toEqual({
    kycStatus: answer.success ? 'PASS' : 'NOT_REQUIRED',
    requireCipVerification: !answer.success,
    trustStatus,
  });
});

test.each([
  [true, { kycStatus: 'PASS', trustStatus: 'PASS' }],
  [false, { kycStatus: 'SOFT_DECLINE', trustStatus: 'REVIEW' }],
])(
  'an ID that is certain (%s) settles what the digits left open, and lowers no limit',
  async (isCertain, after) => {
    await sandbox.changeMember('jo@zelto.test', { kycStatus: 'NOT_REQUIRED', addresses: [home] });
    await sandbox.give('jo@zelto.test', { identityCheck: { finding: 'REVIEW' } });
    const { accessToken, standing, check } = await jo();
    await check('0042');
    const limits = () =>
      client.read(
        `{ getLimitsAndStats(input: { transactionType: "GIFT_CARD" }) {
        transaction { transaction { values { limitType limitAmount } } }
      } }`,
        accessToken,
      );
    const before = await limits();
    const asked = await client.post(
      '/payment-management/bank-account/plaid/create-token',
      { device_os: 'IOS', product_type: 'IDV' },
      accessToken,
    );
    const { linkSessionId } = await sandbox.signInAtBank(String(asked.body.token), { isCertain });
    const shown = { referenceID: linkSessionId, documentType: 'GOVERNMENT_ID' };
    await client.post('/user/plaid-identity', shown, accessToken);
    expect(await standing()).toMatchObject(after);
    expect(await limits()).toEqual(before);
  },
);

test('a proven name stays, and a halted member takes no money out', async () => {
  const { accessToken: ada } = await sandbox.signIn('ada@zelto.test');
  const mutate = async (operation: string, type: string, input: object) => {
    const { body } = await client.query(
      `mutation ($input: ${type}!) { ${operation}(input: $input) { user { userId } } }`,
      ada,
      { input },
    );
    return body.errors ? 'refused' : 'done';
  };
  const rename = (lastName: string) => mutate('updateUserDetails', 'UpdateUserDetailsInput', { lastName });
  expect([await rename('Smith'), await rename('Moreno')]).toEqual(['refused', 'done']);
  await sandbox.changeMember('ada@zelto.test', { requireCipVerification: true });
  expect(await rename('Smith')).toBe('done');

  await sandbox.give('ada@zelto.test', { cash: 50 });
  const { token } = (await client.post('/user/pin-code/check', { pin: '1234' }, ada)).body;
  const withdraw = (amount: number) =>
    mutate('withdrawMoney', 'WithdrawMutationInput', {
      method: 'VENMO',
      venmoAccountId: '+12135550101',
      amount,
      token,
    });
  expect(await withdraw(10)).toBe('done');
  await sandbox.changeMember('ada@zelto.test', { trustStatus: 'LOCKED' });
  expect(await withdraw(10)).toBe('refused');
});
