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

export function send(world: OutboxState, message: Omit<OutboxMessage, 'id' | 'at'>): void {
  world.outbox.push({ id: newId(), at: new Date().toISOString(), ...message });
}
