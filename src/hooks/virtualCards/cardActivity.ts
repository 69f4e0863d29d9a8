import { TransactionType, VirtualCardTransactionStatus } from '@/constants/appEnums';
import type { VirtualCardActivity } from '@/store/records/virtualCards';
import type { CardActivityRow } from './queryDocuments';

/** Payments with a card as rows of the history. An empty list becomes an empty record. */
export function mapVirtualCardTransactionActivity(
  rows: readonly CardActivityRow[] | null | undefined,
): VirtualCardActivity[] | Record<string, never> {
  if (!rows?.length) return {};
  return rows.map((row) => ({
    ...row,
    ...row.bankAccount,
    ...row.bankCard,
    transactionType: 'PURCHASE',
    type: TransactionType.VIRTUAL_CARD,
    dateTime: row.transactionDate,
    storeName: row.merchantName,
    merchant: {
      name: row.merchantName ?? row.descriptor,
      logo: row.merchantLogo,
      merchantId: row.merchantId,
    },
    virtualCard: {
      originalCurrencyCode: row.originalCurrencyCode,
      originalCurrencyAmount: row.originalCurrencyAmount,
    },
  }));
}

const timeOf = ({ transactionDate }: VirtualCardActivity) => Date.parse(transactionDate ?? '') || 0;

/** What a card's page lists: every payment that was declined, and the first one that was not. The newest first. */
export function getVirtualCardTransactionActivitiesToDisplay(
  rows: readonly VirtualCardActivity[],
): VirtualCardActivity[] {
  const { APPROVED, DECLINED } = VirtualCardTransactionStatus;
  const declined = rows.filter(({ transactionStatus }) => transactionStatus === DECLINED);
  const [first, ...others] = rows.filter(({ transactionStatus }) => transactionStatus === APPROVED);
  const approved = others.reduce(
    (earliest, each) => (String(each.transactionDate) < String(earliest?.transactionDate) ? each : earliest),
    first,
  );
  return [...declined, ...(approved ? [approved] : [])].sort((one, other) => timeOf(other) - timeOf(one));
}
