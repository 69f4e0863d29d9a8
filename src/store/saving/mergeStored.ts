import { isRecord } from '@/utils/records';

export type Fields = Record<string, unknown>;

/**
 * Lays a stored copy over a slice. Depth 1 replaces whole fields; depth 2 keeps, inside a field that is a record,
 * what only the initial record has. So a copy from before a field existed comes back with that field at its
 * initial value. A field that has changed since the start is newer than its stored copy and stays.
 */
export function mergeStored(initial: Fields, current: Fields, stored: Fields, depth: 1 | 2): Fields {
  const merged = { ...current };
  for (const [field, value] of Object.entries(stored)) {
    if (current[field] === initial[field]) merged[field] = restoredField(initial[field], value, depth);
  }
  return merged;
}

function restoredField(initial: unknown, stored: unknown, depth: 1 | 2): unknown {
  if (Array.isArray(initial)) return Array.isArray(stored) ? stored : initial;
  if (isRecord(initial) && !isRecord(stored)) return initial;
  return depth === 2 && isRecord(initial) && isRecord(stored) ? { ...initial, ...stored } : stored;
}
