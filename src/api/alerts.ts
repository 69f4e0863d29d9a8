import { NotificationButtonDestinationType, ZeltoNotificationLevel } from '@/constants/appEnums';
import type { NotificationButton } from '@/errors';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { helpCentre } from '@/platform/helpCentre';
import type { InAppAlert } from '@/store/records/alerts';
import { createAlert, dismissAlert } from '@/store/slices/alerts';
import { store } from '@/store/store';
import { logError } from './logger';
import { openExternal } from './openExternal';

type Destination = NonNullable<NotificationButton['destination']>;

/** Raises the banner at the top of the screen in place of the one shown before. What has failed is told by `tellFailure`. */
export function showAlert(alert: InAppAlert): void {
  store.dispatch(createAlert(alert));
}

/** What the member asked for has been done. */
export const tellSuccess = (message: string) =>
  showAlert({ level: ZeltoNotificationLevel.SUCCESS, title: 'Success', message });

export function hideAlert(): void {
  const { alert } = store.getState().alerts;
  if (alert?.id) store.dispatch(dismissAlert(alert.id));
}

function openScreen({ value, routeParams }: Destination) {
  if (value === 'back') NavigationService.goBack();
  // The backend may name a route that this version does not have; then nothing opens.
  else void NavigationService.navigate(value as RouteName, routeParams);
}

function openArticle({ value }: Destination) {
  helpCentre.showArticle(value).catch((failure) => {
    logError(failure, { fileName: 'intercom/help-center', functionName: 'showArticle' });
  });
}

function resolveDestinationNavigationFunction(destination: Destination): (() => void) | undefined {
  switch (destination.type) {
    case NotificationButtonDestinationType.URL:
      return () => void openExternal(destination.value);
    case NotificationButtonDestinationType.SCREEN:
      return () => openScreen(destination);
    case NotificationButtonDestinationType.HELP_CENTER_ARTICLE:
      return () => openArticle(destination);
    default:
      // The backend may send a type that this version does not know.
      logError(`Unsupported button destination type: ${destination.type}!`);
      return undefined;
  }
}

/** The press handler of an alert's button. Closing the alert is left to whoever shows it. */
export function resolveAlertButtonOnPress(onPress?: () => void, destination?: Destination): () => void {
  const open = destination && resolveDestinationNavigationFunction(destination);
  return () => {
    onPress?.();
    open?.();
  };
}
