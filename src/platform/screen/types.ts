/** The phone's own chrome around the app. */
export interface Screen {
  hideStatusBar(): void;
  /** Dark content; the background applies where the platform has one. */
  showStatusBar(background?: string): void;
  lockPortrait(): Promise<void>;
  lockLandscape(): Promise<void>;
  /** The app-tracking question, asked on iOS only. */
  requestTracking(): Promise<void>;
}
