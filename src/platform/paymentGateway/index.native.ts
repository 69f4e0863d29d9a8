/*
 * Offers the payment sheets of phones on top of BraintreeBridge. Each sheet runs inside
 * keepRunningDuring and answers null when the member closes it. Without the native module setup
 * only says so, while sheets and device data reject.
 */
import { applicationId } from 'expo-application';
import { Platform } from 'react-native';
import { sayOff } from '../services/off';
import { keepRunningDuring } from '../updates/holds';
import { BraintreeBridge, hasGateway } from './BraintreeBridge';
import type { PaymentGateway } from './types';

/** Where other apps return to after a payment. */
const returnScheme = () => `${applicationId}.btpayments`;

/** A sheet fails without an error when the member closes it. */
async function sheet<Answer>(open: () => Promise<Answer>): Promise<Answer | null> {
  if (!hasGateway) throw new Error('This build has no payment gateway.');
  try {
    // The await matters: with a plain return the rejection would pass by the catch below.
    return await keepRunningDuring(open);
  } catch (error) {
    // A closed sheet rejects with undefined and ends as null; new Error('No network') is truthy
    // and goes on to the caller.
    if (error) throw error;
    return null;
  }
}

export const paymentGateway: PaymentGateway = {
  isAvailable: () => hasGateway,
  async setup(clientToken) {
    if (!hasGateway) sayOff('The payment gateway', 'its native module');
    else if (Platform.OS === 'ios') await BraintreeBridge.setupWithURLScheme(clientToken, returnScheme());
    else await BraintreeBridge.setup(clientToken);
  },
  // Can be passed without a wrapper, since the method uses no this and its options default to {}.
  payPal: () => sheet(BraintreeBridge.showPayPalViewController),
  venmo: () => sheet(BraintreeBridge.showVenmoViewController),
  async deviceData(options) {
    if (!hasGateway) throw new Error('This build has no payment gateway.');
    return BraintreeBridge.getDeviceData(options);
  },
  applePay: (request) => sheet(() => BraintreeBridge.showApplePayViewController(request)),
  googlePay: (request) => sheet(() => BraintreeBridge.showGooglePayViewController(request)),
};
