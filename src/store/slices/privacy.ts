import { createReducer, replacer } from '../createReducer';

export type PermissionResult = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

/** What the phone last answered about the app's permissions. */
export interface PrivacyState {
  /** On Android granted only together with the location in the background. */
  locationPermission: PermissionResult | null;
  pushPermission: PermissionResult | null;
  contactReadPermission: PermissionResult | null;
  /** Flips whenever location and push were granted for the set-up challenge; its value means nothing. */
  permissionCallBack: boolean;
  watchingLocation: boolean;
}

const initialState = (): PrivacyState => ({
  locationPermission: null,
  pushPermission: null,
  contactReadPermission: null,
  permissionCallBack: false,
  watchingLocation: false,
});

const replace = replacer<PrivacyState>();

export default createReducer(initialState, {
  SET_PUSH_PERMISSION: replace('pushPermission', 'status'),
  SET_LOCATION_PERMISSION: replace('locationPermission', 'status'),
  SET_CONTACT_READ_PERMISSION: replace('contactReadPermission', 'status'),
  SET_PERMISSION_ENABLED: (state) => ({ ...state, permissionCallBack: !state.permissionCallBack }),
  SET_LOCATION_WATCHING: replace('watchingLocation'),
});
