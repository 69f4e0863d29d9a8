import type { Store } from 'redux';
import { asyncStore } from '@/platform/asyncStore';
import { RESTORE_SLICE, type RestoreSlice, type RootState, type StoreAction } from '../rootReducer';
import { type Fields, mergeStored } from './mergeStored';
import { parseRecord } from './parseRecord';
import type { SavedSlice } from './savedSlices';

export type AppStore = Store<RootState, StoreAction | RestoreSlice>;

type Step = 'restore' | 'save';

/** Between two tries to write; each wait is twice as long as the one before. */
const FIRST_WAIT = 1000;
const LONGEST_WAIT = 60_000;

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
  /** The state that storage agrees with, and the last that this run has written. */
  let stored = initial;
  let saved: Fields | undefined;
  let storedText: string | null = null;
  let unread = true;
  let running: Promise<void> | undefined;
  let wait = FIRST_WAIT;
  let nextTry: ReturnType<typeof setTimeout> | undefined;

  async function restore() {
    try {
      storedText = await asyncStore.get(slice.storageKey);
      unread = false;
      if (storedText === null) return;
      const copy = storable(parseRecord(storedText));
      const secrets = await readSecrets(copy);
      const restored = mergeStored(initial, current(), secrets ?? copy, slice.mergeDepth);
      if (current() === initial) stored = restored;
      if (secrets) saved = restored;
      store.dispatch({ type: RESTORE_SLICE, restored: { [key]: restored } });
    } catch (error) {
      fail('restore', error);
    }
  }

  /** The stored copy with its secrets; nothing when they could not be read, so that the next save settles them. */
  async function readSecrets(copy: Fields) {
    try {
      return (await slice.secrets?.restore(copy)) ?? copy;
    } catch (error) {
      fail('restore', error);
    }
  }

  /** Each round takes the newest state. */
  async function write() {
    await restoring;
    // A phone still locked at the start may be readable by now, and what it holds must not be written over.
    if (unread) await restore();
    unread = false;
    while (stored !== current()) {
      const state = current();
      await slice.secrets?.save(state, saved);
      const text = JSON.stringify(storable(state));
      if (text !== storedText) await asyncStore.set(slice.storageKey, text);
      storedText = text;
      saved = state;
      stored = state;
    }
  }

  async function run() {
    try {
      await write();
      wait = FIRST_WAIT;
    } catch (error) {
      // What the failed write has left there is not known.
      storedText = null;
      // The first failure in a row is told; the tries that follow are not news.
      if (wait === FIRST_WAIT) fail('save', error);
      nextTry = setTimeout(saveIfChanged, wait);
      wait = Math.min(wait * 2, LONGEST_WAIT);
      throw error;
    } finally {
      running = undefined;
    }
    saveIfChanged();
  }

  /** One run at a time: writes cannot overtake each other. A run that failed is followed by another one later. */
  function save(): Promise<void> {
    clearTimeout(nextTry);
    running ??= run();
    return running;
  }

  function saveIfChanged() {
    // A failure has been told by then, and the next try is on its way.
    if (!running && stored !== current()) save().catch(() => {});
  }

  const restoring = restore();

  return {
    restoring,
    saveIfChanged,
    /** Resolves once storage holds what the slice holds now. Rejects when it could not be written. */
    async saved() {
      // A run that is under way may fail over an earlier state.
      await running?.catch(() => {});
      if (stored !== current()) await save();
    },
  };
}
