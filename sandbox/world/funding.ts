import { billingAddressOf } from './addresses.ts';
import { spentCents } from './amountLimits.ts';
import { centsOf, type LedgerState } from './balances.ts';
import { type BankAccount, type BankAccountsState, bankAccountsOf } from './bankAccounts.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';
import type { Member } from './members.ts';
import { notYours } from './ownership.ts';
import { type Standing, trusted } from './standing.ts';

export interface BankCard extends Standing {
  bankCardId: string;
  /** The account in this service that holds it: a personal or a business one. */
  accountId: string;
  cardType: 'DEBIT' | 'CREDIT' | 'PREPAID';
  cardProcesser: string;
  cardholderName: string;
  lastFourDigits: string;
  expirationMonth: number;
  expirationYear: number;
  country: string;
  nickname: string | null;
  preferredMccId: string | null;
  addressId: string | null;
  /** The member proved the card by the amounts on its statement. */
  authChargeVerified: boolean;
  /** Checks by other means, the newest first. */
  verifications: { status: 'PENDING' | 'VERIFIED' | 'FAILED' }[];
  /** Small holds that were placed on it, the newest first. The amount is for the bank's statement only. */
  chargeChecks: { cents: number; bankChargeExpiry: string; failedAttempts: number }[];
  createdAt: string;
  updatedAt: string;
}

export interface PaypalAccount extends Standing {
  paypalVaultId: string;
  accountId: string;
  email: string;
  status: string;
  /** PayPal takes no money for it. */
  refusesPayouts: boolean;
}

export const preferenceRoles = [
  'primary_payment_method',
  'backup_payment_method',
  'gift_cards_payment_method',
  'one_time_cards_payment_method',
  'deposits_payment_method',
] as const;
export type PreferenceRole = (typeof preferenceRoles)[number];

export type SourceType = 'BANK_ACCOUNT' | 'BANK_CARD' | 'PAYPAL';

export interface PaymentPreference {
  paymentPreferenceId: string;
  accountId: string;
  payment_method_id: string;
  payment_method_type: SourceType;
  payment_method_role: PreferenceRole;
  /** Nobody chose it: it was there when one was needed. */
  system_created: boolean;
}

/** Money that was taken from a funding source. */
export interface Charge {
  accountId: string;
  payment_method_type: SourceType;
  payment_method_id: string;
  cents: number;
  at: string;
}

export interface FundingState extends BankAccountsState {
  bankCards: BankCard[];
  paypalAccounts: PaypalAccount[];
  /** What members have removed. It still stands in their history. */
  formerSources: (BankCard | PaypalAccount)[];
  paymentPreferences: PaymentPreference[];
  charges: Charge[];
}

declare module './world.ts' {
  interface World extends FundingState {}
  interface Gifts {
    /** Each is a valid Visa but for what is said of it. */
    bankCards: Partial<BankCard>[];
    paypalAccounts: Partial<PaypalAccount>[];
    /** Ids of funding sources that the member was given, by the role that they play. */
    preferredPaymentMethods: { [role in PreferenceRole]?: string };
    /** How often the member has paid from a bank account. */
    bankPayments: number;
  }
}

export const domain: Domain<Omit<FundingState, keyof BankAccountsState>> = {
  empty: () => ({
    bankCards: [],
    paypalAccounts: [],
    formerSources: [],
    paymentPreferences: [],
    charges: [],
  }),
  give: {
    bankCards: (world, { userId, accountId }, cards) => {
      world.bankCards = world.bankCards.filter((each) => each.accountId !== accountId);
      const addressId = billingAddressOf(world, userId);
      for (const card of cards) addBankCard(world, accountId, { addressId, ...card });
    },
    paypalAccounts: (world, { accountId }, accounts) => {
      world.paypalAccounts = world.paypalAccounts.filter((each) => each.accountId !== accountId);
      for (const account of accounts) addPaypalAccount(world, accountId, account);
    },
    bankPayments: (world, { accountId }, count) => {
      world.charges = world.charges.filter((each) => each.accountId !== accountId);
      const payment = {
        accountId,
        payment_method_type: 'BANK_ACCOUNT',
        payment_method_id: '',
        cents: 500,
      } as const;
      for (let paid = 0; paid < count; paid += 1) {
        world.charges.push({ ...payment, at: new Date().toISOString() });
      }
    },
    preferredPaymentMethods: (world, { accountId }, roles) => {
      world.paymentPreferences = world.paymentPreferences.filter((each) => each.accountId !== accountId);
      for (const [role, id] of Object.entries(roles)) {
        const { type } = ownSource(world, accountId, id);
        prefer(world, {
          accountId,
          payment_method_id: id,
          payment_method_type: type,
          payment_method_role: role as PreferenceRole,
        });
      }
    },
  },
};

export function addBankCard(world: FundingState, accountId: string, details: Partial<BankCard>): BankCard {
  const now = new Date().toISOString();
  const card: BankCard = {
    ...trusted,
    bankCardId: newId(),
    accountId,
    cardType: 'DEBIT',
    cardProcesser: 'VISA',
    cardholderName: 'Member',
    lastFourDigits: '4242',
    expirationMonth: 9,
    expirationYear: new Date().getFullYear() + 3,
    country: 'US',
    nickname: null,
    preferredMccId: null,
    addressId: null,
    authChargeVerified: true,
    verifications: [],
    chargeChecks: [],
    createdAt: now,
    updatedAt: now,
    ...details,
  };
  world.bankCards.push(card);
  return card;
}

export function addPaypalAccount(
  world: FundingState,
  accountId: string,
  details: Partial<PaypalAccount>,
): PaypalAccount {
  const account: PaypalAccount = {
    ...trusted,
    paypalVaultId: newId(),
    accountId,
    email: 'member@zelto.test',
    status: 'ACTIVE',
    refusesPayouts: false,
    ...details,
  };
  world.paypalAccounts.push(account);
  return account;
}

const heldBy = <Held extends { accountId: string }>(list: Held[], accountId: string): Held[] =>
  list.filter((each) => each.accountId === accountId);

export const bankCardsOf = (world: FundingState, accountId: string) => heldBy(world.bankCards, accountId);
export const paypalAccountsOf = (world: FundingState, accountId: string) =>
  heldBy(world.paypalAccounts, accountId);

/** The card that paid once, whether the member still has it or not. */
export const cardThatPaid = (world: FundingState, accountId: string, id: string | null | undefined) =>
  heldBy([...world.bankCards, ...world.formerSources], accountId).find(
    (source): source is BankCard => 'bankCardId' in source && source.bankCardId === id,
  );
export const paypalThatPaid = (world: FundingState, accountId: string, id: string | null | undefined) =>
  heldBy([...world.paypalAccounts, ...world.formerSources], accountId).find(
    (source): source is PaypalAccount => 'paypalVaultId' in source && source.paypalVaultId === id,
  );

export const preferencesOf = (world: FundingState, accountId: string) =>
  heldBy(world.paymentPreferences, accountId);

export function ownBankCard(world: FundingState, accountId: string, id: unknown): BankCard {
  const card = bankCardsOf(world, accountId).find(({ bankCardId }) => bankCardId === id);
  if (!card) throw notYours();
  return card;
}

export const isExpired = ({ expirationYear, expirationMonth }: BankCard) =>
  new Date(expirationYear, expirationMonth) <= new Date();

/** Every funding source that an account can use. */
function sourcesOf(world: FundingState, accountId: string) {
  return [
    ...bankAccountsOf(world, { accountId }).map((source) => ({
      type: 'BANK_ACCOUNT' as const,
      id: source.bankAccountId,
      source,
    })),
    ...bankCardsOf(world, accountId).map((source) => ({
      type: 'BANK_CARD' as const,
      id: source.bankCardId,
      source,
    })),
    ...paypalAccountsOf(world, accountId).map((source) => ({
      type: 'PAYPAL' as const,
      id: source.paypalVaultId,
      source,
    })),
  ];
}

export const hasSource = (world: FundingState, accountId: string): boolean =>
  sourcesOf(world, accountId).length > 0;

export function ownSource(world: FundingState, accountId: string, id: unknown, type?: unknown) {
  const own = sourcesOf(world, accountId).find((each) => each.id === id && each.type === (type ?? each.type));
  if (!own) throw notYours();
  return own;
}

/** Takes money from a funding source. */
export function charge(world: FundingState, wanted: Omit<Charge, 'at'>): Charge {
  const { accountId, payment_method_type, payment_method_id, cents } = wanted;
  const { type, source } = ownSource(world, accountId, payment_method_id, payment_method_type);
  if (type === 'BANK_ACCOUNT') source.cents -= cents;
  if (source.limitedTierLevel !== null) source.limitedTierSpentCents += cents;
  const charged = { ...wanted, at: new Date().toISOString() };
  world.charges.push(charged);
  return charged;
}

export const bankPaymentsOf = (world: FundingState, accountId: string): number =>
  heldBy(world.charges, accountId).filter((each) => each.payment_method_type === 'BANK_ACCOUNT').length;

/** Dollars in a month from which on a member spends much. */
const MUCH = 500;

/** A bank pays days later: until then something else has to stand behind the payments of a member unknown who spends much. */
export const needsBackup = (
  world: LedgerState,
  { kycStatus }: Member,
  { needsBackup, accountId }: BankAccount,
): boolean =>
  needsBackup || (!kycStatus.startsWith('PASS') && spentCents(world, accountId, 'MONTHLY') >= centsOf(MUCH));

/** What was spent from all sources that share the limit of tier 1. */
export const tier1SpentCents = (world: FundingState, accountId: string): number =>
  sourcesOf(world, accountId)
    .filter(({ source }) => source.limitedTierLevel === 1)
    .reduce((sum, { source }) => sum + source.limitedTierSpentCents, 0);

/** One method for each role; a new choice takes the place of the old one. */
export function prefer(
  world: FundingState,
  wanted: Omit<PaymentPreference, 'paymentPreferenceId' | 'system_created'> & Partial<PaymentPreference>,
): PaymentPreference {
  const { accountId, payment_method_id, payment_method_type, payment_method_role } = wanted;
  ownSource(world, accountId, payment_method_id, payment_method_type);
  const choice = { paymentPreferenceId: newId(), system_created: false, ...wanted };
  world.paymentPreferences = world.paymentPreferences.filter(
    (each) => each.accountId !== accountId || each.payment_method_role !== payment_method_role,
  );
  world.paymentPreferences.push(choice);
  return choice;
}

/** A source that is gone cannot be preferred. */
export function forgetPreferences(world: FundingState, accountId: string): void {
  const held = new Set(sourcesOf(world, accountId).map(({ id }) => id));
  world.paymentPreferences = world.paymentPreferences.filter(
    (each) => each.accountId !== accountId || held.has(each.payment_method_id),
  );
}

export function removeBankCard(world: FundingState, accountId: string, id: unknown): void {
  const card = ownBankCard(world, accountId, id);
  world.bankCards = world.bankCards.filter((each) => each !== card);
  world.formerSources.push(card);
  forgetPreferences(world, accountId);
}

export function removePaypalAccount(world: FundingState, accountId: string, id: unknown): void {
  const { source } = ownSource(world, accountId, id, 'PAYPAL');
  world.paypalAccounts = world.paypalAccounts.filter((each) => each !== source);
  world.formerSources.push(source as PaypalAccount);
  forgetPreferences(world, accountId);
}
