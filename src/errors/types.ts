import type { ZeltoNotificationLevel, ZeltoNotificationType } from '@/constants/appEnums';
import type { AlertButton } from '@/store/records/alerts';

/** Its `onPress` runs before its destination opens; only the phone's native dialog reads its `style`. */
export type NotificationButton = AlertButton;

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
  buttons?: NotificationButton[];
  onPress?: () => void;
  dialog_options?: { cancelable?: boolean };
}

/** One error that may reach the member, from the backend or from the client's own tables. */
export interface ErrorRecord {
  name?: string;
  code?: string;
  /** The card vault's name for it. */
  errorCode?: string;
  message?: string;
  /** Nothing else is ever shown to the member. */
  user_friendly?: boolean;
  transparent?: boolean;
  status_code?: number;
  notification_details?: NotificationDetails;
}
