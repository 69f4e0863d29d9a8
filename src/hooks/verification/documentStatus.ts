/*
 * Turns a member's verification records into one document status, and into the spending limit of a
 * bank card. Both results rest on the same search through the identity documents, and records of
 * other types do not count.
 */
import type { User } from '@/store/records/member';
import { ACCOUNT_LIMIT, type AccountLimit } from './accountLimit';

type Verifications = User['userVerificationsByUserIdList'];

const identityDocuments = ['GOVERNMENT_ID', 'PASSPORT', 'DRIVER_LICENSE'];

export type DocumentStatus = 'VERIFIED' | 'PENDING' | 'FAILED' | 'UNVERIFIED';

/** Whether some identity document has come this far. */
export const hasDocumentVerificationStatus = (verifications: Verifications, status: string): boolean =>
  (verifications ?? []).some(
    (each) => each.status === status && identityDocuments.includes(each.verificationType ?? ''),
  );

export function getDocumentVerificationStatus(
  isVerified: boolean | null | undefined,
  verifications: Verifications,
): DocumentStatus {
  if (isVerified) return 'VERIFIED';
  // The order decides when documents differ: a failed passport beside a pending driver license
  // gives PENDING.
  const known = ['VERIFIED', 'PENDING', 'FAILED'] as const;
  return known.find((status) => hasDocumentVerificationStatus(verifications, status)) ?? 'UNVERIFIED';
}

/** What may be spent with one bank card. */
export function getLimitTypeAndValue(
  authChargeVerified: boolean | null | undefined,
  isVerified: boolean | null | undefined,
  verifications: Verifications,
  isLimited: boolean,
): AccountLimit {
  // Comes first, so a limited card stays at 500 even for a member who has passed every check.
  if (isLimited) return ACCOUNT_LIMIT.paymentMethodLimited;
  // Without the charge check a pending document makes no difference here.
  if (!authChargeVerified) return isVerified ? ACCOUNT_LIMIT.governmentIdVerified : ACCOUNT_LIMIT.notVerified;
  if (isVerified) return ACCOUNT_LIMIT.allMethodsVerified;
  // Both outcomes allow 10,000. They differ in the name that the caller receives.
  return hasDocumentVerificationStatus(verifications, 'PENDING')
    ? ACCOUNT_LIMIT.pendingVerification
    : ACCOUNT_LIMIT.authChargeVerified;
}
