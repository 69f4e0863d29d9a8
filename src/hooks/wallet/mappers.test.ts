/*
 * Checks how wallet records become history rows, and how those rows are then sorted, joined and
 * grouped into months. Small builders make partial records with defaults, and a test overrides
 * just the fields it is about. The records pass frozen through a mapper into one growing list, so
 * a mapper that wrote to its input would fail here. Most expectations compare part of a row, which
 * leaves its other fields free to change.
 */
import { mapCashDeposit } from './mapCashDeposit';
import { mapDeposits } from './mapDeposits';
import { mapCashbacks, mapNetworkTransactions } from './mapNetworkTransactions';
import { mapPurchases } from './mapPurchases';
import { withdrawalRecordRows, withdrawalRows } from './mapWithdraws';
import {
  getSortedUniqArray,
  groupTransactionsIntoMonths,
  joinPages,
  type TransactionHistoryItem,
} from './transactionHistory';

/** Records come frozen from the cache, and a test names only what matters to it. */
const rowsOf = (
  mapper: (rows: TransactionHistoryItem[], item: never) => TransactionHistoryItem[],
  ...items: object[]
) => items.reduce<TransactionHistoryItem[]>((rows, item) => mapper(rows, Object.freeze(item) as never), []);

const row = (transactionId: string, dateTime: string | null, more: object = {}): TransactionHistoryItem => ({
  transactionType: 'PURCHASE',
  transactionId,
  dateTime,
  ...more,
});
const idsOf = (rows: TransactionHistoryItem[]) => rows.map(({ transactionId }) => transactionId);

const use = (transactionDate: string, descriptor: object) => ({
  transactionDate,
  descriptorByDescriptorId: descriptor,
});
/**
 * The amount is a text on purpose: the row must hold the number 12.5. The uses are passed in by
 * each test, since they decide whether the card has a row.
 */
const virtual = (status: string, ...uses: object[]) => ({
  purchaseId: 'v',
  type: 'VIRTUAL_CARD',
  transactionDate: '2026-01-02T00:00:00Z',
  processedDate: null,
  clearingAmount: '12.5',
  virtualCardByVirtualCardId: {
    status,
    virtualCardTransactionActivitiesByVirtualCardIdList: uses,
  },
});
const corner = { descriptor: 'CORNER 12', merchantByConfirmedMerchantId: null, confirmedMerchantId: null };
/**
 * A confirmed merchant wins over the descriptor, and its name is put into title case: "corner
 * SHOP" is shown as "Corner Shop".
 */
const known = {
  descriptor: 'CRNR',
  confirmedMerchantId: 'm',
  merchantByConfirmedMerchantId: { name: 'corner SHOP', logoUrl: 'logo' },
};

// The first card lists its use of 9 January before that of 3 January, so taking the first entry
// instead of the earliest would name the wrong shop. The row keeps the purchase's own date, 2
// January.
test('a virtual card is in the history once it was used, with the place of its first use', () => {
  expect(rowsOf(mapPurchases, virtual('ACTIVE'), virtual('CANCELLED'))).toEqual([]);
  const [unknown, shop] = rowsOf(
    mapPurchases,
    virtual('USED', use('2026-01-09T00:00:00Z', known), use('2026-01-03T00:00:00Z', corner)),
    virtual('USED', use('2026-01-03T00:00:00Z', known)),
  );
  expect(unknown).toMatchObject({
    storeName: 'CORNER 12',
    dateTime: '2026-01-02T00:00:00Z',
    purchaseAmount: 12.5,
    merchant: { merchantId: null },
  });
  expect(shop).toMatchObject({ storeName: 'Corner Shop', merchant: { merchantId: 'm' }, storeThumb: 'logo' });
});

/**
 * Each record is a payout of its own by default, as payoutId repeats the id. PAYPAL is a method
 * that is grouped by payoutId.
 */
const withdrawal = (withdrawId: string, amount: number, more: object = {}) => ({
  withdrawId,
  amount,
  createdAt: '2026-01-02T00:00:00Z',
  withdrawMethod: 'PAYPAL',
  payoutId: withdrawId,
  withdrawSource: 'CASH_BALANCE',
  ...more,
});

test('the records of one payout are one row to the cent, whatever pages they came in, and purchases are none', () => {
  // Both bank records carry one payoutId but no bank reference yet, so they have to stay two rows.
  const bank = { withdrawMethod: 'BANK_ACH', payoutId: 'same', externalTransactionId: null };
  // Record b comes twice, as from overlapping pages. Record e goes because it paid for a purchase,
  // while f has a purchaseId too but stays, since its method is not VIDAZAVU.
  const records = [
    withdrawal('a', 10.1, { payoutId: 'p', withdrawSource: 'REWARDS_BALANCE' }),
    withdrawal('b', 20.2, { payoutId: 'p' }),
    withdrawal('b', 20.2, { payoutId: 'p' }),
    withdrawal('c', 5, { ...bank, withdrawSource: null }),
    withdrawal('d', 6, bank),
    withdrawal('e', 7, { withdrawMethod: 'VIDAZAVU', purchaseId: 'one-time card' }),
    withdrawal('f', 8, { withdrawMethod: 'CHARGEBACK_SETTLEMENT', purchaseId: 'gift card' }),
  ];
  // Plain floating point addition of 10.1 and 20.2 gives 30.299999999999997, so -30.3 holds only
  // if the sum is rounded to cents. Of the two, only b came from the cash balance, hence a
  // vidazavuAmount of -20.2.
  expect(withdrawalRows(records as never)).toMatchObject([
    {
      transactionId: 'a',
      earnedAmount: -30.3,
      vidazavuAmount: -20.2,
      seatWithdrawList: [{ purchaseAmount: -10.1 }, { purchaseAmount: -20.2 }],
    },
    { transactionId: 'c', earnedAmount: -5, seatWithdrawList: [{ withdrawSource: 'REWARDS_BALANCE' }] },
    { transactionId: 'd', earnedAmount: -6 },
    { transactionId: 'f', earnedAmount: -8 },
  ]);
  // Record rows are neither merged nor cleared of repeats, so b is still there twice. Only the
  // purchase filter has run.
  expect(idsOf(withdrawalRecordRows(records.slice(1) as never))).toEqual(['b', 'b', 'c', 'd', 'f']);
});

test.each([
  [{ accountName: 'Everyday Checking', lastFour: '1001' }, 'Everyday Checking ****1001'],
  [{ accountName: 'Everyday Checking', lastFour: null }, 'Bank Account'],
  [null, 'Bank Account'],
])('a bank withdrawal goes to %j', (bankAccountByBankAccountId, storeName) => {
  const record = withdrawal('w', 5, { withdrawMethod: 'BANK_ACH', bankAccountByBankAccountId });
  expect(withdrawalRows([record] as never)).toMatchObject([{ storeName }]);
});

test('what a purchase has earned is for the server to say, also after a refund', () => {
  const refunded = { purchaseId: 'p', type: 'GIFT_CARD', status: 'REFUNDED', seatRewardValue: '1.25' };
  expect(rowsOf(mapPurchases, refunded)).toMatchObject([{ earnedAmount: 1.25, status: 'REFUNDED' }]);
});

// The second text is the main method and the third the backup, which a case may leave out. A
// pending debit shows the account and its backup card, a settled one no longer needs the backup,
// and a cancelled one no longer names the account.
test.each<[object, string, string?]>([
  [{ paymentMethodType: 'BANK_CARD', bankCardByBankCardId: { nickname: 'mine' } }, 'mine'],
  [
    { paymentMethodType: 'BANK_CARD', bankCardByBankCardId: { cardProcesser: 'Visa', lastFourDigits: '1' } },
    'VISA****1',
  ],
  [{ paymentMethodType: 'BANK_CARD' }, 'Zelto'],
  [{ paymentMethodType: 'PAYPAL', paypalByPaypalVaultId: { email: 'a@b.c' } }, 'PayPal - a@b.c'],
  [bankDeposit('PENDING'), 'DAILY****22', 'VISA****99'],
  [bankDeposit('SETTLED'), 'DAILY****22'],
  [bankDeposit('CANCELLED'), 'Zelto', 'VISA****99'],
])('a deposit names what paid: %j', (deposit, ...texts) => {
  const [shown] = rowsOf(mapCashDeposit, { cashBalanceDepositId: 'd', ...deposit });
  // Empty fields are dropped before comparing, so a case without a backup expects a list of one
  // text.
  const named = [shown?.paymentMethod, shown?.backupPaymentMethod].filter(Boolean);
  expect(named).toEqual(texts.filter((text) => typeof text === 'string'));
});

/**
 * Has to stay a function declaration: the table of cases above calls it while the module loads,
 * and a const would not be set by then.
 */
function bankDeposit(achStatus: string) {
  const backup = { cardProcesser: 'visa', lastFourDigits: '99' };
  return {
    paymentMethodType: 'BANK_ACCOUNT',
    bankAccountByBankAccountId: { accountName: 'Daily', lastFour: '22', nickname: null },
    achTransactionsByCashBalanceDepositIdList: [{ achStatus, bankCardByBackupBankCardId: backup }],
  };
}

test('bonuses, refunds of bonuses and earnings', () => {
  const party = { type: 'Zelto Party', depositId: 'p', category: 'BONUS', amount: 3 };
  const transaction = { bonusAmount: 2.5, exclusiveRateId: 'rate', userPurchaseByPurchaseId: null };
  // The refund gives no row. The party bonus shows the 2.5 of its transaction rather than the
  // deposit's 3, and without a transaction it shows no amount at all.
  const bonuses = rowsOf(
    mapDeposits,
    { depositId: 'r', type: 'REFUND' },
    { depositId: 'i', type: '$5 Invite', category: 'BONUS', amount: '5' },
    { ...party, exclusiveRateTransactionsByDepositId: { nodes: [transaction] } },
    party,
  );
  expect(bonuses.map((bonus) => [bonus.transactionType, bonus.storeName, bonus.earnedAmount])).toEqual([
    ['INVITE_BONUS', '$5 Invite Bonus', 5],
    ['BONUS', 'Zelto Party Bonus', 2.5],
    ['BONUS', 'Zelto Party Bonus', undefined],
  ]);

  const buyer = (privateMode?: string) => ({ userByPurchaserUserId: { privateMode } });
  // Only PUBLIC shows the buyer. A missing mode, or a missing purchase as in takenBack, counts as
  // private.
  const earnings = ['PUBLIC', 'INVITE', 'PRIVATE', undefined].map((mode, index) => ({
    cashbackId: `${index}`,
    userPurchaseByPurchaseId: buyer(mode),
  }));
  const takenBack = { cashbackId: 'back', status: 'CANCELLED' };
  const rows = rowsOf(mapNetworkTransactions, ...earnings, takenBack);
  expect(rows.map(({ isPrivate }) => isPrivate)).toEqual([false, true, true, true, true]);
  expect(rows.at(-1)).toMatchObject({ transactionId: 'back', status: 'CANCELLED' });
  // Unlike the network transactions above, cashbacks leave out what was cancelled, so b has no
  // row. INVITER reads as "Direct" and NETWORK as "Indirect".
  const royalties = rowsOf(
    mapCashbacks,
    { cashbackId: 'a', status: 'AVAILABLE', type: 'INVITER' },
    { cashbackId: 'b', status: 'CANCELLED', type: 'INVITER' },
    { cashbackId: 'c', status: 'PENDING', type: 'NETWORK' },
  );
  expect(royalties.map(({ inviteType }) => inviteType)).toEqual(['Direct', 'Indirect']);
});

test('the newest stands first, each transaction once, and what has no date last without a month of its own', () => {
  // Noon UTC, because months follow the local time zone: midnight on the first would fall into
  // March anywhere west of Greenwich.
  const at = '2026-04-01T12:00:00.000Z';
  // "card" is listed after "withdrawal" at the same moment but must come out before it. Of the two
  // "old" rows the March one stays, as sorting comes before the removal of repeats.
  const rows = getSortedUniqArray([
    row('undated', null),
    row('old', '2026-03-01T12:00:00.000Z'),
    row('withdrawal', at, { transactionType: 'WITHDRAW' }),
    row('card', at),
    row('old', '2026-02-01T12:00:00.000Z'),
    row('later', '2026-04-02T12:00:00.000Z'),
  ]);
  expect(groupTransactionsIntoMonths(rows).map(({ title, data }) => [title, ...idsOf(data)])).toEqual([
    ['April 2026', 'later', 'card', 'withdrawal'],
    ['March 2026', 'old', 'undated'],
  ]);
});

test('lists that load at their own pace make one that only grows at its end', () => {
  const slow = [row('a', '2026-05-01'), row('b', '2026-02-01')];
  const fast = [row('c', '2026-04-01'), row('d', '2026-03-01')];
  const whole = [row('e', '2026-01-01'), row('f', null)];
  const joined = (isSlowOver: boolean, isFastOver: boolean) =>
    idsOf(
      joinPages(
        { rows: slow, goesOn: !isSlowOver },
        { rows: fast, goesOn: !isFastOver },
        { rows: whole, goesOn: false },
      ),
    ).join('');
  // While both go on, the cut is the later of their last dates, 1 March, and d on that very date
  // is held back too. Once fast is over, the cut moves to 1 February and d appears. With no list
  // going on, everything shows, the undated f last.
  expect([joined(false, false), joined(false, true), joined(true, true)]).toEqual(['ac', 'acd', 'acdbef']);
});
