import type { MovementKind, OneTimeField } from '@zelto/backend-constants/sentOnce';
import type { introspection as mainService } from './main.tada';
import type { introspection as socialService } from './social.tada';

type MutationOf<Service extends { types: { Mutation: { fields: object } } }> =
  keyof Service['types']['Mutation']['fields'];
type Mutation = MutationOf<mainService> | MutationOf<socialService>;

/**
 * Mutations that may happen twice: what they set is the same afterwards. The client repeats them by itself while the server
 * is in trouble. Any other belongs into `packages/backend-constants/src/sentOnce.ts`.
 */
const repeatable = [
  'createCustomReferralCode',
  'createUserGroupMembership',
  'fiveDollarMilestoneComplete',
  'inviteContact',
  'followUsersByUserIds',
  'likePostByPostId',
  'locationAndPushEnabled',
  'setPreferredPaymentMethodDetails',
  'syncUserDeviceContacts',
  'unfollowUserByUserId',
  'unlikePostByPostId',
  'updateAllPostsPrivacyByAuth',
  'updateBankCard',
  'updateBankCardPreferredMcc',
  'updateDeviceStatus',
  'updateDeviceToken',
  'updateGiftCardDetails',
  'updateNetworkGoalOnSeat',
  'updatePostByPostId',
  'updateRemindedOnInvitee',
  'updateUserAddress',
  'updateUserByAuth',
  'updateUserCashBalanceSettings',
  'updateUserDetails',
  'updateUserSoftwareVersion',
  'updateUserVirtualCardSettings',
  'updateVenmoStatus',
  'updateWatchedMerchant',
  'upgradeToBusinessAccount',
] as const satisfies Mutation[];

type Undecided = Exclude<Mutation, (typeof repeatable)[number] | OneTimeField | MovementKind>;

/** An error here names a mutation of which nobody has said yet whether it may happen twice. */
export const undecided: [Undecided] extends [never] ? 'none' : Undecided = 'none';
