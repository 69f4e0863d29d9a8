import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { AnimationTransactionType } from '@/components/overlays/TransactionAnimation';
import { TransactionType } from '@/constants/appEnums';
import { type IsOwn, replacePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useOwnPages } from '@/hooks/app/useOwnPages';
import { openRateAppModal } from '@/hooks/appSheet/promptSheets';
import { useTransferGate } from '@/hooks/payments/useTransferGate';
import type { PayoutAccount } from '@/hooks/transfers/payoutAccounts';
import { destinationOf, withdrawMoney } from '@/hooks/transfers/withdrawMoney';
import type { RouteName } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { formatCurrency } from '@/utils/money';
import { getTransferMessageByType, newGetAccountNameByType } from '@/utils/transferHelpers';

interface Withdrawal {
  type: string;
  account: PayoutAccount;
  /** As typed. */
  amount: string;
  /** The member has left the PIN pad. */
  onBack: () => void;
}

/** The pages on which a withdrawal is made. None of them may lie below its result. */
const roadToResult: RouteName[] = ['WithdrawLanding', 'TransferAmountEntry', 'TransferConfirmation'];

/** Confirms a withdrawal by face, finger or PIN, sends it, and shows what has become of it. */
export function useWithdrawal({ type, account, amount, onBack }: Withdrawal) {
  const navigation = useNavigation();
  const ownPages = useOwnPages(roadToResult);
  const { isSubmitting, confirm } = useTransferGate();
  const accountName = newGetAccountNameByType(type, account);
  const formatted = formatCurrency(Number(amount));

  function showResult(road: IsOwn, success: boolean, withdrawId: string | null): void {
    if (success) {
      riskifiedLogRequest(RISKIFIED_ACTION.WITHDRAW_BALANCE);
      void openRateAppModal();
    }
    // PayPal writes to its own customer, whose address need not be the one that Zelto knows.
    const emailAddress = account.email ?? store.getState().user.user.emailAddress ?? undefined;
    replacePages(navigation, road, 'TransferStatus', {
      transferStatusDetails: {
        success,
        withdrawId,
        accountName,
        message: success
          ? getTransferMessageByType(type, account, emailAddress)
          : 'There was an issue completing your transfer. Please contact support to resolve.',
        hasContactSupport: !success,
        amount: formatted,
      },
    });
  }

  async function submitWithdrawal(token: string | null | undefined): Promise<void> {
    const session = currentSession();
    const road = ownPages();
    try {
      const input = { ...destinationOf(type, account), amount: Number(amount) };
      const { isUnderWay, withdrawId } = await withdrawMoney(input, token, road);
      if (session === currentSession()) showResult(road, isUnderWay, withdrawId);
    } catch {
      // The client has told the member. They are back where they confirmed, and may do so again.
      logErrorMessage({ fileName: 'TransferAmountEntry', functionName: 'submitWithdrawal' });
    }
  }

  const goToTransferConfirmation = () =>
    confirm({
      submit: submitWithdrawal,
      onBack,
      transferConfirmationData: {
        transferInformation: [
          { title: 'Withdrawal Amount', subTitle: formatted },
          { title: 'Transfer Method', subTitle: accountName },
          {
            title: 'Est. Date of Deposit',
            subTitle: 'The funds may take up to 5 business days to appear in your account.',
          },
        ],
        transactionType: TransactionType.WITHDRAW,
      },
      transferConfirmationAnimationData: {
        animationTransactionType: AnimationTransactionType.WITHDRAW,
        confirmationText: 'Completing your withdraw',
      },
    });

  return { accountName, isSubmitting, goToTransferConfirmation };
}
