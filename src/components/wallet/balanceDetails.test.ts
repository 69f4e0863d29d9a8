/*
 * Checks the totals and rows of the balance types against one fixed account. The helper shown runs
 * balanceDetails and visibleRows one after the other, as the sheet does, and flattens the result
 * into the total followed by one string per row, so that order, titles, amounts and locks are
 * compared at once.
 */
import type { WalletModalType } from '@/constants/appEnums';
import { balanceDetails, visibleRows, type WalletFigures } from './balanceDetails';

/**
 * Strings and numbers are mixed because Decimal takes both. The pending gift card amount is 0, so
 * its row must be missing from the expected lists.
 */
const stats: WalletFigures = {
  totalBalance: '50.71',
  totalAvailableBalance: '50.71',
  availableGiftCardBalance: '39.95',
  availableCashBalance: '0.1',
  availableRewardsBalance: '10.76',
  pendingCashBalance: 0.2,
  pendingGiftCardBalance: 0,
  inviteEarningStats: { earningTotal: 12 },
};

const shown = (type: WalletModalType, hasGiftCards: boolean, canUseRewards = true) => {
  const { amount, rows } = balanceDetails(type, stats, canUseRewards);
  return [
    amount,
    ...visibleRows(rows, hasGiftCards).map(
      (row) => `${row.title} ${row.amount}${row.isLocked ? ' locked' : ''}`,
    ),
  ];
};

// The rewards row comes last, hence at(-1). 7.5 makes 50 per cent only while
// MINIMUM_BALANCE_FOR_WITHDRAWAL is 15.
test('locked rewards tell how much of what unlocks them is there', () => {
  const percent = (availableRewardsBalance: number) =>
    balanceDetails('REWARD_BALANCE', { ...stats, availableRewardsBalance }, false).rows.at(-1)
      ?.unlockedPercent;
  expect([percent(7.5), percent(0)]).toEqual([50, 0]);
});

/** As doubles these sums are 50.910000000000004 and 10.759999999999998. */
test.each<[WalletModalType, boolean, (number | string)[]]>([
  ['ZELTO_BALANCE', true, [50.91, 'Gift Card 39.95', 'Cash 0.1', 'Cash in transit 0.2', 'Rewards 10.76']],
  ['ZELTO_BALANCE', false, [50.91, 'Cash 0.1', 'Cash in transit 0.2', 'Rewards 10.76']],
  ['GIFT_CARD_BALANCE', false, [39.95]],
  ['CASH_BALANCE', false, [0.1, 'Available cash 0.1', 'Cash in transit 0.2']],
  ['REWARD_BALANCE', false, [10.76, 'Total earned 12', 'Total used 1.24', 'Current rewards 10.76']],
  ['WITHDRAWABLE_BALANCE', false, [10.76, 'Cash 0.1', 'Rewards 10.76']],
  [
    'AVAILABLE_ZELTO_BALANCE',
    true,
    [50.71, 'Gift Card balance 39.95', 'Available cash 0.1', 'Rewards balance 10.76'],
  ],
])('%s, with gift cards: %s', (type, hasGiftCards, expected) => {
  // The second pass, with rewards that cannot be used, may differ in the rewards rows alone: the
  // total and the other rows stay the same.
  expect(shown(type, hasGiftCards)).toEqual(expected);
  expect(shown(type, hasGiftCards, false)).toEqual(
    expected.map((row) => (/rewards|Rewards/.test(String(row)) ? `${row} locked` : row)),
  );
});
