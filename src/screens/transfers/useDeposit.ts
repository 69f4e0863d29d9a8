/*
 * Takes a typed amount through confirmation to a finished deposit. The funding source supplies the
 * charge and the settlement delay, from which the confirmation rows are built; the transfer gate
 * receives these together with the function that submits. Once a deposit record comes back, the
 * result page replaces the pages that led to it.
 */
import { AnimationTransactionType } from '@/components/overlays/TransactionAnimation';
import { TransactionType } from '@/constants/appEnums';
import { replacePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useOwnPages } from '@/hooks/app/useOwnPages';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { useTransferGate } from '@/hooks/payments/useTransferGate';
import { useCashBalanceDeposit } from '@/hooks/transfers/useCashBalanceDeposit';
import type { RouteName } from '@/navigation/NavigationService';
import { addAmounts, formatCurrency } from '@/utils/money';

const { DEPOSIT } = TransactionType;

/** The pages on which a deposit is made. None of them may lie below its result. */
const roadToDeposit: RouteName[] = ['CashDepositAmountEntry', 'TransferConfirmation'];

/**
 * Zero or less reads as Today, 1 as "1 Business Day" and 3 as "3 Business Days".
 */
function settlementText(days: number): string {
  return days > 0 ? `${days} Business Day${days > 1 ? 's' : ''}` : 'Today';
}

/** Confirms a deposit, makes it, and shows what has become of it. The amount is text as typed. */
export function useDeposit(amount: string) {
  const navigation = useNavigation();
  const ownPages = useOwnPages(roadToDeposit);
  const { isSubmitting, confirm } = useTransferGate();
  const { depositCashBalance, depositLoading: isDepositing } = useCashBalanceDeposit(amount);
  const { fundingSourceInUse, chargeAmount, settlementDelayDays, isBackupValid } = useSelectedFundingSource({
    transactionType: DEPOSIT,
    allowVidazAvu: false,
    orderAmount: amount,
  });

  async function submitDeposit(token?: string): Promise<void> {
    // Taken before the wait, so that the request and the page replacement work with the same
    // value.
    const road = ownPages();
    const cashBalanceDepositRecord = await depositCashBalance(token, road);
    // Without a record there is no result to show, so the pages stay as they are and the member
    // can go on from there.
    if (!cashBalanceDepositRecord) return;
    replacePages(navigation, road, 'DepositConfirmation', {
      depositConfirmationData: { cashBalanceDepositRecord },
    });
  }

  async function goToTransferConfirmation(): Promise<void> {
    // The fee is whatever the charge exceeds the typed amount by: a charge of 101.50 on "100"
    // gives 1.50. At zero or below, the row is left out. Number is needed because the amount is
    // text.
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
