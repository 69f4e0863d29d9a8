import { storage } from '../standIns/storage';
import type { SyncStore } from './types';

/** Readable by every script on the page: the browser build is for development and tests. */
export const syncStore: SyncStore = {
  ready: async () => {},
  ...storage('sync'),
};
