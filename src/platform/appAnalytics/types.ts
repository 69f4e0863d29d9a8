export interface AppAnalytics {
  setUserProperty(name: string, value: string): Promise<void>;
  logEvent(name: string, params?: Record<string, string | number>): Promise<void>;
  logScreenView(params: { screen_name: string }): Promise<void>;
}
