import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import type { PaymentMethodType } from '@/constants/appEnums';
import { askedTogether } from '../generic/askedTogether';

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

/** Answers nothing when it fails: the caller then has no figures to go by. */
export const postSpendingAndLimitation = askedTogether(
  async (
    userId: string,
    payment_method: PaymentMethodType | 'PURCHASES' | 'VIRTUAL_CARD',
    payment_amount: number,
    bank_account_id?: string,
  ): Promise<Answer | undefined> => {
    try {
      const answer = await memberRequest<Answer>(`/trust-service/user/payments/${userId}`, {
        method: 'POST',
        body: { payment_method, payment_amount, bank_account_id },
      });
      return answer ?? undefined;
    } catch (failure) {
      parseError(failure, {
        loggerDetails: { fileName, functionName: 'postSpendingAndLimitation' },
        // Of a bank the app asks by itself, and of each of them.
        showNotification: !bank_account_id,
      });
      return undefined;
    }
  },
);

const operations = { getUserAddressById, postSpendingAndLimitation };

/** What the trust service knows of a member's spending. */
export const useTrust = () => operations;
