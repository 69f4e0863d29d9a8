import { apiHost } from '../settings';
import { hasPage } from './storage';

export interface OutsideEvents {
  /** `opened`: the member tapped it in the phone's notification list while the app was away. */
  push: {
    message: {
      data?: Record<string, unknown>;
      notification?: { title?: string; body?: string; android?: { imageUrl?: string } };
    };
    opened?: boolean;
  };
  /** The app was opened, by a link or without one. */
  link: { params?: Record<string, unknown>; error?: unknown };
  /** A press in a message of the in-app messaging service. */
  inApp: { action?: { type: string; data?: string }; url?: string };
  appState: { state: 'active' | 'background' | 'inactive' };
  /** Android's back button. */
  hardwareBack: object;
}

export type OutsideEvent = {
  [K in keyof OutsideEvents]: { type: K } & OutsideEvents[K];
}[keyof OutsideEvents];

const streamed: string[] = ['push', 'link', 'inApp'] satisfies (keyof OutsideEvents)[];
const listeners = new Set<(event: OutsideEvent) => void>();
let stream: EventSource | undefined;

export function emitOutside(event: OutsideEvent) {
  for (const listener of [...listeners]) listener(event);
}

/** The sandbox sends what the push, link and messaging services would bring to a phone. */
function connect() {
  if (stream || !hasPage || typeof EventSource === 'undefined') return;
  stream = new EventSource(`${apiHost}/sandbox/events`);
  stream.onmessage = ({ data }: MessageEvent<string>) => {
    const event = JSON.parse(data);
    if (streamed.includes(event.type)) emitOutside(event);
  };
}

export function onOutside<K extends keyof OutsideEvents>(
  type: K,
  handler: (event: OutsideEvents[K]) => void,
): () => void {
  const listener = (event: OutsideEvent) => {
    if (event.type === type) handler(event as unknown as OutsideEvents[K]);
  };
  listeners.add(listener);
  if (streamed.includes(type)) connect();
  return () => {
    listeners.delete(listener);
  };
}
