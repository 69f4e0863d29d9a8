/*
 * Puts money into Ada's cash balance from a card, a bank or a pay sheet, and checks the fees, the
 * times and the refusals. `signIn` goes through sign-in, seat and PIN, and returns a function that
 * makes one deposit. That function answers with the deposit or with an error code, so a test
 * compares either in one line.
 */
import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);
const login = 'ada@zelto.test';
const CARD = 'f0b6c1de-46c0-4f6e-9a0e-3f1d4f1d7a01';
const BANK = '5a4a6a0e-2b1c-4a57-8a64-6d1f8f1f7a02';

const DEPOSIT = `mutation ($input: DepositCashBalanceInput!) {
  depositCashBalance(input: $input) { cashBalanceDeposits {
    status depositAmount depositFee
    cashBalanceSettlementsByCashBalanceDepositIdList { amount availabilityType }
  } }
}`;

// Every test begins with the same card and the same 80 dollars in the bank, whatever the one
// before has spent.
beforeEach(() =>
  sandbox.give(login, {
    cash: 0,
    bankCards: [{ bankCardId: CARD, cardType: 'DEBIT' }],
    bankAccounts: [{ bankAccountId: BANK, dollars: 80, needsBackup: true }],
  }),
);

async function signIn() {
  const { accessToken } = await sandbox.signIn(login);
  const { getSeatsByAccount } = await client.read<{ getSeatsByAccount: [{ seatId: string }] }>(
    '{ getSeatsByAccount { seatId } }',
    accessToken,
  );
  const { body } = await client.post('/user/pin-code/check', { pin: '1234' }, accessToken);
  const common = { seatId: getSeatsByAccount[0].seatId, token: body.token };
  return async (input: object) => {
    // The test's input comes last, so it can replace the token of the PIN check, as 'made up' does
    // below. Otherwise one token serves all deposits of a test.
    const answer = await client.query(DEPOSIT, accessToken, { input: { ...common, ...input } });
    const { errors, data } = answer.body as {
      errors?: [{ extensions: { exception?: { code: string } } }];
      data?: { depositCashBalance: { cashBalanceDeposits: object[] } | null };
    };
    return errors?.[0].extensions.exception?.code ?? data?.depositCashBalance?.cashBalanceDeposits[0];
  };
}

const applePay = (nonce: string) => ({
  BTPaymentNonce: nonce,
  BTInstrumentType: 'APPLE_PAY',
  BTBilling: { postalCode: '94103' },
});

test('a card pays the fee and its money is there at once; a bank’s comes in two parts', async () => {
  const deposit = await signIn();
  expect(await deposit({ bankCardId: CARD, depositAmount: 100 })).toEqual({
    status: 'AVAILABLE',
    depositAmount: 100,
    depositFee: 1,
    cashBalanceSettlementsByCashBalanceDepositIdList: [{ amount: 100, availabilityType: 'INSTANT' }],
  });
  // The card is named here as the backup that this bank account needs. It is not charged, so there
  // is no fee, and 20 of the 50 dollars are there at once while 30 follow.
  expect(await deposit({ bankAccountId: BANK, bankCardId: CARD, depositAmount: 50 })).toMatchObject({
    status: 'PENDING',
    depositFee: 0,
    cashBalanceSettlementsByCashBalanceDepositIdList: [
      { amount: 20, availabilityType: 'INSTANT' },
      { amount: 30, availabilityType: 'STANDARD' },
    ],
  });
});

test('a pay sheet’s nonce pays what was approved on it, and once', async () => {
  const deposit = await signIn();
  // The number in the nonce is what was approved, in cents. The fee belongs to it: 45.67 and 1.37
  // make 47.04, so 4567 is refused and 4704 goes through.
  expect(await deposit({ ...applePay('APPLE_PAY:4567:a'), depositAmount: 45.67 })).toBe('PG-0002');
  const approved = { ...applePay('APPLE_PAY:4704:a'), depositAmount: 45.67 };
  expect(await deposit(approved)).toMatchObject({ depositFee: 1.37 });
  expect(await deposit(approved)).toBe('PG-0002');
});

test.each<[string, object, object, string]>([
  ['a member under review', { trustStatus: 'REVIEW' }, { bankCardId: CARD }, 'US-0001'],
  ['a member nobody knows', { kycStatus: 'PENDING' }, { bankCardId: CARD }, 'US-0001'],
  ['more than a card may', {}, { bankCardId: CARD, depositAmount: 251 }, 'W-0002'],
  ['a bank without its backup', {}, { bankAccountId: BANK }, 'BA-0004'],
  ['more than the bank holds', {}, { bankAccountId: BANK, bankCardId: CARD, depositAmount: 81 }, 'BA-0007'],
  ['a request without a PIN', {}, { bankCardId: CARD, token: 'made up' }, 'AUTH-0035'],
])('the server itself refuses %s', async (_, member, input, code) => {
  // Signs in before the member changes, so that the refusal comes from the deposit and not from a
  // step on the way to it.
  const deposit = await signIn();
  await sandbox.changeMember(login, member);
  // 20 dollars would do for each case, so only what its row names can be the reason. A row with
  // its own amount replaces them, as 81 does to exceed the bank's 80.
  expect(await deposit({ depositAmount: 20, ...input })).toBe(code);
});
