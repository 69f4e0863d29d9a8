/*
 * Puts into words why a member got a boost and when it runs out. One function picks the lines by
 * voucher type and passes the two cases that need a lookup, the inviting friend and the milestone,
 * to helpers of their own. The other reads nothing but the expiry date and the clock.
 */
import { BoostVoucherType } from '@/constants/appEnums';
import type { UserChallenge } from '@/store/records/challenges';
import type { CashbackVoucher } from '@/store/records/merchants';
import { formatDate } from '@/utils/dates';

/**
 * The reason stands first and the name second; the name may be missing or null, so whoever shows
 * it has to allow for that.
 */
type Lines = [reason: string, name?: string | null];

/** Who hides is known by a code of this length in place of a name. */
const HIDDEN_NAME_LENGTH = 60;

function friendOf({ seatByInvitedSeatId }: CashbackVoucher): string {
  const userName = seatByInvitedSeatId?.usersBySeatOwnerId?.nodes[0]?.userName;
  return !userName || userName.length === HIDDEN_NAME_LENGTH ? 'your friend' : `@${userName}`;
}

function milestoneLines(boost: CashbackVoucher, challenges: Record<string, UserChallenge>): Lines {
  const progress = boost.challengeProgressByChallengeProgressId;
  const title = progress?.challengeMilestoneByMilestoneId?.title;
  if (title?.toLowerCase() === 'platinum') return ['For reaching', 'Platinum status'];
  const challenge = progress?.userChallengeByUserChallengeId?.challengeByChallengeId?.displayName;
  // A challenge that isn't in the records counts as having no steps, so the milestone's title then
  // stands alone.
  const steps = challenges[progress?.userChallengeId ?? '']?.challengeMilestonesByChallengeIdList ?? [];
  const isOneOfMany = !!challenge && steps.length > 1;
  // With three steps, "Spring" and "First buy" give "Spring : First buy"; with a single step just
  // "First buy".
  return ['For completing', isOneOfMany && title ? `${challenge} : ${title}` : title];
}

/** What a member got a boost for. */
export function boostLines(boost: CashbackVoucher, challenges: Record<string, UserChallenge>): Lines {
  switch (boost.cashbackVoucherType) {
    case BoostVoucherType.SIGNUP:
      return ['For signing up', 'Welcome Boost'];
    case BoostVoucherType.INVITE:
      return ['For joining with', friendOf(boost)];
    case BoostVoucherType.CHALLENGE:
      return ['For completing', boost.userChallengeByUserChallengeId?.challengeByChallengeId?.displayName];
    case BoostVoucherType.MILESTONE:
      return milestoneLines(boost, challenges);
    case BoostVoucherType.GOODWILL:
      return ['A gift from us', 'Just Because'];
    default:
      return [''];
  }
}

export function expiryLine({ expiryDate }: CashbackVoucher): string {
  if (!expiryDate) return '';
  // A date that can't be parsed gives NaN, which is never smaller than now, so the verb is then
  // "Expires".
  const verb = Date.parse(expiryDate) < Date.now() ? 'Expired' : 'Expires';
  return `${verb} ${formatDate(expiryDate, 'MM/DD/YY')}`;
}
