/**
 * Takes an error and returns nothing, so callers cannot learn whether it was sent.
 */
export interface CrashReporter {
  recordError(error: Error): void;
}
