export interface ProductAnalytics {
  identify(userId: string): Promise<void>;
  screen(name: string, properties?: Record<string, unknown>): Promise<void>;
  track(event: string, properties?: Record<string, unknown>): Promise<void>;
  flush(): Promise<void>;
}
