import {
  defaultFieldResolver,
  type GraphQLFieldResolver,
  GraphQLObjectType,
  type GraphQLSchema,
} from 'graphql';

/** What the world's records leave out where there is none, and what this backend never has. Both are answered with null. */
const mayBeMissing: Record<string, readonly string[]> = {
  AchTransaction: ['backupPaymentStatus', 'bankCardByBackupBankCardId'],
  CashBalanceDeposit: ['merchantCategoryCodeByMccId'],
  CashbacksDefault: ['storeId', 'userId'],
  Challenge: [
    'color',
    'description',
    'fineprint',
    'instructions',
    'preRequisiteChallengeId',
    'reward',
    'rewardType',
    'termsAndConditions',
  ],
  ChallengeMilestone: [
    'imageUrl',
    'instructions',
    'longDescription',
    'merchantByMerchantId',
    'merchantId',
    'reward',
    'rewardType',
    'shortDescription',
  ],
  Descriptor: ['merchantPhoneNumber', 'merchantPostalCode', 'merchantStreetAddress'],
  ExclusiveRate: ['totalMaxCap'],
  MerchantSetting: ['dailyLimitAmount'],
  Offer: ['externalOfferStoreId', 'prePurchasePopup'],
  P2PTransaction: [
    'bankAccountByReceiverBankAccountId',
    'bankAccountBySenderBankAccountId',
    'bankCardByReceiverBankCardId',
    'bankCardBySenderBankCardId',
    'senderBankAccountId',
  ],
  VirtualCardTransactionActivity: [
    'originalCurrencyToUsdRate',
    'processorInternationalServiceFee',
    'zeltoInternationalServiceFee',
  ],
};

const fromRecord =
  (type: string): GraphQLFieldResolver<unknown, unknown> =>
  (record, args, context, info) => {
    const { fieldName } = info;
    const isThere = typeof record === 'object' && record !== null && fieldName in record;
    if (!isThere && !mayBeMissing[type]?.includes(fieldName)) {
      throw new Error(`${type} has no ${fieldName}: its record lacks it, and there is no resolver.`);
    }
    return defaultFieldResolver(record, args, context, info);
  };

/**
 * Has a field without a resolver fail when its record lacks it, in place of answering null: a field that was added to the schema
 * alone would look like one that has no value.
 */
export function withoutSilentFields(schema: GraphQLSchema): GraphQLSchema {
  for (const type of Object.values(schema.getTypeMap())) {
    if (!(type instanceof GraphQLObjectType) || type.name.startsWith('__')) continue;
    for (const field of Object.values(type.getFields())) field.resolve ??= fromRecord(type.name);
  }
  return schema;
}
