import { randomUUID } from 'node:crypto';
import { renderHook } from '@testing-library/react-native';
import graphqlClient from '@/api/graphql/client';
import { ownAttempts } from '@/api/movementAttempts';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantNamed } from '../../../sandbox/world/merchants';
import { PURCHASE_GIFT_CARD, type PurchaseGiftCardInput } from '../giftCards/purchaseDocuments';
import { usePinAuth } from '../security/usePinAuth';
import { logoutUserData } from '../session/logout';
import { useAccountSeats } from '../session/useAccountSeats';
import { DEPOSIT_CASH_BALANCE, type DepositInput } from '../transfers/useCashBalanceDeposit';
import { withdrawMoney } from '../transfers/withdrawMoney';
import { NotPaidAgain, tellEarlierOutcomes } from './earlierMovements';
import { pay } from './pay';

const sandbox = sandboxForApp();
const CARD = randomUUID();

async function enter() {
  await signInOnPhone(sandbox, 'ada');
  const { getAndUpdateSeatsToRedux, selectSeat } = (await renderHook(useAccountSeats)).result.current;
  await getAndUpdateSeatsToRedux();
  selectSeat(store.getState().accountSeats.allSeats[0]);
}

beforeEach(async () => {
  await sandbox.give('ada@zelto.test', { cash: 200, bankCards: [{ bankCardId: CARD }] });
  await enter();
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts: [] });
});
afterEach(() => jest.restoreAllMocks());

const proof = async () => (await renderHook(usePinAuth)).result.current.pinAuth({ pin: '1234' });
const seatId = () => String(store.getState().accountSeats.selectedSeat.seatId);
const source = { bankCardId: CARD, payment_method_type: 'BANK_CARD' } as const;
const sheet = { merchant: { name: 'Harbor Coffee' }, value: 0 };

const buy = async (value: number) =>
  pay(
    'purchaseGiftCard',
    {
      source,
      sheet,
      input: { value, seatId: seatId(), offerId: String(merchantNamed('Harbor Coffee').offers[0]?.offerId) },
      send: (input: PurchaseGiftCardInput, context) =>
        graphqlClient.mutate({ mutation: PURCHASE_GIFT_CARD, variables: { input }, context }),
    },
    await proof(),
  );

const deposit = async (depositAmount: number) =>
  pay(
    'depositCashBalance',
    {
      source,
      sheet,
      input: { depositAmount, seatId: seatId() },
      send: (input: DepositInput, context) =>
        graphqlClient.mutate({ mutation: DEPOSIT_CASH_BALANCE, variables: { input }, context }),
    },
    await proof(),
  );

const withdraw = async (amount: number) =>
  withdrawMoney(
    { method: 'VENMO', venmoAccountId: store.getState().user.user.phoneNumber, amount },
    await proof(),
  );

const dialogs = () =>
  standIns.calls('system').flatMap(({ call, args }) => (call === 'dialog' ? [args.join(' ')] : []));
const keys = async (kind: string) =>
  (await sandbox.requests(kind)).map(({ headers }) => headers['idempotency-key']);

const kinds = [
  { kind: 'purchaseGiftCard', move: buy, told: /^Your \$25\.00 card from .+ was bought Harbor Coffee/ },
  { kind: 'depositCashBalance', move: deposit, told: /^Your \$25\.00 deposit from .+ was made/ },
  { kind: 'withdrawMoney', move: withdraw, told: /^Your \$25\.00 withdrawal from .+ was made/ },
];

describe.each(kinds)('$kind', ({ kind, move, told }) => {
  test('whose answer was lost is told of before the same is paid again, and before another amount', async () => {
    await sandbox.fault({ on: kind, happened: true });
    await expect(move(25)).rejects.toThrow('look at your history');
    await expect(move(30)).rejects.toThrow(NotPaidAgain);
    expect(dialogs()).toEqual([expect.stringMatching(told)]);
    expect(await keys(kind)).toHaveLength(1);

    // The member knows, so the next one needs no question.
    await move(25);
    expect(dialogs()).toHaveLength(1);
    const [first, second] = await keys(kind);
    expect(second).not.toBe(first);
  });

  test('that ended unseen is told of when the member comes back, once, also with another clock', async () => {
    const { now } = Date;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 86_400_000);
    await sandbox.fault({ on: kind, happened: true });
    await move(25).catch(() => {});
    clock.mockRestore();
    await logoutUserData();
    await enter();
    await tellEarlierOutcomes();
    await tellEarlierOutcomes();
    expect(dialogs()).toEqual([expect.stringMatching(told)]);
  });

  test('that never arrived is sent again under its key, without a question', async () => {
    await sandbox.fault({ on: kind, status: 503 });
    await move(25).catch(() => {});
    await tellEarlierOutcomes();
    await move(25);
    const [first, second] = await keys(kind);
    expect(second).toBe(first);
    expect(dialogs()).toEqual([]);
  });
});

test('while the history does not load the member decides whether another amount is sent', async () => {
  await sandbox.fault({ on: 'withdrawMoney', happened: true });
  await withdraw(25).catch(() => {});
  await sandbox.fault({ on: 'getLatestMovements', status: 400, times: 2 });
  standIns.next('dialog', 'Not now');
  await expect(withdraw(30)).rejects.toThrow(NotPaidAgain);
  expect(dialogs()).toEqual([expect.stringMatching(/still open Your \$25\.00 withdrawal .+ pay for both/)]);
  standIns.next('dialog', 'Go on');
  expect(await withdraw(30)).toMatchObject({ isUnderWay: true });
});

test('an answer that came when nobody was there to see it is told of at the next start', async () => {
  await withdraw(25);
  expect(ownAttempts()).toMatchObject([{ state: 'answered' }]);
  await tellEarlierOutcomes();
  expect(dialogs()).toHaveLength(1);
  expect(ownAttempts()).toEqual([]);
});

test('after a refusal nothing is looked for', async () => {
  await sandbox.fault({ on: 'payment', code: 'BC-0004' });
  await withdraw(25).catch(() => {});
  await withdraw(30);
  expect(await sandbox.requests('getLatestMovements')).toEqual([]);
});
