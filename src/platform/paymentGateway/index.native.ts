import { applicationId } from 'expo-application';
import { NativeModules, Platform } from 'react-native';
import { sayOff } from '../services/off';
import type { PaymentGateway } from './types';

interface Gateway {
  /** iOS. */
  setupWithURLScheme(clientToken: string, scheme: string, onDone: (success: unknown) => void): void;
  /** Android. */
  setup(clientToken: string): Promise<unknown>;
}

/** The gateway's makers offer SDKs for both phones and none for React Native: a build brings its own module. */
const gateway = NativeModules.Braintree as Gateway | undefined;

/** Where other apps return to after a payment. */
const returnScheme = () => `${applicationId}.btpayments`;

export const paymentGateway: PaymentGateway = {
  async setup(clientToken) {
    if (!gateway) {
      sayOff('The payment gateway', 'its native module');
      return;
    }
    if (Platform.OS !== 'ios') {
      await gateway.setup(clientToken);
      return;
    }
    await new Promise<void>((resolve, reject) => {
      gateway.setupWithURLScheme(clientToken, returnScheme(), (success) =>
        success === true ? resolve() : reject(new Error('Invalid Token')),
      );
    });
  },
};
