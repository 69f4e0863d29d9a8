import type { RootState } from './allSlices';

export type Forgotten = 'member' | 'account';

/**
 * Whose a slice is, which decides when it starts afresh:
 * - 'phone': never; it is about the phone, or about nobody yet.
 * - 'member': when the member logs out, or somebody else signs in.
 * - 'account': then too, and whenever tokens are stored: a sign-in, or a change to another account of the member.
 *
 * `keeps` picks what stays all the same, such as what stands under the ids of several members.
 */
export type Owner<State> =
  'phone' | Forgotten | { owner: Forgotten; keeps: (state: State) => Partial<State> };

export const owners = {
  accountSeats: 'account',
  accountResolutionCenter: {
    owner: 'account',
    // It names the account for which it counts.
    keeps: ({ accountId, appVersion, warningDismissed, dangerDismissed }) => ({
      accountId,
      appVersion,
      warningDismissed,
      dangerDismissed,
    }),
  },
  documentVerification: 'member',
  wallet: 'account',
  network: 'account',
  networkList: 'account',
  pay: 'account',
  moveMoney: 'account',
  // Of somebody who is no member yet.
  registration: 'phone',
  payment: 'account',
  earn: 'account',
  alerts: 'phone',
  challenges: 'account',
  privacy: 'phone',
  merchants: { owner: 'account', keeps: ({ location }) => ({ location }) },
  selectedAccount: 'member',
  user: 'member',
  banking: 'account',
  newCard: 'account',
  newAddress: 'account',
  giftCard: 'account',
  virtualCards: {
    owner: 'account',
    // Whoever has seen the introduction on this phone need not see it again. The terms each member agrees to alone.
    keeps: ({ previewExperienceSeen }) => ({ previewExperienceSeen }),
  },
  userVirtualCardSettings: 'account',
  introTooltip: 'phone',
  // They are marked with what the backend knows of them for this member.
  contacts: 'member',
  socialNetwork: 'member',
  campaigns: 'account',
  // A link may arrive before its member does.
  attribution: 'phone',
  limitsAndStats: 'account',
  ach: 'account',
  userCashBalanceSettings: 'account',
  permissions: {
    owner: 'member',
    keeps: ({ pushAndLocationCheckCompleted: _, ...byMember }) => byMember,
  },
  auth: 'account',
  party: 'account',
  notification: 'account',
  pendingMessages: 'account',
  // Whether this phone's own wallet may pay.
  nativePayment: 'phone',
  navigation: 'phone',
  biometry: { owner: 'account', keeps: ({ isBiometrySession: _, ...byMember }) => byMember },
  calendarEvents: 'phone',
  validationErrors: 'member',
  // By member.
  homepage: 'phone',
  pendingActions: 'account',
  spendPower: 'account',
  // An attempt names its member, who may come back to a payment that nobody has answered.
  idempotentTransactions: { owner: 'member', keeps: ({ attempts }) => ({ attempts }) },
  declineAlert: 'account',
} satisfies { [Slice in keyof RootState]: Owner<RootState[Slice]> };
