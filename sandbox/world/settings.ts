/** What a test or a person may turn up or down. */
export interface Settings {
  accessTokenSeconds: number;
  codeSeconds: number;
  pinTokenSeconds: number;
  existenceChecksPerMinute: number;
}

export interface SettingsState {
  settings: Settings;
}
