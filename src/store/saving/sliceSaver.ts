import type { Store } from 'redux';
import { asyncStore } from '@/platform/asyncStore';
import { RESTORE_SLICE, type RestoreSlice, type RootState, type StoreAction } from '../rootReducer';
import { type Fields, mergeStored } from './mergeStored';
import { parseRecord } from './parseRecord';
import type { SavedSlice } from './savedSlices';

export type AppStore = Store<RootState, StoreAction | RestoreSlice>;

type Step = 'restore' | 'save';

/** Reads one slice back when the app starts and writes it whenever it has changed. */
export function createSliceSaver(
  store: AppStore,
  key: keyof RootState,
  slice: SavedSlice<Fields>,
  fail: (step: Step, error: unknown) => void,
) {
  const current = () => store.getState()[key] as Fields;
  const storable = (state: Fields) => slice.storable?.(state) ?? state;

  const initial = current();
  /** The state last handed to storage, and the last that arrived there. */
  let handled = initial;
  let saved: Fields | undefined;
  let storedText: string | null = null;
  let unread = true;
  let saving = false;

  async function restore() {
    try {
      storedText = await asyncStore.get(slice.storageKey);
      unread = false;
      if (storedText === null) return;
      const stored = storable(parseRecord(storedText));
      const secrets = await readSecrets(stored);
      const restored = mergeStored(initial, current(), secrets ?? stored, slice.mergeDepth);
      if (current() === initial) handled = restored;
      if (secrets) saved = restored;
      store.dispatch({ type: RESTORE_SLICE, restored: { [key]: restored } });
    } catch (error) {
      fail('restore', error);
    }
  }

  /** The stored copy with its secrets; nothing when they could not be read, so that the next save settles them. */
  async function readSecrets(stored: Fields) {
    try {
      return (await slice.secrets?.restore(stored)) ?? stored;
    } catch (error) {
      fail('restore', error);
    }
  }

  /** One run at a time, and each round takes the newest state: writes cannot overtake each other. */
  async function save() {
    saving = true;
    await restoring;
    // A phone still locked at the start may be readable by now, and what it holds must not be written over.
    if (unread) await restore();
    unread = false;
    while (handled !== current()) {
      const state = current();
      handled = state;
      try {
        await slice.secrets?.save(state, saved);
        const text = JSON.stringify(storable(state));
        if (text !== storedText) await asyncStore.set(slice.storageKey, text);
        storedText = text;
        saved = state;
      } catch (error) {
        fail('save', error);
      }
    }
    saving = false;
  }

  const restoring = restore();

  return {
    restoring,
    saveIfChanged() {
      if (!saving && handled !== current()) void save();
    },
  };
}
