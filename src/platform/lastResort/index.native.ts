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
      let goesOn = false;
      try {
        goesOn = handler(error, fatal ?? false);
      } finally {
        // React Native's own handler shows the error to a developer. To members it would end the app, for a press that went wrong.
        if (__DEV__ || !goesOn) next(error, fatal);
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
