import { notYours } from './ownership.ts';

export interface BankAccountsState {
  bankAccounts: BankAccount[];
}

/** A member's account at a bank, as the bank itself would report it. */
export interface BankAccount {
  bankAccountId: string;
  userId: string;
  bankName: string;
  cents: number;
}

/** At most this much can be spent from a bank account before the bank has paid. */
const MOST_SPEND_POWER_CENTS = 50_000;

export function bankAccountsOf(world: BankAccountsState, userId: string): BankAccount[] {
  return world.bankAccounts.filter((account) => account.userId === userId);
}

export function ownBankAccount(world: BankAccountsState, userId: string, id: unknown): BankAccount {
  const account = bankAccountsOf(world, userId).find(({ bankAccountId }) => bankAccountId === id);
  if (!account) throw notYours();
  return account;
}

export const spendPowerCents = ({ cents }: BankAccount) =>
  Math.max(0, Math.min(cents, MOST_SPEND_POWER_CENTS));
