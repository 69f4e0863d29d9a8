import { useMutation } from '@apollo/client/react';
import { useQuery } from '../generic/useQuery';
import { GET_REFERRER_VOUCHERS, UPDATE_REMINDED_PENDING_VOUCHERS } from './boostDocuments';

/**
 * What the member earned, or still can, by inviting others, each with the member who was invited. Without an account it
 * is the session's, without a seat all of its seats.
 */
export function usePendingVouchers(
  accountId: string | undefined,
  seatId: string | undefined,
  rewardType: string,
  voucherStatus?: string[],
) {
  const { data, loading, error, refetch } = useQuery(GET_REFERRER_VOUCHERS, {
    variables: { accountId, seatId, rewardType, voucherStatus },
    // Friends shop, and their time runs out, while the app stays open for days.
    nextFetchPolicy: 'cache-first',
  });
  const answer = data?.getMyReferrerVouchersUserList;
  const hasFailed = !loading && !answer && (!!error || !!data);
  const { users = [], myReferrerVouchers = [] } = answer ?? {};
  const inviteeOf = new Map(
    users.flatMap((user) =>
      user.accountByOwnedAccountId ? [[user.accountByOwnedAccountId.accountId, user]] : [],
    ),
  );
  const mappedArray = myReferrerVouchers.flatMap((voucher) => {
    const invitee = inviteeOf.get(voucher.seatByInvitedSeatId?.seatOwnerId ?? '');
    if (!invitee) return [];
    const account = invitee.accountByOwnedAccountId;
    return [
      {
        firstName: invitee.firstName,
        lastName: invitee.lastName,
        userId: invitee.userId,
        avartarUrl: account?.accountAvatarUrl ?? null,
        expiryDate: voucher.expiryDate,
        joined: voucher.createdAt,
        reminded: voucher.reminded ?? false,
        voucherStatus: voucher.cashbackVoucherStatus,
        invitedSeatId: voucher.invitedSeatId,
        phoneNumber: invitee.phoneNumber,
        recommended: account?.favoriteMerchantsByAccountIdList ?? [],
      },
    ];
  });
  return { mappedArray, isLoading: loading && !data, hasFailed, refetch };
}

export type PendingVoucherInvitee = ReturnType<typeof usePendingVouchers>['mappedArray'][number];

/** Notes that the member has reminded somebody whom they invited. */
export const useUpdateRemindedPendingVouchers = () => useMutation(UPDATE_REMINDED_PENDING_VOUCHERS);
