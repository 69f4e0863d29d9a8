/*
 * Describes a PIN that could not be checked, which is not the same as a wrong PIN.
 */
import { AlertType, ZeltoNotificationLevel } from '@/constants/appEnums';
import type { ErrorRecord } from '../types';
import { clientRecord } from './clientRecord';

export const Pin = {
  UNABLE_TO_VERIFY_PIN: 'CLIENT:PIN-0001',
} as const;

/**
 * Without a title the message has to say everything, and `auto_dismiss` is off.
 */
export const PinErrors: Record<string, ErrorRecord> = {
  [Pin.UNABLE_TO_VERIFY_PIN]: clientRecord(
    Pin.UNABLE_TO_VERIFY_PIN,
    'UnableToVerifyPin',
    'Sorry, we cannot verify your PIN with our service. Please try again later.',
    { level: ZeltoNotificationLevel.DANGER, type: AlertType.ALERT, auto_dismiss: false },
  ),
};
