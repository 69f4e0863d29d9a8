import { within } from '@/utils/within';
import type { RootState } from '../rootReducer';
import type { Fields } from './mergeStored';
import { type SavedSlice, savedSlices } from './savedSlices';
import { type AppStore, createSliceSaver } from './sliceSaver';

/** A slice that could not be read or written. The error quotes nothing of what the slice holds. */
export interface SavingFailure {
  slice: string;
  step: 'restore' | 'save';
  error: unknown;
}

/** Storage that has not answered by then keeps nobody waiting. A late answer still counts. */
const PATIENCE = 5000;

/** Keeps the saved slices of a store in storage, and starts by reading them back. */
export function createPersistor(store: AppStore) {
  const unreported: SavingFailure[] = [];
  let report = (failure: SavingFailure) => {
    unreported.push(failure);
  };

  const savers = new Map(
    (Object.entries(savedSlices) as [keyof RootState, SavedSlice<Fields>][]).map(([key, slice]) => [
      key,
      createSliceSaver(store, key, slice, (step, error) => report({ slice: key, step, error })),
    ]),
  );
  store.subscribe(() => {
    for (const saver of savers.values()) saver.saveIfChanged();
  });

  const restored = within(PATIENCE, Promise.all([...savers.values()].map(({ restoring }) => restoring))).then(
    () => {},
    (error) => report({ slice: 'all', step: 'restore', error }),
  );

  return {
    /** Resolves when every saved slice is back or has failed to come back; it never rejects. */
    restored,
    /**
     * Writes run behind the store. Whoever must not go on before a record is safe waits here: it resolves once storage
     * holds the slice as it is now, and rejects when that could not be done.
     */
    saved: (slice: keyof typeof savedSlices) => within(PATIENCE, Promise.resolve(savers.get(slice)?.saved())),
    /** The store cannot log: whoever can takes its failures here, those from before the call included. */
    onFailure(handler: (failure: SavingFailure) => void) {
      report = handler;
      for (const failure of unreported.splice(0)) handler(failure);
    },
  };
}
