import {
  defaultDataIdFromObject,
  type FieldPolicy,
  InMemoryCache,
  type Reference,
  type TypePolicy,
} from '@apollo/client/cache';

/** These records share one identity for each id value, whatever their type is called. */
const bareIds: Record<string, string> = {
  Merchant: 'merchantId',
  Offer: 'offerId',
  MerchantCategory: 'categoryId',
  HasContactEdge: 'hash',
  Post: 'postId',
  PrivatePost: 'postId',
  RewardPost: 'postId',
};

/** A record that was fetched without its id stays inside its parent; by itself the cache would throw. */
const keyedBy = (field: string): TypePolicy => ({
  keyFields: (record) => (record[field] ? [field] : false),
});

interface Page {
  offset?: number;
  limit?: number;
  first?: number;
}

/**
 * One list that grows page by page. A page replaces its own stretch; a short one is the last, so what stood
 * behind it is gone. Rows shift while a member pages on: the list goes on behind the page's last row wherever that
 * stood, so that none is lost, and `idField` keeps one from showing twice.
 */
function offsetPages(keyArgs: string[] | false, idField?: string): FieldPolicy {
  return {
    keyArgs,
    merge(existing = [], incoming, { args, canRead, readField }) {
      const { offset = 0, limit, first } = { ...args?.input, ...args } as Page;
      const size = limit ?? first ?? Number.POSITIVE_INFINITY;
      const idOf = (row: Reference) => (idField && readField(idField, row)) ?? row.__ref ?? row;
      const held: Reference[] = existing.filter(canRead);
      const last = incoming.length > 0 ? idOf(incoming.at(-1)) : undefined;
      const stoodAt = held.findLastIndex((row) => idOf(row) === last);
      const next = stoodAt >= offset ? stoodAt + 1 : offset + incoming.length;
      const rows = [
        ...held.slice(0, offset),
        ...incoming,
        ...(incoming.length < size ? [] : held.slice(next)),
      ];
      const ids = new Set<unknown>();
      return rows.filter((row) => {
        const id = idOf(row);
        return !ids.has(id) && ids.add(id);
      });
    },
  };
}

const replaced: FieldPolicy = { merge: false };

/** The same record, of which another document asks for other fields. */
const joined: FieldPolicy = { merge: true };

/** Pages of a list that stands in a payload. Documents that ask for different lists share nothing. */
function pagesInPayload(filters: string[] = []): FieldPolicy {
  const pages = offsetPages(false);
  return {
    keyArgs: (args, { fieldName, field }) => {
      const lists = field?.selectionSet?.selections.flatMap((selection) =>
        selection.kind === 'Field' && selection.name.value !== '__typename' ? [selection.name.value] : [],
      );
      return [fieldName, lists, ...filters.map((filter) => args?.input?.[filter] ?? '')].join(':');
    },
    merge: (existing, incoming, options) => {
      const merged = Object.entries(incoming).map(([name, value]) => [
        name,
        Array.isArray(value) && typeof pages.merge === 'function'
          ? pages.merge(existing?.[name], value, options)
          : value,
      ]);
      return Object.fromEntries(merged);
    },
  };
}

const emptySeats = { __typename: 'GetNetworkSeatsStartingFromPayload', seats: [] };

/** Every answer is appended, whatever was asked: the network list evicts the field when it starts anew. */
const networkSeats: FieldPolicy = {
  keyArgs: false,
  merge: (existing = emptySeats, incoming) => ({
    ...incoming,
    seats: [...existing.seats, ...incoming.seats],
  }),
};

const monthlyLists = [
  'userPurchases',
  'cashbacks',
  'deposits',
  'cashBalanceDeposits',
  'withdraws',
  'p2pTransactions',
] as const;

type MonthlyPayload = Partial<Record<(typeof monthlyLists)[number], readonly unknown[]>>;

/** The months loaded so far, followed by one more. Entries are not compared. */
export function getMonthlyMergedData(cached: MonthlyPayload, incoming: MonthlyPayload) {
  const lists = monthlyLists.map((name) => [name, [...(cached[name] ?? []), ...(incoming[name] ?? [])]]);
  return { __typename: 'GetMonthlyTransactionsPayload', id: 'monthlyData', ...Object.fromEntries(lists) };
}

/** Each choice of kinds, status and a single month has an entry of its own. */
const monthlyTransactions: FieldPolicy = {
  keyArgs: (args, { fieldName, variables }) => {
    const lists = monthlyLists.filter((name) => variables?.[name]);
    return [fieldName, ...lists, args?.input?.status ?? '', variables?.date ?? ''].join(':');
  },
  merge: (existing = {}, incoming, { variables }) =>
    variables?.refetch === true ? incoming : getMonthlyMergedData(existing, incoming),
};

export const createCache = () =>
  new InMemoryCache({
    possibleTypes: { Post: ['RewardPost', 'PrivatePost'] },
    dataIdFromObject(record, context) {
      const idField = bareIds[record.__typename ?? ''];
      if (!idField) return defaultDataIdFromObject(record, context);
      return record[idField] ? String(record[idField]) : undefined;
    },
    typePolicies: {
      User: {
        ...keyedBy('userId'),
        fields: {
          followers: offsetPages(['orderBy', 'filter']),
          following: offsetPages(['orderBy', 'filter']),
          posts: offsetPages(false),
          blockedUsers: replaced,
          // The social service gives a record where the main one gives a text, of the same member.
          createdAt: { keyArgs: (_, { field }) => (field?.selectionSet ? 'createdAt:record' : 'createdAt') },
        },
      },
      Account: keyedBy('accountId'),
      UserPurchase: {
        ...keyedBy('purchaseId'),
        fields: {
          bankCardByPurchaseBankCardId: joined,
          offerByPurchaseOfferId: joined,
          paypalByPaypalVaultId: joined,
          refundByPurchaseId: joined,
          virtualCardByVirtualCardId: joined,
        },
      },
      CashBalanceDeposit: keyedBy('cashBalanceDepositId'),
      CashbacksDefault: keyedBy('cashbackId'),
      Deposit: keyedBy('depositId'),
      P2PTransaction: keyedBy('p2PTransactionId'),
      Withdraw: keyedBy('withdrawId'),
      GiftCard: keyedBy('giftCardId'),
      ExclusiveRate: keyedBy('exclusiveRateId'),
      FavoriteMerchant: keyedBy('merchantId'),
      Merchant: { fields: { offerByActiveOffer: replaced } },
      Query: {
        fields: {
          getAccountTransactionHistory: pagesInPayload(['purchaseStatus', 'depositCategoryToFilterOut']),
          getNetworkTransactions: pagesInPayload(),
          getParties: offsetPages(['partyFilter'], 'exclusiveRateId'),
          getVouchMerchants: pagesInPayload(),
          getActiveZeltoCards: offsetPages(['type'], 'purchaseId'),
          getInactiveZeltoCards: offsetPages(['type'], 'purchaseId'),
          getNetworkSeatsStartingFrom: networkSeats,
          getMonthlyTransactions: monthlyTransactions,
        },
      },
    },
  });

/** The app's one cache. It holds what one session has loaded. */
export const cache = createCache();
