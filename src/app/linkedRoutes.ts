import { logError } from '@/api/logger';
import { currentSession, isLoggingOut, ofSession } from '@/api/sessionState';
import { TrustStatus } from '@/constants/appEnums';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { isLogoutUnfinished } from '@/hooks/session/logout';
import { type Audience, isAudienceKnown, otherPageFor } from '@/navigation/doors';
import { loadAllRoutes } from '@/navigation/loadRoutes';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { soon } from '@/utils/within';

/** The parties and merchants that a link has led to in this session. */
const opened = ofSession(() => new Set<unknown>());

export const noteOpened = (id: string) => opened().add(id);
export const wasOpened = (id: unknown): boolean => opened().has(id);

/** The member's record stays until a logout has finished; nothing may open over the walkthrough for it. */
export const isSignedIn = (): boolean =>
  !isLoggingOut() && !isLogoutUnfinished() && !!store.getState().user.user.userId;

const isTurnedAway = (audience: Audience) => otherPageFor(store.getState().user.user, audience) !== undefined;

/** Asks anew whenever the store has changed. */
function until(isSo: () => boolean): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!isSo()) return;
      stop();
      resolve();
    };
    const stop = store.subscribe(check);
    check();
  });
}

const homeIsOpen = () => until(() => !!store.getState().auth.navigationReady);

/** The tap that starts the app comes before all is loaded that opens a page, and on a slow line long before. */
const audienceIsKnown = (audience?: Audience) => until(() => !audience || isAudienceKnown(audience));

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
  const session = currentSession();
  const { routeForLink } = await loadAllRoutes();
  const route = routeForLink(name, params);
  if (!route) {
    logError(`A link or notification may not open the screen "${name}".`);
    return;
  }
  await audienceIsKnown(route.opensFor);
  // The notification may tell of the very change that opens the page to its member.
  if (route.opensFor && isTurnedAway(route.opensFor)) await soon(getAndUpdateUserToRedux());
  if (session !== currentSession() || showPausedAccount()) return;
  // From inside a stack its name can mean its first page.
  if (route.stack && !NavigationService.isInFront(route.stack)) {
    await NavigationService.navigate(route.stack, {
      screen: route.name,
      params: route.params,
      initial: false,
    });
  } else {
    await NavigationService.navigate(route.name, route.params);
  }
}
