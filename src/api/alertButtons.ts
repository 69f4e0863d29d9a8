import { NotificationButtonDestinationType } from '@/constants/appEnums';
import type { NotificationButton } from '@/errors';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { intercom } from './helpCentre';
import { logError } from './logger';
import { openExternal } from './openExternal';

type Destination = NonNullable<NotificationButton['destination']>;

function openScreen({ value, routeParams }: Destination) {
  if (value === 'back') NavigationService.goBack();
  // The backend may name a route that this version does not have; then nothing opens.
  else void NavigationService.navigate(value as RouteName, routeParams);
}

function resolveDestinationNavigationFunction(destination: Destination): (() => void) | undefined {
  switch (destination.type) {
    case NotificationButtonDestinationType.URL:
      return () => void openExternal(destination.value);
    case NotificationButtonDestinationType.SCREEN:
      return () => openScreen(destination);
    case NotificationButtonDestinationType.HELP_CENTER_ARTICLE:
      return () => void intercom.showArticle(destination.value);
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
