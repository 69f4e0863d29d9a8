import { act, waitFor } from '@testing-library/react-native';
import { setFundingSource } from '@/store/actions';
import { store } from '@/store/store';
import { sandboxForApp, skipWaits } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { loadFundingSources } from './loadFundingSources';
import { useDeletePaymentMethod } from './useDeletePaymentMethod';
import { useIsFirstAchPayment } from './useIsFirstAchPayment';

const sandbox = sandboxForApp();

const CARD = '0d9a7c55-2c1b-4c1e-8a57-5f0f0c9e8d22';
const payment = () => store.getState().payment;

test('a deleted card is no backup and pays for nothing; one that could not be deleted stays', async () => {
  await sandbox.give('ada@zelto.test', {
    bankAccounts: [100],
    bankCards: [{ bankCardId: CARD }],
    preferredPaymentMethods: { backup_payment_method: CARD },
  });
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
  const [card = null] = payment().bankCards;
  store.dispatch(setFundingSource(card, 'VIRTUAL_CARD'));
  const { result } = await renderAppHook(useDeletePaymentMethod);

  await sandbox.fault({ on: 'deleteBankCard', status: 400 });
  await act(() => result.current.removeMethod(CARD));
  expect(payment().bankCards).toEqual([card]);

  // Even when the wallet does not come after it.
  await sandbox.fault({ on: 'getWallet', held: true, status: 400 });
  const waits = skipWaits();
  await act(() => result.current.removeMethod(CARD));
  expect(waits).toContain(3000);
  jest.restoreAllMocks();
  expect(result.current.isLoading).toBe(false);
  expect(payment()).toMatchObject({ bankCards: [], hasAchBackup: false });
  expect(payment().preferredPaymentMethods.backupPaymentMethod).toEqual({});
  expect(payment().fundingSources.VIRTUAL_CARD.selectedFundingSource).toBeNull();
  await sandbox.release();
});

test.each([
  [0, true],
  [3, false],
])('after %d payments from a bank, the next one is the first: %s', async (bankPayments, firstTimeAch) => {
  await sandbox.give('ada@zelto.test', { bankPayments });
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(useIsFirstAchPayment);
  expect(result.current).toEqual({ firstTimeAch: true, loading: true });
  await waitFor(() => expect(result.current).toEqual({ firstTimeAch, loading: false }));
});
