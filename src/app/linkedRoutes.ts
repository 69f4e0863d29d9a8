import { logError } from '@/api/logger';
import { isLoggingOut } from '@/api/sessionState';
import { drawerRoutes } from '@/navigation/drawerRoutes';
import { mainRoutes } from '@/navigation/mainRoutes';
import { maximizeRoutes } from '@/navigation/maximizeRoutes';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';

const tabs = ['TabHome', 'TabPay', 'TabParty', 'TabMaximize'];

/**
 * Screens that believe what they are opened with: a link could show any page under any title, or claim that money
 * has moved. Only the app itself opens them.
 */
const refused = new Set([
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
  'ACHLinkComplete',
  'ACHLinkCompleteV2',
  'BiometricPrompt',
  'BiometricPromptOutsideDrawer',
  'AccountDeletionConfirmed',
]);

/** These take what they need from the store. */
const withoutParams = new Set(['ACHLinkPlaid', 'AlphaFeatures']);

const isRegistered = (name: string) =>
  tabs.includes(name) ||
  [mainRoutes, drawerRoutes, maximizeRoutes].some((table) => table.some((route) => route.name === name));

/** The member's record stays until a logout has finished; nothing may open over the walkthrough for it. */
export const isSignedIn = (): boolean => !isLoggingOut() && !!store.getState().user.user.userId;

/** A paused account sees one screen, whatever wanted to open another. Answers whether it was shown. */
export function showPausedAccount(): boolean {
  if (!isSignedIn() || store.getState().user.user.trustStatus !== 'FAIL') return false;
  void NavigationService.reset('FailedAccountScreen', {
    returnRoute: { route: 'loginWithEmail', params: {} },
  });
  return true;
}

/** Opens the screen that a link or a notification names, for a signed-in member. */
export async function openLinkedRoute(name: unknown, params: Record<string, unknown> | null): Promise<void> {
  if (!name || !isSignedIn()) return;
  if (typeof name !== 'string' || refused.has(name) || !isRegistered(name)) {
    logError(`A link or notification may not open the screen "${name}".`);
    return;
  }
  await NavigationService.navigate(name, withoutParams.has(name) ? null : params);
}
