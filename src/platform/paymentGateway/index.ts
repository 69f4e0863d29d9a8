/*
 * Plays the payment gateway with a dialog in which somebody picks the outcome. Apple Pay and
 * Google Pay answer a nonce that carries the amount, with or without a billing contact; PayPal and
 * Venmo answer only a nonce, for amount 0. All four ask through approve, so cancelling gives null
 * and a failure rejects.
 */
import { randomId } from '../randomId';
import { ask } from '../standIns/ask';
import { record } from '../standIns/script';
import type { PaymentGateway, PayResult } from './types';

type Approval = 'approve' | 'cancel' | 'withoutContact' | 'fail';

const billingContact = {
  givenName: 'Robin',
  familyName: 'Example',
  streetAddress: '1 Market Street',
  locality: 'San Francisco',
  region: 'CA',
  postalCode: '94103',
  countryCode: 'US',
};

/**
 * The sandbox reads from the nonce what was approved, refuses to take more or less for it, and takes it once.
 * `sandbox/world/payNonces.ts` knows its form.
 */
const nonceFor = (instrument: string, dollars = 0) =>
  [instrument, Math.round(dollars * 100), randomId()].join(':');

/** One sheet for all that the member approves outside the app. */
async function approve(title: string, text: string, canLackContact = false): Promise<Approval> {
  // Closing by the backdrop or having nobody to ask counts as cancelling, so no payment is
  // approved without a choice.
  const answer = await ask<Approval>({
    facility: 'paymentGateway',
    title,
    text,
    choices: [
      { answer: 'approve', label: 'Approve' },
      ...(canLackContact
        ? [{ answer: 'withoutContact' as const, label: 'Approve without billing contact' }]
        : []),
      { answer: 'cancel', label: 'Cancel' },
      { answer: 'fail', label: 'Let it fail', destructive: true },
    ],
    backdrop: 'cancel',
    unattended: 'cancel',
  });
  // Thrown here, so that pay and link have only approval and cancelling to tell apart.
  if (answer === 'fail') throw new Error('The payment sheet failed.');
  return answer;
}

async function pay(instrument: string, title: string, lines: string[], dollars: number) {
  const answer = await approve(title, lines.join('\n'), true);
  if (answer === 'cancel') return null;
  // 19.99 dollars for APPLE_PAY give 'APPLE_PAY:1999:' and a random id. The product is
  // 1998.9999999999998 in floating point, hence the rounding to whole cents.
  const result: PayResult = { nonce: nonceFor(instrument, dollars) };
  // 'withoutContact' also pays, but leaves the field out altogether.
  return answer === 'approve' ? { ...result, billingContact } : result;
}

async function link(instrument: string, title: string) {
  // canLackContact stays false, so 'withoutContact' is not offered and every answer but 'approve'
  // means null.
  const answer = await approve(title, 'The member signs in here and agrees.');
  return answer === 'approve' ? nonceFor(instrument) : null;
}

export const paymentGateway: PaymentGateway = {
  isAvailable: () => true,
  setup: async () => record('paymentGateway', 'setup'),
  payPal: () => link('PAYPAL', 'PayPal'),
  venmo: () => link('VENMO', 'Venmo'),
  deviceData: async () => 'browser-device-data',
  async applePay(request) {
    record('paymentGateway', 'applePay', request);
    const { paymentSummaryItems } = request;
    const lines = paymentSummaryItems.map(({ label, amount }) => `${label}: $${amount.toFixed(2)}`);
    // Items of 20, -5 and a last one of 15 give a nonce for 1500 cents: the items are not added
    // up. An empty list gives 0.
    return pay('APPLE_PAY', 'Apple Pay', lines, paymentSummaryItems.at(-1)?.amount ?? 0);
  },
  async googlePay(request) {
    record('paymentGateway', 'googlePay', request);
    // The price comes as text: '12.50' becomes 12.5 and then 1250 cents.
    return pay('GOOGLE_PAY', 'Google Pay', [`Total: $${request.totalPrice}`], Number(request.totalPrice));
  },
};
