import { getRoyaltyStatus } from '@/hooks/network/royalty';
import { daysBetween, differenceInUnitOfTime, formatDate, monthAfter } from '@/utils/dates';

/** Which share of the time for which an eligibility was given is still left, in per cent. */
export function remainingPercent(createdAt?: string | null, validUntil?: string | null): number | undefined {
  if (!createdAt || !validUntil) return undefined;
  const period = daysBetween(createdAt, validUntil);
  return period > 0 ? (daysBetween(Date.now(), validUntil) / period) * 100 : undefined;
}

const WARNING_DAYS = 30;

/** Whether the member has to be warned wherever their network shows. The eligibility's own page does so a day earlier. */
export const isAlmostOver = (validUntil: string): boolean =>
  getRoyaltyStatus(validUntil) === 'EXPIRING SOON' &&
  differenceInUnitOfTime(validUntil, 'day') < WARNING_DAYS;

/** Whoever never had one has lost nothing. */
export const hasLostNetwork = (validUntil: string | null | undefined): boolean =>
  !!validUntil && getRoyaltyStatus(validUntil) === 'EXPIRED';

export const newcomersTexts = {
  title: 'You’re not network-eligible yet.',
  text: 'Qualify your account to earn royalties.',
};

/** Of one that is over. */
export const expiredTexts = {
  title: 'Your eligibility has expired.',
  text: 'You’ve lost your network. Invite friends to rebuild your network. Qualify your account to earn royalties.',
};

/** The two lines about an eligibility that holds. */
export function eligibilityTexts(validUntil: string) {
  const isActive = getRoyaltyStatus(validUntil) === 'ACTIVE';
  return {
    through: `Eligible through ${formatDate(validUntil, 'MMMM YYYY')}`,
    expires: `Expires ${formatDate(monthAfter(validUntil), isActive ? 'MMMM D, YYYY' : 'MMM,YYYY')}`,
  };
}
