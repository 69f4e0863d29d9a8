import { record } from '../standIns/script';
import type { CrashReporter } from './types';

export const crashReporter: CrashReporter = {
  recordError: (error) => record('crashReporter', 'recordError', error.message),
};
