import { centsOf } from './balances.ts';
import type { Domain, Receiver } from './domain.ts';
import { newId, seedId } from './ids.ts';
import { notYours } from './ownership.ts';
import type { World } from './world.ts';

export interface BankAccountsState {
  bankLogins: BankLogin[];
  bankAccounts: BankAccount[];
}

declare module './world.ts' {
  interface World extends BankAccountsState {}
  interface Gifts {
    /** What lies on each linked bank account, in dollars. */
    bankAccounts: number[];
  }
}

export const domain: Domain<BankAccountsState> = {
  empty: () => ({ bankLogins: [], bankAccounts: [] }),
  seed: seedBanks,
  give: { bankAccounts: giveBankAccounts },
};

/** A member's login at a bank, through which their accounts there are read. */
export interface BankLogin {
  bankInstitutionAuthId: string;
  /** Names the login when it is to be renewed. */
  memberId: string;
  userId: string;
  institutionName: string;
  /** The bank refuses it until the member signs in there again. */
  loginExpired: boolean;
}

/** A member's account at a bank, as the bank itself would report it. */
export interface BankAccount {
  bankAccountId: string;
  userId: string;
  bankInstitutionAuthId: string;
  type: 'CHECKING' | 'SAVING';
  accountName: string;
  lastFour: string;
  /** A removed account is kept for the payments that were made from it. */
  status: 'ENABLED' | 'DISABLED' | 'REMOVED';
  nickname: string | null;
  /** One of the member's addresses: the billing address. */
  addressId: string | null;
  createdAt: string;
  updatedAt: string;
  cents: number;
}

/** At most this much can be spent from a bank account before the bank has paid. */
const MOST_SPEND_POWER_CENTS = 50_000;

/** The accounts that the member has linked and not removed. */
export function bankAccountsOf(world: BankAccountsState, userId: string): BankAccount[] {
  return world.bankAccounts.filter((account) => account.userId === userId && account.status !== 'REMOVED');
}

export function ownBankAccount(world: BankAccountsState, userId: string, id: unknown): BankAccount {
  const account = bankAccountsOf(world, userId).find(({ bankAccountId }) => bankAccountId === id);
  if (!account) throw notYours();
  return account;
}

/** The login through which an account is read. */
export function loginOf(world: BankAccountsState, account: BankAccount): BankLogin {
  const login = world.bankLogins.find(
    ({ bankInstitutionAuthId }) => bankInstitutionAuthId === account.bankInstitutionAuthId,
  );
  if (!login) throw new Error(`Account ${account.bankAccountId} has no login.`);
  return login;
}

export function openBankLogin(
  world: BankAccountsState,
  details: Pick<BankLogin, 'userId' | 'institutionName'> & Partial<BankLogin>,
): BankLogin {
  const login = { bankInstitutionAuthId: newId(), memberId: newId(), loginExpired: false, ...details };
  world.bankLogins.push(login);
  return login;
}

export function addBankAccount(
  world: BankAccountsState,
  { userId, bankInstitutionAuthId }: BankLogin,
  details: Pick<BankAccount, 'type' | 'accountName' | 'lastFour' | 'cents'> & Partial<BankAccount>,
): BankAccount {
  const now = new Date().toISOString();
  const account: BankAccount = {
    bankAccountId: newId(),
    userId,
    bankInstitutionAuthId,
    status: 'ENABLED',
    nickname: null,
    addressId: null,
    createdAt: now,
    updatedAt: now,
    ...details,
  };
  world.bankAccounts.push(account);
  return account;
}

export const spendPowerCents = ({ cents }: BankAccount) =>
  Math.max(0, Math.min(cents, MOST_SPEND_POWER_CENTS));

function seedBanks(world: World): void {
  const addressId = seedId('Ada’s billing address');
  world.members.get(seedId('Ada'))?.addresses.push({
    addressId,
    type: 'BANK_ACCOUNT',
    streetAddressLine1: '240 Harbor Street',
    streetAddressLine2: null,
    city: 'Los Angeles',
    state: 'CA',
    postalCode: '90012',
    country: 'United States',
  });
  const harbor = openBankLogin(world, {
    bankInstitutionAuthId: seedId('Ada at First Harbor Bank'),
    memberId: seedId('Ada’s login at First Harbor Bank'),
    userId: seedId('Ada'),
    institutionName: 'First Harbor Bank',
  });
  addBankAccount(world, harbor, {
    bankAccountId: seedId('Ada’s bank account'),
    type: 'CHECKING',
    accountName: 'Everyday Checking',
    lastFour: '4821',
    addressId,
    cents: 184_230,
  });
}

function giveBankAccounts(world: World, { userId }: Receiver, dollars: number[]): void {
  world.bankLogins = world.bankLogins.filter((login) => login.userId !== userId);
  world.bankAccounts = world.bankAccounts.filter((account) => account.userId !== userId);
  if (dollars.length === 0) return;
  const login = openBankLogin(world, { userId, institutionName: 'First Harbor Bank' });
  for (const [index, balance] of dollars.entries()) {
    addBankAccount(world, login, {
      type: 'CHECKING',
      accountName: `Checking ${index + 1}`,
      lastFour: String(1001 + index),
      cents: centsOf(balance),
    });
  }
}
