/*
 * Holds the words in which limits are described. The limits-and-stats table is built by spreading
 * the transaction types and the transaction limits into its own members, so an addition to either
 * shows up there without a second edit. Each const shares its name with a type taken from it, and
 * one import serves for both.
 */
import { TransactionType } from './payments';
import type { ValueOf } from './valueOf';

/**
 * Must stand above LimitsAndStats, which spreads it while the module loads.
 */
export const TransactionLimitType = {
  MINIMUM_SINGLE: 'MINIMUM_SINGLE',
  MAXIMUM_SINGLE: 'MAXIMUM_SINGLE',
  INSTANT: 'INSTANT',
  DAILY: 'DAILY',
  WEEKLY: 'WEEKLY',
  MONTHLY: 'MONTHLY',
  YEARLY: 'YEARLY',
  LIFE_TIME: 'LIFE_TIME',
  MAXIMUM_CASH_BALANCE: 'MAXIMUM_CASH_BALANCE',
} as const;
export type TransactionLimitType = ValueOf<typeof TransactionLimitType>;

/** Which bound of an amount entry a limit sets. `LimitsAndStats.LimitType` is another table. */
export const LimitType = {
  MIN: 'MIN',
  MAX: 'MAX',
  WITHDRAWABLE_BALANCE: 'WITHDRAWABLE_BALANCE',
} as const;
export type LimitType = ValueOf<typeof LimitType>;

/** Vocabulary of the limits-and-stats records. */
export const LimitsAndStats = {
  Category: {
    TRANSACTION: 'TRANSACTION',
    USER_SPEND: 'USER_SPEND',
    TIER_SPEND: 'TIER_SPEND',
    OFFER: 'OFFER',
  },
  Type: {
    ...TransactionType,
    USER_SPEND: 'USER_SPEND',
    USER_SPEND_AT_MERCHANT: 'USER_SPEND_AT_MERCHANT',
    TIER_SPEND: 'TIER_SPEND',
    OFFER: 'OFFER',
  },
  LimitType: {
    ...TransactionLimitType,
    MINIMUM_SINGLE_PAYMENT_METHOD_TYPE: 'MINIMUM_SINGLE_PAYMENT_METHOD_TYPE',
    MAXIMUM_SINGLE_PAYMENT_METHOD_TYPE: 'MAXIMUM_SINGLE_PAYMENT_METHOD_TYPE',
    DAILY_PAYMENT_METHOD_TYPE: 'DAILY_PAYMENT_METHOD_TYPE',
    WEEKLY_PAYMENT_METHOD_TYPE: 'WEEKLY_PAYMENT_METHOD_TYPE',
    MONTHLY_PAYMENT_METHOD_TYPE: 'MONTHLY_PAYMENT_METHOD_TYPE',
    YEARLY_PAYMENT_METHOD_TYPE: 'YEARLY_PAYMENT_METHOD_TYPE',
    LIFE_TIME_PAYMENT_METHOD_TYPE: 'LIFE_TIME_PAYMENT_METHOD_TYPE',
    TIER_1: 'TIER_1',
    TIER_2: 'TIER_2',
    MINIMUM_OFFER_DENOMINATION: 'MINIMUM_OFFER_DENOMINATION',
    MAXIMUM_OFFER_DENOMINATION: 'MAXIMUM_OFFER_DENOMINATION',
    PARTY: 'PARTY',
    BANK_ACCOUNT: 'BANK_ACCOUNT',
  },
} as const;
/**
 * Category and Type both contain USER_SPEND, TIER_SPEND and OFFER with equal texts, so the
 * compiler accepts these in either place.
 */
export type LimitsAndStatsCategory = ValueOf<typeof LimitsAndStats.Category>;
export type LimitsAndStatsType = ValueOf<typeof LimitsAndStats.Type>;
/**
 * TIER_1 is the text 'TIER_1' here, while Tier.TIER_1 is the number 1, so the two are never equal.
 */
export type LimitsAndStatsLimitType = ValueOf<typeof LimitsAndStats.LimitType>;
