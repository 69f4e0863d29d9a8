import { PaymentMethodType } from '@/constants/appEnums';
import { findFlashDeal, findFreeSource } from './purchaseRules';

const deal = (rateServiceRate: number, more = {}) => ({
  rateServiceRate,
  inStock: true,
  isFlashDeal: true,
  ...more,
});

test.each([
  ['the next one that earns more', '20', { 22: deal(12), 25: deal(15) }, ['22', 2]],
  ['to the cent', '19.30', { 22: deal(12) }, ['22', 2.7]],
  ['not one that is sold out', '20', { 22: deal(12, { inStock: false }), 25: deal(15) }, ['25', 5]],
  ['not one that earns no more', '20', { 22: deal(5) }, undefined],
  ['not an ordinary card', '20', { 22: deal(12, { isFlashDeal: false }) }, undefined],
  ['nothing further than $5 away, nor less', '16.99', { 10: deal(12), 22: deal(12) }, undefined],
])('a flash deal is offered: %s', (_, amount, fixed, expected) => {
  const found = findFlashDeal(fixed, { rateServiceRate: '5.00' }, amount);
  expect(found && [found.denominationForEarnMore, found.amountToAdd]).toEqual(expected);
});

describe('a payment that costs a fee', () => {
  const { BANK_ACCOUNT, BANK_CARD } = PaymentMethodType;
  const bank = (id: string) => ({ id, payment_method_type: BANK_ACCOUNT });
  const card = { id: 'card', payment_method_type: BANK_CARD };
  const suggest = (available: object[], preferred = {}, source: object = card) =>
    findFreeSource({
      source,
      allowedTypes: [BANK_ACCOUNT, BANK_CARD],
      available,
      payment: {
        achAccounts: [bank('broken'), bank('first'), bank('second')],
        preferredPaymentMethods: { giftCardsPaymentMethod: {}, primaryPaymentMethod: {}, ...preferred },
      } as unknown as Parameters<typeof findFreeSource>[0]['payment'],
    });

  test('could come from a bank account that can pay, the preferred one first', () => {
    const available = [card, bank('first'), bank('second')];
    const preferred = { primaryPaymentMethod: { id: 'second' } };
    expect(suggest(available)).toEqual({ switchFundingSourceData: bank('first') });
    expect(suggest(available, preferred)).toEqual({ switchFundingSourceData: bank('second') });
    expect(suggest([card], preferred)).toEqual({ showAddFundingSource: true });
    expect(suggest(available, preferred, bank('first'))).toEqual({});
  });
});
