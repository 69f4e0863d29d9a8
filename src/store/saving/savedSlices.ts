/*
 * Decides which slices of the store outlive a restart, under which storage key, and how much of
 * each may be written. `createPersistor` walks the table and makes one saver for each entry; a
 * slice without an entry lives in memory and begins at its initial state. `storable` trims a slice
 * on its way out and on its way back, and the entry's depth tells `mergeStored` how to lay the
 * copy over the state. Sign-up credentials travel apart, through `secrets`.
 */
import type { RootState } from '../rootReducer';
import type { AccountResolutionCenterState } from '../slices/accountResolutionCenter';
import { plainReferral } from '../slices/attribution';
import { restoreCredentials, saveCredentials } from './signUpCredentials';

export interface SavedSlice<State> {
  storageKey: string;
  /** See `mergeStored`. */
  mergeDepth: 1 | 2;
  /** What of the slice may stand in storage. Applied to what is read as well, in case it says more. */
  storable?(state: Partial<State>): Partial<State>;
  /** What of the slice is kept in a safer place. */
  secrets?: {
    restore(stored: Partial<State>): Promise<Partial<State>>;
    save(state: State, saved?: State): Promise<void>;
  };
}

/**
 * The keys are optional, so a slice may go unsaved, but a key that names no slice fails the
 * `satisfies` check below.
 */
type SavedSlices = { [Key in keyof RootState]?: SavedSlice<RootState[Key]> };

/** A danger item comes back after every restart. What the items do when they are pressed cannot be stored. */
function accountResolutionActionsStateTransformer({
  dangerDismissed: _memoryOnly,
  resolutionActionItems,
  ...state
}: Partial<AccountResolutionCenterState>): Partial<AccountResolutionCenterState> {
  // Without a list the field stays absent, not undefined, so `mergeStored` does not touch the
  // slice's own list.
  if (!resolutionActionItems) return state;
  return {
    ...state,
    resolutionActionItems: resolutionActionItems.map(
      ({ onPress: _, headlineSubtitleHelpOnPress: __, ...item }) => item,
    ),
  };
}

export const savedSlices = {
  accountSeats: { storageKey: 'accountSeats', mergeDepth: 2 },
  accountResolutionCenter: {
    storageKey: 'accountResolutionCenter',
    mergeDepth: 1,
    storable: accountResolutionActionsStateTransformer,
  },
  registration: {
    storageKey: 'reg',
    mergeDepth: 2,
    storable: ({ registrationObject = {}, ...state }) => {
      // Taken out by name: { googleId: 'g1', authToken: 'x' } is stored as { googleId: 'g1' }. A
      // further sensitive field has to be named here too, or it lands in plain storage.
      const { password, authToken, authorizationCode, refreshToken, ...fields } = registrationObject;
      return { ...state, registrationObject: fields };
    },
    secrets: { restore: restoreCredentials, save: saveCredentials },
  },
  selectedAccount: { storageKey: 'selectedAccount', mergeDepth: 2 },
  user: { storageKey: 'user', mergeDepth: 2 },
  banking: { storageKey: 'banking', mergeDepth: 2 },
  virtualCards: {
    storageKey: 'virtualCards',
    mergeDepth: 1,
    // Names what is kept, not what is dropped: a new field of this slice stays in memory until it
    // is added here. A false flag is still written, since only undefined is left out.
    storable: ({ previewExperienceSeen, onboardingCompleted, pickedPrivacy }) => ({
      ...(previewExperienceSeen !== undefined && { previewExperienceSeen }),
      ...(onboardingCompleted !== undefined && { onboardingCompleted }),
      ...(pickedPrivacy && { pickedPrivacy }),
    }),
  },
  userVirtualCardSettings: { storageKey: 'userVirtualCardSettings', mergeDepth: 2 },
  introTooltip: { storageKey: 'intro-tooltip', mergeDepth: 1 },
  attribution: {
    storageKey: 'attribution',
    mergeDepth: 2,
    storable: ({ referral, ...state }) =>
      referral === undefined ? state : { ...state, referral: plainReferral(referral) },
  },
  userCashBalanceSettings: { storageKey: 'userCashBalanceSettings', mergeDepth: 2 },
  permissions: { storageKey: 'permissions', mergeDepth: 2 },
  nativePayment: { storageKey: 'nativePayment', mergeDepth: 2 },
  biometry: {
    storageKey: 'biometry',
    mergeDepth: 2,
    storable: ({ isBiometrySession: _holdsPinToken, ...state }) => state,
  },
  calendarEvents: { storageKey: 'calendarEvents', mergeDepth: 2 },
  homepage: { storageKey: 'homepage', mergeDepth: 2 },
  idempotentTransactions: { storageKey: 'idempotentTransactions', mergeDepth: 2 },
} satisfies SavedSlices;
