/*
 * Works out records and totals of an account's past from the deposits, withdrawals, transfers,
 * purchases and earnings in the world. recordsOf splits withdrawals into a record per part, and
 * paidOutOf and balancePartsOf select by account or by purchase. monthOf builds a filter that can
 * be applied to such records. The two statistics functions add up whole cents and turn the totals
 * into dollars at the end.
 */
import { earnedCents, type LedgerState } from './balances.ts';
import { type BoostsState, boostsOf } from './boosts.ts';
import { type CashDepositsState, cashDepositsOf } from './cashDeposits.ts';
import { cashbacksOf, type EarningsState } from './earnings.ts';
import { seedId } from './ids.ts';
import { type MembersState, memberBehind } from './members.ts';
import type { PurchasesState } from './purchases.ts';
import { type TransfersState, transfersOf } from './transfers.ts';
import { stateOf, type Withdrawal, type WithdrawalsState, withdrawalsOf } from './withdrawals.ts';

/** What an account's past comes to. Nothing here is stored: it is worked out from what happened. */

const sumOf = (rows: readonly { cents: number }[]) => rows.reduce((sum, { cents }) => sum + cents, 0);

/**
 * From the pocket names used inside to the names that records carry.
 */
const sources = { cash: 'CASH_BALANCE', rewards: 'REWARDS_BALANCE', giftCard: 'GIFT_CARD_BALANCE' };

/** One part of a withdrawal as a record of its own. */
export type PaidOut = ReturnType<typeof recordsOf>[number];

/**
 * A withdrawal from several pockets or seats becomes as many records. The first keeps the
 * withdrawal's own id; the others get one made from their position, so the same withdrawal gives
 * the same ids each time it is read.
 */
function recordsOf(withdrawal: Withdrawal) {
  const { withdrawId, accountId, method, to, payoutId, purchaseId, at, triggerDate, updatedAt, parts } =
    withdrawal;
  // The state is asked for rather than read from the withdrawal's status field, and all parts of
  // one withdrawal share it.
  const status = stateOf(withdrawal);
  return parts.map(({ pocket, seatId, cents }, index) => ({
    withdrawId: index === 0 ? withdrawId : seedId(`part ${index} of ${withdrawId}`),
    accountId,
    seatId,
    cents,
    to,
    // A bank has a reference of its own instead, and tells it once it has taken the money.
    payoutId: method === 'BANK_ACH' ? null : payoutId,
    externalTransactionId: method === 'BANK_ACH' && status !== 'PENDING' ? payoutId : null,
    purchaseId,
    at,
    status,
    displayStatus: status === 'COMPLETED' ? 'SUCCESS' : status,
    withdrawMethod: method,
    withdrawSource: sources[pocket],
    triggerDate,
    createdAt: at,
    updatedAt,
  }));
}

export const paidOutOf = (world: WithdrawalsState, accountId: string): PaidOut[] =>
  withdrawalsOf(world, accountId).flatMap(recordsOf);

/**
 * Looks through the withdrawals of all accounts, since a purchase id is enough to find the parts
 * that paid for it.
 */
export const balancePartsOf = (world: WithdrawalsState, purchaseId: string): PaidOut[] =>
  world.withdrawals.filter((withdrawal) => withdrawal.purchaseId === purchaseId).flatMap(recordsOf);

export interface MonthAsked {
  year: number;
  /**
   * Counted from 1 for January, whereas Date.UTC counts from 0.
   */
  month: number;
  status?: string | null;
}

const unfinished = ['PENDING', 'PROCESSING', 'REVIEW'];

/** Picks from a list what happened in a month, by UTC. */
export function monthOf({ year, month, status }: MonthAsked) {
  // Month 3 of 2024 runs from 1 March up to, but not including, 1 April. For December the end is
  // month index 12, which Date.UTC carries over into January of the next year.
  const from = new Date(Date.UTC(year, month - 1)).toISOString();
  const to = new Date(Date.UTC(year, month)).toISOString();
  // Returns a function, so that the bounds are worked out once and can serve lists with different
  // kinds of rows.
  return <Row extends { at: string; status?: string }>(rows: Row[]): Row[] =>
    rows.filter((row) => {
      // A row without a status counts as finished.
      const isPending = unfinished.includes(row.status ?? '');
      // ISO strings in UTC of the same form sort like the times they stand for, so comparing text
      // is enough. 'Pending' picks the unfinished rows, any other non-empty status picks the rest,
      // and no status picks both.
      return row.at >= from && row.at < to && (!status || (status === 'Pending') === isPending);
    });
}

type State = BoostsState &
  LedgerState &
  CashDepositsState &
  EarningsState &
  MembersState &
  PurchasesState &
  TransfersState &
  WithdrawalsState;

/** Dollars, but for what is counted. */
export function accountStatistics(world: State, accountId: string) {
  const deposits = cashDepositsOf(world, accountId).filter(({ status }) => status !== 'FAILED');
  // Adds up the instant settlements of deposits that are still pending themselves, for one pocket
  // at a time.
  const advanced = (pocket: 'cash' | 'giftCard') =>
    sumOf(
      deposits
        .filter((deposit) => deposit.pocket === pocket && deposit.status === 'PENDING')
        .flatMap(({ settlements }) => settlements)
        .filter(({ availabilityType }) => availabilityType === 'INSTANT'),
    );
  const owner = memberBehind(world, accountId);
  // Transfers belong to a member, not to an account. They count just where this account is the
  // member's own; for another account with the same member behind it the list stays empty.
  const transfers =
    owner?.accountId === accountId
      ? transfersOf(world, owner).filter(({ status }) => status === 'COMPLETED')
      : [];
  const isSent = ({ senderUserId }: { senderUserId: string }) => senderUserId === owner?.userId;
  // A withdrawal with a purchase was spending from the balance and not a payout, so it stays out,
  // as do failed ones.
  const paidOut = withdrawalsOf(world, accountId).filter(
    ({ purchaseId, status }) => !purchaseId && status !== 'FAILED',
  );
  // boostsEarned and p2pCount are counts and are not divided. Deposits that came from a transfer
  // are left out of the deposits amount, because receivedBalance tells of transfers.
  return {
    unsettledInstantCashBalance: advanced('cash') / 100,
    unsettledInstantGiftCardBalance: advanced('giftCard') / 100,
    bonusEarned: earnedCents(world, accountId, 'BONUS') / 100,
    boostsEarned: boostsOf(world, accountId).filter(({ isPending }) => !isPending).length,
    p2pCount: transfers.length,
    receivedBalance: sumOf(transfers.filter((each) => !isSent(each))) / 100,
    sentBalance: sumOf(transfers.filter(isSent)) / 100,
    cashBalanceDepositsAmount:
      sumOf(deposits.filter(({ pocket, p2pTransactionId }) => pocket === 'cash' && !p2pTransactionId)) / 100,
    withdrawsAmount: sumOf(paidOut) / 100,
  };
}

/** What an account has earned for good. The network's part is what its own purchases, its invitees and bonuses leave. */
export function lifetimeEarnings(world: State, accountId: string) {
  // A set, so that a purchase which brought several cashbacks is counted once in what was spent.
  const bought = new Set(cashbacksOf(world, accountId).map(({ purchaseId }) => purchaseId));
  return {
    lifetimeEarnings: earnedCents(world, accountId) / 100,
    accountOnlyEarnings: earnedCents(world, accountId, 'OWN') / 100,
    earningsFromInvites: earnedCents(world, accountId, 'INVITES') / 100,
    invitedSeatsTotalSpent: sumOf(world.purchases.filter(({ purchaseId }) => bought.has(purchaseId))) / 100,
  };
}
