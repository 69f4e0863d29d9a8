import { logError } from '@/api/logger';
import { currentSession, isLoggingOut } from '@/api/sessionState';
import { TrustStatus } from '@/constants/appEnums';
import { tabs } from '@/navigation/BottomTabNavigator';
import { drawerRoutes } from '@/navigation/drawerRoutes';
import { mainRoutes } from '@/navigation/mainRoutes';
import { maximizeRoutes } from '@/navigation/maximizeRoutes';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';

/**
 * Screens that believe what they are opened with: a link could show any page under any title, claim that money has
 * moved, or log the member out. Only the app itself opens them.
 */
const refused = new Set([
  'AuthCheck',
  'NativeWebViewer',
  'VideoPlayer',
  'FullscreenAlert',
  'CheckPin',
  'CheckPinBiometrics',
  'CreatePin',
  'TransferConfirmation',
  'TransferStatus',
  'EmailVerification',
  'ResetPasswordConfirm',
  'Registration',
  'ACHLinkComplete',
  'ACHLinkCompleteV2',
  'BiometricPrompt',
  'BiometricPromptOutsideDrawer',
  'AccountDeletionConfirmed',
]);

/** These take what they need from the store. */
const withoutParams = new Set(['ACHLinkPlaid', 'AlphaFeatures']);

/** A navigator takes `state` for a whole history to show, which could hold the refused screens. */
function withoutHistory(params: Record<string, unknown> | null) {
  if (!params) return null;
  const { state: _, ...ownParams } = params;
  return ownParams;
}

const isIn = (table: { name: string }[], name: string) => table.some((route) => route.name === name);

const isRegistered = (name: string) =>
  [tabs, mainRoutes, drawerRoutes, maximizeRoutes].some((table) => isIn(table, name));

/** The pages of the Maximize tab exist only once the tab has been opened. */
const needsItsTab = (name: string) => ![tabs, mainRoutes, drawerRoutes].some((table) => isIn(table, name));

/** The member's record stays until a logout has finished; nothing may open over the walkthrough for it. */
export const isSignedIn = (): boolean => !isLoggingOut() && !!store.getState().user.user.userId;

function homeIsOpen(): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!store.getState().auth.navigationReady) return;
      stop();
      resolve();
    };
    const stop = store.subscribe(check);
    check();
  });
}

/**
 * Whether there is a member for whom something can open. Right after a sign-in the answer waits for the home page,
 * which would sweep away what is there before it.
 */
export async function isMemberAtHome(): Promise<boolean> {
  if (!isSignedIn()) return false;
  const session = currentSession();
  await homeIsOpen();
  return isSignedIn() && session === currentSession();
}

/** A paused account sees one screen, whatever wanted to open another. Answers whether it was shown. */
export function showPausedAccount(): boolean {
  if (!isSignedIn() || store.getState().user.user.trustStatus !== TrustStatus.FAIL) return false;
  void NavigationService.reset('FailedAccountScreen', {
    returnRoute: { route: 'loginWithEmail', params: {} },
  });
  return true;
}

/** Opens the screen that a link or a notification names, for a signed-in member. */
export async function openLinkedRoute(name: unknown, params: Record<string, unknown> | null): Promise<void> {
  if (!name || !(await isMemberAtHome())) return;
  if (typeof name !== 'string' || refused.has(name) || !isRegistered(name)) {
    logError(`A link or notification may not open the screen "${name}".`);
    return;
  }
  const ownParams = withoutParams.has(name) ? null : withoutHistory(params);
  if (needsItsTab(name)) {
    await NavigationService.navigate('TabMaximize', { screen: name, params: ownParams, initial: false });
  } else {
    await NavigationService.navigate(name, ownParams);
  }
}
