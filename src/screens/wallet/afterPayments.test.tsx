/*
 * Checks that reloads which fail in the background after a payment raise no alert. It signs in
 * against the sandbox, opens the wallet and lets `renewAfterPayment` make its first requests, then
 * turns the same requests into failures before they are repeated.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { renewAfterPayment } from '@/hooks/payments/renewAfterPayment';
import { Blank, open, renderRoutes, shownAlert } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { Wallet } from './Wallet';

// The second look comes in a moment.
jest.mock('@/hooks/generic/savedLately', () => ({
  ...jest.requireActual('@/hooks/generic/savedLately'),
  ANSWERS_BEHIND_MS: 1000,
}));

const sandbox = sandboxForApp();

test('nobody hears that the second look after a payment has failed', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, Wallet });
  await open('Wallet');
  await screen.findByText(/lifetime earnings/);
  const looks = ['getWalletScreenData', 'getTotalSpentByUser', 'tier1Spent', 'getWallet'];
  const count = async () => Promise.all(looks.map(async (on) => (await sandbox.requests(on)).length));
  await act(async () => renewAfterPayment());
  // Waits until the last three requests have been made at least once; the first name in `looks` is
  // left out of this wait.
  await waitFor(async () => expect((await count()).slice(1)).not.toContain(0));
  // The baseline has to be taken before the faults are set: a count that rises from 2 to 3
  // afterwards proves a repeated request.
  const before = await count();
  for (const on of looks) await sandbox.fault({ on, status: 400 });
  await waitFor(
    async () => expect((await count()).every((times, index) => times > (before[index] ?? 0))).toBe(true),
    { timeout: 4000 },
  );
  // Lets pending promises and state updates settle, so that a late alert would be caught.
  await act(async () => {});
  expect(shownAlert()).toBeNull();
});
