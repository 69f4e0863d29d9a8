import { askedFor } from './requestText.ts';

const ask = (field: string, input: object) =>
  askedFor(
    'POST',
    '/api/v2/graphql',
    JSON.stringify({
      query: `query other { getAccount { accountId } }
        mutation pay($input: JSON!) { ${field}(input: $input) { __typename } }`,
      operationName: 'pay',
      variables: { input },
    }),
  ).text;

const card = { value: 25, offerId: 'o1', seatId: 's1', token: 'first PIN', bankCardId: 'c1' };
const payout = { amount: 40, method: 'BANK', bankAccountId: 'b1', token: 'first PIN' };
const deposit = { depositAmount: 40, seatId: 's1', bankAccountId: 'b1', BTDeviceData: 'd1' };

test.each([
  [
    'purchaseGiftCard',
    card,
    { token: 'second PIN', value: '25.00', bankCardId: null, paypalVaultId: 'p1' },
    true,
  ],
  ['purchaseGiftCard', card, { value: 25.5 }, false],
  ['purchaseGiftCard', card, { offerId: 'o2' }, false],
  ['purchaseGiftCard', card, { seatId: 's2' }, false],
  ['purchaseGiftCard', card, { exclusiveRateId: 'party' }, false],
  ['withdrawMoney', payout, { token: 'second PIN' }, true],
  ['withdrawMoney', payout, { bankAccountId: 'b2' }, false],
  ['withdrawMoney', payout, { amount: 41 }, false],
  ['depositCashBalance', deposit, { BTDeviceData: 'd2', bankAccountId: null, bankCardId: 'c1' }, true],
  ['depositCashBalance', deposit, { depositAmount: 41 }, false],
  ['verifyBankCharge', { cardId: 'c1', token: 'a' }, { token: 'b' }, true],
  ['verifyBankCharge', { cardId: 'c1' }, { cardId: 'c2' }, false],
])('%s of %o with %o is the same: %s', (field, input, changes, isSame) => {
  expect(ask(field, { ...input, ...changes }) === ask(field, input)).toBe(isSame);
});
