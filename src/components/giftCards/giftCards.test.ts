import { PaymentMethodType } from '@/constants/appEnums';
import { chargeRows, earnRows, fundingText } from './confirmationRows';
import { nextSort, sortedTiles, usualSort } from './denominations';

test('card values follow the chosen order; a new order begins with what is most', () => {
  const rates = { 10: 5, 25: 6, 50: 6, 100: 4 };
  const offers = Object.fromEntries(
    Object.entries(rates).map(([value, rateServiceRate]) => [value, { rateServiceRate, inStock: true }]),
  );
  const order = (sort: typeof usualSort) => sortedTiles(offers, sort).map(({ amount }) => amount);
  const byCashback = nextSort(usualSort, 'cashback');
  expect(order(usualSort)).toEqual([10, 25, 50, 100]);
  expect(order(byCashback)).toEqual([25, 50, 10, 100]);
  expect(order(nextSort(byCashback, 'cashback'))).toEqual([100, 10, 25, 50]);
  expect(order(nextSort(byCashback, 'total'))).toEqual([100, 50, 25, 10]);
});

const terms = { purchaseAmount: 100, offerRate: 5, feeRate: 0, voucherRate: 20, voucherApplied: false };

test.each([
  [{}, ['5% cashback $5.00']],
  [{ voucherApplied: true }, ['Boost bonus $2.50', '5% cashback $5.00']],
  [{ voucherApplied: true, purchaseAmount: 5 }, ['Boost bonus $1.00', '5% cashback $0.25']],
  [{ voucherApplied: true, voucherRate: 10 }, ['5% cashback $5.00']],
  [{ purchaseAmount: 50, feeRate: 3 }, ['5% cashback $2.50', '3% funding source fee - $1.50']],
  [{ purchaseAmount: 19.99, offerRate: 7.5 }, ['7.5% cashback $1.49']],
])('%j earns %j', (changes, rows) => {
  expect(earnRows({ ...terms, ...changes }).map(({ label, value }) => `${label} ${value}`)).toEqual(rows);
});

test('only a card tells until when it pays', () => {
  const expiry = { nickname: 'travel', expirationMonth: 4, expirationYear: 2030 };
  expect(fundingText({ ...expiry, payment_method_type: PaymentMethodType.BANK_CARD })).toMatch(
    / • Exp. 04\/30$/,
  );
  expect(fundingText({ ...expiry, payment_method_type: PaymentMethodType.BANK_ACCOUNT })).not.toMatch('Exp');
});

test.each([
  ['the card alone', 25, ['Funding source Visa ••••4242']],
  ['the balance and the card', 5, ['Zelto Balance $20.00', 'Visa ••••4242 $5.00']],
  ['the balance alone', 0, ['Funding source Visa ••••4242']],
])('who pays how much: %s', (_, chargeAmount, rows) => {
  const fundingSource = {
    payment_method_type: PaymentMethodType.BANK_CARD,
    cardProcesser: 'VISA',
    lastFourDigits: '4242',
  };
  const charged = chargeRows({ purchaseAmount: 25, chargeAmount, fundingSource });
  expect(charged.map(({ label, value }) => `${label} ${value}`)).toEqual(rows);
});
