import type { Domain } from './domain.ts';
import type { Member } from './members.ts';
import { askForProof, type VerificationState } from './verification.ts';

/** What the registry holds of a member, and how often they may still ask it. */
interface IdentityCheck {
  /** The end of their social security number. A text: it may begin with a zero. */
  lastFour: string;
  /** Over all phones: four digits could otherwise be guessed. */
  triesLeft: number;
  /** Why the right digits are not enough. */
  finding: 'REVIEW' | 'DOCUMENT_VERIFICATION_REQUIRED' | null;
}

interface IdentityChecksState {
  /** By member. Who is not in here has never asked. */
  identityChecks: Map<string, IdentityCheck>;
}

declare module './world.ts' {
  interface World extends IdentityChecksState {}
  interface Gifts {
    /** What the next identity checks by four digits meet. */
    identityCheck: Partial<IdentityCheck>;
  }
}

const TRIES = 5;

/** Everybody's number ends so, unless they are given another. */
export const SEED_LAST_FOUR = '0042';

const newCheck = (): IdentityCheck => ({ lastFour: SEED_LAST_FOUR, triesLeft: TRIES, finding: null });

export const domain: Domain<IdentityChecksState> = {
  empty: () => ({ identityChecks: new Map() }),
  give: {
    identityCheck: (world, { userId }, gift) =>
      void world.identityChecks.set(userId, { ...newCheck(), ...gift }),
  },
};

const trustAfter = { REVIEW: 'REVIEW', DOCUMENT_VERIFICATION_REQUIRED: 'PENDING_DOCUMENTS' } as const;

export function passIdentityCheck(member: Member): void {
  member.kycStatus = 'PASS';
  member.requireCipVerification = false;
}

/** An ID that fits also ends what the digits had left open. */
export function passByDocument(world: IdentityChecksState, member: Member): void {
  passIdentityCheck(member);
  const check = world.identityChecks.get(member.userId);
  if (check?.finding && member.trustStatus === trustAfter[check.finding]) member.trustStatus = 'PASS';
}

/** Compares four digits with the member's own, for the name, birthday and legal address that are stored. */
export function checkDigits(world: IdentityChecksState & VerificationState, member: Member, digits: unknown) {
  const check = world.identityChecks.get(member.userId) ?? newCheck();
  world.identityChecks.set(member.userId, check);
  const answer = (success: boolean, status?: string) => ({
    success,
    status,
    remaining_attempts: check.triesLeft,
  });

  const home = member.addresses.find(({ type }) => type === 'LEGAL');
  if (home && home.country !== 'United States') return answer(false, 'INTERNATIONAL_ADDRESS_DETECTED');
  if (check.triesLeft === 0) return answer(false);
  const isKnown = !!home && !!member.firstName?.trim() && !!member.lastName?.trim() && !!member.dateOfBirth;
  if (!isKnown || digits !== check.lastFour) {
    check.triesLeft -= 1;
    return answer(false);
  }
  if (check.finding) {
    member.trustStatus = trustAfter[check.finding];
    if (check.finding === 'DOCUMENT_VERIFICATION_REQUIRED') askForProof(world, member, 'GOVERNMENT_ID');
    return answer(false, check.finding);
  }
  passIdentityCheck(member);
  return answer(true);
}
