/*
 * Drives the Intercom messenger and initialises it on the first call that needs it. Account calls
 * pass through `whenOn` and do nothing in a build without the help centre, while calls that open
 * something pass through `orFail` and reject there. Both wait for `start`, so no action runs
 * before the initialisation has ended.
 */
import Intercom, { IntercomContent, Space } from '@intercom/intercom-react-native';
import { Platform } from 'react-native';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import type { HelpCentre } from './types';

/**
 * Keeps the promise rather than its result, so calls that arrive during the initialisation share
 * it instead of beginning another.
 */
let started: Promise<boolean> | undefined;

async function start(): Promise<boolean> {
  const { helpCentreAppId, helpCentreIosKey, helpCentreAndroidKey } = serviceSettings;
  if (!isOn('The help centre', helpCentreAppId, 'EXPO_PUBLIC_HELP_CENTRE_APP_ID')) return false;
  started ??= Intercom.initialize(
    Platform.OS === 'ios' ? helpCentreIosKey : helpCentreAndroidKey,
    helpCentreAppId,
  );
  try {
    return await started;
  } catch (error) {
    // Forgetting a failed start lets the next call try again. The `await` above is needed for
    // this: a promise returned without it would reject past the `catch`.
    started = undefined;
    throw error;
  }
}

async function whenOn(action: () => Promise<unknown>) {
  if (await start()) await action();
}

/** A member who pressed a button learns that nothing will open. */
async function orFail(action: () => Promise<unknown>) {
  if (!(await start())) throw new Error('This build has no help centre.');
  await action();
}

export const helpCentre: HelpCentre = {
  setUserHash: (hash) => whenOn(() => Intercom.setUserHash(hash ?? '')),
  loginUser: (attributes) => whenOn(() => Intercom.loginUserWithUserAttributes(attributes)),
  loginUnidentified: () => whenOn(() => Intercom.loginUnidentifiedUser()),
  isLoggedIn: async () => (await start()) && Intercom.isUserLoggedIn(),
  logout: () => whenOn(() => Intercom.logout()),
  showMessenger: () => orFail(() => Intercom.present()),
  showHelpCenter: () => orFail(() => Intercom.presentSpace(Space.helpCenter)),
  showArticle: (id) => orFail(() => Intercom.presentContent(IntercomContent.articleWithArticleId(id))),
};
