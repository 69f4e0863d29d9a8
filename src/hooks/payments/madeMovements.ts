import graphqlClient from '@/api/graphql/client';
import type { ResultOf } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { memberRequest } from '@/api/memberRequest';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { addAmounts } from '@/utils/money';
import { fetchWalletCards } from '../digitalWallet/walletCards';
import { cardNameOf } from '../virtualCards/cardOffer';
import { mapCashDeposit } from '../wallet/mapCashDeposit';
import { mapPurchases } from '../wallet/mapPurchases';
import { joinPayout, mapWithdraws, payoutOf } from '../wallet/mapWithdraws';
import type { TransactionHistoryItem } from '../wallet/transactionHistory';
import { isUndone } from '../wallet/transactionStates';
import { type P2PTransferRecord, transferRow } from '../wallet/transferRequests';
import { GET_LATEST_MOVEMENTS } from './movementDocuments';

type Lists = NonNullable<ResultOf<typeof GET_LATEST_MOVEMENTS>['getAccountTransactionHistory']>;

type Text = string | null | undefined;

/** A movement that the account's history tells of. */
export interface MadeMovement {
  /** All ids by which an answer may have named it. */
  ids: Text[];
  at: Text;
  status: Text;
  /** It is on its way, and may still fail. */
  isRunning?: boolean;
  /** The shop, bank or account on the other side. */
  counterpart?: Text;
  /** It will leave the balance later, and can still be replaced. */
  isToCome?: boolean;
  /** Whether it is what an attempt has asked for, by all that the history tells of it. */
  isOf: (movement: string) => boolean;
  /** Opens the page that shows it, where there is one. */
  open?: () => void;
}

export const PAGE = 20;

/** The fields of a movement's text, behind its kind, in the order of its row's `paysFor`. */
const partsOf = (movement: string) => JSON.parse(movement).slice(1) as unknown[];

const isOrUnknown = (told: Text, wanted: unknown) => !told || told === wanted;

const pageOf = (row: TransactionHistoryItem | undefined) =>
  row && (() => void NavigationService.openOver('TransactionDetail', { transaction: row }));

/** A one-time card stands in the history only once it has been used. */
const cardPageOf =
  ({ virtualCardId }: { virtualCardId: Text }) =>
  () =>
    void NavigationService.openOver('VirtualCardTransaction', { virtualCardId });

async function loadPage(offset: number, list: 'purchases' | 'deposits' | 'withdrawals'): Promise<Lists> {
  const wanted = { purchases: false, deposits: false, withdrawals: false, [list]: true };
  const variables = { input: { offset, limit: PAGE }, ...wanted };
  const { data } = await graphqlClient.query({
    query: GET_LATEST_MOVEMENTS,
    // Nobody has asked for it: it fails unseen, and at once.
    variables: withErrorOptions(variables, { showNotification: false }),
    context: { findsOut: true, asksAnew: true },
    // The cache joins pages: behind the last one it would give the first again, and the search would never end.
    fetchPolicy: 'no-cache',
  });
  if (!data?.getAccountTransactionHistory) throw new Error('The history did not load.');
  return data.getAccountTransactionHistory;
}

type PurchaseType = 'GIFT_CARD' | 'PARTY' | 'VIRTUAL_CARD';

/** A card that is there can pay, however far its own purchase has come. */
const isRunning = ({ virtualCardId, status }: { virtualCardId: Text; status: Text }) =>
  !virtualCardId && !['COMPLETED', 'CLEARED', 'REFUNDED'].includes(status ?? '') && !isUndone(status);

/** What was bought as one of these, as the history calls it. */
export const purchasesOf =
  (...types: PurchaseType[]) =>
  async (offset: number): Promise<MadeMovement[]> =>
    ((await loadPage(offset, 'purchases')).purchase ?? []).map((bought) => ({
      ids: [bought.purchaseId, bought.purchasedGiftCardId, bought.virtualCardId],
      at: bought.transactionDate,
      status: bought.status,
      isRunning: isRunning(bought),
      counterpart: cardNameOf(bought.offerByPurchaseOfferId?.merchantByOfferingMerchantId),
      isOf: (movement) => {
        const [amount, offerId, seatId, partyId = null] = partsOf(movement);
        const party = bought.exclusiveRateTransactionsByPurchaseId?.nodes?.[0]?.exclusiveRateId;
        return (
          types.some((type) => type === bought.type) &&
          // A card that nobody has used yet may name none.
          (bought.purchaseAmount === null || Number(bought.purchaseAmount) === amount) &&
          isOrUnknown(bought.offerByPurchaseOfferId?.offerId, offerId) &&
          // Others may buy for the same account.
          isOrUnknown(bought.purchaserUserId, store.getState().user.user.userId) &&
          isOrUnknown(bought.purchaserSeatId, seatId) &&
          isOrUnknown(party, partyId)
        );
      },
      open: bought.type === 'VIRTUAL_CARD' ? cardPageOf(bought) : pageOf(mapPurchases([], bought)[0]),
    }));

export async function depositsFrom(offset: number): Promise<MadeMovement[]> {
  const { cashDeposit } = await loadPage(offset, 'deposits');
  return (cashDeposit ?? []).map((deposit) => ({
    ids: [deposit.cashBalanceDepositId],
    at: deposit.transactionDate,
    status: deposit.status,
    // What another member sent, a refund, a reward or a prepayment is no deposit that the member made.
    isOf: (movement) =>
      !deposit.p2PTransactionId &&
      !deposit.reason &&
      isOrUnknown(deposit.cashBalanceDepositType, 'CASH_BALANCE') &&
      Number(deposit.depositAmount) === partsOf(movement)[0],
    open: pageOf(mapCashDeposit([], deposit)[0]),
  }));
}

/** Each record is what one balance gave. Those of one payout are one movement. */
export async function withdrawalsFrom(offset: number): Promise<MadeMovement[]> {
  const { withdraw } = await loadPage(offset, 'withdrawals');
  const payouts = new Map<string, NonNullable<Lists['withdraw']>>();
  for (const part of withdraw ?? []) {
    // A bank names its payout later. Parts of one are written at once.
    const id = String(payoutOf(part) ?? part.createdAt);
    payouts.set(id, [...(payouts.get(id) ?? []), part]);
  }
  return [...payouts.values()].map((parts) => {
    const [first] = parts;
    const total = addAmounts(...parts.map(({ amount }) => Number(amount)));
    const row = parts.flatMap((part) => mapWithdraws([], part)).reduce(joinPayout);
    return {
      ids: parts.map(({ withdrawId }) => withdrawId),
      at: first?.createdAt,
      status: row.status,
      counterpart: row.storeName,
      isToCome: Date.parse(row.triggerDate ?? '') > Date.now(),
      isOf: (movement) => {
        const [amount, method, bankAccountId] = partsOf(movement);
        return (
          total === amount &&
          first?.withdrawMethod === method &&
          (!bankAccountId || isOrUnknown(first?.bankAccountByBankAccountId?.bankAccountId, bankAccountId))
        );
      },
      open: pageOf(row),
    };
  });
}

/** The service answers all of them at once. */
export async function transfersFrom(offset: number): Promise<MadeMovement[]> {
  const userId = String(store.getState().user.user.userId);
  if (offset > 0) return [];
  const path = `/peer-to-peer/transactions/user/${userId}?limit=0`;
  const transfers = await memberRequest<P2PTransferRecord[]>(path);
  return (transfers ?? []).map((transfer) => ({
    ids: [transfer.p2p_transaction_id],
    at: transfer.created_at,
    status: transfer.transfer_status,
    isOf: (movement) => {
      const [amount, receiverId] = partsOf(movement);
      return (
        // Another member may have asked for as much.
        transfer.transfer_type !== 'REQUEST' &&
        transfer.sender_user_id === userId &&
        Number(transfer.amount) === amount &&
        isOrUnknown(transfer.receiver_user_id, receiverId)
      );
    },
    open: pageOf(transferRow(transfer, userId)),
  }));
}

/** Of an offer that the member has a card of already none is made. */
export async function walletCardsFrom(offset: number): Promise<MadeMovement[]> {
  if (offset > 0) return [];
  const { vcTokenized } = await fetchWalletCards();
  return (vcTokenized ?? []).map(({ virtual_card_id, offer_id }) => ({
    ids: [virtual_card_id],
    at: null,
    status: null,
    isOf: (movement) => partsOf(movement)[1] === offer_id,
  }));
}
