/**
 * No method returns anything, so a caller cannot tell whether a replay records.
 */
export interface SessionReplay {
  log(level: 'error' | 'info' | 'debug', text: string, fatal?: boolean): void;
  startPage(name: string): void;
  identify(userId: string, traits: { displayName: string; Email: string }): void;
  anonymize(): void;
}
