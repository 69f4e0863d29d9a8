import { showAlert } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { logError } from '@/api/logger';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { store } from '@/store/store';
import { thumbnails } from '../funding/paymentPictures';
import { useRunning } from '../generic/useRunning';

export const DELETE_BT_PAYMENT = graphql(`
  mutation deleteBTPayMethod($input: DeleteBTPayMethodInput!) {
    deleteBTPayMethod(input: $input) {
      paypal {
        status
        email
        paypalVaultId
      }
    }
  }
`);

interface PaypalAccount {
  status: string | null;
  email: string | null;
  paypalVaultId: string;
}

/** What the next load of the wallet says more of them is missing until then. */
function hold(accounts: readonly PaypalAccount[]): void {
  const paypalAccounts = accounts.map((account) => ({
    ...account,
    id: account.paypalVaultId,
    type: 'paypalAccounts' as const,
    title: 'PayPal',
    lastFourDigits: account.email,
    text: account.email,
    image: thumbnails.paypal,
    paymentIcon: thumbnails.paypal,
    payment_method_type: 'PAYPAL' as const,
  }));
  store.dispatch({ type: 'SYNC_PAYPAL', paypalAccounts });
}

async function removeAccount(vaultId: string): Promise<void> {
  try {
    const input = { userId: store.getState().user.user.userId ?? '', methodType: 'PAYPAL', vaultId };
    const { data } = await graphqlClient.mutate({ mutation: DELETE_BT_PAYMENT, variables: { input } });
    riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_REMOVED);
    riskifiedLogRequest(RISKIFIED_ACTION.WITHDRAW_METHOD_REMOVED);
    hold(data?.deleteBTPayMethod?.paypal ?? []);
    showAlert({
      level: ZeltoNotificationLevel.SUCCESS,
      title: 'Removed',
      message: 'Your Paypal account has been removed.',
      duration: 3500,
    });
  } catch (error) {
    logError(error, {
      fileName: 'useBTQueries',
      functionName: 'deleteBTPayment',
      loggerMsg: 'BT-query::Error deleting account.',
    });
  }
}

/** The member's PayPal accounts at the payment gateway. */
export function useBTPaypal() {
  const [loading, run] = useRunning();
  return { loading, deletePaypalAccount: (vaultId: string) => run(() => removeAccount(vaultId)) };
}
