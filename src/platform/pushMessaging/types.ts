export interface PushMessage {
  data?: Record<string, unknown>;
  notification?: { title?: string; body?: string; android?: { imageUrl?: string } };
}

export interface PushMessaging {
  /** Null when the push service has no token for this phone. */
  getToken(): Promise<string | null>;
  /** No message comes for the token any more, whatever the backend knows. The next `getToken` brings another one. */
  deleteToken(): Promise<void>;
  onTokenRefresh(handler: (token: string) => void): () => void;
  onForegroundMessage(handler: (message: PushMessage) => void): () => void;
  /** A tap on a system notification that brought the app back. Never removed. */
  onOpenedFromBackground(handler: (message: PushMessage) => void): void;
  /** For messages that the phone does not show by itself. iOS only; must be set before the root component is registered. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
}
