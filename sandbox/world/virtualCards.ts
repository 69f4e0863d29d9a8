import { randomInt } from 'node:crypto';
import { type BankAccountsState, bankAccountsOf } from './bankAccounts.ts';
import { DAY_MS } from './days.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { notYours } from './ownership.ts';

export interface VirtualCardsState {
  virtualCards: VirtualCard[];
  /** Dollars that a member's new one-time cards are made for, by member. */
  defaultCardBalances: Map<string, number>;
}

declare module './world.ts' {
  interface World extends VirtualCardsState {}
}

export const domain: Domain<VirtualCardsState> = {
  empty: () => ({ virtualCards: [], defaultCardBalances: new Map() }),
};

/** A card without plastic. Its purchase is what the member pays with it. */
export interface VirtualCard {
  virtualCardId: string;
  purchaseId: string;
  accountId: string;
  /** As it was left; `cardStatusOf` knows what time has made of it. */
  status: 'ACTIVE' | 'USED' | 'CANCELLED' | 'EXPIRED';
  /** What the vault tells the owner. */
  number: string;
  code: string;
  expiryMonth: number;
  expiryYear: number;
  /** When a one-time card runs out unused. A card in the phone's wallet is paid with again and again. */
  runsOutAt: string | null;
  /** What it may be charged at most. */
  limitCents: number;
  /** What pays when it is used: the balance first, as far as it was asked to, then the bank. */
  balanceCents: number;
  bankAccountId: string | null;
  /** The card that stands behind the bank. */
  bankCardId: string | null;
  /** The latest first. */
  payments: CardPayment[];
  /** What shops tried to take in vain. The latest first. */
  declines: DeclinedPayment[];
}

/** What a shop took, as the card network reports it. */
export interface CardPayment {
  virtualCardTransactionId: string;
  merchantId: string;
  cents: number;
  /** A shop reserves an amount first, and collects it later. */
  isCollected: boolean;
  at: string;
  /** What the shop asked for, in its own money. */
  currency?: string;
  amount?: number;
}

export interface DeclinedPayment extends CardPayment {
  reason: string;
}

interface Sale {
  purchaseId: string;
  accountId: string;
  merchantId: string;
  cents: number;
  at: string;
}

/** What is special about a card. */
export interface CardDetails extends Partial<Omit<VirtualCard, 'payments'>> {
  isCollected?: boolean;
}

const digits = (count: number) => Array.from({ length: count }, () => randomInt(10)).join('');

/** The last digit proves the others, as on every card. */
function withCheckDigit(start: string): string {
  const sum = [...start].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return start + ((10 - (sum % 10)) % 10);
}

/** `bin`: by which digits the issuer is known. */
export const newCardNumber = (bin = '539406') => withCheckDigit(bin + digits(9));

/** The card of a purchase. It has been used up there unless its status says otherwise. */
export function addVirtualCard(
  world: VirtualCardsState & BankAccountsState,
  { purchaseId, accountId, merchantId, cents, at }: Sale,
  { isCollected = true, ...details }: CardDetails = {},
): VirtualCard {
  const payment = {
    virtualCardTransactionId: seedId(`card payment of ${purchaseId}`),
    merchantId,
    cents,
    isCollected,
    at,
  };
  const { status = 'USED' } = details;
  const madeAt = new Date(at);
  const card: VirtualCard = {
    virtualCardId: seedId(`virtual card of ${purchaseId}`),
    purchaseId,
    accountId,
    status,
    number: newCardNumber(),
    code: digits(3),
    expiryMonth: madeAt.getUTCMonth() + 1,
    expiryYear: (madeAt.getUTCFullYear() + 3) % 100,
    // One that can still be used was made a moment ago, wherever it stands in the history.
    runsOutAt: new Date((status === 'ACTIVE' ? Date.now() : madeAt.getTime()) + DAY_MS).toISOString(),
    limitCents: cents,
    balanceCents: 0,
    bankAccountId: bankAccountsOf(world, { accountId })[0]?.bankAccountId ?? null,
    bankCardId: null,
    payments: status === 'USED' ? [payment] : [],
    declines: [],
    ...details,
  };
  world.virtualCards.push(card);
  return card;
}

export const cardStatusOf = ({ status, runsOutAt }: VirtualCard): VirtualCard['status'] =>
  status === 'ACTIVE' && runsOutAt && runsOutAt <= new Date().toISOString() ? 'EXPIRED' : status;

export const virtualCardOf = (world: VirtualCardsState, purchaseId: string): VirtualCard | undefined =>
  world.virtualCards.find((card) => card.purchaseId === purchaseId);

export const virtualCardsOf = (world: VirtualCardsState, accountId: string): VirtualCard[] =>
  world.virtualCards.filter((card) => card.accountId === accountId);

export function ownVirtualCard(world: VirtualCardsState, accountIds: string[], id: unknown): VirtualCard {
  const card = world.virtualCards.find(({ virtualCardId }) => virtualCardId === id);
  if (!card || !accountIds.includes(card.accountId)) throw notYours();
  return card;
}

export const isForWallet = ({ runsOutAt }: VirtualCard) => runsOutAt === null;

export const usedCents = ({ payments }: VirtualCard): number =>
  payments.reduce((sum, { cents }) => sum + cents, 0);
