import { createReducer, replacer } from '../createReducer';

export const SET_PUSH_AND_LOCATION_PERMISSION_CHECK_COMPLETED =
  'SET_PUSH_AND_LOCATION_PERMISSION_CHECK_COMPLETED';
export const SET_BIO_AUTH_PERMISSION_CHECK_COMPLETED = 'permissions/SET_BIO_AUTH_PERMISSION_CHECK_COMPLETED';
export const INCREASE_USER_PURCHASE_COUNT = 'permissions/INCREASE_USER_PURCHASE_COUNT';
export const RESET_LOCATION_PERMISSIONS_STATE = 'permissions/RESET_LOCATION_PERMISSIONS_STATE';

export interface MemberPermissions {
  /** The member has answered the biometrics offer. */
  enableBioAuthCheckCompleted: boolean;
  /** Gift cards bought in this install. */
  numberOfPurchases: number;
}

/** One entry per member, under the user id, beside the fixed fields. */
export type PermissionsState = {
  pushAndLocationCheckCompleted: boolean;
  /** One flag for all members, left by an earlier layout. Counts while a member has no true flag of their own. */
  enableBioAuthCheckCompleted?: boolean;
} & { [userId: string]: MemberPermissions | boolean | undefined };

const initialState = (): PermissionsState => ({ pushAndLocationCheckCompleted: false });

/** What is known of a member; a member without an entry has done nothing yet. */
export function memberPermissions(state: PermissionsState, userId: string | null): MemberPermissions {
  const entry = userId ? state[userId] : undefined;
  return typeof entry === 'object' ? entry : { enableBioAuthCheckCompleted: false, numberOfPurchases: 0 };
}

const replace = replacer<PermissionsState>();

export default createReducer(initialState, {
  [SET_PUSH_AND_LOCATION_PERMISSION_CHECK_COMPLETED]: replace('pushAndLocationCheckCompleted'),
  [SET_BIO_AUTH_PERMISSION_CHECK_COMPLETED]: (
    state,
    action: { userId: string | null; enableBioAuthCheckCompleted: boolean },
  ) => {
    if (!action.userId) return state;
    const { enableBioAuthCheckCompleted: _earlierLayout, ...rest } = state;
    return withMember(rest as PermissionsState, action.userId, {
      enableBioAuthCheckCompleted: action.enableBioAuthCheckCompleted,
    });
  },
  [INCREASE_USER_PURCHASE_COUNT]: (state, { userId }: { userId: string | null }) =>
    withMember(state, userId, { numberOfPurchases: memberPermissions(state, userId).numberOfPurchases + 1 }),
  [RESET_LOCATION_PERMISSIONS_STATE]: (state) => ({ ...state, pushAndLocationCheckCompleted: false }),
});

/** Without a member there is nobody to record it for. */
function withMember(
  state: PermissionsState,
  userId: string | null,
  changes: Partial<MemberPermissions>,
): PermissionsState {
  return userId ? { ...state, [userId]: { ...memberPermissions(state, userId), ...changes } } : state;
}

export const setPushAndLocationPermissionCheckCompleted = (pushAndLocationCheckCompleted: boolean) =>
  ({ type: SET_PUSH_AND_LOCATION_PERMISSION_CHECK_COMPLETED, pushAndLocationCheckCompleted }) as const;

export const resetLocationPermissionState = () => ({ type: RESET_LOCATION_PERMISSIONS_STATE }) as const;
