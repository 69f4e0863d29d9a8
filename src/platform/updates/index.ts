import { record } from '../standIns/script';
import { keepRunning } from './holds';
import type { Updates } from './types';

/** A page is up to date whenever it is loaded. */
export const updates: Updates = {
  wrap: (root) => root,
  allowRestart: () => record('updates', 'allowRestart'),
  forbidRestart: () => record('updates', 'forbidRestart'),
  keepRunning,
  installedLabel: async () => null,
};
