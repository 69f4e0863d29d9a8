/*
 * Describes failures that belong to no single feature. The codes and their records are separate
 * tables, so a code can exist without a record.
 */
import { AlertType, ZeltoNotificationLevel } from '@/constants/appEnums';
import type { ErrorRecord } from '../types';
import { clientRecord } from './clientRecord';

export const Generic = {
  INTERNAL: 'CLIENT:G-0001',
  /** A code without a record: nothing raises it. */
  GENERIC: 'CLIENT:G-0002',
  TOO_MANY_ATTEMPTS: 'CLIENT:G-0003',
} as const;

/**
 * INTERNAL passes no notification details, so its record has neither title nor level. The other
 * one turns `auto_dismiss` off, and its text names a wait of 15 minutes.
 */
export const GenericErrors: Record<string, ErrorRecord> = {
  [Generic.INTERNAL]: clientRecord(
    Generic.INTERNAL,
    'Internal',
    'We are experiencing some difficulties processing your request, please try again or contact customer support',
  ),
  [Generic.TOO_MANY_ATTEMPTS]: clientRecord(
    Generic.TOO_MANY_ATTEMPTS,
    'RatelimitExceeded',
    'Please try again in 15 minutes',
    {
      title: 'Too many failed attempts.',
      level: ZeltoNotificationLevel.WARNING,
      type: AlertType.ALERT,
      auto_dismiss: false,
    },
  ),
};
