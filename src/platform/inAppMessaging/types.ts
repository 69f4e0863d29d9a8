export interface InAppMessagingConfig {
  customActionHandler(action: { type: string; data?: string }, context: unknown): boolean;
  urlHandler(url: string, context: unknown): boolean;
  /** The token that the service asks for when its own has run out. */
  authHandler(): Promise<string | undefined>;
  inAppDisplayInterval: number;
  allowedProtocols: string[];
  useInMemoryStorageForInApps: boolean;
  expiringAuthTokenRefreshPeriod?: number;
  logApiCalls?: boolean;
}

export interface InAppMessaging {
  initialize(apiKey: string, config: InAppMessagingConfig): Promise<void>;
  setEmail(email: string | null): void;
  track(event: string, properties: Record<string, unknown>): void;
}
