import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Blank, container, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import type { BankCard } from '../../../sandbox/world/funding';
import { PaymentMethodsLimitedList } from './PaymentMethodsLimitedList';
import { PaymentMethodsUnverifiedList } from './PaymentMethodsUnverifiedList';
import { PaymentMethodsVerifiedList } from './PaymentMethodsVerifiedList';

const sandbox = sandboxForApp();
const user = userEvent.setup();

afterEach(leaveApp);

async function openList(
  name: 'PaymentMethodsLimitedList' | 'PaymentMethodsUnverifiedList',
  cards: Partial<BankCard>[],
) {
  await sandbox.give('ada@zelto.test', { bankCards: cards, bankAccounts: [], paypalAccounts: [] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({
    Home: Blank,
    PaymentMethodsLimitedList,
    PaymentMethodsUnverifiedList,
    VerifyCard: Blank,
    Support: Blank,
  });
  await open(name);
}

test('the tiers share or split their budgets, and an empty one says so', async () => {
  await openList('PaymentMethodsLimitedList', [
    { lastFourDigits: '1001', limitedTierLevel: 1, limitedTierSpentCents: 4500 },
    { lastFourDigits: '2002', limitedTierLevel: 2, limitedTierSpentCents: 1999 },
  ]);
  expect(await screen.findByText('$135.00 Remaining')).toBeOnTheScreen();
  expect(screen.getByRole('progressbar', { name: '25% done' })).toBeOnTheScreen();
  expect(screen.getByText('You have 0 payment methods in Tier 0 limited status.')).toBeOnTheScreen();
  expect(screen.getByText('$500.00 Per Payment Method')).toBeOnTheScreen();
  expect(screen.getByText('$19.99 Spent')).toBeOnTheScreen();
});

test('whoever was proven by digits alone goes on to the ID that lifts their limits', async () => {
  await signInOnPhone(sandbox, 'sami');
  await renderRoutes({ Home: Blank, PaymentMethodsVerifiedList, VerificationLoadingScreen: Blank });
  await open('PaymentMethodsVerifiedList');
  await user.press(await screen.findByText(/you're required to verify your identity/));
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('VerificationLoadingScreen'));
});

test('payment methods that could not be loaded are not counted as none', async () => {
  await sandbox.fault({ on: 'getWallet', status: 400, times: 2 });
  await openList('PaymentMethodsLimitedList', [{ lastFourDigits: '1001', limitedTierLevel: 1 }]);
  await user.press(await screen.findByText('Try again'));
  await screen.findByText('You have 0 payment methods in Tier 0 limited status.');
  expect(screen.getByText(/\*{4}1001/)).toBeOnTheScreen();
});

test('three cards a page wait for their proof, and each leads to it', async () => {
  const digits = ['1001', '1002', '1003', '1004', '1005', '1006', '1007'];
  await openList(
    'PaymentMethodsUnverifiedList',
    digits.map((lastFourDigits) => ({ lastFourDigits, authChargeVerified: false })),
  );
  const count = () => screen.queryAllByText(/Verify Visa/).length;
  await waitFor(() => expect(count()).toBe(3));
  await user.press(screen.getByText('See more'));
  await user.press(screen.getByText('See more'));
  expect(count()).toBe(7);
  await user.press(screen.getByText('See less'));
  expect(count()).toBe(3);
  await user.press(screen.getByText(/\*{4}1002/));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'VerifyCard',
    params: { bankCard: { lastFourDigits: '1002' } },
  });
});

test('a card with too many wrong amounts leads to support, which alone can help', async () => {
  await openList('PaymentMethodsUnverifiedList', [
    { lastFourDigits: '1001', authChargeVerified: false, verifications: [{ status: 'FAILED' }] },
  ]);
  await user.press(await screen.findByText(/Contact support/));
  expect(container.getCurrentRoute()?.name).toBe('Support');
  expect(screen.queryByText('Required')).toBeNull();
});
