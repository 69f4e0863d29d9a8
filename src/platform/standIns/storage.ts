/** False in tests that run without a page: everything then lives in memory. */
export const hasPage = typeof document !== 'undefined';

const memory = new Map<string, string>();

export interface TextStorage {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
}

/** One area of the browser's storage. Areas never see each other's keys. */
export function storage(area: string): TextStorage {
  const full = (key: string) => `zelto/${area}/${key}`;
  if (!hasPage) {
    return {
      get: (key) => memory.get(full(key)) ?? null,
      set: (key, value) => {
        memory.set(full(key), value);
      },
      remove: (key) => {
        memory.delete(full(key));
      },
    };
  }
  return {
    get: (key) => localStorage.getItem(full(key)),
    set: (key, value) => localStorage.setItem(full(key), value),
    remove: (key) => localStorage.removeItem(full(key)),
  };
}

export function clearStorage() {
  memory.clear();
  if (!hasPage) return;
  for (const key of Object.keys(localStorage)) {
    if (key.startsWith('zelto/')) localStorage.removeItem(key);
  }
}
