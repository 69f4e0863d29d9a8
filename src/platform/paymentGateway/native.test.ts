/*
 * Runs the phones' payment gateway against a fake native module with iOS callbacks. The fake
 * sheets answer with whatever the shared answers object holds when they are called, so a test sets
 * it before each call, and values stay until they are replaced.
 */
import { NativeModules } from 'react-native';
import type { PaymentGateway } from './types';

/** iOS answers through callbacks; a sheet that is closed gives neither a result nor an error. */
const answers = { error: undefined as unknown, result: undefined as unknown };
/**
 * The callback comes last, whether options precede it or not.
 */
const sheet = (...args: unknown[]) =>
  (args.at(-1) as (error: unknown, result: unknown) => void)(answers.error, answers.result);

let paymentGateway: PaymentGateway;
beforeAll(() => {
  NativeModules.Braintree = {
    setupWithURLScheme: (token: string, _scheme: string, onDone: (success: unknown) => void) =>
      onDone(token === 'good' ? true : 'refused'),
    showPayPalViewController: sheet,
    showApplePayViewController: sheet,
    getDeviceData: sheet,
  };
  // Loaded only after the fake is in place, because BraintreeBridge looks the module up once,
  // while loading.
  paymentGateway = jest.requireActual('./index.native').paymentGateway;
});

test('a refused client token is an error', async () => {
  await paymentGateway.setup('good');
  await expect(paymentGateway.setup('bad')).rejects.toThrow('Invalid Token');
});

test('a sheet answers, is closed, or breaks', async () => {
  const request = { merchantIdentifier: 'shop', paymentSummaryItems: [] };
  const result = { nonce: 'n', billingContact: {} };
  Object.assign(answers, { result });
  expect(await paymentGateway.applePay(request)).toBe(result);
  // With neither result nor error the bridge rejects with undefined, and the sheet makes that
  // null.
  Object.assign(answers, { result: undefined });
  expect(await paymentGateway.applePay(request)).toBeNull();
  expect(await paymentGateway.payPal()).toBeNull();
  // The result is still undefined here, so the error decides.
  Object.assign(answers, { error: new Error('No network') });
  await expect(paymentGateway.payPal()).rejects.toThrow('No network');
});
