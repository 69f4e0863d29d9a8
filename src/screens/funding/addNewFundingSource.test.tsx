import { screen, userEvent } from '@testing-library/react-native';
import { loadWallet } from '@/hooks/funding/loadWallet';
import { standIns } from '@/platform/standIns';
import { Blank, container, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { AddNewFundingSource } from './AddNewFundingSource';

const sandbox = sandboxForApp();

test('the offers follow what the member may add, and lead on with what they are wanted for', async () => {
  await signInOnPhone(sandbox, 'ada');
  await loadWallet();
  await renderRoutes({ Home: Blank, AddNewFundingSource, CardNumber: Blank });
  const kinds = ['Bank Account', 'Debit / Credit Card', 'PayPal', 'Venmo', 'Apple Pay', 'Google Pay'];
  const offered = () => kinds.filter((kind) => screen.queryByText(kind));

  standIns.set('os', 'ios');
  await open('AddNewFundingSource', { transactionType: 'WITHDRAW', isNativeVisible: false });
  expect(offered()).toEqual(['Bank Account', 'Debit / Credit Card', 'PayPal', 'Venmo']);
  await open('AddNewFundingSource', { transactionType: 'DEPOSIT' });
  expect(offered()).toEqual(['Bank Account', 'Debit / Credit Card', 'PayPal', 'Apple Pay']);
  await open('AddNewFundingSource', { transactionType: 'DEPOSIT', isBackupPayment: true });
  expect(offered()).toEqual(['Debit / Credit Card']);
  await userEvent.press(screen.getByText('Debit / Credit Card'));
  expect(container.getCurrentRoute()?.params).toMatchObject({
    transactionType: 'DEPOSIT',
    isBackupPayment: true,
  });
  // Wanted for nothing in particular, a card pays the next purchase.
  await open('AddNewFundingSource');
  await userEvent.press(screen.getByText('Debit / Credit Card'));
  expect(container.getCurrentRoute()?.params).toMatchObject({ transactionType: 'UNKNOWN' });
});
