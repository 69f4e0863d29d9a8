/** What has become of a transaction: nothing, it is on its way, or it went well. */
export type Outcome = 'undone' | 'waiting' | 'well';

export interface TransactionState {
  label: string;
  outcome: Outcome;
  /** "Your $25.00 card from 10:12 AM was refunded". Without it the outcome says enough. */
  told?: string;
}

/** For the history, a transaction's own page, what stands between them and what is told later: all say the same of one status. */
const states: Record<string, TransactionState | undefined> = {
  BLOCKED: { label: 'Blocked', outcome: 'undone' },
  CANCELLED: { label: 'Cancelled', outcome: 'undone', told: 'was cancelled' },
  DECLINED: { label: 'Declined', outcome: 'undone' },
  DENIED: { label: 'Denied', outcome: 'undone' },
  EXPIRED: { label: 'Expired', outcome: 'undone', told: 'has expired' },
  FAILED: { label: 'Failed', outcome: 'undone' },
  REJECTED: { label: 'Rejected', outcome: 'undone' },
  REMOVED: { label: 'Removed', outcome: 'undone', told: 'was removed' },
  'REMOVED DUPE': { label: 'Removed', outcome: 'undone', told: 'was removed' },
  RETURNED: { label: 'Returned', outcome: 'undone', told: 'was returned' },
  REVERSED: { label: 'Reversed', outcome: 'undone', told: 'was reversed' },
  REVIEW: { label: 'In review', outcome: 'waiting' },
  PROCESSING: { label: 'Processing', outcome: 'waiting' },
  PENDING: { label: 'Pending', outcome: 'waiting' },
  READY: { label: 'Unclaimed', outcome: 'well' },
  REFUNDED: { label: 'Refunded', outcome: 'well', told: 'was refunded' },
};

/** Nothing for a transaction that went as it should. */
export const transactionState = (status?: string | null): TransactionState | undefined =>
  states[status ?? ''];

export const isUndone = (status?: string | null) => transactionState(status)?.outcome === 'undone';
