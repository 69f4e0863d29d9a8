/*
 * Measures nothing and only records when a trace starts and stops.
 */
import { record } from '../standIns/script';
import type { Performance } from './types';

export const performance: Performance = {
  startTrace(name) {
    record('performance', 'startTrace', name);
    return () => record('performance', 'stop', name);
  },
};
