import type { ValueOf } from './valueOf';

/** Valued by the route of the challenge's detail screen. */
export const ChallengeType = {
  ACCOUNT_SETUP: 'ChallengeDetailFiveDollar',
} as const;
export type ChallengeType = ValueOf<typeof ChallengeType>;

/** The route that a kind of challenge opens. */
export const ChallengeNav = {
  ACCOUNT_SETUP: 'ChallengeDetailFiveDollar',
} as const;
export type ChallengeNav = ValueOf<typeof ChallengeNav>;

/** How a challenge's milestones run: all at once, or one after another. */
export const milestoneActivation = { SIMULTANEOUS: 'SIMULTANEOUS', SEQUENTIAL: 'SEQUENTIAL' } as const;
export type milestoneActivation = ValueOf<typeof milestoneActivation>;

/** What a challenge pays: dollars, boosts, or a bonus for gift cards. */
export const rewardTypeEnum = {
  CASH: 'CASH',
  VOUCHER: 'VOUCHER',
  GIFT_CARD_PREPAYMENT: 'GIFT_CARD_PREPAYMENT',
} as const;
export type rewardTypeEnum = ValueOf<typeof rewardTypeEnum>;

/** Audiences whose challenges are about inviting others. */
export const referAudienceTypeEnum: readonly string[] = ['LEADER', 'INFLUENCER'];

export const milestonesType = {
  REFERRAL: 'REFERRAL',
  MERCHANT_PURCHASE: 'MERCHANT_PURCHASE',
  PURCHASE: 'PURCHASE',
} as const;
export type milestonesType = ValueOf<typeof milestonesType>;

/** LOADING and LOAD_FAILED are states of the app; the backend never sends them. */
export const challengeStatusType = {
  COMPLETED: 'COMPLETED',
  EXPIRED: 'EXPIRED',
  LOCKED: 'LOCKED',
  UPCOMING: 'UPCOMING',
  LOADING: 'LOADING',
  LOAD_FAILED: 'LOAD_FAILED',
} as const;
export type challengeStatusType = ValueOf<typeof challengeStatusType>;

/** Milestones counted in distinct merchants. */
export const MerchantCountMilestoneType = {
  MERCHANT_COUNT: 'MERCHANT_COUNT',
  MERCHANT_COUNT_WEEKLY: 'MERCHANT_COUNT_WEEKLY',
  MERCHANT_COUNT_MONTHLY: 'MERCHANT_COUNT_MONTHLY',
} as const;
export type MerchantCountMilestoneType = ValueOf<typeof MerchantCountMilestoneType>;

/** Milestones counted in money spent at one merchant. */
export const BrandChallengeMilestonePurchaseTotalType = {
  PURCHASE_TOTAL_AT_MERCHANT: 'PURCHASE_TOTAL_AT_MERCHANT',
  PURCHASE_TOTAL_AT_MERCHANT_WEEKLY: 'PURCHASE_TOTAL_AT_MERCHANT_WEEKLY',
  PURCHASE_TOTAL_AT_MERCHANT_MONTHLY: 'PURCHASE_TOTAL_AT_MERCHANT_MONTHLY',
} as const;
export type BrandChallengeMilestonePurchaseTotalType = ValueOf<
  typeof BrandChallengeMilestonePurchaseTotalType
>;

/** Milestones counted in purchases at one merchant. */
export const BrandChallengeMilestoneTransactionCountType = {
  MERCHANT_TRANSACTION_COUNT: 'MERCHANT_TRANSACTION_COUNT',
  MERCHANT_TRANSACTION_COUNT_WEEKLY: 'MERCHANT_TRANSACTION_COUNT_WEEKLY',
  MERCHANT_TRANSACTION_COUNT_MONTHLY: 'MERCHANT_TRANSACTION_COUNT_MONTHLY',
} as const;
export type BrandChallengeMilestoneTransactionCountType = ValueOf<
  typeof BrandChallengeMilestoneTransactionCountType
>;

/** Milestones counted in invitations and invitees' purchases. First purchases count by the day, not the month. */
export const InviteMilestoneType = {
  INVITEE_FIRST_PURCHASE: 'INVITEE_FIRST_PURCHASE',
  INVITEE_FIRST_PURCHASE_WEEKLY: 'INVITEE_FIRST_PURCHASE_WEEKLY',
  INVITEE_FIRST_PURCHASE_DAILY: 'INVITEE_FIRST_PURCHASE_DAILY',
  INVITEE_PURCHASE: 'INVITEE_PURCHASE',
  INVITEE_PURCHASE_WEEKLY: 'INVITEE_PURCHASE_WEEKLY',
  INVITEE_PURCHASE_MONTHLY: 'INVITEE_PURCHASE_MONTHLY',
  INVITEE_PURCHASE_COUNT: 'INVITEE_PURCHASE_COUNT',
  INVITEE_PURCHASE_COUNT_WEEKLY: 'INVITEE_PURCHASE_COUNT_WEEKLY',
  INVITEE_PURCHASE_COUNT_MONTHLY: 'INVITEE_PURCHASE_COUNT_MONTHLY',
  INVITE_COUNT: 'INVITE_COUNT',
  INVITE_COUNT_WEEKLY: 'INVITE_COUNT_WEEKLY',
  INVITE_COUNT_MONTHLY: 'INVITE_COUNT_MONTHLY',
} as const;
export type InviteMilestoneType = ValueOf<typeof InviteMilestoneType>;

/** Where a cashback voucher came from. */
export const BoostVoucherType = {
  SIGNUP: 'SIGNUP',
  INVITE: 'INVITE',
  CHALLENGE: 'CHALLENGE',
  MILESTONE: 'MILESTONE',
  GOODWILL: 'GOODWILL',
  ZELTOTOKEN: 'ZELTOTOKEN',
} as const;
export type BoostVoucherType = ValueOf<typeof BoostVoucherType>;

/** Reason of a reward-status payout, as a history row carries it. */
export const RewardStatusMilestoneRewardReason = {
  DIAMOND_REWARD: 'DIAMOND_REWARD',
} as const;
export type RewardStatusMilestoneRewardReason = ValueOf<typeof RewardStatusMilestoneRewardReason>;
