import type { PaymentMethod } from '@/store/records/funding';
import { updateBackupPaymentMethod } from '@/store/slices/payment';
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

test('a one-time card names the chosen backup also where its bank needs none', async () => {
  const backup = { id: 'c', bankCardId: 'c', payment_method_type: 'BANK_CARD' } as const;
  store.dispatch(updateBackupPaymentMethod(backup));
  const bank = { payment_method_type: 'BANK_ACCOUNT', bankAccountId: 'b' } as const;
  expect(await paymentCredential(bank, 'VIRTUAL_CARD', noSheet)).toEqual({
    bankAccountId: 'b',
    bankCardId: 'c',
  });
  expect(await paymentCredential(bank, 'GIFT_CARD', noSheet)).toEqual({ bankAccountId: 'b' });
  // The backend's own pick, of which the member does not know, stays behind.
  store.dispatch(updateBackupPaymentMethod({ ...backup, system_created: true }));
  expect(await paymentCredential(bank, 'VIRTUAL_CARD', noSheet)).toEqual({ bankAccountId: 'b' });
});
