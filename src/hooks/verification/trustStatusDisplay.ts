import { TrustStatus } from '@/constants/appEnums';
import { colors } from '@/theme/colors';

const displays: Record<TrustStatus, { text: string; color: string }> = {
  [TrustStatus.PASS]: { text: 'Approved', color: colors.green_100 },
  [TrustStatus.FAIL]: { text: 'Locked', color: colors.red_100 },
  [TrustStatus.LOCKED]: { text: 'Locked', color: colors.red_100 },
  [TrustStatus.REVIEW]: { text: 'In Review', color: colors.red_100 },
  [TrustStatus.PENDING_DOCUMENTS]: { text: 'Verification Required', color: colors.red_100 },
};

/** How the account stands, in words. The backend may send a status that this version does not know. */
export const getDisplayTextAndColorByTrustStatus = (status: TrustStatus | null | undefined) =>
  status ? (displays as Partial<typeof displays>)[status] : undefined;
