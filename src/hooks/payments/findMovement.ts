import { type MovementKind, movementText } from '@zelto/backend-constants/sentOnce';
import type { ResultOf } from '@/api/graphql/graphql';
import { isOutcomeSeen } from '@/api/movementAttempts';
import type { MovementAttempt } from '@/store/slices/idempotentTransactions';
import { store } from '@/store/store';
import { addAmounts } from '@/utils/money';
import { fetchQuery } from '../generic/fetchQuery';
import { mapCashDeposit } from '../wallet/mapCashDeposit';
import { mapPurchases } from '../wallet/mapPurchases';
import { joinPayout, mapWithdraws } from '../wallet/mapWithdraws';
import type { TransactionHistoryItem } from '../wallet/transactionHistory';
import { ask, type P2PTransferRecord, transferRow } from '../wallet/transferRequests';
import { GET_LATEST_MOVEMENTS } from './movementDocuments';

type Lists = NonNullable<ResultOf<typeof GET_LATEST_MOVEMENTS>['getAccountTransactionHistory']>;

/** A movement that the account's history tells of. */
export interface MadeMovement {
  ids: (string | null | undefined)[];
  at: string | null | undefined;
  /** As an attempt would write it, where the history says all that this takes. */
  isOf: (movement: string) => boolean;
  /** Its row in the history. */
  row: TransactionHistoryItem | undefined;
}

const PAGE = 20;

/** The fields of a movement's text, behind its kind. */
const partsOf = (movement: string) => JSON.parse(movement).slice(1) as unknown[];

function purchasesIn({ purchase }: Lists): MadeMovement[] {
  return (purchase ?? []).map((bought) => ({
    ids: [bought.purchaseId, bought.purchasedGiftCardId, bought.virtualCardId],
    at: bought.transactionDate,
    isOf: (movement) => {
      const [amount, offerId, , partyId = null] = partsOf(movement);
      const party = bought.exclusiveRateTransactionsByPurchaseId?.nodes?.[0]?.exclusiveRateId ?? null;
      return (
        Number(bought.purchaseAmount) === amount &&
        bought.offerByPurchaseOfferId?.offerId === offerId &&
        party === partyId
      );
    },
    row: mapPurchases([], bought)[0],
  }));
}

const depositsIn = ({ cashDeposit }: Lists): MadeMovement[] =>
  (cashDeposit ?? [])
    // What another member sent is none of this account's own.
    .filter(({ p2PTransactionId }) => !p2PTransactionId)
    .map((deposit) => ({
      ids: [deposit.cashBalanceDepositId],
      at: deposit.transactionDate,
      isOf: (movement) => Number(deposit.depositAmount) === partsOf(movement)[0],
      row: mapCashDeposit([], deposit)[0],
    }));

/** Each record is what one balance gave. Those of one payout are one movement. */
function withdrawalsIn({ withdraw }: Lists): MadeMovement[] {
  const payouts = new Map<string, NonNullable<Lists['withdraw']>>();
  for (const part of withdraw ?? []) {
    const id = String(part.payoutId ?? part.withdrawId);
    payouts.set(id, [...(payouts.get(id) ?? []), part]);
  }
  return [...payouts.values()].map((parts) => {
    const [first] = parts;
    const total = addAmounts(...parts.map(({ amount }) => Number(amount)));
    return {
      ids: parts.map(({ withdrawId }) => withdrawId),
      at: first?.createdAt,
      isOf: (movement) => {
        const [amount, method, bankAccountId] = partsOf(movement);
        return (
          total === amount &&
          first?.withdrawMethod === method &&
          (!bankAccountId || first?.bankAccountByBankAccountId?.bankAccountId === bankAccountId)
        );
      },
      row: parts.flatMap((part) => mapWithdraws([], part)).reduce(joinPayout),
    };
  });
}

const readers = {
  purchaseGiftCard: { list: 'purchases', read: purchasesIn },
  purchaseVirtualCard: { list: 'purchases', read: purchasesIn },
  depositCashBalance: { list: 'deposits', read: depositsIn },
  withdrawMoney: { list: 'withdrawals', read: withdrawalsIn },
} as const;

async function loadPage(kind: keyof typeof readers, offset: number): Promise<MadeMovement[]> {
  const { list, read } = readers[kind];
  const wanted = { purchases: false, deposits: false, withdrawals: false, [list]: true };
  const answer = await fetchQuery(GET_LATEST_MOVEMENTS, { input: { offset, limit: PAGE }, ...wanted });
  if (!answer?.getAccountTransactionHistory) throw new Error('The history did not load.');
  return read(answer.getAccountTransactionHistory);
}

/** The service answers all of them at once. */
async function transfersFrom(offset: number): Promise<MadeMovement[]> {
  const userId = String(store.getState().user.user.userId);
  const transfers =
    offset > 0 ? [] : await ask<P2PTransferRecord[]>('findMovement', `user/${userId}?limit=0`);
  return transfers.map((transfer) => ({
    ids: [transfer.p2p_transaction_id],
    at: transfer.created_at,
    isOf: (movement) =>
      transfer.sender_user_id === userId && movement === movementText('transferMoney', { ...transfer }),
    row: transferRow(transfer, userId),
  }));
}

/**
 * Looks for what an attempt has made in the account's history, back to when it was first sent. Nothing when it is not there;
 * rejects when the history does not load.
 */
export async function findMovement(
  kind: MovementKind,
  { movement, startedAt, madeId }: MovementAttempt,
): Promise<MadeMovement | undefined> {
  // No list tells of these. Their key alone keeps them from being made twice.
  if (kind === 'createVirtualCard') return undefined;
  const load = (offset: number) =>
    kind === 'transferMoney' ? transfersFrom(offset) : loadPage(kind, offset);
  const since = new Date(startedAt).toISOString();
  for (let offset = 0; ; offset += PAGE) {
    const page = await load(offset);
    const young = page.filter(({ at }) => !at || new Date(at).toISOString() >= since);
    const found = young.find(({ ids, isOf }) =>
      madeId ? ids.includes(madeId) : isOf(movement) && !ids.some(isOutcomeSeen),
    );
    if (found || page.length === 0 || young.length < page.length) return found;
  }
}
