/*
 * Hands errors to Crashlytics, and drops them silently where Firebase is not there.
 */
import { getCrashlytics, recordError } from '@react-native-firebase/crashlytics';
import { hasFirebase } from '../services/firebase';
import type { CrashReporter } from './types';

export const crashReporter: CrashReporter = {
  recordError(error) {
    if (hasFirebase()) recordError(getCrashlytics(), error);
  },
};
