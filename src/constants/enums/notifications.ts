import type { ValueOf } from './valueOf';

/** How an error reaches the member: top banner, full-screen page or a native dialog. */
export const ZeltoNotificationType = {
  ALERT: 'ALERT',
  FULLSCREEN_ALERT: 'FULLSCREEN_ALERT',
  ALERT_DIALOG: 'ALERT_DIALOG',
} as const;
export type ZeltoNotificationType = ValueOf<typeof ZeltoNotificationType>;

/** The same three ways, under the name that callers use to force one. */
export const AlertType = ZeltoNotificationType;
export type AlertType = ZeltoNotificationType;

export const ZeltoNotificationLevel = {
  DANGER: 'danger',
  WARNING: 'warning',
  INFO: 'info',
  SUCCESS: 'success',
} as const;
export type ZeltoNotificationLevel = ValueOf<typeof ZeltoNotificationLevel>;

/** Where the button of an alert leads. */
export const NotificationButtonDestinationType = {
  URL: 'URL',
  SCREEN: 'SCREEN',
  HELP_CENTER_ARTICLE: 'HELP_CENTER_ARTICLE',
} as const;
export type NotificationButtonDestinationType = ValueOf<typeof NotificationButtonDestinationType>;
