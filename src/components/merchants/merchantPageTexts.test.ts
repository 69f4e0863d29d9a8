/*
 * Checks that a used one-time card reports its clearing amount, "42.10" read as the number 42.1,
 * although purchaseAmount says 50.
 */
import type { UserPurchase } from '@/store/records/merchants';
import { mapTransactionDetail } from './merchantPageTexts';

test('a one-time card has paid what the shop took, not what it was made for', () => {
  const card = {
    type: 'VIRTUAL_CARD',
    purchaseAmount: '50',
    clearingAmount: '42.10',
    seatRewardValue: '4.21',
  };
  const used = { ...card, virtualCardByVirtualCardId: { status: 'USED' } } as unknown as UserPurchase;
  expect(mapTransactionDetail(used)).toMatchObject({ purchaseAmount: 42.1, earnedAmount: 4.21 });
});
