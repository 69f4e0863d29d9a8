import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { parseError } from '@/api/parseError';
import type { StoreState } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { usePaymentMethods } from '../funding/usePaymentMethods';
import { useRunning } from '../generic/useRunning';
import { usePendingUserActions } from '../members/usePendingUserActions';
import { useMFA } from '../signIn/useMFA';
import { verificationSteps } from './verificationSteps';

/** The steps that the safety team waits for, each with the way to take it. */
export function useGetPendingUserActions() {
  const navigation = useNavigation();
  const { bankCards, walletLoaded } = useSelector((state: StoreState) => state.payment);
  const { loading, pendingUserActions, refetchPendingUserActions } = usePendingUserActions();
  const { getPaymentMethods } = usePaymentMethods();
  const { confirmEmail } = useMFA();
  const [isSendingCode, run] = useRunning();
  // A failed reload leaves the steps that are known.
  const [known, setKnown] = useState(pendingUserActions);
  if (pendingUserActions && pendingUserActions !== known) setKnown(pendingUserActions);

  useEffect(() => void getPaymentMethods(), []);

  /** The reply to the request opens the page for the code. */
  async function handleVerifyEmail(): Promise<void> {
    try {
      await confirmEmail();
      riskifiedLogRequest(RISKIFIED_ACTION.EMAIL_VERIFY);
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'useGetPendingUserActions', functionName: 'handleVerifyEmail' },
      });
    }
  }

  const steps = verificationSteps(known ?? [], bankCards, {
    verifyEmail: () => {
      if (!isSendingCode) void run(handleVerifyEmail);
    },
    // The waiting screen begins the check itself.
    verifyDocument: () => navigation.navigate('VerificationLoadingScreen'),
    verifyCard: (bankCard) => navigation.navigate('VerifyCard', { bankCard }),
    askSupport: () => navigation.navigate('Support'),
  });
  // The card of a step may still be loading.
  const areAllKnown = walletLoaded || !known?.some(({ itemType }) => itemType === 'BANK_CARD');

  return {
    isLoading: loading && !known,
    hasFailed: !loading && !known,
    pendingVerificationActions: steps,
    /** Nothing is left that the member could do. */
    hasNoStep: !!known && areAllKnown && steps.length === 0,
    refetchPendingUserActions,
  };
}
