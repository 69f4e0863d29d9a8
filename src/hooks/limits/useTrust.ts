import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { ofSession } from '@/api/sessionState';
import type { PaymentMethodType } from '@/constants/appEnums';

const fileName = 'services/trust/useTrust';

/** Dollars. An allowance of -1 has no limit. */
export interface SpendingAndLimitation {
  /** The lifetime goes by either name. */
  spending?: { this_day?: number; this_month?: number; this_lifetime?: number; lifetime?: number };
  /** What may be spent without the identity check. */
  no_cip?: { daily?: number; monthly?: number; lifetime?: number };
  /** Of the bank account that was asked about. */
  requires_backup_payment?: boolean;
}

interface Answer {
  success?: boolean;
  data?: SpendingAndLimitation;
}

async function getUserAddressById(id: string): Promise<unknown> {
  try {
    return await memberRequest(`/trust-service/user/address/${id}`);
  } catch (failure) {
    parseError(failure, { loggerDetails: { fileName, functionName: 'getUserAddressById' } });
    throw failure;
  }
}

interface Question {
  payment_method: PaymentMethodType | 'PURCHASES' | 'VIRTUAL_CARD';
  payment_amount: number;
  bank_account_id?: string;
}

async function askSpendingAndLimitation(userId: string, body: Question): Promise<Answer | undefined> {
  try {
    return await memberRequest<Answer>(`/trust-service/user/payments/${userId}`, { method: 'POST', body });
  } catch (failure) {
    parseError(failure, { loggerDetails: { fileName, functionName: 'postSpendingAndLimitation' } });
    return undefined;
  }
}

const running = ofSession(() => new Map<string, Promise<Answer | undefined>>());

/**
 * Answers nothing when it fails: the caller then has no figures to go by. Several parts of a page ask the same as it opens, and
 * share one answer.
 */
export function postSpendingAndLimitation(
  userId: string,
  payment_method: Question['payment_method'],
  payment_amount: number,
  bank_account_id?: string,
): Promise<Answer | undefined> {
  const own = running();
  const body = { payment_method, payment_amount, bank_account_id };
  const question = JSON.stringify([userId, body]);
  const asked =
    own.get(question) ?? askSpendingAndLimitation(userId, body).finally(() => own.delete(question));
  own.set(question, asked);
  return asked;
}

const operations = { getUserAddressById, postSpendingAndLimitation };

/** What the trust service knows of a member's spending. */
export const useTrust = () => operations;
