import { logError } from '@/api/logger';
import { currentSession, ofSession } from '@/api/sessionState';
import { TrustStatus } from '@/constants/appEnums';
import { mayClose } from '@/hooks/app/mayClose';
import { areUnfinished } from '@/hooks/app/useUnfinished';
import { openSale } from '@/hooks/giftCards/openSale';
import { chooseLinkedShop } from '@/hooks/merchants/useMerchant';
import { isSignedIn } from '@/hooks/session/logout';
import { isInAccount } from '@/hooks/session/otherAccount';
import { audienceIsKnown, isAudienceKnown, isTurnedAway, until } from '@/navigation/doors';
import { loadAllRoutes } from '@/navigation/loadRoutes';
import { NavigationService, tabPages } from '@/navigation/NavigationService';
import { store } from '@/store/store';

/** The parties and merchants that a link has led to in this session. */
const opened = ofSession(() => new Set<unknown>());

export const noteOpened = (id: string) => opened().add(id);
export const wasOpened = (id: unknown): boolean => opened().has(id);

const homeIsOpen = () => until(() => !!store.getState().auth.navigationReady);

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

/**
 * What comes from outside may name the account that it is about, and the member may act as another of theirs. Everything that
 * opens a page passes here first. Answers whether it may go on.
 */
export async function isInItsAccount({ accountId }: Record<string, unknown>): Promise<boolean> {
  // A visitor acts as nobody yet.
  if (!accountId || !isSignedIn()) return true;
  return (await isMemberAtHome()) && isInAccount(accountId);
}

/** A paused account sees one screen, whatever wanted to open another. Answers whether it was shown. */
export function showPausedAccount(): boolean {
  if (!isSignedIn() || store.getState().user.user.trustStatus !== TrustStatus.FAIL) return false;
  void NavigationService.reset('FailedAccountScreen', {
    returnRoute: { route: 'loginWithEmail', params: {} },
  });
  return true;
}

/** A second copy of these would live on beneath the first. */
const beneath: readonly string[] = [...tabPages, 'Wallet'];

/** There is one purchase at a time. */
const sellingPages: readonly string[] = ['Party', 'GiftCardAmountEntry'];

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
  // The tap that starts the app comes before all is loaded that opens a page, and on a slow line long before.
  if (route.opensFor && !isAudienceKnown(route.opensFor)) {
    await audienceIsKnown(route.opensFor);
    await NavigationService.whenOnTab();
  }
  if (session !== currentSession() || showPausedAccount()) return;
  if (route.opensFor && isTurnedAway(route.opensFor)) return;
  const ended = route.isOfTabs ? NavigationService.over(route.stack ?? route.name) : [];
  if (!(await mayClose(ended))) return;
  if (sellingPages.includes(route.name) && !NavigationService.isOn(route.name, route.params)) {
    await openSale(() => {
      const merchantId = route.name === 'GiftCardAmountEntry' && route.params?.merchantId;
      if (merchantId) void chooseLinkedShop(String(merchantId));
      return NavigationService.openOver(route.name, route.params);
    });
    // From inside a stack its name can mean its first page.
  } else if (route.stack && !NavigationService.isInFront(route.stack)) {
    await NavigationService.openOver(route.stack, {
      screen: route.name,
      params: route.params,
      initial: false,
    });
  } else {
    const isGoneBackTo = beneath.includes(route.name) && !areUnfinished(NavigationService.over(route.name));
    await NavigationService[isGoneBackTo ? 'navigate' : 'openOver'](route.name, route.params);
  }
}
