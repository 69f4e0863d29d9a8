import { askAgainLater } from '@/api/askAgain';
import { currentSession, ofSession } from '@/api/sessionState';
import { PaymentMethodType } from '@/constants/appEnums';
import type { WalletUpdate } from '@/store/slices/payment';
import { store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { soon } from '@/utils/within';
import { isOld } from '../app/useKeepFresh';
import { loadBesideChanges, noteHeld } from '../generic/change';
import { fetchQuery } from '../generic/fetchQuery';
import { loadUntil } from '../generic/savedLately';
import { postSpendingAndLimitation } from '../limits/useTrust';
import { whileAwaited } from './awaitedSource';
import { GET_WALLET } from './walletDocuments';
import { bankAccountRecord, bankCardRecord, isHeld, paypalRecord, preferredMethods } from './walletRecords';
import { withSavedChange } from './withSavedChange';

const comparedKeys = [
  'achAccounts',
  'bankCards',
  'paypalAccounts',
  'plaidLinked',
  'venmoAccounts',
  'blockedPaymentTypes',
  'preferredPaymentMethods',
] as const satisfies (keyof WalletUpdate)[];
export type WalletKey = (typeof comparedKeys)[number];

const alwaysCompared = ['walletLoaded', 'preferredPaymentMethods', 'preferredBankCardMcc'] as const;

/** For whom a load was started. Its answer belongs to nobody else. */
function owner() {
  const { accountSeats, user, payment } = store.getState();
  return {
    accountId: accountSeats.account.accountId,
    userId: user.user.userId,
    session: currentSession(),
    since: payment.since,
  };
}
type Owner = ReturnType<typeof owner>;

const isStillThere = (started: Owner) =>
  Object.entries(owner()).every(([key, value]) => value === started[key as keyof Owner]);

/** Has the trust service say of each bank whether it needs a backup, as far as it answers. */
async function askForBackups(started: Owner, bankAccountIds: string[], needs: Map<string, boolean>) {
  for (const id of bankAccountIds) {
    if (!started.userId || !isStillThere(started)) return;
    // One after the other: the service takes only so many questions at once.
    const answer = await postSpendingAndLimitation(started.userId, PaymentMethodType.BANK_ACCOUNT, 0, id);
    if (answer?.success) needs.set(id, answer.data?.requires_backup_payment === true);
  }
}

const heldAccount = (id: string) =>
  store.getState().payment.achAccounts.find(({ bankAccountId }) => bankAccountId === id);

/** Brings what the trust service has said after the wallet was stored. */
function noteBackups(started: Owner, needs: Map<string, boolean>): void {
  if (!isStillThere(started)) return;
  for (const [achAccountId, backupPaymentMethodRequired] of needs) {
    if (heldAccount(achAccountId)?.backupPaymentMethodRequired === backupPaymentMethodRequired) continue;
    store.dispatch({ type: 'UPDATE_ACH_ACCOUNT', achAccountId, account: { backupPaymentMethodRequired } });
  }
}

/** Answers whether the wallet came. */
async function load(keys: readonly WalletKey[] = comparedKeys): Promise<boolean> {
  const started = owner();
  const { accountId, userId } = started;
  if (!accountId || !userId) return false;
  const before = store.getState().payment;

  const wallet = await loadBesideChanges(
    async () => (await fetchQuery(GET_WALLET, { input: { accountId, userId } }))?.getWallet,
    (found, of, value) => found && withSavedChange(found, of, value),
  );
  if (!wallet) return false;

  const blockedPaymentTypes = (wallet.blockedPaymentTypes ?? []) as PaymentMethodType[];
  const banks = (wallet.achAccounts ?? []).filter(isHeld);
  const needs = new Map<string, boolean>();
  const ids = banks.map(({ bankAccountId }) => bankAccountId);
  const asking = askForBackups(started, ids, needs);
  // Nobody is kept from their banks and cards by another service's trouble.
  await soon(asking);
  if (!isStillThere(started)) return true;

  const achAccounts = banks.map((account) => {
    const { bankAccountId: id } = account;
    // Until the service answers, what it has said before holds. Undefined if it never has.
    const isBackupNeeded = needs.get(id) ?? heldAccount(id)?.backupPaymentMethodRequired;
    return bankAccountRecord(account, blockedPaymentTypes, isBackupNeeded);
  });
  const bankCards = (wallet.creditCards ?? [])
    .filter(isHeld)
    .map((card) => bankCardRecord(card, blockedPaymentTypes));
  const paypalAccounts = (wallet.paypalAccounts ?? [])
    .filter(isHeld)
    .map((each) => paypalRecord(each, blockedPaymentTypes));
  const { phoneNumber } = store.getState().user.user;
  const loaded = {
    walletLoaded: true,
    achAccounts,
    bankCards,
    paypalAccounts,
    plaidLinked: wallet.plaidLinked ?? false,
    venmoAccounts: wallet.venmoLinked ? [{ status: 'ACTIVE', phoneNumber }] : [],
    blockedPaymentTypes,
    preferredPaymentMethods: preferredMethods(wallet.preferredPaymentMethods, {
      achAccounts,
      bankCards,
      paypalAccounts,
    }),
    preferredBankCardMcc: Object.fromEntries(
      bankCards.map(({ bankCardId, preferredMccId }) => [bankCardId, preferredMccId ?? null]),
    ),
  } satisfies WalletUpdate;

  const held = store.getState().payment;
  const changed = [...new Set([...keys, ...alwaysCompared])].filter(
    (key) => !isSameData(loaded[key], held[key]),
  );
  // Something was added or removed while this was on its way: the answer may be older than that.
  if (changed.some((key) => held[key] !== before[key])) return load(keys);

  const update: WalletUpdate = Object.fromEntries(changed.map((key) => [key, loaded[key]]));
  if (Object.keys(update).length > 0) store.dispatch({ type: 'UPDATE_PAYMENT_ACCOUNTS', ...update });
  void asking.then(() => noteBackups(started, needs));
  return true;
}

const loads = ofSession(() => ({
  running: new Set<Promise<boolean>>(),
  /** The last load that has ended brought nothing: what is held may be old. */
  isBehind: false,
  cameAt: 0,
}));

/**
 * Loads the member's funding sources and stores what has changed. Never rejects: the answer is whether they came. A
 * failed load leaves what is held, and `walletLoaded` as it was, and is made up for later.
 */
export function loadFundingSources(keys?: readonly WalletKey[]): Promise<boolean> {
  const own = loads();
  const loading: Promise<boolean> = load(keys).finally(() => own.running.delete(loading));
  void loading.then((hasCome) => {
    own.isBehind = !hasCome;
    if (hasCome) own.cameAt = Date.now();
    // Nobody's sources would be asked for without an end.
    else if (store.getState().user.user.userId) askAgainLater(loadMissingSources);
  });
  own.running.add(loading);
  return loading;
}

/** The same after a source was added, until the wallet names it too. */
export function loadWithSource(id: string | null | undefined): Promise<void> {
  const isThere = () => {
    const { achAccounts, bankCards } = store.getState().payment;
    return !id || [...achAccounts, ...bankCards].some((source) => source.id === id);
  };
  // It may be one that the member has just removed.
  if (id) noteHeld(`source/status/${id}`, null);
  return whileAwaited(() => loadUntil(isThere, loadFundingSources));
}

/** A bank may have been restricted since, or a card have expired. What no page has asked for yet nobody needs. */
export async function renewSources(): Promise<void> {
  const { running, cameAt } = loads();
  if (store.getState().payment.walletLoaded && running.size === 0 && isOld(cameAt))
    await loadFundingSources();
}

/** For whoever needs the wallet and may be the first to ask, or the first after a failure. */
export async function loadMissingSources(): Promise<void> {
  const own = loads();
  const firstRunning = () => own.running.values().next().value;
  // It may fail. What nobody has asked for has to begin at once to be known as that.
  if (own.running.size > 0) await firstRunning();
  if (!store.getState().payment.walletLoaded || own.isBehind) await (firstRunning() ?? loadFundingSources());
}
