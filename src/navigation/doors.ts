import { TrustStatus } from '@/constants/appEnums';
import { hasCampaignAccess } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { isApproved, isProven, owesProof, type User } from '@/store/records/member';
import { areCampaignsKnown } from '@/store/slices/campaigns';
import { store } from '@/store/store';
import type { RouteName } from './NavigationService';

interface Door {
  holds(member: User): boolean;
  /** For what does not stand in the member's record. Until it is known the door stays shut. */
  isKnown?(): boolean;
  /** Where everybody else is led. Null leads them back to where they were. */
  others: RouteName | null | ((member: User) => RouteName | null);
}

/** Whom a page can be for. A route's row names one of these in `opensFor`. */
const members = {
  approved: { holds: isApproved, others: 'ReviewAndVerifications' },
  unapproved: { holds: (member) => !isApproved(member), others: 'LimitsAndVerifications' },
  /** A paused account still sends its money home. */
  approvedOrPaused: {
    holds: (member) => isApproved(member) || member.trustStatus === TrustStatus.FAIL,
    others: 'ReviewAndVerifications',
  },
  approvedAndProven: {
    holds: (member) => isApproved(member) && isProven(member),
    others: (member) => (isApproved(member) ? 'VerifyCIPEntry' : 'ReviewAndVerifications'),
  },
  /** Whoever still has to prove who they are. What has been proven is not changed any more. */
  unproven: { holds: owesProof, others: 'LimitsAndVerifications' },
  birthdayUnproven: {
    holds: (member) => owesProof(member) || !member.dateOfBirth,
    others: 'AccountInfo',
  },
  /** The phone's wallet takes cards of members who were proven here, not abroad. */
  walletUsers: {
    holds: (member) => isProven(member) && member.kycStatus !== 'PASS_INTERNATIONAL',
    others: (member) => (isProven(member) ? null : 'VerifyCIPEntry'),
  },
  partyGoers: {
    holds: () => hasCampaignAccess('PARTIES') === true,
    isKnown: () => areCampaignsKnown(store.getState().campaigns),
    others: null,
  },
} satisfies Record<string, Door>;

export type Audience = keyof typeof members;

export const audiences = Object.keys(members) as Audience[];

/** Whether the phone can tell by now who belongs to them. */
export function isAudienceKnown(audience: Audience): boolean {
  const { isKnown }: Door = members[audience];
  return isKnown?.() ?? true;
}

/** Asks anew whenever the store has changed. */
export function until(isSo: () => boolean): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!isSo()) return;
      stop();
      resolve();
    };
    const stop = store.subscribe(check);
    check();
  });
}

export const audienceIsKnown = (audience: Audience) => until(() => isAudienceKnown(audience));

/** Whether the member's record tells who belongs to them. It can be older than what has just led to the page. */
export const isByRecord = (audience: Audience): boolean => !('isKnown' in members[audience]);

/** Where a member is led for whom the page is not, if not just back. Undefined for whom it is. */
export function otherPageFor(member: User, audience: Audience): RouteName | null | undefined {
  const { holds, others }: Door = members[audience];
  if (holds(member)) return undefined;
  return typeof others === 'function' ? others(member) : others;
}

/** Whether the member would only be led back. Nothing that they have begun is closed for that. */
export const isTurnedAway = (audience: Audience): boolean =>
  !isByRecord(audience) && otherPageFor(store.getState().user.user, audience) === null;
