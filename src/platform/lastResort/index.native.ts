import { didCrashOnPreviousExecution, getCrashlytics } from '@react-native-firebase/crashlytics';
import { hasFirebase } from '../services/firebase';
import { sessionReplay } from '../sessionReplay';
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
  onNativeCrash(handler) {
    if (!hasFirebase()) return;
    didCrashOnPreviousExecution(getCrashlytics()).then(
      (crashed) => {
        if (crashed) handler('The previous run ended in a native crash; the crash reporter holds its trace.');
      },
      (error) => sessionReplay.log('error', `Whether the previous run crashed is not known: ${error}`),
    );
  },
};
