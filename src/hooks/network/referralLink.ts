import { useSelector } from 'react-redux';
import { messages } from '@/constants/shareMessages';
import type { SharedContent } from '@/platform/share/types';
import type { RootState } from '@/store/store';

export interface ReferralLink {
  referralCode: string;
  referralUrl: string;
}

/** The code and the link by which the member invites others: those of the selected seat. A seat can still lack them. */
export function selectReferralLink({ accountSeats }: RootState): ReferralLink | undefined {
  const { referralCode, referralUrl } = accountSeats.selectedSeat.referralLinksGosBySeatIdList?.[0] ?? {};
  return referralCode && referralUrl ? { referralCode, referralUrl } : undefined;
}

/** The same record until its code or link is another. */
export const useReferralLink = () =>
  useSelector(
    selectReferralLink,
    (one, other) => one?.referralCode === other?.referralCode && one?.referralUrl === other?.referralUrl,
  );

/** The code alone, which a seat can have before its link. */
export const useReferCode = (): string | undefined =>
  useSelector(
    ({ accountSeats }: RootState) =>
      accountSeats.selectedSeat.referralLinksGosBySeatIdList?.[0]?.referralCode || undefined,
  );

/** What invites a friend, with the member's code in it. */
export function inviteMessage({ referralCode, referralUrl }: ReferralLink) {
  const { message, ...texts } = messages.sms;
  // By a function: a code may hold what `replace` reads as a pattern.
  return {
    ...texts,
    message: message.replace('<REFERCODE>', () => referralCode),
    url: referralUrl,
  } satisfies SharedContent;
}
