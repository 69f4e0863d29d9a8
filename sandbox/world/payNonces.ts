import { refuse } from '../refusal.ts';
import type { Domain } from './domain.ts';

export interface PayNoncesState {
  spentNonces: Set<string>;
}

declare module './world.ts' {
  interface World extends PayNoncesState {}
}

export const domain: Domain<PayNoncesState> = { empty: () => ({ spentNonces: new Set() }) };

interface Payment {
  /** What the app says it got from the member's pay sheet. */
  nonce: unknown;
  instrument: string;
  cents: number;
}

/**
 * Takes money that a member has approved outside the app: exactly the amount on the sheet, and once. The sheet is the app's
 * stand-in for the payment gateway in a browser. It writes into the nonce what was approved: "APPLE_PAY:2550:an id".
 */
export function spendNonce(world: PayNoncesState, { nonce, instrument, cents }: Payment): void {
  const isApproved = typeof nonce === 'string' && nonce.startsWith(`${instrument}:${cents}:`);
  if (!isApproved || world.spentNonces.has(nonce)) throw refuse('PG-0002');
  world.spentNonces.add(nonce);
}
