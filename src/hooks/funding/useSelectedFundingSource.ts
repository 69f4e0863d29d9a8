import { useSelector } from 'react-redux';
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { AvailableTransactionType, FundingSourceOption } from '@/store/records/funding';
import type { RootState } from '@/store/store';

interface Transaction {
  transactionType: TransactionType;
  /** The in-app balance may pay. */
  allowVidazAvu?: boolean;
  orderAmount?: Decimal;
}

/** What pays for a transaction of this kind, as the member chose it. */
export function useSelectedFundingSource({
  transactionType,
  allowVidazAvu = false,
  orderAmount = 0,
}: Transaction) {
  const selection = useSelector(
    ({ payment }: RootState) => payment.fundingSources[transactionType as AvailableTransactionType],
  );
  const balance = useSelector(({ wallet }: RootState) => Number(wallet.totalAvailableBalance));
  const selectedFundingSource = selection?.selectedFundingSource ?? null;
  const applyBalance = allowVidazAvu && !!selection?.applyBalance;
  const balanceOnly =
    applyBalance && Number(orderAmount) <= balance && transactionType !== TransactionType.VIRTUAL_CARD;
  const fundingSourceInUse: FundingSourceOption | null = balanceOnly
    ? { payment_method_type: PaymentMethodType.VIDAZAVU }
    : selectedFundingSource;
  return { selectedFundingSource, applyBalance, balanceOnly, fundingSourceInUse };
}
