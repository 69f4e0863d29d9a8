import dayjs from 'dayjs';
import { getTransactionTitle } from '@/components/wallet/transactionTexts';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { groupRewardsBalances } from './balanceShares';
import { cashbackPercent, completed } from './detailTexts';
import { monthOptions } from './monthOptions';

test.each([
  [1.99, 40, '4.97%'],
  [0.11, 5, '2.2%'],
  [2.76, 50.3, '5.48%'],
  [1, 0, '0%'],
])('%p back of %p is %s', (earnedAmount, purchaseAmount, text) => {
  expect(cashbackPercent({ ...completed(), earnedAmount, purchaseAmount })).toBe(text);
});

test('a purchase shows what each balance paid, the seats’ rewards as one', () => {
  const share = (withdrawSource: string, purchaseAmount: number) => ({ withdrawSource, purchaseAmount });
  const shares = [
    share('REWARDS_BALANCE', 5.1),
    share('GIFT_CARD_BALANCE', 10),
    share('REWARDS_BALANCE', 2.2),
    share('CASH_BALANCE', 0),
  ];
  const shown = groupRewardsBalances(shares).map(({ title, amount }) => [title, amount]);
  expect(shown).toEqual([
    ['Gift Card Balance', 10],
    ['Rewards Balance', 7.3],
  ]);
  expect(groupRewardsBalances([share('REWARDS_BALANCE', 0)])).toEqual([]);
});

test.each([
  ['PAYMENT', true, 'Payment to Ben Ray'],
  ['PAYMENT', false, 'Payment from Ada Moe'],
  ['REQUEST', true, 'Request to Ada Moe'],
  ['REQUEST', false, 'Request from Ben Ray'],
])('a %s that the member began: %p', (transfer_type, isInitiator, title) => {
  const transfer: TransactionHistoryItem = {
    transactionType: 'P2P',
    transactionId: 't',
    transfer_type,
    sender_first_name: 'Ada',
    sender_last_name: 'Moe',
    receiver_first_name: 'Ben',
    receiver_last_name: 'Ray',
  };
  expect(getTransactionTitle(transfer, isInitiator)).toBe(title);
});

test.each([
  ['2024-03-20T12:00', ['2024-3', '2024-2', '2024-1', '2023-12']],
  ['2024-03-10T12:00', ['2024-3', '2024-2', '2024-1']],
  ['2024-03-31T12:00', ['2024-3', '2024-2', '2024-1', '2023-12']],
])('the months to choose from on %s', (today, months) => {
  const options = monthOptions('2024-01-15T12:00', dayjs(today));
  expect(options.map(({ value }) => value)).toEqual(months);
});
