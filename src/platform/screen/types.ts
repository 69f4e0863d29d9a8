import type { ComponentType, ReactNode } from 'react';

/** The phone's own chrome around the app. */
export interface Screen {
  hideStatusBar(): void;
  /** The background applies where the platform has one. */
  showStatusBar(background?: string): void;
  /** The clock and symbols of the status bar. Dark until a page says otherwise. */
  setStatusBarText(shade: 'dark' | 'light'): void;
  /** Stands around the navigator, whose pages decide on an iPhone what the status bar looks like. */
  Frame: ComponentType<{ children: ReactNode }>;
  lockPortrait(): Promise<void>;
  lockLandscape(): Promise<void>;
  /** Whichever way the phone is held. */
  allowTurning(): Promise<void>;
  /** The app-tracking question, asked on iOS only. */
  requestTracking(): Promise<void>;
}
