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

/** Storage that has not answered by then keeps nobody out of the app. A late answer still counts. */
const PATIENCE = 5000;

/** Keeps the saved slices of a store in storage, and starts by reading them back. */
export function createPersistor(store: AppStore) {
  const unreported: SavingFailure[] = [];
  let report = (failure: SavingFailure) => {
    unreported.push(failure);
  };

  const savers = (Object.entries(savedSlices) as [keyof RootState, SavedSlice<Fields>][]).map(
    ([key, slice]) =>
      createSliceSaver(store, key, slice, (step, error) => report({ slice: key, step, error })),
  );
  store.subscribe(() => {
    for (const saver of savers) saver.saveIfChanged();
  });

  const restored = new Promise<void>((resolve) => {
    const timer = setTimeout(() => {
      report({ slice: 'all', step: 'restore', error: new Error('Storage does not answer.') });
      resolve();
    }, PATIENCE);
    void Promise.all(savers.map(({ restoring }) => restoring)).then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

  return {
    /** Resolves when every saved slice is back or has failed to come back; it never rejects. */
    restored,
    /** The store cannot log: whoever can takes its failures here, those from before the call included. */
    onFailure(handler: (failure: SavingFailure) => void) {
      report = handler;
      for (const failure of unreported.splice(0)) handler(failure);
    },
  };
}
