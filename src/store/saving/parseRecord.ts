import { isRecord } from '@/utils/records';
import type { Fields } from './mergeStored';

/** The parser's own error quotes the text, which must not reach a log. */
export function parseRecord(text: string): Fields {
  let stored: unknown;
  try {
    stored = JSON.parse(text);
  } catch {}
  if (!isRecord(stored)) throw new Error('The stored entry is no record.');
  return stored;
}
