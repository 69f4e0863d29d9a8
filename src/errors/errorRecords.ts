import { ClientError, FetchError, RozazEzuzodError } from './errorClasses';
import type { ErrorRecord } from './types';

/** Client errors are records themselves; any other error may carry one. Fails when there is no error at all. */
export function getErrorRecord(error: unknown): ErrorRecord | undefined {
  if (error instanceof RozazEzuzodError || error instanceof ClientError) return error;
  return (error as { errorRecord?: ErrorRecord }).errorRecord;
}

export function errorInstanceOf(error: unknown, code: string): boolean {
  return getErrorRecord(error)?.code === code;
}

/** The HTTP status of a failure: our own errors and the GraphQL client's spell it differently. */
export function getErrorStatus(error: unknown): number | undefined {
  const { status_code, statusCode } = error as { status_code?: number; statusCode?: number };
  return status_code || statusCode;
}

export function isZeltoRestError(error: unknown): error is FetchError & { errorRecord: ErrorRecord } {
  return error instanceof FetchError && Boolean(error.errorRecord);
}
