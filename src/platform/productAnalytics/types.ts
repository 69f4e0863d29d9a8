export interface ProductAnalytics {
  /** From then on the service itself reports installs, openings and updates, also of visitors. */
  start(): void;
  identify(userId: string): Promise<void>;
  screen(name: string, properties?: Record<string, unknown>): Promise<void>;
  track(event: string, properties?: Record<string, unknown>): Promise<void>;
  flush(): Promise<void>;
  /** Forgets the member: whoever comes next is a visitor that the service does not know. */
  reset(): Promise<void>;
}
