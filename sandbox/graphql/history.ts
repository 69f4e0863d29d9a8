/*
 * Resolvers for what has happened on an account: purchases, payouts, cashbacks, bonuses, cash
 * deposits and transfers between members. The queries fetch rows from the world for the session's
 * account or one the member owns, and cut them by page or by month. The rows are passed on as
 * stored, and the type resolvers then turn cents into dollars, rename fields and follow ids to the
 * related purchase, seat, bank account or member. A new field whose name differs from the key in
 * its record therefore needs a resolver here.
 */
import { seatsOf } from '../world/accounts.ts';
import { dollarsOf } from '../world/balances.ts';
import type { BankAccount } from '../world/bankAccounts.ts';
import { type CashDeposit, cashDepositsOf, type Settlement } from '../world/cashDeposits.ts';
import { type Bonus, bonusesOf, type Cashback, cashbacksOf } from '../world/earnings.ts';
import { cardThatPaid, paypalThatPaid } from '../world/funding.ts';
import {
  accountStatistics,
  lifetimeEarnings,
  type MonthAsked,
  monthOf,
  type PaidOut,
  paidOutOf,
} from '../world/history.ts';
import { displayIdOf } from '../world/ids.ts';
import { asSeenByOthers, faceOf, type Member } from '../world/members.ts';
import { findMerchant } from '../world/merchants.ts';
import { ownAccountId } from '../world/ownership.ts';
import { findPurchase, type Purchase, purchasesOf } from '../world/purchases.ts';
import { type Transfer, transfersOf } from '../world/transfers.ts';
import type { World } from '../world/world.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

interface Page {
  offset?: number | null;
  limit?: number | null;
}

/**
 * Missing values mean the first 20 rows; an offset of 20 with a limit of 5 gives rows 20 to 24,
 * counted from 0. A limit of 0 is kept and gives an empty page.
 */
function page<Row>(rows: Row[], { offset, limit }: Page): Row[] {
  const from = offset ?? 0;
  return rows.slice(from, from + (limit ?? 20));
}

/** A member who hides shows neither name nor picture. */
function buyerSeenBy(viewer: Member, buyer: Member | undefined, accountId: string) {
  // Viewers get their own record unmasked, and a missing buyer gives null. The comparison is by
  // identity, so viewer and buyer must be the same stored object; a copy would be masked like any
  // other member.
  if (!buyer || buyer === viewer) return buyer ?? null;
  const seen = asSeenByOthers(faceOf(buyer, accountId));
  return buyer.privateMode === 'PUBLIC' ? seen : { ...seen, firstName: null, lastName: null, userName: null };
}

/**
 * Fixes the kind and returns a resolver, so that the card field and the PayPal field share one
 * lookup by the deposit's sourceId.
 */
const sourceOf = (kind: 'card' | 'paypal') => (deposit: CashDeposit, _: unknown, context: GraphqlContext) => {
  const { world } = context;
  const { accountId, sourceId } = deposit;
  return kind === 'card'
    ? cardThatPaid(world, accountId, sourceId)
    : paypalThatPaid(world, accountId, sourceId);
};

/** A removed bank account still stands in the history. */
const bankAccountOf = (world: World, accountId: string, id: string | null): BankAccount | undefined =>
  world.bankAccounts.find((each) => each.accountId === accountId && each.bankAccountId === id);

const memberOf = (world: World, userId: string | null) => world.members.get(userId ?? '');

export const history: Resolvers = {
  Query: {
    /** Only the list that a document asks for is put together. */
    getAccountTransactionHistory: (_, { input }, { world, session: { accountId } }) => ({
      // The lists are functions because graphql's default resolver calls a property that is a
      // function, and does so when its field is selected. Filters run before paging, so offset and
      // limit count matching rows.
      purchase: () =>
        page(
          purchasesOf(world, accountId).filter(
            ({ status }) => !input.purchaseStatus || status === input.purchaseStatus,
          ),
          input,
        ),
      withdraw: () => page(paidOutOf(world, accountId), input),
      deposits: () =>
        page(
          bonusesOf(world, accountId).filter(({ category }) => category !== input.depositCategoryToFilterOut),
          input,
        ),
      cashDeposit: () => page(cashDepositsOf(world, accountId), input),
    }),
    getNetworkTransactions: (_, { input }, { world, session }) => ({
      transactions: page(cashbacksOf(world, session.accountId), input),
    }),
    getMonthlyTransactions: (
      _,
      { input }: { input: MonthAsked },
      { world, member, session: { accountId } },
    ) => {
      // One filter is made from the month asked for and shared by the lists below, so that they
      // cover the same period.
      const inMonth = monthOf(input);
      return {
        userPurchases: () => inMonth(purchasesOf(world, accountId)),
        cashbacks: () => inMonth(cashbacksOf(world, accountId)),
        deposits: () => inMonth(bonusesOf(world, accountId)),
        cashBalanceDeposits: () => inMonth(cashDepositsOf(world, accountId)),
        withdraws: () => inMonth(paidOutOf(world, accountId)),
        // Transfers are fetched by member and not by account, so they are shown when the session
        // is on the member's own account; on another account the list is empty.
        p2pTransactions: () => inMonth(accountId === member.accountId ? transfersOf(world, member) : []),
      };
    },
    getAccountStatistics: (_, _args, { world, session }) => accountStatistics(world, session.accountId),
    // This one takes the account from the input, hence the ownership check that the queries on the
    // session's account go without.
    getLifetimeTransactionalStats: (_, { input }, { world, member }) =>
      lifetimeEarnings(world, ownAccountId(member, input.accountId)),
  },
  UserPurchase: {
    userByPurchaserUserId: ({ userId, accountId }: Purchase, _, { world, member }) =>
      buyerSeenBy(member, memberOf(world, userId), accountId),
  },
  Withdraw: {
    // A row that already carries an amount keeps it, even when it is 0; otherwise the cents are
    // converted.
    amount: ({ cents, amount }: PaidOut & { amount?: number }) => amount ?? dollarsOf(cents),
    // The destination is a bare id that does not tell its kind. This field tries it as a bank
    // account and emailAddress tries it as a PayPal account.
    bankAccountByBankAccountId: ({ accountId, to }: PaidOut, _, { world }) =>
      bankAccountOf(world, accountId, to),
    emailAddress: ({ accountId, to }: PaidOut, _, { world }) => paypalThatPaid(world, accountId, to)?.email,
    userPurchaseByPurchaseId: ({ purchaseId }: PaidOut, _, { world }) => findPurchase(world, purchaseId),
    seatBySeatId: ({ seatId }: PaidOut, _, { world }) => world.seats.get(seatId ?? ''),
  },
  CashbacksDefault: {
    displayId: ({ cashbackId }: Cashback) => displayIdOf(cashbackId),
    offerId: ({ purchaseId }: Cashback, _, { world }) => findPurchase(world, purchaseId)?.offerId,
    // A cashback row is read by account and not by seat, so the account's first seat stands in; an
    // account without seats gives null.
    seatId: ({ accountId }: Cashback, _, { world }) => seatsOf(world, accountId)[0]?.seatId,
    amount: ({ cents }: Cashback) => dollarsOf(cents),
    applied: ({ status }: Cashback) => status === 'AVAILABLE',
    purchasingDate: ({ at }: Cashback) => at,
    createdAt: ({ at }: Cashback) => at,
    updatedAt: ({ at }: Cashback) => at,
    userPurchaseByPurchaseId: ({ purchaseId }: Cashback, _, { world }) => findPurchase(world, purchaseId),
    offerByOfferId: ({ purchaseId }: Cashback, _, { world }) => {
      const purchase = findPurchase(world, purchaseId);
      // The offer is not looked up directly: the cashback leads to its purchase, that to the
      // merchant, and the merchant's offers are searched for the purchase's offerId.
      return findMerchant(purchase?.merchantId)?.offers.find(({ offerId }) => offerId === purchase?.offerId);
    },
    seatBySeatId: ({ accountId }: Cashback, _, { world }) => seatsOf(world, accountId)[0],
  },
  Deposit: {
    status: () => 'AVAILABLE',
    amount: ({ cents }: Bonus) => dollarsOf(cents),
    createdAt: ({ at }: Bonus) => at,
    seatId: ({ accountId }: Bonus, _, { world }) => seatsOf(world, accountId)[0]?.seatId,
    seatBySeatId: ({ accountId }: Bonus, _, { world }) => seatsOf(world, accountId)[0],
    // There is no voucher record behind this: an entry is built from the bonus, with its depositId
    // as the voucher id and the first seat of the invited member. Without an invitee or a seat the
    // list is empty.
    cashbackVouchersByRewardDepositIdList: ({ depositId, inviteeUserId }: Bonus, _, { world }) => {
      const invitee = memberOf(world, inviteeUserId);
      const [seatByInvitedSeatId] = invitee ? seatsOf(world, invitee.accountId) : [];
      return seatByInvitedSeatId ? [{ cashbackVoucherId: depositId, seatByInvitedSeatId }] : [];
    },
    // A bonus from an exclusive rate yields a single node that carries the full bonus amount;
    // other bonuses yield an empty list, not null.
    exclusiveRateTransactionsByDepositId: (bonus: Bonus, _, { world }) => ({
      nodes: bonus.exclusiveRateId
        ? [
            {
              exclusiveRateId: bonus.exclusiveRateId,
              bonusAmount: dollarsOf(bonus.cents),
              status: 'COMPLETED',
              userPurchaseByPurchaseId: findPurchase(world, bonus.purchaseId),
            },
          ]
        : [],
    }),
  },
  CashBalanceDeposit: {
    depositDisplayId: ({ cashBalanceDepositId }: CashDeposit) => displayIdOf(cashBalanceDepositId),
    depositAmount: ({ cents }: CashDeposit) => dollarsOf(cents),
    depositFee: ({ feeCents }: CashDeposit) => dollarsOf(feeCents),
    transactionDate: ({ at }: CashDeposit) => at,
    // The last update counts as the clearing date just while the status is AVAILABLE; for a
    // pending or failed deposit, updatedAt would mean something else.
    clearedDate: ({ status, updatedAt }: CashDeposit) => (status === 'AVAILABLE' ? updatedAt : null),
    expectedClearedDate: ({ expectedAt }: CashDeposit) => expectedAt,
    cashBalanceDepositType: ({ pocket }: CashDeposit) =>
      pocket === 'cash' ? 'CASH_BALANCE' : 'GIFT_CARD_BALANCE',
    // The schema writes a capital P where the record's key has a small one, so a lookup by field
    // name would not find the value.
    p2PTransactionId: ({ p2pTransactionId }: CashDeposit) => p2pTransactionId,
    p2PTransactionByP2PTransactionId: ({ p2pTransactionId }: CashDeposit, _, { world }) =>
      world.transfers.find((transfer) => transfer.p2pTransactionId === p2pTransactionId),
    // A transaction is derived from the deposit when its source is a bank account of the same
    // account, removed ones included. For another source the list is empty.
    achTransactionsByCashBalanceDepositIdList: (deposit: CashDeposit, _, { world }) => {
      const { accountId, sourceId, backupCardId, status, cents } = deposit;
      const account = bankAccountOf(world, accountId, sourceId);
      if (!account) return [];
      return [
        {
          status,
          achStatus: { AVAILABLE: 'SETTLED', PENDING: 'PENDING', FAILED: 'CANCELLED' }[status],
          amount: dollarsOf(cents),
          bankAccountByBankAccountId: account,
          bankCardByBackupBankCardId: cardThatPaid(world, accountId, backupCardId),
        },
      ];
    },
    // Bank account, card and PayPal fields all try the same sourceId, each among its own kind of
    // source.
    bankAccountByBankAccountId: ({ accountId, sourceId }: CashDeposit, _, { world }) =>
      bankAccountOf(world, accountId, sourceId),
    bankCardByBankCardId: sourceOf('card'),
    paypalByPaypalVaultId: sourceOf('paypal'),
    cashBalanceSettlementsByCashBalanceDepositIdList: ({ settlements }: CashDeposit) => settlements,
  },
  CashBalanceSettlement: {
    amount: ({ cents }: Settlement) => dollarsOf(cents),
  },
  P2PTransaction: {
    p2PTransactionId: ({ p2pTransactionId }: Transfer) => p2pTransactionId,
    transferType: ({ type }: Transfer) => type,
    transferStatus: ({ status }: Transfer) => status,
    amount: ({ cents }: Transfer) => dollarsOf(cents),
    senderSourceType: () => 'CASH_BALANCE',
    receiverDestinationType: () => 'CASH_BALANCE',
    createdAt: ({ at }: Transfer) => at,
    // The sender is masked even when the viewer is that sender, unlike the buyer of a purchase. An
    // unknown sender gives null.
    userBySenderUserId: ({ senderUserId }: Transfer, _, { world }) => {
      const sender = memberOf(world, senderUserId);
      return sender ? asSeenByOthers(sender) : null;
    },
  },
};
