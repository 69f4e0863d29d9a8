/*
 * Runs withdrawals and payments that need a proof of the PIN against a sandbox server, which
 * records requests and can be told to fail. `withdraw` gets its token from `withPinToken` and
 * sends the mutation through `sendMovement`. `whileAsked` takes such a request as far as the PIN
 * pad, answers there and hands back the outcome. The tests then compare the navigation history
 * with what the server received.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import graphqlClient from '@/api/graphql/client';
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { pay } from '@/hooks/payments/pay';
import { sendMovement } from '@/hooks/payments/sendMovement';
import { heldPinToken } from '@/hooks/security/heldToken';
import { usePinAuth } from '@/hooks/security/usePinAuth';
import { withPinToken } from '@/hooks/security/withPinToken';
import { setPIN } from '@/store/slices/auth';
import { store } from '@/store/store';
import { Blank, goBack, history, renderRoutes, typeFast } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { CheckPin } from './CheckPin';

const sandbox = sandboxForApp();
const WITHDRAW = graphql(`
  mutation withdrawMoney($input: WithdrawMutationInput!) {
    withdrawMoney(input: $input) { withdraw { withdrawId amount } }
  }
`);

const show = () => renderRoutes({ Home: Blank, CheckPin, CreatePin: Blank });

beforeEach(() => signInOnPhone(sandbox, 'ada'));
afterEach(() => jest.restoreAllMocks());

const withdraw = () =>
  withPinToken(async (token) => {
    const input = { method: 'VENMO', venmoAccountId: '+12135550101', amount: 20, token };
    const { data } = await sendMovement('withdrawMoney', input, (context) =>
      graphqlClient.mutate({ mutation: WITHDRAW, variables: { input }, context }),
    );
    return data?.withdrawMoney?.withdraw[0]?.amount;
  });

/**
 * The request cannot finish before the pad is answered, so the first `act` starts it and keeps the
 * promise; awaiting it there would hang. A rejection becomes its text, which lets a test look for
 * the message in the result. Call `show` first, so that the pad has somewhere to open.
 */
async function whileAsked(answer: () => Promise<unknown>, send: () => Promise<unknown> = withdraw) {
  let done: Promise<unknown> | undefined;
  await act(async () => {
    done = send().catch(String);
  });
  await waitFor(() => expect(history()).toEqual(['Home', 'CheckPin']));
  await answer();
  return act(async () => done);
}

/** The phone still counts on it, and the server does not. */
async function holdOldProof() {
  // A proof issued with zero seconds to live is too old at once. The lifetime goes back to 600
  // before the request, or the proof renewed on the pad would be refused as well.
  await sandbox.settings({ pinTokenSeconds: 0 });
  const { result } = await renderHook(usePinAuth);
  store.dispatch(setPIN(await result.current.pinAuth({ pin: '1234' })));
  await sandbox.settings({ pinTokenSeconds: 600 });
}

test('a proof that the server finds too old is renewed on the PIN pad, and the request goes on', async () => {
  await holdOldProof();
  await show();

  expect(await whileAsked(() => typeFast('1234'))).toBe(20);
  expect(history()).toEqual(['Home']);
  const keys = (await sandbox.requests('withdrawMoney')).map(({ headers }) => headers['idempotency-key']);
  // Exactly two requests, the refused one and its repeat, under one and the same key.
  expect(keys).toEqual([keys[0], keys[0]]);

  await withdraw();
  expect(history()).toEqual(['Home']);
});

test('a refusal that may be about the proof costs it, and one of the card does not', async () => {
  const { result } = await renderHook(usePinAuth);
  store.dispatch(setPIN(await result.current.pinAuth({ pin: '1234' })));
  // Each pass first checks that the fault before it left the proof in place, so the 422, which
  // costs the proof, has to come last.
  for (const fault of [{ status: 503 }, { code: 'BC-0004' }, { status: 422 }] as const) {
    expect(heldPinToken()).toBeTruthy();
    await sandbox.fault({ on: 'withdrawMoney', ...fault });
    await expect(withdraw()).rejects.toBeDefined();
  }
  expect(heldPinToken()).toBeNull();
});

test('what a payment takes the place of ends once, also when the server then wants a newer proof', async () => {
  await holdOldProof();
  await show();
  const end = jest.fn(async () => {});
  const replace = () =>
    pay('withdrawMoney', {
      input: { method: 'VENMO', venmoAccountId: '+12135550101', amount: 20 },
      replaces: { id: 'old', end },
      send: (input: VariablesOf<typeof WITHDRAW>['input'], context) =>
        graphqlClient.mutate({ mutation: WITHDRAW, variables: { input }, context }),
    });
  expect(await whileAsked(() => typeFast('1234'), replace)).toMatchObject({ data: expect.anything() });
  expect(await sandbox.requests('withdrawMoney')).toHaveLength(2);
  expect(end).toHaveBeenCalledTimes(1);
});

test('whoever leaves the pad, or has no PIN yet, sends nothing', async () => {
  await show();
  expect(await whileAsked(goBack)).toContain('No PIN was entered.');
  store.dispatch({ type: 'SET_USER', user: { ...store.getState().user.user, hasPinCode: false } });
  // Without a PIN the request settles without waiting for the page that creates one, so `act` can
  // await it.
  await act(() => withdraw().catch(() => {}));
  expect(history()).toEqual(['Home', 'CreatePin']);
  expect(await sandbox.requests('withdrawMoney')).toEqual([]);
});
