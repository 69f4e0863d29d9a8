import type { TrustStatus } from '@/constants/appEnums';

export interface User {
  /** Null when nobody is signed in. */
  userId: string | null;
  userName?: string | null;
  dateOfBirth?: string | null;
  phoneNumber?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  createdAt?: string | null;
  emailAddress?: string | null;
  emailAddressVerified?: boolean | null;
  privateMode?: boolean | null;
  hasPinCode?: boolean | null;
  isVerified?: boolean | null;
  totalTier1LimitSpent?: number | string | null;
  amlStatus?: string | null;
  kycStatus?: string | null;
  trustStatus?: TrustStatus | null;
  requireCipVerification?: boolean | null;
  preferredMccId?: string | null;
  allowCreditReporting?: boolean | null;
  verificationType?: string | null;
  accountByOwnedAccountId?: OwnedAccount | null;
  merchantCategoryCodeByPreferredMccId?: PreferredMerchantCategory | null;
  userVerificationsByUserIdList?: UserVerification[] | null;
  userTagsMembershipsByUserId?: { nodes: UserTagMembership[] } | null;
  businessAccountsByUserIdList?: BusinessMembership[] | null;
  /** The three fields below are worked out on the phone and never sent. */
  isKycVerified?: boolean | null;
  selectableAccounts?: { businessAccounts: SelectableAccount[]; customerAccounts: SelectableAccount[] };
  selectedAccount?: Partial<SelectableAccount> & { displayName: string };
}

export interface OwnedAccount {
  accountId: string;
  accountAvatarUrl?: string | null;
}

export interface PreferredMerchantCategory {
  id?: string | null;
  displayDescription?: string | null;
  code?: string | null;
}

export interface UserVerification {
  status?: string | null;
  verificationId?: string | null;
  verificationType?: string | null;
}

export interface UserTagMembership {
  userTagByUserTagId?: { name?: string | null } | null;
}

export interface BusinessMembership {
  businessAccountId?: string | null;
  businessId?: string | null;
  title?: string | null;
  ownershipPercentage?: number | string | null;
  ownerSince?: string | null;
  type?: string | null;
  accountId?: string | null;
  businessByBusinessId?: Business | null;
}

export interface Business {
  businessId?: string | null;
  businessName?: string | null;
}

/** An account, personal or business, that the member may act as. */
export interface SelectableAccount {
  isBusiness: boolean;
  accountId?: string | null;
  account?: BusinessMembership | OwnedAccount | null;
  business?: Business | null;
}

export interface Account {
  accountId?: string;
  createdAt?: string | null;
  accountAvatarUrl?: string | null;
}

/** The member's place in the referral network. */
export interface Seat {
  seatId?: string;
  createdAt?: string | null;
  seatOwnerId?: string | null;
  seatNumber?: number | null;
  seatCanBeMoved?: boolean | null;
  /** The seat of the member who referred this one. */
  referrerSeatId?: string | null;
  referralLinksGosBySeatIdList?: ReferralLink[] | null;
}

export interface ReferralLink {
  referralUrl?: string | null;
  referralCode?: string | null;
  registrationCount?: number | null;
  seatId?: string | null;
  networkSize?: number | null;
  referralLinkId?: string | null;
}
