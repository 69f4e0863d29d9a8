import type { PendingActionEvents } from '@/constants/appEnums';

/** Something the backend asks of the member. */
export interface PendingAction {
  pendingActionId?: string;
  eventName?: PendingActionEvents;
  title?: string | null;
  message?: string | null;
  /** The button's label. */
  action?: string | null;
  avatarUrl?: string | null;
  completed?: boolean | null;
  /** What it is about, depending on the event. */
  virtualCardId?: string | null;
  partyId?: string | null;
  cashbackVoucherId?: string | null;
  memberId?: string | null;
  bankInstitutionAuthId?: string | null;
}

/** Something that keeps the member from using the service fully. */
export interface ResolutionActionItem {
  name: string;
  /** Warnings concern funding sources, dangers the member's identity or standing. */
  type: 'warning' | 'danger';
  headlineTitleText?: string;
  headlineSubtitleText?: string;
  headlineSubtitleHelpText?: string | null;
  headlineSubtitleHelpOnPress?: () => void;
  actionTitle?: string;
  actionSubtitle?: string;
  accentColor?: string;
  /** Leads to where it can be settled. Missing, like the one above, in a list that comes from storage. */
  onPress?: () => void;
}
