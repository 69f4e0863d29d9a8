import type { ErrorRecord, NotificationDetails } from '../types';

/** Every client record is meant for the member's eyes. */
export function clientRecord(
  code: string,
  name: string,
  message: string,
  notification_details?: NotificationDetails,
): ErrorRecord {
  const transparent = notification_details?.transparent ?? false;
  return { name, code, message, user_friendly: true, transparent, notification_details };
}
