import { record } from '../standIns/script';
import type { Updates } from './types';

/** A page is up to date whenever it is loaded. */
export const updates: Updates = {
  wrap: (root) => root,
  allowRestart: () => record('updates', 'allowRestart'),
  forbidRestart: () => record('updates', 'forbidRestart'),
  installedLabel: async () => null,
};
