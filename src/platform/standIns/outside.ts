import { apiHost } from '../settings';
import { setting } from './settings';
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
  /** An address of the app's own scheme that reaches the running app. */
  address: { url: string };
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

let covers = 0;

/**
 * What belongs to the system lies over the app. Android sends the app to the background for it, and whoever listens hears that
 * the member is back before the answer is there. What the answer changes on the phone has changed by then.
 */
export async function coverApp<Answer>(open: () => Promise<Answer>, isOtherApp = false): Promise<Answer> {
  const state = isOtherApp || setting('os') === 'android' ? 'background' : 'inactive';
  covers += 1;
  if (covers === 1) emitOutside({ type: 'appState', state });
  try {
    return await open();
  } finally {
    covers -= 1;
    if (covers === 0) emitOutside({ type: 'appState', state: 'active' });
  }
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
