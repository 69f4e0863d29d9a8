/** The last places an error reaches. */
export interface LastResort {
  /** The handler answers whether the app can go on. If it cannot, the phone ends it. */
  onUncaughtError(handler: (error: unknown, fatal: boolean) => boolean): void;
  onNativeCrash(handler: (text: string) => void): void;
}
