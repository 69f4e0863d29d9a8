import { AnimationTransactionType } from '@/components/overlays/TransactionAnimation';
import { TransactionType } from '@/constants/appEnums';
import { ownPages, replacePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { useTransferGate } from '@/hooks/payments/useTransferGate';
import { roadToDeposit, useCashBalanceDeposit } from '@/hooks/transfers/useCashBalanceDeposit';
import { addAmounts, formatCurrency } from '@/utils/money';

const { DEPOSIT } = TransactionType;

function settlementText(days: number): string {
  return days > 0 ? `${days} Business Day${days > 1 ? 's' : ''}` : 'Today';
}

/** Confirms a deposit, makes it, and shows what has become of it. The amount is text as typed. */
export function useDeposit(amount: string) {
  const navigation = useNavigation();
  const { isSubmitting, confirm } = useTransferGate();
  const { depositCashBalance, depositLoading: isDepositing } = useCashBalanceDeposit(amount);
  const { fundingSourceInUse, chargeAmount, settlementDelayDays, isBackupValid } = useSelectedFundingSource({
    transactionType: DEPOSIT,
    allowVidazAvu: false,
    orderAmount: amount,
  });

  async function submitDeposit(token?: string): Promise<void> {
    const road = ownPages(navigation, roadToDeposit);
    const cashBalanceDepositRecord = await depositCashBalance(token);
    if (!cashBalanceDepositRecord) return;
    replacePages(navigation, road, 'DepositConfirmation', {
      depositConfirmationData: { cashBalanceDepositRecord },
    });
  }

  async function goToTransferConfirmation(): Promise<void> {
    const fee = addAmounts(chargeAmount, -Number(amount));
    await confirm({
      submit: submitDeposit,
      isBackupValid,
      transferConfirmationData: {
        transferInformation: [
          { title: 'Deposit Amount', subTitle: formatCurrency(amount) },
          { title: 'Funding Source', subTitle: getPaymentMethodShortTitle(fundingSourceInUse) ?? '' },
          { title: 'Available', subTitle: settlementText(settlementDelayDays) },
          ...(fee > 0 ? [{ title: 'Transfer Fee', subTitle: formatCurrency(fee) }] : []),
        ],
        loadingText: 'Processing Deposit',
        transactionType: DEPOSIT,
      },
      transferConfirmationAnimationData: {
        animationTransactionType: AnimationTransactionType.DEPOSIT,
        confirmationText: 'Completing your deposit',
      },
    });
  }

  return { isDepositing, isSubmitting, goToTransferConfirmation };
}
