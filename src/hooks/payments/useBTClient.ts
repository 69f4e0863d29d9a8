import { logError, logInfo } from '@/api/logger';
import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { forceLogout } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { ClientError, FetchError } from '@/errors';
import { deviceInfo } from '@/platform/deviceInfo';
import { paymentGateway } from '@/platform/paymentGateway';
import type { PaymentMethod } from '@/store/records/funding';
import { promptPinOnTransition } from '@/store/slices/auth';
import { store } from '@/store/store';
import { useOneAtATime } from '../generic/useOneAtATime';
import { useBTPaypal } from '../transfers/useBTPaypal';
import { loadBalance } from '../wallet/useBalance';
import { type NativePayment, type NativePayResult, payOnDevice } from './devicePay';

/** Prepares the payment gateway for the member. Never rejects. */
async function setupBTClientToken(): Promise<void> {
  const token = await getToken();
  try {
    const answer = await memberRequest<{ clientToken?: string }>('/gateway/braintree/getBTClientToken');
    if (!answer?.clientToken) throw new ClientError('Cannot get BT-client token');
    await paymentGateway.setup(answer.clientToken);
  } catch (error) {
    if (error instanceof FetchError && error.status_code === 401) {
      // A visitor has no session to lose: a logout would throw them off the page that their invitation opened.
      if (token) forceLogout();
      return;
    }
    parseError(error, { loggerDetails: { fileName: 'useBTClient', functionName: 'useBTClient' } });
  }
}

const loggerDetails = (functionName: string, loggerMsg?: string) => ({
  fileName: 'useBTClient',
  functionName,
  loggerMsg,
});

/** A new way to pay is of no use to a member without a PIN: the next page with funding sources asks for one. */
function promptForPin(): void {
  if (!store.getState().user.user.hasPinCode) store.dispatch(promptPinOnTransition(true));
}

async function linkBTVenmo(): Promise<void> {
  try {
    if (await paymentGateway.venmo()) promptForPin();
  } catch (error) {
    logError(error, loggerDetails('linkBTVenmo'));
  }
}

/** What the gateway's fraud checks go by, sent along with each payment. Only iOS has it. */
export async function getDeviceCollector(dataCollector = 'both'): Promise<string | null> {
  if (deviceInfo.os !== 'ios' || !paymentGateway.isAvailable()) return null;
  try {
    return await paymentGateway.deviceData({ dataCollector, environment: 'production' });
  } catch (error) {
    logError(error, loggerDetails('getDeviceCollector', 'BT::Error collecting device data.'));
    return null;
  }
}

/**
 * Has the member approve a payment on the phone's own sheet, Apple Pay or Google Pay. Never rejects: nothing comes back
 * when the member closed the sheet, or when it failed. With the balance, the sheet asks only for what that leaves.
 */
async function purchaseWithNativePay({
  useZeltoBalance = false,
  ...payment
}: NativePayment & { useZeltoBalance?: boolean }): Promise<NativePayResult | undefined> {
  if (!useZeltoBalance) return payOnDevice(payment, undefined);
  const held = Number(store.getState().wallet.totalAvailableBalance);
  void loadBalance();
  return payOnDevice(payment, held);
}

const operations = { setupBTClientToken, linkBTVenmo, getDeviceCollector, purchaseWithNativePay };

type OnLinked = (account?: PaymentMethod) => void;

/** The payment gateway: it pays from accounts and device wallets that the backend never sees. */
export function useBTClient() {
  const { addPaypalAccount } = useBTPaypal();
  const [BTLoading, run] = useOneAtATime();

  /** `onLinked` is called once the account is linked, and gets it if it is a new one. Never rejects. */
  async function link(onLinked?: OnLinked): Promise<void> {
    let nonce: string | null;
    try {
      nonce = await paymentGateway.payPal();
    } catch (error) {
      logError(error, loggerDetails('linkBTPaypal', 'BT::Error adding Paypal account.'));
      return;
    }
    if (!nonce) {
      logInfo('BT::User cancelled paypal linking');
      return;
    }
    const held = store.getState().payment.paypalAccounts;
    if (!(await addPaypalAccount(nonce))) return;
    promptForPin();
    const { paypalAccounts } = store.getState().payment;
    const isNew = ({ id }: PaymentMethod) => held.every((each) => each.id !== id);
    const added = paypalAccounts.filter(isNew);
    onLinked?.(added.length === 1 ? added[0] : undefined);
  }

  return { ...operations, BTLoading, linkBTPaypal: (onLinked?: OnLinked) => run(() => link(onLinked)) };
}
