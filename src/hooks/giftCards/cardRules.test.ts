import { balanceAfter, parseCheck } from './cardBalance';
import { type CardPurchase, mapZeltoCard } from './zeltoCards';

test.each([
  ['$12.3456', '12.34'],
  ['4.5.6', '4.5'],
  ['1,000', '1,000'],
  ['$12.', '12.'],
  ['abc', ''],
])('%s is kept as %s while it is typed', (typed, kept) => expect(parseCheck(typed)).toBe(kept));

const card = { currentValue: 25, purchaseValue: '25.00' };

test.each([
  ['10.1', true, 14.9],
  ['30', true, 0],
  ['0', true, 25],
  ['30', false, 25],
  ['9.999', false, 10],
  ['', true, undefined],
  ['1,000', false, undefined],
  ['.', true, undefined],
])('%s typed (as spent: %s) leaves %s on a card of $25', (typed, isSpent, left) => {
  expect(balanceAfter(typed, isSpent, card)).toBe(left);
});

test('a card of which only its price is known has that much left', () => {
  expect(balanceAfter('5', true, { purchaseValue: '50.00' })).toBe(45);
  expect([balanceAfter('5', true, {}), balanceAfter('5', false, {})]).toEqual([undefined, 5]);
});

test('a row tells a card, its balance and whether it is over', () => {
  const purchase = {
    purchaseId: 'p',
    type: 'GIFT_CARD',
    giftCardByPurchasedGiftCardId: { giftCardId: 'g', status: 'ACTIVE', currentValue: 12 },
    refundByPurchaseId: { refundId: 'r', status: 'REFUNDED' },
  } as CardPurchase;
  expect(mapZeltoCard(purchase)).toMatchObject({
    cardId: 'g',
    isActive: true,
    balance: 12,
    isRefunded: true,
  });

  const balances = ['ACTIVE', 'CANCELLED', 'EXPIRED', 'USED', 'REFUNDED'].map((status) => {
    const virtualCardByVirtualCardId = { virtualCardId: 'v', status, initialAmount: 40, usedAmount: 0 };
    const oneTime = { purchaseId: 'p', type: 'VIRTUAL_CARD', virtualCardByVirtualCardId } as CardPurchase;
    return mapZeltoCard(oneTime).balance;
  });
  expect(balances).toEqual([40, 40, 40, undefined, undefined]);
});
