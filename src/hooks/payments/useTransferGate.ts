import { useEffect, useRef, useState } from 'react';
import { logError } from '@/api/logger';
import { PaymentMethodType, PaymentPreferenceOption } from '@/constants/appEnums';
import type { AppRoutes } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { isGoingBack } from '../app/closePages';
import { aboveThisPage, useNavigation } from '../app/navigationHooks';
import { useWhenSeen } from '../app/useWhenSeen';
import { useBioAuth } from '../security/useBioAuth';

type PinPage = AppRoutes['TransferConfirmation'];
type Submit = PinPage['transferConfirmationData']['successRoute'];

interface Transfer extends Omit<PinPage, 'transferConfirmationData'> {
  /** Moves the money, tells the member of a failure, and opens the result. Ends when all of that is over. */
  submit: Submit;
  /** The card that a bank payment needs behind it is there, or none is needed. */
  isBackupValid?: boolean;
  transferConfirmationData: Omit<PinPage['transferConfirmationData'], 'successRoute'>;
}

const loggerDetails = (functionName: string) => ({ fileName: 'useTransferGate', functionName });

/**
 * Lets money move once the member has proven who they are: by face or finger, else on the PIN page. `isSubmitting` while it
 * moves from the page that asked; the PIN page shows by itself that it does.
 */
export function useTransferGate() {
  const navigation = useNavigation();
  const whenSeen = useWhenSeen();
  const { isBiometryEnabled, showCheckBioAuthPrompt } = useBioAuth();
  const [isSubmitting, setIsSubmitting] = useState(false);
  /** Known before the next drawing: a second tap comes sooner. */
  const isConfirming = useRef(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // The money is on its way: going back would only hide what becomes of it.
        if (isConfirming.current && isGoingBack(event)) event.preventDefault();
      }),
    [navigation],
  );

  /** The page's own sheet, from which the member went to make their first PIN. */
  const reopenReview = () => navigation.setParams({ isConfirmationModalOpen: true } as never);

  /** Null when the member has switched biometrics off, or did not prove themselves. */
  async function proveByBiometrics(): Promise<string | null> {
    if (!isBiometryEnabled) return null;
    try {
      return (await showCheckBioAuthPrompt()).token;
    } catch (error) {
      logError(error, loggerDetails('proveByBiometrics'));
      return null;
    }
  }

  async function confirm({
    submit,
    isBackupValid = true,
    transferConfirmationData,
    ...page
  }: Transfer): Promise<void> {
    if (isConfirming.current) return;
    if (!store.getState().user.user.hasPinCode) {
      navigation.navigate('CreatePin', { onSuccess: () => whenSeen(reopenReview) });
      return;
    }
    if (!isBackupValid) {
      navigation.navigate(
        'SelectFundingSource',
        {
          transactionType: transferConfirmationData.transactionType,
          allowedPaymentMethodTypes: [PaymentMethodType.BANK_CARD],
          paymentOption: PaymentPreferenceOption.BACKUP,
          firstTimeBackup: true,
        },
        aboveThisPage,
      );
      return;
    }
    isConfirming.current = true;
    const token = await proveByBiometrics();
    if (token) {
      setIsSubmitting(true);
      const { selectedTransactionPrivacy } = transferConfirmationData;
      await submit(token, selectedTransactionPrivacy ?? undefined).catch((error) =>
        logError(error, loggerDetails('submit')),
      );
      setIsSubmitting(false);
    }
    isConfirming.current = false;
    if (token) return;
    // Another payment's may lie below, and going back to that would close this page.
    navigation.navigate(
      'TransferConfirmation',
      { ...page, transferConfirmationData: { ...transferConfirmationData, successRoute: submit } },
      aboveThisPage,
    );
  }

  return { isSubmitting, confirm };
}
