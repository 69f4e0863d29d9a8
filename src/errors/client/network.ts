/*
 * Describes requests that failed on their way or came back without a usable description. Each code
 * leads to a record with the member's text and, where given, how to show it.
 */
import { AlertType, NotificationButtonDestinationType, ZeltoNotificationLevel } from '@/constants/appEnums';
import type { ErrorRecord } from '../types';
import { clientRecord } from './clientRecord';

export const Network = {
  RESPONSE_FALLBACK_ERROR: 'CLIENT:NET-0001',
  NETWORK_ERROR: 'CLIENT:NET-0002',
  REQUEST_TIMEOUT: 'CLIENT:NET-0003',
} as const;

/**
 * The fallback sets only a title and leaves level and type open. NETWORK_ERROR alone sets
 * `transparent`, which `clientRecord` also copies to the top of the record; its button names a
 * screen by plain string, so renaming that screen means changing it here too. The timeout's words
 * announce a retry, so they fit only where one follows.
 */
export const NetworkErrors: Record<string, ErrorRecord> = {
  [Network.RESPONSE_FALLBACK_ERROR]: clientRecord(
    Network.RESPONSE_FALLBACK_ERROR,
    'ResponseFallbackError',
    'Please try again or contact customer support.',
    { title: 'Sorry, we are unable to complete your request at this time.' },
  ),
  [Network.NETWORK_ERROR]: clientRecord(
    Network.NETWORK_ERROR,
    'NetworkError',
    'Sorry, we are experiencing some issues with our services, please try again later or report to our support team.',
    {
      title: 'Request failed.',
      type: AlertType.ALERT,
      level: ZeltoNotificationLevel.DANGER,
      transparent: true,
      duration: 5000,
      buttons: [
        {
          text: 'Contact support',
          destination: { type: NotificationButtonDestinationType.SCREEN, value: 'Support' },
        },
      ],
    },
  ),
  [Network.REQUEST_TIMEOUT]: clientRecord(
    Network.REQUEST_TIMEOUT,
    'RequestTimeout',
    "We'll try to get you moving shortly.",
    { title: 'Retrying...', level: ZeltoNotificationLevel.WARNING, type: AlertType.ALERT },
  ),
};
