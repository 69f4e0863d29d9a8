import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { paymentCredential } from './paymentCredential';

const noSheet = () => Promise.reject(new Error('No sheet is wanted.'));

test('only the balance pays without a credential', async () => {
  const credentialOf = (source: PaymentMethod) => paymentCredential(source, 'GIFT_CARD', noSheet);
  expect(await credentialOf({ payment_method_type: 'VIDAZAVU' })).toEqual({});
  expect(await credentialOf({ payment_method_type: 'PAYPAL', paypalVaultId: 'p' })).toEqual({
    paypalVaultId: 'p',
  });
  // What the request does not name, the backend would look for elsewhere.
  await expect(credentialOf({ payment_method_type: 'PAYPAL' })).rejects.toThrow('paypalVaultId');
  await expect(credentialOf({ payment_method_type: 'VENMO' })).rejects.toThrow('VENMO');
  expect(store.getState().alerts.alert?.title).toBe('Nothing was paid');
});
