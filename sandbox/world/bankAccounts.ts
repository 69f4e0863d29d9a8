import { billingAddressOf } from './addresses.ts';
import { centsOf } from './balances.ts';
import type { Domain, Receiver } from './domain.ts';
import { newId } from './ids.ts';
import { notYours } from './ownership.ts';
import { type Standing, trusted } from './standing.ts';
import type { World } from './world.ts';

/** A session, or a member: then it is the personal account. */
type Holder = { accountId: string };

export interface BankAccountsState {
  bankLogins: BankLogin[];
  bankAccounts: BankAccount[];
}

declare module './world.ts' {
  interface World extends BankAccountsState {}
  interface Gifts {
    /** What lies on each linked bank account, in dollars, or more about the account. */
    bankAccounts: (number | BankGift)[];
  }
}

type BankGift = { dollars: number; loginExpired?: boolean } & Partial<BankAccount>;

export const domain: Domain<BankAccountsState> = {
  empty: () => ({ bankLogins: [], bankAccounts: [] }),
  give: { bankAccounts: giveBankAccounts },
};

/** A member's login at a bank, through which their accounts there are read. */
export interface BankLogin {
  bankInstitutionAuthId: string;
  /** Names the login when it is to be renewed. */
  memberId: string;
  /** The personal or business account that linked the bank. */
  accountId: string;
  institutionName: string;
  /** A PNG in Base64. */
  institutionLogo: string | null;
  /** The bank refuses it until the member signs in there again. */
  loginExpired: boolean;
}

/** A member's account at a bank, as the bank itself would report it. */
export interface BankAccount extends Standing {
  bankAccountId: string;
  accountId: string;
  bankInstitutionAuthId: string;
  /** Only accounts that were linked in the older way have one. */
  plaidCredentialId: string | null;
  type: 'CHECKING' | 'SAVING';
  accountName: string;
  lastFour: string;
  /** A removed account is kept for the payments that were made from it. */
  status: 'ENABLED' | 'DISABLED' | 'REMOVED';
  nickname: string | null;
  /** A payment from it needs a card behind it, whoever the member is. */
  needsBackup: boolean;
  /** One of the member's addresses: the billing address. */
  addressId: string | null;
  createdAt: string;
  updatedAt: string;
  cents: number;
}

/** At most this much can be spent from a bank account before the bank has paid. */
const MOST_SPEND_POWER_CENTS = 50_000;

/** The bank accounts that were linked and not removed. */
export function bankAccountsOf(world: BankAccountsState, { accountId }: Holder): BankAccount[] {
  return world.bankAccounts.filter((each) => each.accountId === accountId && each.status !== 'REMOVED');
}

export function ownBankAccount(world: BankAccountsState, holder: Holder, id: unknown): BankAccount {
  const account = bankAccountsOf(world, holder).find(({ bankAccountId }) => bankAccountId === id);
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
  details: Pick<BankLogin, 'accountId' | 'institutionName'> & Partial<BankLogin>,
): BankLogin {
  const login: BankLogin = {
    bankInstitutionAuthId: newId(),
    memberId: newId(),
    institutionLogo: null,
    loginExpired: false,
    ...details,
  };
  world.bankLogins.push(login);
  return login;
}

export function addBankAccount(
  world: BankAccountsState,
  { accountId, bankInstitutionAuthId }: BankLogin,
  details: Pick<BankAccount, 'type' | 'accountName' | 'lastFour' | 'cents'> & Partial<BankAccount>,
): BankAccount {
  const now = new Date().toISOString();
  const account: BankAccount = {
    ...trusted,
    bankAccountId: newId(),
    accountId,
    bankInstitutionAuthId,
    plaidCredentialId: null,
    status: 'ENABLED',
    nickname: null,
    needsBackup: false,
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

/** Each comes with a login and the member's address, so that it can pay unless the gift says otherwise. */
function giveBankAccounts(world: World, { userId, accountId }: Receiver, gifts: (number | BankGift)[]): void {
  world.bankLogins = world.bankLogins.filter((login) => login.accountId !== accountId);
  world.bankAccounts = world.bankAccounts.filter((account) => account.accountId !== accountId);
  for (const [index, gift] of gifts.entries()) {
    const { dollars, loginExpired, ...details } = typeof gift === 'number' ? { dollars: gift } : gift;
    const login = openBankLogin(world, { accountId, institutionName: 'First Harbor Bank', loginExpired });
    addBankAccount(world, login, {
      type: 'CHECKING',
      accountName: `Checking ${index + 1}`,
      lastFour: String(1001 + index),
      addressId: billingAddressOf(world, userId),
      cents: centsOf(dollars),
      ...details,
    });
  }
}
