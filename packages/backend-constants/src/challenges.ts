/** Challenges and their milestones. */

import { names } from './names';

/**
 * Similar sets are not interchangeable: UserChallengeStatus has EXPIRED but neither LOCKED nor
 * STARTED, which belong to the progress status. ChallengesStatusType also carries LOADING and
 * LOAD_FAILED, which tell of fetching rather than of a challenge, and says NOT_ACTIVE where other
 * groups say INACTIVE.
 */
export const challenges = {
  AudienceType: names(
    'SPEND',
    'LEADER',
    'INFLUENCER',
    'POWER',
    'RESCUE',
    'STACKER',
    'SEASONAL',
    'INACTIVITY',
    'REGISTRATION',
  ),
  ChallengeSetLengthType: names('WEEKLY', 'MONTHLY', 'YEARLY', 'UNTIL_COMPLETE'),
  ChallengesProgressStatusType: names('COMPLETED', 'LOCKED', 'IN_PROGRESS', 'STARTED'),
  ChallengesStatusType: names('ACTIVE', 'NOT_ACTIVE', 'PENDING', 'EXPIRED', 'LOADING', 'LOAD_FAILED'),
  ChallengesTriggerType: names('START_DATE', 'INACTIVITY', 'REGISTRATION'),
  ChallengeReactivateType: names('NEVER', 'ALWAYS'),
  MilestoneActivationType: names('SEQUENTIAL', 'SIMULTANEOUS'),
  UserChallengeStatus: names('IN_PROGRESS', 'COMPLETED', 'EXPIRED'),
  CustomMilestoneType: names(
    'SET_BIRTHDAY',
    'BIRTHDAY',
    'LEARN_TO_EARN',
    'SHARE_CONTACTS',
    'LINK_BANK_ACCOUNT',
    'SET_PREFERRED_ACCOUNT',
    'BUILD_CREDIT',
    'PUSH_NOTIFICATION',
    'LINK_CONTACT',
    'KYC_COMPLETE',
    'ADD_CARD_TO_WALLET',
  ),
} as const;
