import type { Domain } from './domain.ts';

/** What a test or a person may turn up or down. */
export interface Settings {
  accessTokenSeconds: number;
  codeSeconds: number;
  pinTokenSeconds: number;
  existenceChecksPerMinute: number;
  /** Per cent by which the rates of all gift cards have fallen since the app asked for them. */
  rateFall: number;
  /** For so long after a change the answers to reads don't know of it. */
  readsBehindMs: number;
}

export interface SettingsState {
  settings: Settings;
}

declare module './world.ts' {
  interface World extends SettingsState {}
}

export const domain: Domain<SettingsState> = {
  empty: () => ({
    settings: {
      accessTokenSeconds: 900,
      codeSeconds: 600,
      pinTokenSeconds: 600,
      existenceChecksPerMinute: 60,
      rateFall: 0,
      readsBehindMs: 0,
    },
  }),
};
