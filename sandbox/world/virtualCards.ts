import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';

export interface VirtualCardsState {
  virtualCards: VirtualCard[];
}

declare module './world.ts' {
  interface World extends VirtualCardsState {}
}

export const domain: Domain<VirtualCardsState> = { empty: () => ({ virtualCards: [] }) };

/** A card without plastic. Its purchase is what the member pays with it. */
export interface VirtualCard {
  virtualCardId: string;
  purchaseId: string;
  accountId: string;
  status: 'ACTIVE' | 'USED' | 'CANCELLED' | 'EXPIRED';
  /** What it may be charged at most. */
  limitCents: number;
  /** The latest first. */
  payments: CardPayment[];
}

/** What a shop took, as the card network reports it. */
export interface CardPayment {
  virtualCardTransactionId: string;
  merchantId: string;
  cents: number;
  /** A shop reserves an amount first, and collects it later. */
  isCollected: boolean;
  at: string;
}

interface Sale {
  purchaseId: string;
  accountId: string;
  merchantId: string;
  cents: number;
  at: string;
}

/** What is special about a card. */
export interface CardDetails {
  status?: VirtualCard['status'];
  isCollected?: boolean;
}

/** The card of a purchase. It has been used up there unless its status says otherwise. */
export function addVirtualCard(
  world: VirtualCardsState,
  { purchaseId, accountId, merchantId, cents, at }: Sale,
  { status = 'USED', isCollected = true }: CardDetails = {},
): VirtualCard {
  const payment = {
    virtualCardTransactionId: seedId(`card payment of ${purchaseId}`),
    merchantId,
    cents,
    isCollected,
    at,
  };
  const card: VirtualCard = {
    virtualCardId: seedId(`virtual card of ${purchaseId}`),
    purchaseId,
    accountId,
    status,
    limitCents: cents,
    payments: status === 'USED' ? [payment] : [],
  };
  world.virtualCards.push(card);
  return card;
}

export const virtualCardOf = (world: VirtualCardsState, purchaseId: string): VirtualCard | undefined =>
  world.virtualCards.find((card) => card.purchaseId === purchaseId);

export const virtualCardsOf = (world: VirtualCardsState, accountId: string): VirtualCard[] =>
  world.virtualCards.filter((card) => card.accountId === accountId);

export const usedCents = ({ payments }: VirtualCard): number =>
  payments.reduce((sum, { cents }) => sum + cents, 0);
