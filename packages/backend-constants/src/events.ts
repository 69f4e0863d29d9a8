/** What is scheduled, and what is reported to analytics. */

import { names } from './names';

export const eventTypes = {
  EventType: names(
    'ORDER_STATUS',
    'TRANSACTION',
    'REFUND',
    'DISPUTE',
    'VENDOR_BALANCE_FUNDING',
    'UNKNOWN',
    'KYB_RESULT',
    'TOKENIZATION',
    'AUTH_USER',
  ),
} as const;

/**
 * Tasks and events share the same five statuses. CANCELED has one l here, while the ACH and backup
 * payment statuses have two, so a status carried over from there would not match. The yearly
 * rhythm is ANNUALLY, but YEARLY for challenge sets.
 */
export const scheduledEvents = {
  ScheduledEventType: names('DEPOSIT', 'P2P', 'GIFT_CARD'),
  ScheduledEventStartTriggerType: names('IMMEDIATELY', 'ON_DATE'),
  ScheduledEventFrequency: names('DAILY', 'WEEKLY', 'MONTHLY', 'ANNUALLY'),
  ScheduledTaskStatus: names('PENDING', 'IN_PROGRESS', 'COMPLETED', 'FAILED', 'CANCELED'),
  ScheduledEventStatus: names('PENDING', 'IN_PROGRESS', 'COMPLETED', 'FAILED', 'CANCELED'),
} as const;

/**
 * The first four values are words with spaces, and the rest repeat their key: USER_PURCHASE is
 * sent as User Purchase, REFUND_ISSUED as it stands. Analytics tells events apart by this text, so
 * a tidied spelling would start a new event and cut it off from its past counts.
 */
export const analyticsEvents = {
  SegmentEventName: {
    INVITE_MADE_FIRST_PURCHASE: 'Invite Made First Purchase',
    USER_PURCHASE: 'User Purchase',
    USER_CASH_BALANCE_DEPOSIT: 'User Cash Balance Deposit',
    USER_FIRST_PURCHASE: 'User First Purchase',
    USER_RESERVE_BALANCE_DEPOSIT: 'USER_RESERVE_BALANCE_DEPOSIT',
    ZELTO_ERROR: 'ZELTO_ERROR',
    USER_ORDERED_VIRTUAL_CARD: 'USER_ORDERED_VIRTUAL_CARD',
    VIRTUAL_CARD_GENERATED: 'VIRTUAL_CARD_GENERATED',
    USER_CANCELED_VIRTUAL_CARD: 'USER_CANCELED_VIRTUAL_CARD',
    REFUND_ISSUED: 'REFUND_ISSUED',
    CHARGEBACK_NOTICE_USER_NOT_LOCKED: 'CHARGEBACK_NOTICE_USER_NOT_LOCKED',
    CHARGEBACK_NOTICE_USER_LOCKED: 'CHARGEBACK_NOTICE_USER_LOCKED',
    REFUND_REQUEST_DENIED: 'REFUND_REQUEST_DENIED',
    ALTERNATE_PAYMENT_METHOD_CHARGED: 'ALTERNATE_PAYMENT_METHOD_CHARGED',
    CHARGEBACK_CREATED_FOR_USER: 'CHARGEBACK_CREATED_FOR_USER',
  },
} as const;
