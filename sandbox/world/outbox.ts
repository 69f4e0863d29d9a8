/*
 * Collects outgoing messages in the world's outbox, oldest first, instead of delivering them.
 */
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';

export interface OutboxMessage {
  id: string;
  at: string;
  channel: 'sms' | 'email';
  to: string;
  text: string;
  code?: string;
}

export interface OutboxState {
  outbox: OutboxMessage[];
}

declare module './world.ts' {
  interface World extends OutboxState {}
}

export const domain: Domain<OutboxState> = {
  empty: () => ({ outbox: [] }),
};

/**
 * The message is spread last, so an id or at that got past the type would replace the fresh one.
 */
export function send(world: OutboxState, message: Omit<OutboxMessage, 'id' | 'at'>): void {
  world.outbox.push({ id: newId(), at: new Date().toISOString(), ...message });
}
