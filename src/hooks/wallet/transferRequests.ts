import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { type TransactionHistoryItem, toDollars } from './transactionHistory';

/** One transfer between members, as the transfer service tells it. */
export interface P2PTransferRecord {
  p2p_transaction_id: string;
  p2p_display_id?: string | null;
  created_at?: string | null;
  updated_at?: string | null;
  amount?: number | string | null;
  transfer_status?: string | null;
  /** "REQUEST" asks for money; anything else is a payment. */
  transfer_type?: string | null;
  sender_user_id?: string | null;
  receiver_user_id?: string | null;
  initiator_user_id?: string | null;
  sender_first_name?: string | null;
  sender_last_name?: string | null;
  receiver_first_name?: string | null;
  receiver_last_name?: string | null;
}

/** What the row of a transfer shows to one of its two members. */
export const transferRow = (transfer: P2PTransferRecord, userId?: string | null): TransactionHistoryItem => ({
  ...transfer,
  owner:
    transfer.sender_user_id === userId
      ? { firstName: transfer.receiver_first_name, lastName: transfer.receiver_last_name }
      : { firstName: transfer.sender_first_name, lastName: transfer.sender_last_name },
  amount: toDollars(transfer.amount),
  transactionType: 'P2P',
  dateTime: transfer.created_at,
  earnedAmount: toDollars(transfer.amount),
  status: transfer.transfer_status,
  transactionId: transfer.p2p_transaction_id,
  transactionDisplayId: transfer.p2p_display_id,
});

/** Only questions are repeated by themselves. */
export async function ask<Answer>(
  functionName: string,
  path: string,
  method: 'GET' | 'POST' | 'PATCH' = 'GET',
  body?: object,
  headers?: Record<string, string>,
): Promise<Answer | null> {
  try {
    const options = method === 'GET' ? {} : { method, body, headers, retryLimit: 0 };
    return await memberRequest<Answer>(`/peer-to-peer/transactions/${path}`, options);
  } catch (error) {
    parseError(error, {
      loggerDetails: { fileName: 'services/p2p/useP2P', functionName },
      isAwaited: method !== 'GET',
      // Of money that may have moved `pay` tells.
      showNotification: !headers,
    });
    throw error;
  }
}

/** All of a member's transfers, or the latest ones. */
export async function getTransactionsByUserId(userId: string, limit = 0): Promise<TransactionHistoryItem[]> {
  const transfers = await ask<P2PTransferRecord[]>(
    'getTransactionsByUserId',
    `user/${userId}?limit=${limit}`,
  );
  return (transfers ?? []).map((transfer) => transferRow(transfer, userId));
}
