import { record } from '../standIns/script';
import type { Haptics } from './types';

/** Browsers on computers have nothing to vibrate, and some refuse before the first tap. */
function vibrate(call: string, milliseconds: number) {
  record('haptics', call);
  if (typeof navigator !== 'undefined') navigator.vibrate?.(milliseconds);
}

export const haptics: Haptics = {
  selection: () => vibrate('selection', 10),
  heavyImpact: () => vibrate('heavyImpact', 40),
  success: () => vibrate('success', 15),
  failure: () => vibrate('failure', 60),
};
