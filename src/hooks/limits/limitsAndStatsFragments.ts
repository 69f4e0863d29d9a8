/*
 * Builds the selection of limits from the inside out: a single limit, a group of them, a category,
 * and the part of the payload that holds the category. Each constant is used by the next as the
 * module loads, so the order of declarations matters.
 */
import { graphql } from '@/api/graphql/graphql';

/**
 * A limit without a remainingAmount is dropped when the binding one is chosen, so that field must
 * stay selected.
 */
export const LIMITS_STATS_VALUE_FRAGMENT = graphql(`
  fragment LimitsStatusValueFragment on LimitsAndStatsValue {
    category
    type
    limitType
    order
    limitPaymentMethodType
    isLimitTypeWithStats
    limitAmount
    usedAmount
    remainingAmount
    isCIPLimit
  }
`);

/**
 * The groups are recognised by their values field, not by the name they stand under.
 */
export const LIMIT_STATS_TYPE_FRAGMENT = graphql(
  `
    fragment LimitsStatsTypeFragment on LimitsAndStatsType {
      category
      type
      order
      values {
        ...LimitsStatusValueFragment
      }
    }
  `,
  [LIMITS_STATS_VALUE_FRAGMENT],
);

export const LIMIT_STATS_TRANSACTION_CATEGORY_FRAGMENT = graphql(
  `
    fragment LimitsStatsTransactionCategory on LimitsAndStatsTransactionCategory {
      category
      transaction {
        ...LimitsStatsTypeFragment
      }
      order
    }
  `,
  [LIMIT_STATS_TYPE_FRAGMENT],
);

/**
 * Both groups count alike when the lowest limit is sought, so the one at a merchant can bind too.
 */
export const LIMIT_STATS_USER_SPEND_CATEGORY_FRAGMENT = graphql(
  `
    fragment LimitsStatsUserSpendCategory on LimitsAndStatsUserSpendCategory {
      category
      userSpend {
        ...LimitsStatsTypeFragment
      }
      userSpendAtMerchant {
        ...LimitsStatsTypeFragment
      }
      order
    }
  `,
  [LIMIT_STATS_TYPE_FRAGMENT],
);

/**
 * Applies to the payload, so it is spread directly under getLimitsAndStats and not inside a
 * category.
 */
export const LIMITS_STATS_TRANSACTION_FRAGMENT = graphql(
  `
    fragment LimitStatsTransactionFragment on GetLimitsAndStatsPayload {
      transaction {
        ...LimitsStatsTransactionCategory
      }
    }
  `,
  [LIMIT_STATS_TRANSACTION_CATEGORY_FRAGMENT],
);

export const LIMITS_STATS_USER_SPEND_FRAGMENT = graphql(
  `
    fragment LimitStatsUserSpendFragment on GetLimitsAndStatsPayload {
      userSpend {
        ...LimitsStatsUserSpendCategory
      }
    }
  `,
  [LIMIT_STATS_USER_SPEND_CATEGORY_FRAGMENT],
);
