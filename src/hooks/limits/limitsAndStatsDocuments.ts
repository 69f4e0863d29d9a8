/*
 * Holds the queries that ask the backend for a member's limits. They all send one input to
 * getLimitsAndStats and differ in the categories they select and in whether they ask for the tier
 * total. Each fragment spread in a text is also passed in the list behind it, and the two must
 * change together.
 */
import { graphql } from '@/api/graphql/graphql';
import {
  LIMIT_STATS_TRANSACTION_CATEGORY_FRAGMENT,
  LIMIT_STATS_USER_SPEND_CATEGORY_FRAGMENT,
  LIMITS_STATS_TRANSACTION_FRAGMENT,
  LIMITS_STATS_USER_SPEND_FRAGMENT,
} from './limitsAndStatsFragments';

export const GET_LIMITS_AND_STATS = graphql(
  `
    query getLimitsAndStatsBase($input: GetLimitsAndStatsInput!) {
      getLimitsAndStats(input: $input) {
        ...LimitStatsTransactionFragment
        tier1TotalSpent
      }
    }
  `,
  [LIMITS_STATS_TRANSACTION_FRAGMENT],
);

/**
 * User spend limits compete with the transaction limits for the lowest maximum; at equal amounts
 * the transaction limit binds.
 */
export const GET_LIMITS_AND_STATS_WITH_USER_SPEND = graphql(
  `
    query getLimitsAndStatsWithUserSpend($input: GetLimitsAndStatsInput!) {
      getLimitsAndStats(input: $input) {
        ...LimitStatsTransactionFragment
        tier1TotalSpent
        ...LimitStatsUserSpendFragment
      }
    }
  `,
  [LIMITS_STATS_TRANSACTION_FRAGMENT, LIMITS_STATS_USER_SPEND_FRAGMENT],
);

/** Shares its operation's name with the document above: logs and faults by name meet both. */
export const GET_LIMITS_AND_STATS_TRANSACTION_CATEGORY = graphql(
  `
    query getLimitsAndStatsWithUserSpend($input: GetLimitsAndStatsInput!) {
      getLimitsAndStats(input: $input) {
        ...LimitStatsTransactionFragment
      }
    }
  `,
  [LIMITS_STATS_TRANSACTION_FRAGMENT],
);

/**
 * Selects the same fields as the other query with user spend and tier total, but spreads the
 * category fragments directly instead of going through the payload fragments.
 */
export const GET_PARTY_LIMITS_AND_STATS_WITH_USER_SPEND = graphql(
  `
    query getPartyLimitsAndStatsWithUserSpend($input: GetLimitsAndStatsInput!) {
      getLimitsAndStats(input: $input) {
        transaction {
          ...LimitsStatsTransactionCategory
        }
        tier1TotalSpent
        userSpend {
          ...LimitsStatsUserSpendCategory
        }
      }
    }
  `,
  [LIMIT_STATS_TRANSACTION_CATEGORY_FRAGMENT, LIMIT_STATS_USER_SPEND_CATEGORY_FRAGMENT],
);
