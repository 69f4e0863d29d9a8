/*
 * Merges the client error tables into one lookup by code; an unknown code is logged and gets the
 * generic internal record.
 */
import { AuthErrors } from './client/auth';
import { CardErrors } from './client/card';
import { Generic, GenericErrors } from './client/generic';
import { NetworkErrors } from './client/network';
import { PinErrors } from './client/pin';
import { reportError } from './errorLog';
import type { ErrorRecord } from './types';

/**
 * When two tables share a code, the one spread later wins.
 */
const records = new Map(
  Object.entries({ ...AuthErrors, ...CardErrors, ...GenericErrors, ...NetworkErrors, ...PinErrors }),
);

/** The table's own record: whoever changes anything works on a copy. */
export function getErrorPayloadByCode(code: string): Readonly<ErrorRecord> {
  const record = records.get(code);
  if (record) return record;
  reportError(`Unsupported error code: ${code}`);
  return records.get(Generic.INTERNAL) as ErrorRecord;
}
