import { showAlert } from '@/api/alerts';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { NavigationProp } from './navigationHooks';

/** What of a screen's navigation tells which routes there are. */
export type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'> & {
  getState(): { routeNames: string[] } | undefined;
  getParent(): Navigation | undefined;
};

const isRegistered = (navigation: Navigation | undefined, name: string): boolean =>
  !!navigation &&
  (!!navigation.getState()?.routeNames.includes(name) || isRegistered(navigation.getParent(), name));

/** Opens a screen that this version of the app may not have yet: a tap must not go unanswered. */
export function openRoute(navigation: Navigation, name: string, params?: object): void {
  // Any name will do for the types: this one has been looked up.
  if (isRegistered(navigation, name)) navigation.navigate(name as 'Wallet', params);
  else {
    showAlert({
      level: ZeltoNotificationLevel.INFO,
      title: 'Coming soon',
      message: 'This version of the app does not have it yet.',
    });
  }
}
