/** Facts about the phone and the installed app. Every asynchronous read may fail on its own. */
export interface DeviceInfo {
  readonly os: 'ios' | 'android';
  /** The app's version, such as "1.0.0", and its build number. */
  readonly version: string;
  readonly build: string;
  /** Version and build in one text, such as "1.0.0.42". */
  readableVersion(): string;
  uniqueId(): Promise<string>;
  systemName(): string;
  systemVersion(): string;
  isTablet(): boolean;
  brand(): string;
  model(): string;
  isEmulator(): Promise<boolean>;
  carrier(): Promise<string>;
  macAddress(): Promise<string>;
  /** Two upper-case letters. */
  country(): string;
}
