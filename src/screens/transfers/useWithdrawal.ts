import { useEffect, useRef, useState } from 'react';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logError, logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { AnimationTransactionType } from '@/components/overlays/TransactionAnimation';
import { TransactionType } from '@/constants/appEnums';
import { useBioAuth, useNavigation, withPinToken } from '@/hooks';
import { replacePages } from '@/hooks/app/closePages';
import { openRateAppModal } from '@/hooks/appSheet/promptSheets';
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
const roadToResult: RouteName[] = [
  'WithdrawLanding',
  'TransferAmountEntry',
  'TransferConfirmation',
  'CheckPin',
];

const loggerDetails = (functionName: string) => ({ fileName: 'TransferAmountEntry', functionName });

/** Confirms a withdrawal by face, finger or PIN, sends it, and shows what has become of it. */
export function useWithdrawal({ type, account, amount, onBack }: Withdrawal) {
  const navigation = useNavigation();
  const { isBiometryEnabled, showCheckBioAuthPrompt } = useBioAuth();
  const [isSubmitting, setIsSubmitting] = useState(false);
  /** Known before the next drawing: a second tap comes sooner. */
  const isConfirming = useRef(false);

  const accountName = newGetAccountNameByType(type, account);
  const formatted = formatCurrency(Number(amount));

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // The money is on its way: going back would only hide what becomes of it.
        const isBack = ['GO_BACK', 'POP'].includes(event.data.action.type);
        if (isConfirming.current && isBack) event.preventDefault();
      }),
    [navigation],
  );

  function showResult(success: boolean): void {
    if (success) {
      riskifiedLogRequest(RISKIFIED_ACTION.WITHDRAW_BALANCE);
      void openRateAppModal();
    }
    const emailAddress = store.getState().user.user.emailAddress ?? undefined;
    replacePages(navigation, roadToResult, 'TransferStatus', {
      transferStatusDetails: {
        success,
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
    setIsSubmitting(true);
    try {
      const input = { ...destinationOf(type, account), amount: Number(amount) };
      const isUnderWay = await withPinToken((proof) => withdrawMoney({ ...input, token: proof }), token);
      if (session === currentSession()) showResult(isUnderWay);
    } catch {
      // The client has told the member. They are back where they confirmed, and may do so again.
      logErrorMessage(loggerDetails('submitWithdrawal'));
    }
    setIsSubmitting(false);
  }

  function goToCheckPin(): void {
    if (!store.getState().user.user.hasPinCode) {
      navigation.navigate('CreatePin');
      return;
    }
    setIsSubmitting(true);
    navigation.navigate('TransferConfirmation', {
      onBack: () => {
        setIsSubmitting(false);
        onBack();
      },
      transferConfirmationData: {
        transferInformation: [
          { title: 'Withdrawal Amount', subTitle: formatted },
          { title: 'Transfer Method', subTitle: accountName },
          {
            title: 'Est. Date of Deposit',
            subTitle: 'The funds may take up to 5 business days to appear in your account.',
          },
        ],
        successRoute: submitWithdrawal,
        transactionType: TransactionType.WITHDRAW,
      },
      transferConfirmationAnimationData: {
        animationTransactionType: AnimationTransactionType.WITHDRAW,
        confirmationText: 'Completing your withdraw',
      },
    });
  }

  /** Nothing when the member has switched biometrics off, or did not prove themselves. */
  async function proveByBiometrics(): Promise<string | null> {
    if (!isBiometryEnabled) return null;
    try {
      return (await showCheckBioAuthPrompt()).token;
    } catch (error) {
      logError(error, loggerDetails('goToTransferConfirmation'));
      return null;
    }
  }

  async function goToTransferConfirmation(): Promise<void> {
    if (isConfirming.current) return;
    isConfirming.current = true;
    const token = await proveByBiometrics();
    if (token) await submitWithdrawal(token);
    isConfirming.current = false;
    if (!token) goToCheckPin();
  }

  return { accountName, isSubmitting, goToTransferConfirmation };
}
