/*
 * Runs the PayPal hook against the sandbox backend, with a signed-in member who starts with one
 * restricted account. The tests link through `link`, then read the store for the accounts and the
 * alert, since the hook itself answers little more than a boolean. Faults set on the sandbox
 * before a call make the backend refuse, hold its answer or lose it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { fraudBeacon } from '@/platform/fraudBeacon';
import { paymentGateway } from '@/platform/paymentGateway';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { loadFundingSources } from '../funding/loadFundingSources';
import { logoutUserData } from '../session/logout';
import { useBTPaypal } from './useBTPaypal';

const sandbox = sandboxForApp();
const login = 'ada@zelto.test';

const accounts = () => store.getState().payment.paypalAccounts;
const alert = () => store.getState().alerts.alert;

async function link() {
  const { result } = await renderHook(useBTPaypal);
  standIns.next('paymentGateway', 'approve');
  const nonce = await paymentGateway.payPal();
  return act(() => result.current.addPaypalAccount(String(nonce)));
}

beforeEach(async () => {
  await sandbox.give(login, {
    paypalAccounts: [{ email: 'first@pay.test', restrictionStatus: 'RESTRICTED' }],
  });
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
});

test('a second account joins the first, which stays blocked', async () => {
  const beacon = jest.spyOn(fraudBeacon, 'logRequest');
  expect(await link()).toBe(true);
  expect(accounts()).toMatchObject([{ email: 'first@pay.test', isBlocked: true }, { title: 'PayPal' }]);
  // One linking is reported twice, since a PayPal account both pays and receives withdrawals.
  expect(beacon.mock.calls).toEqual([
    ['/account/payment-method/create'],
    ['/account/withdraw-method/create'],
  ]);
  // The alert comes on a delay after `link()` has answered, so it has to be waited for.
  await waitFor(() => expect(alert()?.message).toBe('Your Paypal account has been linked.'));

  // The wallet may not know it for some seconds.
  const [first] = accounts();
  // The wallet now lists the first account alone, under its known vault id. The reload must still
  // keep the second one, which came from the gateway's answer.
  await sandbox.give(login, {
    paypalAccounts: [
      { email: 'first@pay.test', paypalVaultId: first?.paypalVaultId, restrictionStatus: 'RESTRICTED' },
    ],
  });
  await act(() => loadFundingSources());
  expect(accounts()).toMatchObject([{ isBlocked: true }, { title: 'PayPal', isBlocked: false }]);
});

test('a refused account is not linked, and the caller learns it', async () => {
  await sandbox.fault({ on: 'addBTPayMethod', code: 'PG-0002' });
  expect(await link()).toBe(false);
  expect(accounts()).toHaveLength(1);
});

test('an answer for a member who has left does not reach the next one', async () => {
  // The request stays open while ada logs out and gia signs in, so its answer arrives in another
  // member's session.
  await sandbox.fault({ on: 'addBTPayMethod', held: true });
  const linking = link();
  await sandbox.heldRequest();
  await logoutUserData();
  await signInOnPhone(sandbox, 'gia');
  await sandbox.release();
  expect(await linking).toBe(false);
  expect(accounts()).toEqual([]);
});

test.each([false, true])(
  'the last account can be removed, right after it was linked and with its answer lost: %p',
  async (isLost) => {
    await sandbox.give(login, { paypalAccounts: [] });
    await loadFundingSources();
    expect(await link()).toBe(true);
    const { result } = await renderHook(useBTPaypal);
    // Here the backend does remove the account, but its answer does not arrive. The member must
    // still read that it is removed.
    if (isLost) await sandbox.fault({ on: 'deleteBTPayMethod', happened: true });
    await act(() => result.current.deletePaypalAccount(String(accounts()[0]?.paypalVaultId)));
    expect(accounts()).toEqual([]);
    expect(alert()?.title).toBe('Removed');
    // One request in both cases: a lost answer must not lead to a second removal.
    expect(await sandbox.requests('deleteBTPayMethod')).toHaveLength(1);
  },
);
