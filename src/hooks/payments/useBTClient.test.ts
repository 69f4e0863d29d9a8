import { act, renderHook } from '@testing-library/react-native';
import { graphqlClient } from '@/api/graphql/client';
import { removeAccessToken, resetToken, saveToken } from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { useBTClient } from './useBTClient';

const sandbox = sandboxForApp();
const resets = jest.spyOn(NavigationService, 'throttledReset').mockResolvedValue();

test('the gateway is set up for a member; a refusal ends a session but never a visit', async () => {
  const { setupBTClientToken } = (await renderHook(useBTClient)).result.current;
  await resetToken();
  removeAccessToken();
  await setupBTClientToken();
  expect(await sandbox.requests('/api/v2/gateway/braintree/getBTClientToken')).toMatchObject([
    { status: 401 },
  ]);
  expect(resets).not.toHaveBeenCalled();

  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  await setupBTClientToken();
  expect(standIns.calls('paymentGateway')).toHaveLength(1);
  expect(resets).not.toHaveBeenCalled();

  await sandbox.fault({ on: '/api/v2/gateway/braintree/getBTClientToken', status: 401 });
  await setupBTClientToken();
  expect(resets).toHaveBeenCalledWith('AuthCheck', { logout: true });
});

describe('device pay', () => {
  const pay = async (payment: object, answer = 'approve') => {
    standIns.next('paymentGateway', answer);
    const { purchaseWithNativePay } = (await renderHook(useBTClient)).result.current;
    return purchaseWithNativePay({ merchant: { name: 'Harbor Coffee' }, value: 25, ...payment });
  };
  const asked = () => standIns.calls('paymentGateway').at(-1)?.args[0];
  const total = (amount: number) => ({ label: 'Harbor Coffee via Zelto App Inc.', amount });
  afterEach(() => standIns.reset());

  test.each([
    { balance: 10, value: 25, rest: 15, totalPrice: '15.00' },
    { balance: 40, value: 25, rest: 0, totalPrice: '0.00' },
    { balance: 3.89, value: 5, rest: 1.11, totalPrice: '1.11' },
  ])('asks for what a balance of $balance leaves of $value', async ({ balance, value, rest, totalPrice }) => {
    await signInOnPhone(sandbox, 'ada');
    const hold = () =>
      store.dispatch({ type: 'SET_TOTAL_AVAILABLE_BALANCE', totalAvailableBalance: String(balance) });
    hold();
    expect(await pay({ value, useZeltoBalance: true })).toMatchObject({
      nonce: expect.any(String),
      billingContact: expect.any(Object),
    });
    const lines = [
      { label: 'Harbor Coffee', amount: value },
      { label: 'Balance', amount: -Math.min(balance, value) },
      total(rest),
    ];
    expect(asked()).toMatchObject({ paymentSummaryItems: lines });

    standIns.set('os', 'android');
    hold();
    await pay({ value, useZeltoBalance: true });
    expect(asked()).toMatchObject({ totalPrice, currencyCode: 'USD', requireAddress: true });
  });

  test('asks for all of it without the balance', async () => {
    await pay({ value: 101.5 });
    const lines = [{ label: 'Harbor Coffee', amount: 101.5 }, total(101.5)];
    expect(asked()).toMatchObject({ paymentSummaryItems: lines });
  });

  test.each(['cancel', 'fail', 'withoutContact'])('pays with nothing after "%s"', async (answer) => {
    expect(await pay({}, answer)).toBeUndefined();
  });
});

test('a PayPal account counts as linked only when the server has taken it', async () => {
  await signInOnPhone(sandbox, 'finn');
  const { result } = await renderHook(useBTClient);
  const onLinked = jest.fn();
  const link = (answer: string) => {
    standIns.next('paymentGateway', answer);
    return act(() => result.current.linkBTPaypal(onLinked));
  };
  await link('cancel');
  await sandbox.fault({ on: 'addBTPayMethod', code: 'PG-0002' });
  await link('approve');
  expect(onLinked).not.toHaveBeenCalled();
  expect(store.getState().auth.showPromptOnTransaction).toBe(false);

  await link('approve');
  expect(onLinked).toHaveBeenCalledTimes(1);
  const { paypalAccounts } = store.getState().payment;
  expect(onLinked).toHaveBeenLastCalledWith(paypalAccounts[0]);
  expect(paypalAccounts).toHaveLength(1);
  expect(store.getState().auth.showPromptOnTransaction).toBe(true);

  // One that the member has already is not the last of them.
  const answer = { addBTPayMethod: { paypal: paypalAccounts } };
  jest.spyOn(graphqlClient, 'mutate').mockResolvedValueOnce({ data: answer } as never);
  await link('approve');
  expect(onLinked).toHaveBeenLastCalledWith(undefined);
});
