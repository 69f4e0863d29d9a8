/*
 * Asks the phone's own pay sheet for a payment nonce and a billing contact: Apple Pay on iOS,
 * Google Pay elsewhere. The member's balance is taken off first, so the sheet charges the rest.
 * What the gateway throws is logged and not passed on, which is why callers have to handle
 * undefined as the sign that there is nothing to pay with.
 */
import { logError } from '@/api/logger';
import { settings } from '@/constants/settings';
import { ClientError } from '@/errors';
import { deviceInfo } from '@/platform/deviceInfo';
import { paymentGateway } from '@/platform/paymentGateway';
import type { PayResult } from '@/platform/paymentGateway/types';
import { addAmounts, roundToCents } from '@/utils/money';

/** What a device-pay sheet gives for a payment. */
export interface NativePayResult extends PayResult {
  nonce: string;
  billingContact: object;
}

export interface NativePayment {
  merchant: { name: string };
  /** In dollars. */
  value: number | string;
  /** What is bought, for the caller's own use. */
  offer?: unknown;
}

const loggerDetails = (loggerMsg: string) => ({
  fileName: 'useBTClient',
  functionName: 'purchaseWithNativePay',
  loggerMsg,
});

const closed = () => new ClientError('The member closed the payment sheet.');

/** `balance` is what the member's balance can pay of it. */
async function purchaseWithApplePay({ merchant, value }: NativePayment, balance: number | undefined) {
  // Never more than the price: 50 with a balance of 20 lists 50, -20 and a total of 30, and a
  // balance of 80 lists 50, -50 and 0. An undefined balance leaves its line out, while 0 keeps it.
  const paid = Math.min(Number(value), balance ?? 0);
  const paymentSummaryItems = [
    { label: merchant.name, amount: Number(value) },
    ...(balance === undefined ? [] : [{ label: 'Balance', amount: -paid }]),
    { label: `${merchant.name} via Zelto App Inc.`, amount: Math.max(0, addAmounts(value, -paid)) },
  ];
  const { applePayMerchantId: merchantIdentifier } = settings;
  return paymentGateway.applePay({ merchantIdentifier, paymentSummaryItems });
}

async function purchaseWithGooglePay({ value }: NativePayment, balance = 0) {
  // This sheet gets the total alone, as text with two decimals: 50 less 20 is "30.00".
  const total = Math.max(0, addAmounts(value, -balance));
  return paymentGateway.googlePay({
    googleMerchantId: settings.googlePayMerchantId,
    currencyCode: 'USD',
    requireAddress: true,
    totalPrice: roundToCents(total).toFixed(2),
  });
}

/** Opens the phone's pay sheet. Undefined when the member closed it, or when its answer is not enough to pay with. */
export async function payOnDevice(
  payment: NativePayment,
  balance: number | undefined,
): Promise<NativePayResult | undefined> {
  const isApple = deviceInfo.os === 'ios';
  let result: PayResult | null = null;
  try {
    result = await (isApple ? purchaseWithApplePay : purchaseWithGooglePay)(payment, balance);
    // Thrown inside the try so that a closed sheet is logged like a failed one. Result stays null,
    // and the check below then ends in undefined.
    if (!result) throw closed();
  } catch (error) {
    logError(error, loggerDetails(isApple ? 'applePayNonce - Error.' : 'googlePayNonce - Error/'));
  }
  const { nonce, billingContact } = result ?? {};
  if (nonce && billingContact) return { ...result, nonce, billingContact };
  const missing = new ClientError('Braintree native payment nonce or billing address is missing.');
  logError(missing, loggerDetails('nativePayNonce - Error.'));
  return undefined;
}
