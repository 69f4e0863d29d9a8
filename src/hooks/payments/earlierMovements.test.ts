/*
 * Covers payments, transfers and card orders whose outcome the member has not seen: the answer got
 * lost, the server failed, the bank refused, or nobody was there to read it. The tests run the
 * app's own code against a sandbox backend, where a fault has to be set before the request it is
 * meant for. They then compare three traces: the dialogs shown, the attempts kept in the store,
 * and the idempotency keys of the requests. Signing out and entering again stands for a new start
 * of the app.
 */
import { randomUUID } from 'node:crypto';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { graphql, type VariablesOf } from '@/api/graphql/graphql';
import { memberRequest } from '@/api/memberRequest';
import { outcomeSeen, ownAttempts } from '@/api/movementAttempts';
import { NotPaidAgain } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { Blank, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { cardMerchants } from '../../../sandbox/world/cardOffers';
import { merchantNamed } from '../../../sandbox/world/merchants';
import { walletOffers } from '../../../sandbox/world/walletCards';
import { loadFundingSources } from '../funding/loadFundingSources';
import { PURCHASE_GIFT_CARD, type PurchaseGiftCardInput } from '../giftCards/purchaseDocuments';
import { usePinAuth } from '../security/usePinAuth';
import { logoutUserData } from '../session/logout';
import { useAccountSeats } from '../session/useAccountSeats';
import { DEPOSIT_CASH_BALANCE, type DepositInput } from '../transfers/useCashBalanceDeposit';
import { withdrawMoney } from '../transfers/withdrawMoney';
import { updateVirtualCardBalance } from '../virtualCards/changeCard';
import { getVirtualCardById } from '../virtualCards/loadCards';
import { useP2P } from '../wallet/useP2P';
import { settleEarlierMovements, tellEarlierOutcomes } from './earlierMovements';
import { movementKinds } from './movementKinds';
import { pay } from './pay';
import { beginPayment } from './runningPayments';
import { sendMovement } from './sendMovement';
import { useOutcomeSeen } from './useOutcomeSeen';

const sandbox = sandboxForApp();
const CARD = randomUUID();

/**
 * The seat is chosen after the sign-in because the movements below read its id from the store.
 * Tests call this again after a logout, to come back as the same member.
 */
async function enter() {
  await signInOnPhone(sandbox, 'ada');
  const { getAndUpdateSeatsToRedux, selectSeat } = (await renderHook(useAccountSeats)).result.current;
  await getAndUpdateSeatsToRedux();
  selectSeat(store.getState().accountSeats.allSeats[0]);
}

beforeEach(async () => {
  await sandbox.give('ada@zelto.test', { cash: 200, bankCards: [{ bankCardId: CARD }], walletCards: [] });
  await enter();
});
// The spies sit on objects that all tests here share, such as Date and movementKinds, and would
// otherwise reach into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Checks the PIN afresh, so that each movement carries a proof of its own.
 */
const proof = async () => (await renderHook(usePinAuth)).result.current.pinAuth({ pin: '1234' });
const seatId = () => String(store.getState().accountSeats.selectedSeat.seatId);
const source = { bankCardId: CARD, payment_method_type: 'BANK_CARD' } as const;
const sheet = { merchant: { name: 'Harbor Coffee' }, value: 0 };

/**
 * pay gets the send function instead of a finished request, and hands it the input and the
 * context. The context has to go on to the mutation unchanged.
 */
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

const ORDER_CARD = graphql(`
  mutation purchaseVirtualCard($input: PurchaseVirtualCardInput!) {
    purchaseVirtualCard(input: $input) {
      virtualCard { purchaseId transactionDate virtualCardByVirtualCardId { virtualCardId } }
    }
  }
`);
const CANCEL_CARD = graphql(`
  mutation cancelVirtualCard($input: CancelVirtualCardInput!) {
    cancelVirtualCard(input: $input) { virtualCard { purchaseId status } }
  }
`);
type CardOrder = VariablesOf<typeof ORDER_CARD>['input'] & { BTDeviceData?: string | null; token?: string };

const orderCard = async (orderAmount: number) =>
  pay(
    'purchaseVirtualCard',
    {
      source,
      sheet,
      input: {
        orderAmount,
        vidazavuAmount: orderAmount,
        seatId: seatId(),
        offerId: String(cardMerchants[0]?.offers[0]?.offerId),
      },
      // CardOrder adds these two fields to what the mutation's input takes, so they are dropped
      // here and the rest is sent.
      send: ({ BTDeviceData: _, token: __, ...input }: CardOrder, context) =>
        graphqlClient.mutate({ mutation: ORDER_CARD, variables: { input }, context }),
    },
    await proof(),
  );

/** The request takes the PIN itself, which has been checked before. */
async function addToWallet(purchase_amount: number) {
  await proof();
  const body = {
    purchase_amount,
    vidazavu_amount: purchase_amount,
    offer_id: String(walletOffers[0]?.offer_id),
    seat_id: seatId(),
    isTokenized: true,
    virtualCardPIN: '1234',
  };
  // This way does not go through pay, so earlier attempts are settled by hand. It has to come
  // before sending: if it throws, no request for a card goes out.
  await settleEarlierMovements('createVirtualCard', body);
  return sendMovement('createVirtualCard', body, async ({ headers }) => ({
    data: await memberRequest<object>('/user/virtual-card/create', { method: 'POST', body, headers }),
  }));
}

async function payBen(amount: number) {
  const { userId } = await sandbox.signIn('ben@zelto.test');
  const { handleTransactionTransfer } = (await renderAppHook(useP2P)).result.current;
  return handleTransactionTransfer({ receiver_user_id: userId, amount, token: await proof() });
}

const withdraw = async (amount: number) =>
  withdrawMoney(
    { method: 'VENMO', venmoAccountId: store.getState().user.user.phoneNumber, amount },
    await proof(),
  );

const LIVE_CARD = graphql(`
  query liveCard {
    getVirtualCard { activeVirtualCard { virtualCardByVirtualCardId { virtualCardId } } }
  }
`);
/**
 * Skips the cache, since cards are ordered and cancelled between calls. With no live card the
 * result is the text "undefined", not an empty value.
 */
async function liveCard() {
  const { data } = await graphqlClient.query({ query: LIVE_CARD, fetchPolicy: 'no-cache' });
  return String(data?.getVirtualCard?.activeVirtualCard?.virtualCardByVirtualCardId?.virtualCardId);
}

/** The answer gets lost, and the line is still bad when the app looks for what became of it. */
async function loseAnswer(kind: string): Promise<void> {
  // The order of events is: the movement happens, its answer is lost, and the first lookup after
  // it fails as well. That lookup uses up the second fault, so later ones succeed.
  await sandbox.fault({ on: kind, happened: true });
  const { userId } = store.getState().user.user;
  // Two kinds are looked up in lists of their own; the others fall back to getLatestMovements.
  const lists: Record<string, string> = {
    '/api/v2/peer-to-peer/transactions/transfer': `/api/v2/peer-to-peer/transactions/user/${userId}`,
    '/api/v2/user/virtual-card/create': '/api/v2/user/virtual-card/cards',
  };
  await sandbox.fault({ on: lists[kind] ?? 'getLatestMovements', status: 400 });
}

const comeBack = () => standIns.send({ type: 'appState', state: 'active' });
/**
 * Title and message are joined into one text, so a pattern can span both. Within one sign-in the
 * list keeps growing, and later expectations include earlier dialogs; after a logout and a new
 * entry it starts again.
 */
const dialogs = () =>
  standIns.calls('system').flatMap(({ call, args }) => (call === 'dialog' ? [args.join(' ')] : []));
/**
 * One key per request, in the order sent. The length therefore tells how many requests arrived,
 * and equal keys mark a repeat of the same movement.
 */
const keys = async (kind: string) =>
  (await sandbox.requests(kind)).map(({ headers }) => headers['idempotency-key']);

/** Under what the backend promises nothing of its key, the same again may be another one. */
const kinds = [
  {
    kind: 'purchaseGiftCard',
    move: buy,
    told: /^Your \$25\.00 card from .+ was bought Harbor Coffee/,
    isKeyKept: true,
  },
  {
    kind: 'depositCashBalance',
    move: deposit,
    told: /^Your \$25\.00 deposit from .+ was made/,
    isKeyKept: true,
  },
  {
    kind: 'withdrawMoney',
    move: withdraw,
    told: /^Your \$25\.00 withdrawal from .+ was made/,
    isKeyKept: true,
  },
  {
    kind: 'purchaseVirtualCard',
    move: orderCard,
    told: /^Your \$25\.00 one-time card from .+ was made/,
    place: 'cards',
  },
  {
    kind: '/api/v2/user/virtual-card/create',
    move: addToWallet,
    told: /^Your wallet card from .+ was made/,
    place: 'cards',
  },
  {
    kind: '/api/v2/peer-to-peer/transactions/transfer',
    move: payBen,
    told: /^Your \$25\.00 payment to a member from .+ was made/,
  },
];

describe.each(kinds)('$kind', ({ kind, move, told, place = 'history', isKeyKept = false }) => {
  test('whose answer was lost is looked for at once, and the member told that it was made', async () => {
    // No fault for the lookup here, unlike loseAnswer: the same call finds the movement, tells of
    // it and still rejects, so that the caller does not take it for a fresh success.
    await sandbox.fault({ on: kind, happened: true });
    await expect(move(25)).rejects.toThrow(NotPaidAgain);
    expect(dialogs()).toEqual([expect.stringMatching(told)]);
    // Once told, an attempt is over and leaves the store.
    expect(ownAttempts()).toEqual([]);
  });

  test('whose answer was lost is told of before the same is paid again, and before another amount', async () => {
    await loseAnswer(kind);
    await expect(move(25)).rejects.toThrow(`look at your ${place}`);
    // The other amount is stopped before it is sent, which the single key below proves. Its
    // question led to the lookup that found the first 25.
    await expect(move(30)).rejects.toThrow(NotPaidAgain);
    expect(dialogs()).toEqual([expect.stringMatching(told)]);
    expect(await keys(kind)).toHaveLength(1);

    // The member knows, so the next one needs no question.
    await move(25);
    expect(dialogs()).toHaveLength(1);
    const [first, second] = await keys(kind);
    // The first one is settled by now, so the same amount is a new movement and needs a new key.
    // Under the old key it could be answered with the old payment.
    expect(second).not.toBe(first);
  });

  test('that ended unseen is told of when the member comes back, once, also with another clock', async () => {
    const { now } = Date;
    // The attempt is stamped a day ahead (86,400,000 ms) of the clock that later looks for it. The
    // real now is taken out before the spy is set, or the mock would call itself.
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 86_400_000);
    await loseAnswer(kind);
    await move(25).catch(() => {});
    clock.mockRestore();
    await logoutUserData();
    await enter();
    await tellEarlierOutcomes();
    // A second round must add nothing: the dialog list below still holds one entry.
    await tellEarlierOutcomes();
    expect(dialogs()).toEqual([expect.stringMatching(told)]);
  });

  test('that never arrived is sent again under its key, though the clock runs days ahead', async () => {
    const { now } = Date;
    jest.spyOn(Date, 'now').mockImplementation(() => now() + 2 * 86_400_000);
    // Without "happened" the request fails and no money moves, so there is nothing to find in the
    // history.
    await sandbox.fault({ on: kind, status: 503 });
    await move(25).catch(() => {});
    await tellEarlierOutcomes();
    // Where the key promises nothing, a repeat could pay twice and the member is asked first. The
    // answer has to be queued before the payment that brings up the question.
    if (!isKeyKept) standIns.next('dialog', 'Go on');
    await move(25);
    const [first, second] = await keys(kind);
    expect(second).toBe(first);
    expect(dialogs()).toEqual(isKeyKept ? [] : [expect.stringMatching(/find it yet.+ both/)]);
  });
});

test('a purchase that is still being processed is told of then, and at its end; the same again is another one', async () => {
  // The mock reads this at each query, so changing it later moves the purchase on without another
  // request to the sandbox.
  let status = 'PLACED';
  const query = graphqlClient.query.bind(graphqlClient);
  jest.spyOn(graphqlClient, 'query').mockImplementation((async (options: Parameters<typeof query>[0]) => {
    // Changes a copy, so the client's own result stays as it was. Object() turns a missing level
    // into an empty object, which lets queries without a purchase history pass through unharmed.
    const answer = structuredClone(await query(options));
    const { purchase = [] } = Object(Object(answer.data).getAccountTransactionHistory);
    for (const bought of purchase) Object.assign(bought, { status });
    return answer;
  }) as typeof query);
  await sandbox.fault({ on: 'purchaseGiftCard', happened: true });
  await expect(buy(25)).rejects.toThrow(NotPaidAgain);
  // Still PLACED, so this round repeats nothing; the attempt is kept for the end of the purchase.
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 card from .+ is being processed/)]);

  const { data } = await buy(25);
  // Marks the second purchase as seen. Otherwise it would be told of as well when the status
  // changes, and the list of dialogs would not match.
  outcomeSeen(data?.purchaseGiftCard?.giftCard?.[0]?.giftCardId);
  const [first, second] = await keys('purchaseGiftCard');
  expect(second).not.toBe(first);

  status = 'COMPLETED';
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([expect.anything(), expect.stringContaining('was bought')]);
  expect(ownAttempts()).toEqual([]);
});

test('the end of what is being processed is told without another start', async () => {
  let isRunning = true;
  // Taken before the spy replaces it, so that the mock can call the real one.
  const { load } = movementKinds.depositCashBalance;
  jest
    .spyOn(movementKinds.depositCashBalance, 'load')
    .mockImplementation(async (offset) => (await load(offset)).map((made) => ({ ...made, isRunning })));
  await sandbox.fault({ on: 'depositCashBalance', happened: true });
  await expect(deposit(25)).rejects.toThrow(NotPaidAgain);
  expect(dialogs()).toEqual([expect.stringContaining('is being processed')]);
  isRunning = false;
  // The return to the app starts the lookup without giving a promise back, so the dialog has to be
  // waited for.
  comeBack();
  await waitFor(() => expect(dialogs()).toEqual([expect.anything(), expect.stringContaining('was made')]));
});

test('beside what was paid may stand a double that the service has taken back', async () => {
  const { load } = movementKinds.purchaseGiftCard;
  jest.spyOn(movementKinds.purchaseGiftCard, 'load').mockImplementation(async (offset) => {
    const made = await load(offset);
    // Three copies of the purchase that differ in status alone, put in front of the real one. A
    // search that took the first row with the right amount would report a cancelled purchase.
    const doubles = ['CANCELLED', 'REMOVED DUPE', 'REFUNDED'].map((status) => ({ ...made[0], status }));
    return [...doubles, ...made] as typeof made;
  });
  await sandbox.fault({ on: 'purchaseGiftCard', happened: true });
  await expect(buy(25)).rejects.toThrow(NotPaidAgain);
  expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 card from .+ was bought/)]);
});

test('a withdrawal to a bank is found that two balances have given', async () => {
  // 25 is more than either balance of 20, so the withdrawal has to draw on both and must still be
  // recognised as one of 25.
  await sandbox.give('ada@zelto.test', { cash: 20, rewards: 20, bankAccounts: [900] });
  // Fills the bank accounts in the store, from which the next line takes its id.
  await loadFundingSources();
  const bankAccountId = store.getState().payment.achAccounts[0]?.bankAccountId;
  await sandbox.fault({ on: 'withdrawMoney', happened: true });
  const token = await proof();
  await expect(withdrawMoney({ method: 'BANK_ACH', bankAccountId, amount: 25 }, token)).rejects.toThrow(
    NotPaidAgain,
  );
  expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 withdrawal from .+ was made/)]);
});

test('what the history does not hold yet is looked for at each return to the app, until it is there', async () => {
  // An empty history at first. The deposit itself looks once and the return to the app a second
  // time, hence the two calls; the real history comes back with mockRestore.
  const load = jest.spyOn(movementKinds.depositCashBalance, 'load').mockResolvedValue([]);
  await sandbox.fault({ on: 'depositCashBalance', happened: true });
  await expect(deposit(25)).rejects.toThrow('look at your history');
  comeBack();
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([]);
  load.mockRestore();
  comeBack();
  await waitFor(() =>
    expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 deposit .+ was made/)]),
  );
});

test('that the same again is refused says nothing of the first try', async () => {
  // The parameter is how many further lookups fail. With 1, the look before the repeat fails and
  // the one after the refusal finds the first deposit. With 2, both fail, and the member can just
  // be warned that the earlier try may have gone through.
  const refuseRepeat = async (looks: number) => {
    await loseAnswer('depositCashBalance');
    await deposit(25).catch(() => {});
    await sandbox.fault({ on: 'getLatestMovements', status: 400, times: looks });
    await sandbox.fault({ on: 'depositCashBalance', code: 'BC-0004' });
    // Clears the alert of the first try, so that the checks below see what the repeat has raised.
    hideAlert();
    return deposit(25);
  };
  await expect(refuseRepeat(1)).rejects.toThrow(NotPaidAgain);
  expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 deposit from .+ was made/)]);
  expect(store.getState().alerts.alert).toBeNull();

  // Nor can it be looked for afterwards.
  const words = 'Your bank declined this card, but an earlier try may have gone through.';
  await expect(refuseRepeat(2)).rejects.toThrow(words);
  expect(store.getState().alerts.alert?.message).toMatch(words);

  // Or the history lags behind, and tells of the refusal alone.
  const { load } = movementKinds.depositCashBalance;
  // The newest deposit, copied as failed: this is the history in which the refused repeat shows
  // and the first try does not yet. The next calls give an empty list, then this one.
  const failed = (await load(0)).slice(0, 1).map((made) => ({ ...made, status: 'FAILED' }));
  const history = jest.spyOn(movementKinds.depositCashBalance, 'load').mockResolvedValue([]);
  await sandbox.fault({ on: 'depositCashBalance', code: 'BC-0004' });
  history.mockResolvedValueOnce([]).mockResolvedValueOnce(failed);
  await expect(deposit(25)).rejects.toThrow(words);
  await sandbox.fault({ on: 'depositCashBalance', code: 'BC-0004', times: 2 });
  await expect(deposit(25)).rejects.toThrow(words);

  // Minutes later it would be there.
  makeOlder(180_000);
  await deposit(25).catch(() => {});
  expect(store.getState().alerts.alert?.title).toBe('Card declined.');
});

test.each(['G-0001', 'G-0009'] as const)(
  'a server that failed with %s after the money had moved is not believed',
  async (code) => {
    // The code says failure although the deposit was made, so the history decides. With the same
    // code and no deposit, further down, nothing is found and the member is sent to their history.
    await sandbox.fault({ on: 'depositCashBalance', happened: true, code });
    await expect(deposit(25)).rejects.toThrow(NotPaidAgain);
    expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 deposit from .+ was made/)]);
    expect(store.getState().alerts.alert).toBeNull();

    await sandbox.fault({ on: 'depositCashBalance', code });
    await expect(deposit(30)).rejects.toBeDefined();
    expect(store.getState().alerts.alert?.message).toMatch('look at your history');
  },
);

test('a failure ends when its alert has stood in front of the member; else they are told when they come back', async () => {
  await renderRoutes({ Blank });
  const fail = async (amount: number, fault: { code: 'BC-0004' } | { status: number }) => {
    await sandbox.fault({ on: 'depositCashBalance', ...fault });
    await expect(deposit(amount)).rejects.toBeDefined();
  };
  await fail(20, { status: 503 });
  // Still in the store, but no longer marked unseen, since its alert was in front. The list is
  // then emptied so that the refusal below is checked alone.
  await waitFor(() => expect(ownAttempts()).toMatchObject([{ isUnseen: undefined }]));
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts: [] });
  await fail(25, { code: 'BC-0004' });
  await waitFor(() => expect(ownAttempts()).toMatchObject([{ state: 'refused', isUnseen: undefined }]));
  // From here on the alerts come up behind another app and do not count as seen. Both failures
  // have to be told of after the new start.
  standIns.send({ type: 'appState', state: 'background' });
  await fail(35, { status: 503 });
  // The 35 is still open when the 30 is paid, which brings up a question; this answers it.
  standIns.next('dialog', 'Go on');
  await fail(30, { code: 'BC-0004' });
  // Its banner waits, until the phone ends the app.
  expect(store.getState().alerts.alert?.title).toBe('Card declined.');
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([expect.stringContaining('still open')]);
  hideAlert();
  await logoutUserData();
  standIns.send({ type: 'appState', state: 'active' });
  await enter();
  await tellEarlierOutcomes();
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([
    expect.stringMatching(/^Your \$35\.00 deposit from .+ couldn’t be confirmed/),
    expect.stringMatching(/^Your \$30\.00 deposit from .+ did not go through/),
  ]);
});

test('while the history does not load the member decides whether another amount is sent', async () => {
  await loseAnswer('withdrawMoney');
  await withdraw(25).catch(() => {});
  // loseAnswer has used its own failed lookup on the first withdrawal. These two are for the
  // payments below: one is called off with "Not now", the other goes out after "Go on".
  await sandbox.fault({ on: 'getLatestMovements', status: 400, times: 2 });
  standIns.next('dialog', 'Not now');
  await expect(withdraw(30)).rejects.toThrow(NotPaidAgain);
  expect(dialogs()).toEqual([expect.stringMatching(/still open Your \$25\.00 withdrawal .+ pay for both/)]);
  standIns.next('dialog', 'Go on');
  expect(await withdraw(30)).toMatchObject({ isUnderWay: true });
});

test('an answer that came when nobody was there to see it is told of at the next start', async () => {
  await withdraw(25);
  // The request succeeded, but no page has reported the result as seen, so the attempt stays open
  // as answered.
  expect(ownAttempts()).toMatchObject([{ state: 'answered' }]);
  // It takes the member a moment to read. Meanwhile a page that could not show what was made asks for the same.
  const dialog = jest.spyOn(system, 'dialog').mockImplementation((_title, _message, buttons) => {
    // Presses the last button after 300 ms. During that time both rounds are under way, and they
    // have to share one dialog instead of opening two.
    setTimeout(() => buttons?.at(-1)?.onPress?.(), 300);
  });
  await Promise.all([tellEarlierOutcomes(), tellEarlierOutcomes()]);
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(ownAttempts()).toEqual([]);
});

test('who confirms the same again while they are told of the first one reads so once, and pays nothing', async () => {
  await loseAnswer('depositCashBalance');
  await deposit(25).catch(() => {});
  // Collects the button presses so that the test decides when each dialog is closed.
  const press: (() => void)[] = [];
  const dialog = jest.spyOn(system, 'dialog').mockImplementation((_title, _message, buttons) => {
    press.push(() => buttons?.at(-1)?.onPress?.());
  });
  // The line comes back first, and then the member confirms.
  const told = tellEarlierOutcomes();
  await waitFor(() => expect(dialog).toHaveBeenCalledTimes(1));
  // Forgets earlier lookups, so that the one counted below belongs to the second deposit. Waiting
  // for it makes sure that the deposit has begun before the dialog is closed.
  await sandbox.forgetRequests();
  const second = expect(deposit(25)).rejects.toThrow(NotPaidAgain);
  await waitFor(async () => expect(await sandbox.requests('getLatestMovements')).toHaveLength(1));
  press[0]?.();
  await Promise.all([told, second]);

  // Or the other way round.
  await loseAnswer('depositCashBalance');
  await deposit(25).catch(() => {});
  // Holds back the lookup of the round that tells, so the deposit overtakes it and opens the
  // dialog. When the held lookup is released it must not open a third.
  await sandbox.fault({ on: 'getLatestMovements', held: true });
  const late = tellEarlierOutcomes();
  await sandbox.heldRequest();
  const third = deposit(25);
  await waitFor(() => expect(dialog).toHaveBeenCalledTimes(2));
  await sandbox.release();
  await late;
  press[1]?.();
  await third;
  expect(dialog).toHaveBeenCalledTimes(2);
});

test('what cannot be looked up at the start is told once the line is back', async () => {
  await loseAnswer('withdrawMoney');
  await withdraw(25).catch(() => {});
  await sandbox.forgetRequests();
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([]);
  // Not while the member pays: that page tells by itself.
  const endPayment = beginPayment();
  for (const isOnline of [false, true]) standIns.set('online', isOnline);
  endPayment();
  expect(await sandbox.requests('getLatestMovements')).toHaveLength(1);
  for (const isOnline of [false, true]) standIns.set('online', isOnline);
  await waitFor(() => expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 withdrawal/)]));
});

test.each([
  ['PENDING', 'was made'],
  ['REVERSED', 'was reversed'],
  ['REFUNDED', 'was refunded'],
  ['FAILED', 'did not go through'],
  ['DENIED', 'did not go through'],
  ['RETURNED', 'was returned'],
])('a deposit that is %s by the next start %s', async (status, told) => {
  await deposit(25);
  const { load } = movementKinds.depositCashBalance;
  // Changed after the deposit was made, as if its status had moved on between two starts. The
  // history's status decides the words, not the answer that came at the time.
  jest
    .spyOn(movementKinds.depositCashBalance, 'load')
    .mockImplementation(async (offset) => (await load(offset)).map((made) => ({ ...made, status })));
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([expect.stringContaining(told)]);
});

/** The page that shows what was made last. */
function Result() {
  // Without attempts the id is undefined, which is the case once the result has been seen.
  useOutcomeSeen(ownAttempts()[0]?.madeId);
  return null;
}

test('a result that opens behind another app is seen once the member is back', async () => {
  await withdraw(25);
  // Has to come before the page is rendered: a result counts as seen while the app is in front,
  // not by being mounted.
  standIns.send({ type: 'appState', state: 'background' });
  await renderRoutes({ Result });
  expect(ownAttempts()).toMatchObject([{ state: 'answered' }]);
  await act(() => standIns.send({ type: 'appState', state: 'active' }));
  expect(ownAttempts()).toEqual([]);
});

test('who cancels a one-time card and orders the same again gets a new one, also after a lost answer', async () => {
  const cancel = (virtualCardId: string) =>
    graphqlClient.mutate({ mutation: CANCEL_CARD, variables: { input: { virtualCardId } } });
  const idOf = ({ data }: Awaited<ReturnType<typeof orderCard>>) =>
    String(data?.purchaseVirtualCard?.virtualCard?.virtualCardByVirtualCardId?.virtualCardId);
  const first = idOf(await orderCard(25));
  await cancel(first);
  await loseAnswer('purchaseVirtualCard');
  await orderCard(25).catch(() => {});
  // The lost answer held the id, so it is read from the backend before the card is cancelled.
  const lost = await liveCard();
  expect(lost).not.toBe(first);
  await cancel(lost);
  // A cancelled card must not be handed out as the result of the new order, neither the first one
  // nor the one whose answer was lost. No dialog tells of it either.
  expect([first, lost]).not.toContain(idOf(await orderCard(25)));
  expect(dialogs()).toEqual([]);
});

test('nor is a card with another limit by now, which the member has found by themselves, the answer to the next order', async () => {
  await loseAnswer('purchaseVirtualCard');
  await orderCard(25).catch(() => {});
  const lost = await liveCard();
  const { purchaseId } = (await getVirtualCardById(lost)) ?? {};
  // The limit goes from 25 to 40 and the card is then cancelled, so the lost order no longer looks
  // like what was asked for. The new order must still end in a card of its own.
  expect(await updateVirtualCardBalance(lost, purchaseId, 40)).toBeTruthy();
  await graphqlClient.mutate({ mutation: CANCEL_CARD, variables: { input: { virtualCardId: lost } } });
  const { data } = await orderCard(25);
  const made = data?.purchaseVirtualCard?.virtualCard?.virtualCardByVirtualCardId?.virtualCardId;
  expect(made).toBe(await liveCard());
  expect(made).not.toBe(lost);
});

test('a one-time card that nobody has used yet is shown on its own page', async () => {
  // Replaced so that no navigation takes place; the test needs just the page name and the card id.
  const opened = jest.spyOn(NavigationService, 'openOver').mockResolvedValue();
  await loseAnswer('purchaseVirtualCard');
  await orderCard(25).catch(() => {});
  standIns.next('dialog', 'See it');
  await tellEarlierOutcomes();
  expect(opened).toHaveBeenCalledWith('VirtualCardTransaction', { virtualCardId: await liveCard() });
});

test('what was seen a moment ago is not taken for the next one, which never arrived', async () => {
  const { data } = await deposit(25);
  // The first deposit is done with. The next one has the same amount but never arrives, and a
  // lookup by amount alone would find the first and report it as made.
  outcomeSeen(data?.depositCashBalance?.cashBalanceDeposits[0]?.cashBalanceDepositId);
  await sandbox.fault({ on: 'depositCashBalance', status: 503 });
  await deposit(25).catch(() => {});
  await tellEarlierOutcomes();
  expect(dialogs()).toEqual([]);
});

/** As if all attempts had been made so much earlier. */
function makeOlder(milliseconds: number) {
  // Shifts both times by the same span and leaves key and state alone. The list in the store is
  // replaced as a whole.
  const attempts = ownAttempts().map((attempt) => ({
    ...attempt,
    startedAt: attempt.startedAt - milliseconds,
    sentAt: attempt.sentAt - milliseconds,
  }));
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts });
}

test('what the history does not hold yet may still come: for some minutes the member decides whether they buy something else', async () => {
  await sandbox.give('ada@zelto.test', { purchases: {} });
  await sandbox.fault({ on: 'purchaseGiftCard', status: 503 });
  await expect(buy(25)).rejects.toBeDefined();
  // The open 25 raises a question, and as no "Go on" was queued the 30 is not sent. This is why
  // three requests are counted at the end: 25, 30 and 40.
  await expect(buy(30)).rejects.toThrow(NotPaidAgain);
  expect(dialogs()).toEqual([expect.stringMatching(/Your \$25\.00 card .+ find it yet.+ pay for both/)]);
  // After three minutes the 25 that never arrived no longer holds up other purchases. Each new one
  // is marked as seen, so that it does not become the next open question.
  makeOlder(180_000);
  for (const value of [30, 40]) {
    const { data } = await buy(value);
    outcomeSeen(data?.purchaseGiftCard?.giftCard?.[0]?.giftCardId);
  }
  expect(dialogs()).toHaveLength(1);
  expect(await sandbox.requests('purchaseGiftCard')).toHaveLength(3);
});

test('of all tries that are open the member is asked at once, and not again of those with which they went on', async () => {
  // One list of whole dollars for each dialog, read from behind the dollar signs: a question about
  // 25.00 and 30.00 gives [25, 30].
  const named = () => dialogs().map((text) => text.match(/(?<=\$)\d+/g)?.map(Number));
  await sandbox.fault({ on: 'purchaseGiftCard', status: 503, times: 3 });
  for (const value of [25, 30, 35]) {
    standIns.next('dialog', 'Go on');
    await expect(buy(value)).rejects.toBeDefined();
  }
  // Before the 35, the question is about the 30 alone, as the member had already gone on despite
  // the 25. After the new start, one dialog asks about all three.
  expect(named()).toEqual([[25], [30]]);
  await logoutUserData();
  await enter();
  standIns.next('dialog', 'Go on');
  await buy(40);
  expect(named()).toEqual([[25, 30, 35]]);
});

test('a try that grows too old to be looked for just then stops no other payment', async () => {
  await sandbox.fault({ on: 'withdrawMoney', status: 503 });
  await withdraw(25).catch(() => {});
  makeOlder(2 * 86_400_000);
  // While the new withdrawal looks for the old one, another round runs in the middle of it and may
  // close that old attempt. Mocked once, so the inner round uses the real lookup and does not call
  // itself.
  jest.spyOn(movementKinds.withdrawMoney, 'load').mockImplementationOnce(async () => {
    await tellEarlierOutcomes();
    return [];
  });
  expect(await withdraw(30)).toMatchObject({ isUnderWay: true });
});

test('what never arrived is looked for until the next day, and the same is then another one', async () => {
  await sandbox.fault({ on: 'withdrawMoney', status: 503 });
  await withdraw(25).catch(() => {});
  // Kept now for its key, because the attempt is dropped further down.
  const [attempt] = ownAttempts();
  makeOlder(2 * 86_400_000);
  await logoutUserData();
  await enter();
  await tellEarlierOutcomes();
  // It may have gone through all the same.
  expect(dialogs()).toEqual([expect.stringMatching(/couldn’t find it\. Please look at your history\.$/)]);
  await sandbox.forgetRequests();
  await tellEarlierOutcomes();
  // After the member was told that it could not be found, the attempt is closed and no longer
  // looked for. The next withdrawal of 25 therefore gets a new key.
  expect(await sandbox.requests('getLatestMovements')).toEqual([]);
  await withdraw(25);
  expect((await keys('withdrawMoney'))[0]).not.toBe(attempt?.key);
});

test('after a refusal nothing is looked for, and its key is kept for a day', async () => {
  await sandbox.fault({ on: 'payment', code: 'BC-0004' });
  await withdraw(25).catch(() => {});
  await withdraw(30);
  // A refusal is a clear answer, so the 30 goes out without a lookup. This is checked before
  // tellEarlierOutcomes, which has the 30 to deal with.
  expect(await sandbox.requests('getLatestMovements')).toEqual([]);
  await tellEarlierOutcomes();
  // The 30 has been told of and is gone. The refused 25 stays with its key until two days have
  // passed.
  expect(ownAttempts()).toMatchObject([{ state: 'refused' }]);
  makeOlder(2 * 86_400_000);
  await tellEarlierOutcomes();
  expect(ownAttempts()).toEqual([]);
});

test('who went on with another payment is still asked before the same is sent again', async () => {
  const path = '/api/v2/peer-to-peer/transactions/transfer';
  await sandbox.fault({ on: path, status: 503 });
  await payBen(25).catch(() => {});
  standIns.next('dialog', 'Go on');
  const { p2p_transaction_id } = await payBen(30);
  outcomeSeen(p2p_transaction_id);
  // "Go on" let the 30 through but did not settle the first 25. Repeating that 25 brings the
  // question back, and without an answer in favour nothing is sent: two keys, not three.
  await expect(payBen(25)).rejects.toThrow(NotPaidAgain);
  expect(await keys(path)).toHaveLength(2);
});
