import type { ResultOf } from '@/api/graphql/graphql';
import { TrustStatus } from '@/constants/appEnums';
import type {
  ACCOUNT_FRAGMENT,
  SEAT_FRAGMENT,
  USER_BY_USER_ID,
  USER_FRAGMENT,
} from '@/hooks/session/memberDocuments';

type LoadedUser = NonNullable<ResultOf<typeof USER_BY_USER_ID>['userByUserId']>;
type UserFields = ResultOf<typeof USER_FRAGMENT>;

export interface User extends Omit<Partial<LoadedUser>, 'userId'> {
  /** Null when nobody is signed in. */
  userId: string | null;
  /** The fields below are worked out on the phone and never sent. */
  isKycVerified?: boolean | null;
  selectableAccounts?: { businessAccounts: SelectableAccount[]; customerAccounts: SelectableAccount[] };
  selectedAccount?: Partial<SelectableAccount> & { displayName: string };
}

export const isApproved = ({ trustStatus }: User): boolean => trustStatus === TrustStatus.PASS;

const haltedStatuses: unknown[] = [TrustStatus.REVIEW, TrustStatus.LOCKED, TrustStatus.FAIL];

/** Whether a member may neither pay nor see their cards. */
export const isHalted = ({ trustStatus }: User): boolean => haltedStatuses.includes(trustStatus);

/** Whether the safety team waits for documents of theirs. */
export const owesDocuments = ({ trustStatus }: User): boolean =>
  trustStatus === TrustStatus.PENDING_DOCUMENTS;

/** Whether they have proven who they are. */
export const isProven = ({ isKycVerified }: User): boolean => isKycVerified === true;

/** Whether they still have to prove it. The law can ask for the proof once more. */
export const owesProof = (member: User): boolean =>
  !isProven(member) || member.requireCipVerification === true;

/** Somebody still looks at what the member handed in to prove who they are. */
export const isIdentityInReview = ({ kycStatus }: User): boolean => kycStatus === 'SOFT_DECLINE';

export type OwnedAccount = NonNullable<UserFields['accountByOwnedAccountId']>;

export type PreferredMerchantCategory = Partial<
  NonNullable<UserFields['merchantCategoryCodeByPreferredMccId']>
>;

type BusinessMembership = LoadedUser['businessAccountsByUserIdList'][number];

/** An account, personal or business, that the member may act as. */
export interface SelectableAccount {
  isBusiness: boolean;
  accountId?: string | null;
  account?: BusinessMembership | OwnedAccount | null;
  business?: BusinessMembership['businessByBusinessId'];
}

export type Account = Partial<ResultOf<typeof ACCOUNT_FRAGMENT>>;

/** The member's place in the referral network. */
export type Seat = Partial<ResultOf<typeof SEAT_FRAGMENT>>;
