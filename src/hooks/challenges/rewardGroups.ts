/** The groups whose members hold a reward status, as the backend names them. */
export const CONSUMER_GROUP_MAP = {
  silver: { groupName: 'Silver', level: 1, name: 'silver' },
  gold: { groupName: 'Gold', level: 2, name: 'gold' },
  platinum: { groupName: 'Platinum', level: 3, name: 'platinum' },
} as const;

/**
 * Differs from the consumer map only in groupName. Keys, levels and names have to stay alike,
 * because heldStatus picks one map or the other and goes on the same way.
 */
export const BUSINESS_GROUP_MAP = {
  silver: { groupName: 'Silver_Business', level: 1, name: 'silver' },
  gold: { groupName: 'Gold_Business', level: 2, name: 'gold' },
  platinum: { groupName: 'Platinum_Business', level: 3, name: 'platinum' },
} as const;

/**
 * Level 0 lies below every group, so a level above 0 means that some status is held.
 */
export const REWARD_STATUS = {
  NO_STATUS: { name: 'no_status', level: 0 },
  SILVER: { name: 'silver', level: 1 },
  GOLD: { name: 'gold', level: 2 },
  PLATINUM: { name: 'platinum', level: 3 },
} as const;
