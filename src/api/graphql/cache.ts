import {
  type Cache,
  defaultDataIdFromObject,
  type FieldFunctionOptions,
  type FieldPolicy,
  InMemoryCache,
  type InMemoryCacheConfig,
  type KeyArgsFunction,
  type Reference,
} from '@apollo/client/cache';
import { cacheSizes } from '@apollo/client/utilities';

/**
 * The cache keeps what it has made of each record, and of each list within one, for the next reading. The largest lists have
 * thousands of rows, each of a dozen records and a few lists: past these numbers every further page would read the whole
 * list anew, and stop the app for seconds.
 */
cacheSizes['inMemoryCache.executeSelectionSet'] = 300_000;
cacheSizes['inMemoryCache.executeSubSelectedArray'] = 100_000;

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

/** The fields that tell records of these types apart. How the backend calls all other types nobody knows. */
const ownIds: Record<string, string> = {
  ...bareIds,
  Account: 'accountId',
  CardLinkedOffer: 'cardLinkedOfferId',
  CashBalanceDeposit: 'cashBalanceDepositId',
  CashbacksDefault: 'cashbackId',
  Deposit: 'depositId',
  ExclusiveRate: 'exclusiveRateId',
  FavoriteMerchant: 'merchantId',
  GiftCard: 'giftCardId',
  P2PTransaction: 'p2PTransactionId',
  Seat: 'seatId',
  User: 'userId',
  UserAddress: 'addressId',
  UserCashBalanceSetting: 'userCashBalanceSettingsId',
  UserPurchase: 'purchaseId',
  Withdraw: 'withdrawId',
};

/** The field that tells a record of this type from the others of its type. */
export const ownIdOf = (type: string): string | undefined => ownIds[type];

/**
 * Whatever has an id is one record, so that documents add to it what they ask for. One that was fetched without its id, or
 * whose type nobody knows, stays inside its parent. So does one whose document asks for its id as `ownId`: what it tells of a
 * purchase in passing would else stand in the whole one of the same answer, which then lacks fields and cannot be read.
 */
const dataIdFromObject: InMemoryCacheConfig['dataIdFromObject'] = (record, context) => {
  if ('ownId' in record) return undefined;
  const type = record.__typename ?? '';
  const id = record[ownIdOf(type) ?? ''];
  if (type in bareIds) return id ? String(id) : undefined;
  return id ? `${type}:${id}` : defaultDataIdFromObject(record, context);
};

interface Page {
  offset?: number;
  limit?: number;
  first?: number;
  numSeats?: number;
}

/** These say which part of a list is asked for; whatever else is asked makes another list. */
const pageArguments = ['offset', 'limit', 'first', 'numSeats', 'forceRefresh'];

const listArguments = (args: Record<string, unknown>): [string, unknown][] =>
  Object.entries(args)
    .filter(([name, value]) => !pageArguments.includes(name) && value !== undefined && value !== null)
    .sort(([one], [other]) => (one < other ? -1 : 1));

/**
 * A page replaces its own stretch; a short one may be the last, so what stood behind it waits for the next page. Rows shift while
 * a member pages on: the list goes on behind the page's last row wherever that stood, so that none is lost and none shows twice.
 * Behind a page of nothing but new rows more of them may come before the old ones, so the list ends with it too.
 */
function joinPage(
  existing: readonly Reference[] | undefined,
  incoming: readonly Reference[],
  options: FieldFunctionOptions,
) {
  const { offset = 0, ...sizes } = { ...options.args?.input, ...options.args } as Page;
  const size = sizes.limit ?? sizes.first ?? sizes.numSeats ?? Number.POSITIVE_INFINITY;
  const idOf = (row: Reference) => row.__ref ?? row;
  const held = (existing ?? []).filter(options.canRead);
  const last = incoming.at(-1);
  const stoodAt = held.findLastIndex((row) => last && idOf(row) === idOf(last));
  const next = stoodAt >= offset ? stoodAt + 1 : offset + incoming.length;
  const known = new Set(held.map(idOf));
  const isNew = incoming.every((row) => row.__ref && !known.has(row.__ref));
  const rest = incoming.length < size || isNew ? [] : held.slice(next);
  const rows = [...held.slice(0, offset), ...incoming, ...rest];
  const ids = new Set<unknown>();
  return rows.filter((row) => {
    const id = idOf(row);
    return !ids.has(id) && ids.add(id);
  });
}

const keyOfList: KeyArgsFunction = (args, { fieldName }) => {
  const { input, ...others } = args ?? {};
  return `${fieldName}:${JSON.stringify(listArguments({ ...others, ...input }))}`;
};

/** A list that grows page by page. Each choice of its other arguments has a list of its own. */
const paged: FieldPolicy = {
  keyArgs: keyOfList,
  merge: (existing, incoming, options) => incoming && joinPage(existing, incoming, options),
};

/** A payload whose lists do. Documents that ask for different ones share nothing. */
const pagedPayload: FieldPolicy = {
  keyArgs: (args, context) => {
    const lists = context.field?.selectionSet?.selections.flatMap((selection) =>
      selection.kind === 'Field' && selection.name.value !== '__typename' ? [selection.name.value] : [],
    );
    return `${keyOfList(args, context)}${lists}`;
  },
  merge(existing, incoming, options) {
    if (!incoming) return existing ?? incoming;
    const merged = Object.entries(incoming).map(([name, value]) => [
      name,
      Array.isArray(value) ? joinPage(existing?.[name], value, options) : value,
    ]);
    return Object.fromEntries(merged);
  },
};

const replaced: FieldPolicy = { merge: false };

/** There always is one: an answer without it tells nothing new. */
const kept: FieldPolicy = { merge: (existing, incoming) => incoming ?? existing ?? null };

/** The same record, of which one document asks for the id and another does not. */
const joined: FieldPolicy = { merge: true };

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

type MonthlyChoice = Partial<Record<string, unknown>> & { input?: { status?: string | null } };

/** Each choice of kinds, status and a single month has an entry of its own. */
export const monthlyEntry = ({ input, date, ...choice }: MonthlyChoice): string => {
  const lists = monthlyLists.filter((name) => choice[name]);
  return ['getMonthlyTransactions', ...lists, input?.status ?? '', date ?? ''].join(':');
};

const monthlyTransactions: FieldPolicy = {
  keyArgs: (args, { variables }) => monthlyEntry({ ...variables, input: args?.input }),
  merge: (existing = {}, incoming, { variables }) =>
    variables?.refetch === true ? incoming : getMonthlyMergedData(existing, incoming),
};

/**
 * After each change every query compares its answer with the one that lacks expected results. The app expects none, so that
 * both are the same: read as one, they are held once, and a long list need not be compared row by row.
 */
class PlainCache extends InMemoryCache {
  constructor(config: InMemoryCacheConfig) {
    super(config);
    const diff = this.diff.bind(this) as (options: Cache.DiffOptions) => unknown;
    this.diff = ((options: Cache.DiffOptions) => diff({ ...options, optimistic: true })) as typeof this.diff;
  }
}

export const createCache = () =>
  new PlainCache({
    possibleTypes: { Post: ['RewardPost', 'PrivatePost'] },
    dataIdFromObject,
    typePolicies: {
      User: {
        fields: {
          followers: paged,
          following: paged,
          posts: paged,
          blockedUsers: replaced,
          // The social service gives a record where the main one gives a text, of the same member.
          createdAt: { keyArgs: (_, { field }) => (field?.selectionSet ? 'createdAt:record' : 'createdAt') },
        },
      },
      UserPurchase: {
        fields: {
          achTransactionsByPurchaseIdList: replaced,
          bankCardByPurchaseBankCardId: joined,
          offerByPurchaseOfferId: joined,
          paypalByPaypalVaultId: joined,
          refundByPurchaseId: joined,
          seatByPurchaserSeatId: joined,
          virtualCardByVirtualCardId: joined,
        },
      },
      CashbacksDefault: { fields: { userPurchaseByPurchaseId: joined } },
      Seat: { fields: { seatByReferrerSeatId: joined } },
      Withdraw: { fields: { seatBySeatId: joined } },
      Merchant: {
        fields: {
          offerByActiveOffer: replaced,
          // The row of a card that was just bought does not tell these.
          balanceCheckSteps: kept,
          balanceCheckPhoneNumber: kept,
          balanceCheckUrl: kept,
        },
      },
      Offer: { fields: { externalOfferStoreId: kept, barcodeType: kept } },
      Account: {
        fields: {
          networkDescendantsUsersList: paged,
          accountNetworkMembershipsByAccountIdList: paged,
          networkCompressionExemptionEventByNetworkCompressionExemptionEventId: joined,
        },
      },
      Query: {
        fields: {
          getAccountBalance: kept,
          getAccountTransactionHistory: pagedPayload,
          getNetworkTransactions: pagedPayload,
          getParties: paged,
          getVouchMerchants: pagedPayload,
          getNetworkSeatsStartingFrom: pagedPayload,
          getMySeatInvites: pagedPayload,
          getDescendantsNetworkList: pagedPayload,
          getActiveZeltoCards: paged,
          getInactiveZeltoCards: paged,
          getLimitsAndStats: joined,
          getVirtualCard: joined,
          getMonthlyTransactions: monthlyTransactions,
          // Its hook puts the pages together.
          waitListUsersByAuth: replaced,
        },
      },
    },
  });

/** The app's one cache. It holds what one session has loaded. */
export const cache = createCache();
