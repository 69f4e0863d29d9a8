/*
 * Holds the member's record, addresses and a few flags. Setting the user also derives the
 * enterprise flag from the tags on the new record, and a reset returns the whole slice to its
 * initial values.
 */
import { UserTags } from '@/constants/appEnums';
import { createReducer, replacer } from '../createReducer';
import type { FullAddressDetails } from '../records/funding';
import type { PreferredMerchantCategory, User } from '../records/member';

export interface UserState {
  user: User;
  addressesBilling: FullAddressDetails[];
  addressLegal: FullAddressDetails;
  /** "NEW_USER" from a sign-up in this install until logout. */
  status: string;
  preferredMerchantCategory: PreferredMerchantCategory;
  newUserNavigateFirstDollarChallenge: boolean;
  isEnterpriseUser: boolean;
  upgradedToBusinessAccount: boolean;
}

const initialState = (): UserState => ({
  user: { userId: null },
  addressesBilling: [],
  addressLegal: {},
  status: '',
  preferredMerchantCategory: {},
  newUserNavigateFirstDollarChallenge: false,
  isEnterpriseUser: false,
  upgradedToBusinessAccount: false,
});

/**
 * A user whose tag memberships are absent counts as no enterprise user.
 */
const isEnterprise = (user: User) =>
  user.userTagsMembershipsByUserId?.nodes?.some(
    (membership) => membership.userTagByUserTagId?.name === UserTags.ENTERPRISE,
  ) ?? false;

/**
 * The second argument names the action's field where it differs from the state's: the challenge
 * flag is read from the action's status, not from the state's.
 */
const replace = replacer<UserState>();

export default createReducer(initialState, {
  SET_USER: (state, { user }: { user: User }) => ({ ...state, user, isEnterpriseUser: isEnterprise(user) }),
  // Each address field is replaced only when given; an empty billing list is truthy and clears the
  // stored one.
  SET_USER_ADDRESS: (
    state,
    { addressesBilling, addressLegal }: Partial<Pick<UserState, 'addressesBilling' | 'addressLegal'>>,
  ) => ({
    ...state,
    ...(addressesBilling && { addressesBilling }),
    ...(addressLegal && { addressLegal }),
  }),
  SET_USER_STATUS: replace('status'),
  SET_PREFERRED_MERCHANT_CATEGORY: replace('preferredMerchantCategory'),
  SET_NEW_USER_NAVIGATE_FIVE_DOLLAR_CHALLENGE: replace('newUserNavigateFirstDollarChallenge', 'status'),
  UPGRADED_TO_BUSINESS_ACCOUNT: replace('upgradedToBusinessAccount', 'isUpgraded'),
  RESET_USER: initialState,
});
