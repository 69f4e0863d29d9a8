import { storage } from '../standIns/storage';
import type { AsyncStore } from './types';

const area = storage('async');

export const asyncStore: AsyncStore = {
  get: async (key) => area.get(key),
  set: async (key, value) => area.set(key, value),
  remove: async (key) => area.remove(key),
};
