import { type GraphQLSchema, isObjectType } from 'graphql';

/** The types whose names the app may rely on. */
const agreed = new Set([
  ...['Account', 'CardLinkedOffer', 'CashBalanceDeposit', 'CashbacksDefault', 'Deposit', 'ExclusiveRate'],
  ...['ExclusiveRateTier', 'FavoriteMerchant', 'GetAccountTransactionHistoryPayload'],
  ...['GetLimitsAndStatsPayload', 'GetMonthlyTransactionsPayload', 'GetMySeatInvitesPayload'],
  ...[
    'GetNetworkSeatsStartingFromPayload',
    'GiftCard',
    'HasContactEdge',
    'LimitsAndStatsTransactionCategory',
  ],
  ...['LimitsAndStatsType', 'LimitsAndStatsUserSpendCategory', 'LimitsAndStatsValue', 'Merchant'],
  ...[
    'MerchantCategory',
    'Mutation',
    'Offer',
    'P2PTransaction',
    'PartySetting',
    'Post',
    'PostMutationResult',
  ],
  ...['PrivatePost', 'Query', 'RewardPost', 'Seat', 'User', 'UserAddress', 'UserCashBalanceSetting'],
  ...['UserPurchase', 'Withdraw'],
]);

/**
 * Nobody knows how the backend calls all other types. Here they answer to some name that no document can have guessed: a
 * fragment on one of them does not compile, and what goes by its name fails in tests.
 */
export function withSomeNames(schema: GraphQLSchema): GraphQLSchema {
  for (const type of Object.values(schema.getTypeMap()))
    if (isObjectType(type) && !type.name.startsWith('__') && !agreed.has(type.name))
      type.name = `Some${type.name}`;
  return schema;
}
