import { newId } from './ids.ts';
import type { World } from './world.ts';

export interface OutboxMessage {
  id: string;
  at: string;
  channel: 'sms' | 'email';
  to: string;
  text: string;
  code?: string;
}

export function send(world: World, message: Omit<OutboxMessage, 'id' | 'at'>): void {
  world.outbox.push({ id: newId(), at: new Date().toISOString(), ...message });
}
