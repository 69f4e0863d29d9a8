/** Exclusive rates, of which a party is one kind. */

import { names } from './names';

export const eventNames = {
  EventName: names('EXCLUSIVE_RATE_NEXT_TIER_REACHED'),
} as const;

/**
 * 'PRE-RSVP' holds a hyphen and is reached only with brackets, `RSVPStatus['PRE-RSVP']`. The rate,
 * its tiers and its transactions each have their own status table; 'COMPLETED' occurs in all
 * three, so the text alone does not tell which of them is complete.
 */
export const exclusiveRates = {
  ExclusiveRateStatus: names('ACTIVE', 'INACTIVE', 'EXPIRED', 'COMPLETED'),
  ExclusiveRateDenominationType: names('FIXED', 'VARIABLE', 'VARIABLENOCENTS'),
  ExclusiveRatesMembershipType: names('USER', 'GROUP', 'ACCOUNT'),
  ExclusiveRateTierStatus: names('IN_PROGRESS', 'LOCKED', 'COMPLETED'),
  ExclusiveRateTransactionStatus: names('IN_PROGRESS', 'COMPLETED'),
  ExclusiveRateType: names('EXCLUSIVE_RATE', 'PARTY'),
  RSVPStatus: names('COMPLETED', 'ACTIVE', 'PAUSED', 'CANCELLED', 'PRE-RSVP'),
  PartyAccessType: names('REGULAR', 'HIDDEN', 'PRIVATE'),
} as const;
