import { useSelector } from 'react-redux';
import { AlertModalErrorActionsEnum } from '@/api/declineAlerts';
import type { RootState } from '@/store/store';

interface Remedies {
  switchFundingSource: () => void;
  tryAgain: () => void;
}

const { FUNDING_SOURCE_CHANGE, RETRY } = AlertModalErrorActionsEnum;

/** The decline that waits to be read, and what can be done about it. */
export function useDecline({ switchFundingSource, tryAgain }: Remedies) {
  const alert = useSelector(({ declineAlert }: RootState) => declineAlert.alert);
  switch (alert?.action) {
    case FUNDING_SOURCE_CHANGE: {
      const actionButtonText = 'Switch funding source';
      return {
        alert,
        actions: { action: switchFundingSource, actionButtonText, dismissButtonText: 'Got it' },
      };
    }
    case RETRY:
      return {
        alert,
        actions: { action: tryAgain, actionButtonText: 'Try again', dismissButtonText: 'Dismiss' },
      };
    default:
      return { alert, actions: { dismissButtonText: 'Dismiss' } };
  }
}
