/*
 * Measures with Firebase Performance; without Firebase, the function that ends a trace is there
 * but does nothing.
 */
import { getPerformance, trace } from '@react-native-firebase/perf';
import { hasFirebase } from '../services/firebase';
import type { Performance } from './types';

export const performance: Performance = {
  startTrace(name) {
    if (!hasFirebase()) return () => {};
    const measured = trace(getPerformance(), name);
    measured.start();
    return () => measured.stop();
  },
};
