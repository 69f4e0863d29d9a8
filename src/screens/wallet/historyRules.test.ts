/*
 * Pins down the rules of the wallet's texts, buttons, filters and months with small tables of
 * cases. Nothing is rendered and no server is asked: each case calls plain functions and compares
 * what they return. `completed` fills up most of the partial rows, so a case names only the fields
 * it is about. Where the list and a transaction's page word things differently, one row goes
 * through the functions of both, which puts the intended difference on record.
 */
import dayjs from 'dayjs';
import {
  cashbackRate,
  getTransactionStatus,
  getTransactionSubTitle,
  getTransactionTitle,
  movementState,
} from '@/components/wallet/transactionTexts';
import { endOfGiftCard } from '@/hooks/giftCards/zeltoCards';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { isUndone } from '@/hooks/wallet/transactionStates';
import { balanceConfigurations } from './balanceConfigurations';
import { groupRewardsBalances } from './balanceShares';
import { cardActions } from './cardActions';
import { cashbackPercent, completed, detailLine, detailTitle } from './detailTexts';
import { monthOptions } from './monthOptions';

// The list rounds to hundredths; a transaction's own page never shows more than has come back.
test.each([
  [1.99, 40, 4.98, '4.97%'],
  [0.62, 12.5, 4.96, '4.96%'],
  [2.76, 50.3, 5.49, '5.48%'],
  [0.11, 5, 2.2, '2.2%'],
  [0.333, 10, 3.33, '3.33%'],
  [1, 0, 0, '0%'],
  [undefined, undefined, 0, '0%'],
  [undefined, 10, 0, '0%'],
])(
  '%p back of %p is %s per cent in the list, %s on its page',
  (earnedAmount, purchaseAmount, rate, badge) => {
    // 1.99 of 40 is 4.975 per cent: the list rounds it to 4.98, the page cuts it to 4.97. The
    // list's function returns a number, the page's a finished text.
    expect(cashbackRate({ earnedAmount, purchaseAmount })).toBe(rate);
    // `completed()` supplies the fields the type demands, and the amounts are laid over it. A
    // purchase amount that is zero or missing gives 0%, so there is no division by zero.
    expect(cashbackPercent({ ...completed(), earnedAmount, purchaseAmount })).toBe(badge);
  },
);

test('a purchase shows what each balance paid, the seats’ rewards as one', () => {
  const share = (withdrawSource: string, purchaseAmount: number) => ({ withdrawSource, purchaseAmount });
  const shares = [
    share('REWARDS_BALANCE', 5.1),
    share('GIFT_CARD_BALANCE', 10),
    share('REWARDS_BALANCE', 2.2),
    share('CASH_BALANCE', 0),
  ];
  // The rewards come first in the input and last in the result, which shows the sorting; 5.1 and
  // 2.2 make 7.3, and the cash share of 0 is gone.
  const shown = groupRewardsBalances(shares).map(({ title, amount }) => [title, amount]);
  expect(shown).toEqual([
    ['Gift Card Balance', 10],
    ['Rewards Balance', 7.3],
  ]);
  // A sum of zero leaves an empty list, not a row that says zero.
  expect(groupRewardsBalances([share('REWARDS_BALANCE', 0)])).toEqual([]);
});

// The title names the other person. Whoever begins a payment is its sender, so Ada reads "to Ben
// Ray"; whoever begins a request is the receiver of the money, so Ben reads "to Ada Moe".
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

// Whoever reads "Failed" pays in again, so a page may not say it of money that is under review.
test.each<[string, string | undefined, string | undefined, boolean]>([
  ['AVAILABLE', undefined, 'Completed', false],
  ['SUCCESS', undefined, 'Completed', false],
  ['PENDING', 'Pending', 'In transit', false],
  ['REVIEW', 'In review', 'In review', false],
  ['REVERSED', 'Reversed', 'Reversed', true],
  ['CANCELLED', 'Cancelled', 'Cancelled', true],
  ['REFUNDED', 'Refunded', 'Refunded', false],
  ['RETURNED', 'Returned', 'Returned', true],
  ['NEW_TO_THE_APP', undefined, undefined, false],
])('money that is %s reads %p in the list and %p on its page; undone: %p', (status, label, page, isOver) => {
  // The list stays silent about money that has arrived, while the page says "Completed". A status
  // that is not known gets no label in either place and does not count as undone.
  expect(getTransactionStatus(status)?.label).toBe(label);
  expect(movementState(status)?.label).toBe(page);
  expect(isUndone(status)).toBe(isOver);
});

// The last column names the balances expected besides the rewards, in the order in which the
// configurations are declared.
test.each<[what: string, row: Partial<TransactionHistoryItem>, balances: string[]]>([
  [
    'a gift card that a bank card has paid',
    { type: 'GIFT_CARD', paymentMethods: '["BANK_CARD"]' },
    ['GIFT_CARD'],
  ],
  [
    'a gift card that the balance has paid',
    { type: 'GIFT_CARD', paymentMethods: '["VIDAZAVU"]' },
    ['GIFT_CARD', 'CASH'],
  ],
  [
    'a one-time card that the balance has paid in part',
    { paymentMethods: '["BANK_CARD","VIDAZAVU"]' },
    ['CASH'],
  ],
  [
    'a one-time card that a bank card has paid',
    { type: 'VIRTUAL_CARD', paymentMethods: '["BANK_CARD"]' },
    [],
  ],
  ['a deposit from a bank', { transactionType: 'DEPOSIT', paymentMethods: '["BANK_ACCOUNT"]' }, []],
  [
    'the reward for Diamond status',
    { transactionType: 'DEPOSIT', reason: 'DIAMOND_REWARD', paymentMethods: '["VIDAZAVU"]' },
    ['GIFT_CARD'],
  ],
  ['a withdrawal to a bank', { transactionType: 'WITHDRAW', paymentMethods: '["BANK_ACCOUNT"]' }, []],
  ['a friend’s payment', { transactionType: 'P2P' }, []],
  ['the account set-up', { transactionType: 'BONUS', depositType: 'Account Setup' }, []],
])(
  '%s stands in the history of its balance, and all that is asked for in that of the rewards',
  (_, fields, balances) => {
    // Rows that name no `transactionType` become a 'PURCHASE' here.
    const row = completed({ transactionId: 't', ...fields });
    // A configuration without `filterFunc` lets each row in, which is why 'REWARD' closes every
    // expectation.
    const shown = Object.entries(balanceConfigurations).filter(
      ([, { filterFunc }]) => filterFunc?.(row) ?? true,
    );
    expect(shown.map(([balance]) => balance.replace('_BALANCE', ''))).toEqual([...balances, 'REWARD']);
  },
);

// Whoever reads "spent" of a card that was refunded looks for the money in vain.
test.each([
  ['ACTIVE', 'COMPLETED', undefined, true],
  ['ARCHIVED', 'COMPLETED', /marked as spent/, true],
  ['EXPIRED', 'COMPLETED', /expired/, true],
  ['CANCELLED', 'REFUNDED', /refunded/, false],
  ['ARCHIVED', 'REFUNDED', /refunded/, false],
])('a gift card that is %s, its purchase %s, says %s; can be opened: %s', (card, status, notice, opens) => {
  // The card and its purchase have separate statuses, and the notice depends on both: ARCHIVED
  // reads as spent after a COMPLETED purchase and as refunded after a REFUNDED one.
  const giftCard = { giftCardId: 'g', status: card };
  const row = completed({ transactionId: 't', type: 'GIFT_CARD', status, giftCard });
  const { notice: shown } = endOfGiftCard(card, status);
  // `toMatch` needs a pattern, so the card without a notice is checked on its own.
  if (notice) expect(shown).toMatch(notice);
  else expect(shown).toBeUndefined();
  // An expired or spent card can still be opened; a refunded one cannot.
  expect(cardActions(row).includes('View card')).toBe(opens);
});

// The list's second text is optional, as some rows have no subtitle there.
test.each<[Partial<TransactionHistoryItem>, list: [string, string?], page: [string, string]]>([
  [
    {
      transactionType: 'BONUS',
      depositType: 'Zelto Party',
      storeName: 'Zelto Party Bonus',
      merchant: { name: 'harbor coffee' },
    },
    ['After party bonus', 'from the Harbor Coffee party'],
    ['Bonus', 'from the Zelto Party Bonus'],
  ],
  [
    { transactionType: 'BONUS', depositType: 'Real Money', storeName: 'Real Money Milestone' },
    ['Bonus', 'from the Real Money Milestone'],
    ['Bonus', 'from the Real Money Milestone'],
  ],
  [
    { transactionType: 'BONUS', depositType: 'Account Setup', storeName: 'Account Setup Challenge' },
    ['Account Setup Bonus'],
    ['Bonus', 'for completing Account Setup Challenge'],
  ],
  [
    { transactionType: 'NETWORK', owner: { userName: 'kai', firstName: 'Kai', lastName: 'Moss' } },
    ['Earned with @kai'],
    ['Earnings', ' From Kai Moss'],
  ],
  [
    { transactionType: 'WITHDRAW', withdrawMethod: 'CHARGEBACK_SETTLEMENT', storeName: 'Available balance' },
    ['Chargeback', 'taken from your balance'],
    ['Chargeback', 'taken from your balance'],
  ],
])('%j in the list, and on its page', (fields, list, page) => {
  const row = completed({ transactionId: 't', ...fields });
  // The pair is spelt out because a tuple of one item has length one and would not equal a pair
  // that ends in undefined.
  expect([getTransactionTitle(row), getTransactionSubTitle(row)]).toEqual([list[0], list[1]]);
  // On the page the title comes from `transactionType` before `depositType` is tried, so the
  // party's row reads plain "Bonus" there.
  expect([detailTitle(row), detailLine(row)]).toEqual(page);
});

test('a record that lacks somebody names nobody and leads to nobody', () => {
  const row = (fields: Partial<TransactionHistoryItem>) => completed({ transactionId: 't', ...fields });
  const invited = row({ transactionType: 'INVITE_BONUS', depositType: '$5 Invite' });
  const party = row({ transactionType: 'BONUS', depositType: 'Zelto Party', exclusiveRateId: 'p' });
  const earned = row({ transactionType: 'NETWORK', owner: {} });
  const royalty = row({ transactionType: 'ROYALTY' });
  // The invite and the royalty would offer 'View profile' but lack `inviteeUserId`. The party
  // names its `exclusiveRateId` but no merchant, so one of its two buttons remains.
  expect([invited, party, earned, royalty].map(cardActions)).toEqual([[], ['View party'], [], []]);
  // The same row with the id added gets its button back, which shows that the missing id alone had
  // removed it.
  expect(cardActions({ ...invited, inviteeUserId: 'u' })).toEqual(['View profile']);
  // The arrow function matters: `map` also passes the index, which `getTransactionTitle` would
  // take for its second parameter, `isInitiator`.
  expect([earned, royalty].map((each) => getTransactionTitle(each))).toEqual(['Earned', 'Royalty']);
  expect([invited, royalty].map(getTransactionSubTitle)).toEqual([undefined, undefined]);
  // Without a name the linking words go too, so no line ends in a bare "with" or "for inviting".
  expect([invited, earned, royalty].map(detailLine)).toEqual(['', '', '']);
});

// The account dates from 15 January. On 20 March the choice reaches back to December, on 10 March
// only to January, so the day of the month counts as well. The 31st has no counterpart in
// February, yet February must appear exactly once.
test.each([
  ['2024-03-20T12:00', ['2024-3', '2024-2', '2024-1', '2023-12']],
  ['2024-03-10T12:00', ['2024-3', '2024-2', '2024-1']],
  ['2024-03-31T12:00', ['2024-3', '2024-2', '2024-1', '2023-12']],
])('the months to choose from on %s', (today, months) => {
  // The times carry no zone, so dayjs reads them as local and the days stay the same wherever the
  // test runs.
  const options = monthOptions('2024-01-15T12:00', dayjs(today));
  expect(options.map(({ value }) => value)).toEqual(months);
});
