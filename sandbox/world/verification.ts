import type { Domain } from './domain.ts';
import { bankCardsOf, type FundingState } from './funding.ts';
import { seedId } from './ids.ts';
import type { Member } from './members.ts';

type Proof = 'EMAIL' | 'GOVERNMENT_ID' | 'BANK_CARD';

export interface VerificationState {
  /** What the safety team has asked for, by member. How far each has come is worked out from what is known of them. */
  askedProofs: Map<string, Proof[]>;
}

declare module './world.ts' {
  interface World extends VerificationState {}
  interface Gifts {
    /** What the safety team asks of the member: "BANK_CARD" stands for each card that is not proven. */
    askedProofs: Proof[];
  }
}

export const domain: Domain<VerificationState> = {
  empty: () => ({ askedProofs: new Map() }),
  seed: (world) => {
    world.askedProofs.set(seedId('Pia'), ['EMAIL', 'GOVERNMENT_ID', 'BANK_CARD']);
    world.askedProofs.set(seedId('Quinn'), ['GOVERNMENT_ID']);
  },
  give: { askedProofs: (world, { userId }, proofs) => void world.askedProofs.set(userId, proofs) },
};

/** The safety team wants to see one thing more. */
export function askForProof(world: VerificationState, { userId }: Member, proof: Proof): void {
  const asked = world.askedProofs.get(userId) ?? [];
  world.askedProofs.set(userId, [...new Set([...asked, proof])]);
}

const documents = ['GOVERNMENT_ID', 'PASSPORT', 'DRIVER_LICENSE'];

/** The first request is done with the first ID. One that failed is asked for anew, by a request that stands behind it. */
function documentActions({ verifications }: Member) {
  const latest = verifications.findLast(({ verificationType }) => documents.includes(verificationType));
  const request = (actionType: string, status: string) => ({ itemType: 'GOVERNMENT_ID', actionType, status });
  if (!latest) return [request('UPLOAD', 'PENDING')];
  const first = request('UPLOAD', 'COMPLETED');
  return latest.status === 'FAILED' ? [first, request('RE_UPLOAD', 'PENDING')] : [first];
}

/** What the service waits for from the member, and what they have handed in of it. */
export function pendingUserActionsOf(
  world: VerificationState & FundingState,
  member: Member,
  accountId: string,
) {
  const asked = world.askedProofs.get(member.userId) ?? [];
  const actions = [];
  // A missing proof of the e-mail address is always told.
  if (member.emailAddress && (asked.includes('EMAIL') || !member.emailAddressVerified)) {
    const status = member.emailAddressVerified ? 'COMPLETED' : 'PENDING';
    actions.push({ itemType: 'EMAIL', actionType: 'VERIFY', status });
  }
  if (asked.includes('GOVERNMENT_ID')) actions.push(...documentActions(member));
  if (asked.includes('BANK_CARD')) {
    for (const { bankCardId, authChargeVerified } of bankCardsOf(world, accountId)) {
      if (authChargeVerified) continue;
      actions.push({ itemType: 'BANK_CARD', itemId: bankCardId, actionType: 'VERIFY', status: 'PENDING' });
    }
  }
  return actions.map((action) => ({ itemId: null, ...action, userId: member.userId }));
}
