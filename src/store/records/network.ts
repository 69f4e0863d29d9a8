import type { Decimal } from './amounts';

/** All null until loaded. */
export interface NetworkOverview {
  /** People who signed up through the member's link. */
  invitesQuantity: number | null;
  networkQuantity: number | null;
  inviteEffortGoal: number | null;
  growthGoalPercent: number | null;
}

/** Somebody in the member's referral network. */
export interface NetworkMember {
  userId?: string | null;
  userName?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  accountByOwnedAccountId?: {
    accountId?: string | null;
    accountAvatarUrl?: string | null;
    createdAt?: string | null;
    seatsBySeatOwnerIdList?:
      | {
          totalPurchaseCount?: number | null;
          invites?: number | null;
          earnedFromInvites?: Decimal | null;
          lastInviteDate?: string | null;
        }[]
      | null;
    usersByOwnedAccountIdList?: { userId?: string | null; lifetimeSpent?: Decimal | null }[] | null;
  } | null;
}
