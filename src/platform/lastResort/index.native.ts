import { didCrashOnPreviousExecution, getCrashlytics } from '@react-native-firebase/crashlytics';
import { hasFirebase } from '../services/firebase';
import type { LastResort } from './types';

type ErrorHandler = (error: unknown, fatal?: boolean) => void;

/** React Native's own, without a module to import it from. */
declare const ErrorUtils: { getGlobalHandler(): ErrorHandler; setGlobalHandler(handler: ErrorHandler): void };

export const lastResort: LastResort = {
  onUncaughtError(handler) {
    const next = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, fatal) => {
      try {
        handler(error, fatal ?? false);
      } finally {
        next(error, fatal);
      }
    });
  },
  async onNativeCrash(handler) {
    if (!hasFirebase()) return;
    if (await didCrashOnPreviousExecution(getCrashlytics())) {
      handler('The previous run ended in a native crash; the crash reporter holds its trace.');
    }
  },
};
