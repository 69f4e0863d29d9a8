/*
 * Gives synchronous access to a storage that opens asynchronously. Until `ready` succeeds, reads
 * and writes go to a map in memory, whose content is then carried over.
 */
import type { MMKV } from 'react-native-mmkv';
import { openEncrypted } from './encryptedStorage';
import type { SyncStore } from './types';

let opened: MMKV | undefined;
let opening: Promise<void> | undefined;

/** A phone that was not unlocked since its start hides the key. Until it is there, values wait in memory. */
const waiting = new Map<string, string | null>();

function write(storage: MMKV, key: string, value: string | null) {
  if (value === null) storage.remove(key);
  else storage.set(key, value);
}

async function open() {
  try {
    const storage = await openEncrypted('zelto-sync');
    // Nothing is awaited from here until `opened` is set, so no change can slip in between and be
    // lost. A null in the map stands for a removal, which must also reach the stored values.
    for (const [key, value] of waiting) write(storage, key, value);
    waiting.clear();
    opened = storage;
  } finally {
    // Cleared after a failure too, so that the next `ready` tries again.
    opening = undefined;
  }
}

function change(key: string, value: string | null) {
  if (opened) write(opened, key, value);
  else waiting.set(key, value);
}

export const syncStore: SyncStore = {
  async ready() {
    if (opened) return;
    opening ??= open();
    await opening;
  },
  get: (key) => (opened ? opened.getString(key) : waiting.get(key)) ?? null,
  set: (key, value) => change(key, value),
  remove: (key) => change(key, null),
};
