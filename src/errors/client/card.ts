/*
 * Describes card details that the app refuses, with one warning for the holder's name and one for
 * the number. Each record is filed under the code it carries.
 */
import { AlertType, ZeltoNotificationLevel } from '@/constants/appEnums';
import type { ErrorRecord } from '../types';
import { clientRecord } from './clientRecord';

export const Card = {
  INVALID_CARDHOLDER_NAME: 'CLIENT:CARD-0001',
  INVALID_CARD_NUMBER: 'CLIENT:CARD-0002',
} as const;

/**
 * The title says what is wrong and the message what to do. Neither sets `transparent`, so
 * `clientRecord` makes it false.
 */
export const CardErrors: Record<string, ErrorRecord> = {
  [Card.INVALID_CARDHOLDER_NAME]: clientRecord(
    Card.INVALID_CARDHOLDER_NAME,
    'InvalidCardholderName',
    'Please update with the correct details.',
    { title: 'Incorrect cardholder name.', level: ZeltoNotificationLevel.WARNING, type: AlertType.ALERT },
  ),
  [Card.INVALID_CARD_NUMBER]: clientRecord(
    Card.INVALID_CARD_NUMBER,
    'InvalidCardNumber',
    'Please update your number with the correct details.',
    { title: 'Incorrect card number.', level: ZeltoNotificationLevel.WARNING, type: AlertType.ALERT },
  ),
};
