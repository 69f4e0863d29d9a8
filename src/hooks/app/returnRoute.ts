import { NavigationService, type RouteName } from '@/navigation/NavigationService';

/** The page at which a flow began, and to which its end leads back. */
export interface ReturnRoute {
  route: RouteName;
  params?: object;
}

/** What a page is told when the linking of a bank leads back to it. The new bank itself is in the store. */
export interface BankLinkNews {
  forceRefresh?: number;
  linkACH?: boolean;
}

/** Goes back to where the flow began. `news` tells that page what has changed meanwhile. */
export function openReturnRoute({ route, params }: ReturnRoute, news: object): void {
  void NavigationService.navigate(route, { ...params, ...news } as never);
}

/** The same where that page still waits for the end. Answers whether it does: a flow from the menu ends where it was opened. */
export function leadBackTo(returnRoute: ReturnRoute | undefined): boolean {
  const isWaiting = !!returnRoute && NavigationService.isOpen(returnRoute.route);
  if (isWaiting) openReturnRoute(returnRoute, {});
  return isWaiting;
}
