import { bankAccountsOf } from './bankAccounts.ts';
import type { Domain } from './domain.ts';
import { bankCardsOf, paypalAccountsOf, preferencesOf } from './funding.ts';
import type { Member } from './members.ts';
import type { SignedIn } from './sessions.ts';
import type { World } from './world.ts';

export interface WalletsState {
  /** What the wallet was at each of a member's latest requests, the oldest first. */
  latestWallets: Map<string, { at: number; wallet: Wallet }[]>;
}

declare module './world.ts' {
  interface World extends WalletsState {}
}

export const domain: Domain<WalletsState> = { empty: () => ({ latestWallets: new Map() }) };

type Wallet = ReturnType<typeof walletNow>;

/** The funding sources of an account, and what they are preferred for. */
function walletNow(world: World, member: Member, accountId: string) {
  return {
    creditCards: bankCardsOf(world, accountId),
    // Removed ones go on being named, by their status.
    achAccounts: world.bankAccounts.filter((account) => account.accountId === accountId),
    paypalAccounts: paypalAccountsOf(world, accountId),
    plaidLinked: bankAccountsOf(world, { accountId }).length > 0,
    venmoLinked: member.venmoLinked,
    blockedPaymentTypes: member.blockedPaymentTypes,
    preferredPaymentMethods: preferencesOf(world, accountId),
  };
}

const BEHIND_MS = 1500;

/** Only requests change a wallet: what it was then, the first request since has found. */
export function noteWallet(world: World, { member, session: { accountId } }: SignedIn): void {
  if (!member.walletIsBehind) return;
  const now = Date.now();
  const latest = (world.latestWallets.get(accountId) ?? []).filter(({ at }) => at > now - BEHIND_MS);
  latest.push({ at: now, wallet: structuredClone(walletNow(world, member, accountId)) });
  world.latestWallets.set(accountId, latest);
}

export const walletOf = (world: World, member: Member, accountId: string): Wallet =>
  world.latestWallets.get(accountId)?.[0]?.wallet ?? walletNow(world, member, accountId);
