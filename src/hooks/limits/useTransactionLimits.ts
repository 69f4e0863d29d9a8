/*
 * Asks the backend for the limits of one transaction type and turns a failure into a logged
 * undefined, so callers need no catch of their own.
 */
import { graphql } from '@/api/graphql/graphql';
import { logError } from '@/api/logger';
import type { TransactionType } from '@/constants/appEnums';
import { askQuery } from '../generic/fetchQuery';

export const GET_TRANSACTION_LIMITS = graphql(`
  query getLimitsByTransactionType($input: GetLimitsByTransactionTypeInput!) {
    getLimitsByTransactionType(input: $input) {
      transactionLimits {
        limitAmount
        limitType
        paymentMethodType
      }
      paymentStats
    }
  }
`);

/** The limits of one kind of transaction, and what was spent of them. Nothing when they cannot be had. */
export async function getTransactionLimitsAndPaymentStats(transactionType: TransactionType) {
  try {
    const { data } = await askQuery(GET_TRANSACTION_LIMITS, { input: { transactionType } });
    // A null answer becomes undefined as well, but unlike a failure it is not logged.
    return data?.getLimitsByTransactionType ?? undefined;
  } catch (error) {
    logError(error, {
      fileName: 'useTransactionLimits',
      functionName: 'getTransactionLimitsAndPaymentStats',
    });
    return undefined;
  }
}

/**
 * Created once, so the function keeps its identity from one drawing to the next.
 */
const operations = { getTransactionLimitsAndPaymentStats };

export const useTransactionLimits = () => operations;
