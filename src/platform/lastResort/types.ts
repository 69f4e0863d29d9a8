/** The last places an error reaches. The platform's own handling runs afterwards. */
export interface LastResort {
  onUncaughtError(handler: (error: unknown, fatal: boolean) => void): void;
  onNativeCrash(handler: (text: string) => void): void;
}
