import { apiHost } from '../settings';
import { hasPage } from './storage';

export interface OutsideEvents {
  /** `tapped`: the member tapped it in the phone's notification list while the app was away. */
  push: {
    message: {
      data?: Record<string, unknown>;
      notification?: { title?: string; body?: string; android?: { imageUrl?: string } };
    };
    tapped?: boolean;
  };
  link: { params?: Record<string, unknown>; error?: unknown };
  inAppMessage: {
    title: string;
    text?: string;
    picture?: string;
    buttons: { label: string; url?: string; action?: { type: string; data?: string } }[];
  };
  appState: { state: 'active' | 'background' | 'inactive' };
  /** Android's back button. */
  hardwareBack: object;
}

export type OutsideEvent = {
  [K in keyof OutsideEvents]: { type: K } & OutsideEvents[K];
}[keyof OutsideEvents];

const streamed = ['push', 'link', 'inAppMessage'] as const;
const listeners = new Set<(event: OutsideEvent) => void>();
let stream: EventSource | undefined;

export function emitOutside(event: OutsideEvent) {
  for (const listener of [...listeners]) listener(event);
}

/** The sandbox sends what the push, link and messaging services would bring to a phone. */
function connect() {
  if (stream || !hasPage || typeof EventSource === 'undefined') return;
  stream = new EventSource(`${apiHost}/sandbox/events`);
  for (const type of streamed) {
    stream.addEventListener(type, (event) => {
      emitOutside({ type, ...JSON.parse((event as MessageEvent<string>).data) });
    });
  }
}

export function onOutside<K extends keyof OutsideEvents>(
  type: K,
  handler: (event: OutsideEvents[K]) => void,
): () => void {
  const listener = (event: OutsideEvent) => {
    if (event.type === type) handler(event as unknown as OutsideEvents[K]);
  };
  listeners.add(listener);
  if ((streamed as readonly string[]).includes(type)) connect();
  return () => {
    listeners.delete(listener);
  };
}
