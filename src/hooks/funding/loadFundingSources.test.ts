/*
 * Checks how the wallet gets from the sandbox backend into the payment part of the store, above
 * all when loads overlap, fail or are overtaken by the member. A test gives the member a wallet,
 * signs in, sets faults where needed, loads, and then reads the store. A fault has to be set
 * before the request it is meant for.
 */
import { waitFor } from '@testing-library/react-native';
import { setApplyBalance, setFundingSource } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { getDynamicRates } from './dynamicRates';
import { loadFundingSources, loadMissingSources } from './loadFundingSources';

const sandbox = sandboxForApp();

/**
 * Read afresh at each call. As a change puts a new object in the store, comparing two results by
 * identity tells whether anything was written.
 */
const payment = () => store.getState().payment;
const ada = 'ada@zelto.test';
const BANK = '6f1c1f0e-6a52-4b0c-9d8e-0a6d7c1c2b11';
const CARD = '0d9a7c55-2c1b-4c1e-8a57-5f0f0c9e8d22';

/** Two banks and two cards, one of them good. */
async function signInWithWallet() {
  await sandbox.give(ada, {
    bankAccounts: [{ dollars: 900, bankAccountId: BANK }, 50],
    bankCards: [{ bankCardId: CARD }, { restrictionStatus: 'LIMITED' }],
    paypalAccounts: [],
    preferredPaymentMethods: { primary_payment_method: BANK, backup_payment_method: CARD },
  });
  await signInOnPhone(sandbox, 'ada');
}

/**
 * A function, because the user's id is known only after signing in.
 */
const pathOfTrust = () => `/api/v2/trust-service/user/payments/${store.getState().user.user.userId}`;

/** Holds the load at the trust service's first answer while something else happens. */
async function duringLoad(happens: () => unknown) {
  // The order matters: the fault has to wait for the request, and what happens in between must be
  // over before the release. The wallet itself has been fetched by then, since a load asks the
  // trust service only afterwards.
  await sandbox.fault({ on: pathOfTrust(), held: true });
  const load = loadFundingSources();
  await sandbox.heldRequest();
  await happens();
  await sandbox.release();
  await load;
}

test('the wallet is stored in one step, and not again when it is the same', async () => {
  await signInWithWallet();
  // The set tells states apart by identity, so every write to the payment state would add an
  // entry.
  const states = new Set([payment()]);
  const stop = store.subscribe(() => states.add(payment()));
  await Promise.all([loadFundingSources(), loadFundingSources()]);
  await loadFundingSources();
  stop();
  // The state before and one after: of three loads only one stored something, as the others found
  // the same data held.
  expect(states.size).toBe(2);
  expect(payment()).toMatchObject({
    walletLoaded: true,
    hasAchBackup: true,
    plaidLinked: true,
    achAccounts: [{ id: BANK, backupPaymentMethodRequired: false }, { payment_method_type: 'BANK_ACCOUNT' }],
    bankCards: [{ id: CARD }, { isLimited: true }],
    preferredPaymentMethods: {
      primaryPaymentMethod: { id: BANK },
      backupPaymentMethod: { id: CARD, system_created: false },
      giftCardsPaymentMethod: {},
    },
  });
});

test('what the wallet still names as removed is no source any more', async () => {
  await sandbox.give(ada, {
    bankAccounts: [
      { dollars: 900, status: 'REMOVED' },
      { dollars: 50, bankAccountId: BANK },
    ],
  });
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
  // Matching an array also compares its length, so a removed bank that slipped through would fail
  // here.
  expect(payment().achAccounts).toMatchObject([{ id: BANK }]);
});

test('a slow load brings nothing to the member who has signed in since', async () => {
  await signInWithWallet();
  // Another user changes the owner that the load noted at its start, so it ends before it stores
  // anything.
  await duringLoad(() => signInOnPhone(sandbox, 'finn'));
  expect(payment()).toMatchObject({ walletLoaded: false, achAccounts: [], bankCards: [] });
});

test('a slow load undoes nothing that the member did meanwhile', async () => {
  await signInWithWallet();
  await loadFundingSources();
  const [bank, other] = payment().achAccounts as [PaymentMethod, PaymentMethod];
  // As it was before the member renewed the login, and proved who they are.
  const older = { ...bank, bankInstitutionAuthId: 'an older login', backupPaymentMethodRequired: true };
  // Both transactions start with the outdated copy. Only the gift card's choice is changed during
  // the load, so the deposit's shows what the load does to a choice left alone.
  store.dispatch(setFundingSource(older, 'DEPOSIT'));
  store.dispatch(setFundingSource(older, 'GIFT_CARD'));
  // The nickname makes the answer on its way differ from the cards held.
  await sandbox.give(ada, { bankCards: [{ bankCardId: CARD, nickname: 'travel' }] });

  await duringLoad(async () => {
    store.dispatch(setFundingSource(other, 'GIFT_CARD'));
    store.dispatch(setApplyBalance(true, 'GIFT_CARD'));
    // The card goes from the backend and from the store, while the answer on its way still names
    // it. The load sees that the held cards have changed since it began, and loads again.
    await sandbox.give(ada, { bankCards: [] });
    store.dispatch({ type: 'REMOVE_BANK_CARD', bankCardId: CARD });
  });

  const { fundingSources, bankCards } = payment();
  expect(fundingSources.GIFT_CARD).toEqual({ selectedFundingSource: other, applyBalance: true });
  // The same bank is still chosen, but with its current record in place of the outdated copy.
  expect(fundingSources.DEPOSIT.selectedFundingSource).toEqual(bank);
  expect(bankCards).toEqual([]);
});

test('a bank that needs a backup goes on needing it while the trust service does not answer', async () => {
  await signInWithWallet();
  await sandbox.give(ada, { bankAccounts: [{ dollars: 900, bankAccountId: BANK, needsBackup: true }] });
  // This load puts the need for a backup in the store, where the next one finds it when it gets no
  // answer.
  await loadFundingSources();
  await sandbox.fault({ on: pathOfTrust(), status: 400 });
  await loadFundingSources();
  expect(payment().achAccounts).toMatchObject([{ backupPaymentMethodRequired: true }]);
  // The member is not told of the trust service's failure.
  expect(store.getState().alerts.alert).toBeNull();
});

test('banks and cards are there while the trust service does not answer, and what it says later follows', async () => {
  await signInWithWallet();
  await sandbox.give(ada, { bankAccounts: [{ dollars: 900, bankAccountId: BANK, needsBackup: true }] });
  await sandbox.fault({ on: pathOfTrust(), held: true });
  // The load answers while the trust service's request is still held: it waits for that service
  // only a short while.
  expect(await loadFundingSources()).toBe(true);
  expect(payment()).toMatchObject({ walletLoaded: true, achAccounts: [{ id: BANK }] });
  expect(payment().bankCards).toHaveLength(2);
  await sandbox.release();
  // The late answer is stored by a separate update that the load's promise does not cover, hence
  // the waiting.
  await waitFor(() => expect(payment().achAccounts).toMatchObject([{ backupPaymentMethodRequired: true }]));
});

test('a failed load keeps what is held, and tells an unknown wallet from an empty one', async () => {
  await signInWithWallet();
  await sandbox.fault({ on: 'getWallet', status: 400 });
  await loadFundingSources();
  // False here means that no wallet has ever come, not that it is empty.
  expect(payment().walletLoaded).toBe(false);

  await loadFundingSources();
  await getDynamicRates();
  const held = payment();
  expect(held.walletLoaded).toBe(true);
  await sandbox.fault({ on: 'getWallet', status: 400 });
  await sandbox.fault({ on: '/api/v2/payment-management/dynamic-rates/GIFT_CARD', status: 400 });
  await loadFundingSources();
  await getDynamicRates();
  // The very same object: neither failure wrote anything to the payment state.
  expect(payment()).toBe(held);
  // Makes sure that there were rates to lose, without which the comparison above would say little
  // about them.
  expect(held.feePercentages.GIFT_CARD?.length).toBeGreaterThan(0);

  // What changed meanwhile is made up for, once.
  await sandbox.give(ada, { bankCards: [] });
  // The wallet counts as loaded, so it is the failure of the last load that makes this one ask
  // again.
  await loadMissingSources();
  expect(payment().bankCards).toEqual([]);
  // Clears the record of requests, so that the check below sees only what the second call sends.
  await sandbox.forgetRequests();
  await loadMissingSources();
  expect(await sandbox.requests('getWallet')).toEqual([]);
});
