import type {
  NotificationButtonDestinationType,
  ZeltoNotificationLevel,
  ZeltoNotificationType,
} from '@/constants/appEnums';
import type { DialogButton } from '@/platform/system/types';

export interface ButtonDestination {
  type?: NotificationButtonDestinationType;
  /** A link, a route name ("back" goes back one screen) or the id of a help-centre article. */
  value: string;
  routeParams?: object;
}

export interface NotificationButton {
  /** Also tells the buttons of one alert apart. */
  text: string;
  destination?: ButtonDestination;
  /** Runs before the destination opens. */
  onPress?: () => void;
  /** Only the phone's native dialog reads it. */
  style?: DialogButton['style'];
}

/** How a record is shown. The backend sends the plain fields; functions come only from the phone. */
export interface NotificationDetails {
  title?: string;
  level?: ZeltoNotificationLevel;
  type?: ZeltoNotificationType;
  auto_dismiss?: boolean;
  manual_dismiss?: boolean;
  dismiss_text?: string;
  /** In milliseconds. */
  duration?: number;
  transparent?: boolean;
  buttons?: readonly NotificationButton[];
  onPress?: () => void;
  dialog_options?: { cancelable?: boolean };
}

/** One error that may reach the member, from the backend or from the client's own tables. */
export interface ErrorRecord {
  name?: string;
  code?: string;
  message?: string;
  /** Nothing else is ever shown to the member. */
  user_friendly?: boolean;
  transparent?: boolean;
  status_code?: number;
  notification_details?: NotificationDetails;
}
