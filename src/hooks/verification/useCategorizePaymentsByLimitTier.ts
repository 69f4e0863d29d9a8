/*
 * Gives a screen the payment methods by tier, along with the spent amounts and the verification
 * status that belong beside them. The figures are derived from the store on each render, while a
 * refresh asks for the member, the payment methods and the limits. A second hook counts the
 * entries of such tier lists for a summary.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { StoreState } from '@/store/store';
import { useKeepFresh } from '../app/useKeepFresh';
import { usePaymentMethods } from '../funding/usePaymentMethods';
import { updateLimits } from '../limits/useLimit';
import { getAndUpdateUserToRedux } from '../session/loadMember';
import { getDocumentVerificationStatus } from './documentStatus';
import { type PaymentMethodsByLimitTier, paymentMethodsByTier } from './limitTiers';

/** The member's payment methods by how far they are trusted. They load with the screen, and when one changes. */
export function useCategorizePaymentsByLimitTier() {
  const payment = useSelector((state: StoreState) => state.payment);
  const user = useSelector((state: StoreState) => state.user.user);
  const { getPaymentMethods, loading } = usePaymentMethods();

  // The three requests start side by side and none is awaited, so the values on screen may change
  // one after another.
  function refreshPaymentMethods(): void {
    void getAndUpdateUserToRedux();
    void getPaymentMethods();
    void updateLimits();
  }

  // Runs once on mount and again whenever `refreshWallet` changes in the store.
  useEffect(refreshPaymentMethods, [payment.refreshWallet]);
  // What was spent today is yesterday's tomorrow.
  useKeepFresh(refreshPaymentMethods);

  return {
    paymentMethodsByLimitTier: paymentMethodsByTier(payment),
    totalTier1LimitSpent: user.totalTier1LimitSpent,
    refreshPaymentMethods,
    /** What is held shows while it is asked for anew. */
    isLoading: loading && !payment.walletLoaded,
    userIDVerificationStatus: getDocumentVerificationStatus(
      user.isVerified,
      user.userVerificationsByUserIdList,
    ),
    dailySpent: payment.limits.dailySpent,
    monthlySpent: payment.limits.monthlySpent,
  };
}

interface Sorted {
  paymentMethodsByLimitTier: Partial<PaymentMethodsByLimitTier>;
  isLoading?: boolean;
}

export function useTotalCountByTierAndStatus({ paymentMethodsByLimitTier }: Sorted) {
  // A list that is absent counts as zero, as the argument may be partial. With 1, 2 and no entries
  // in the three limited tiers, the sum is 3.
  const count = (...names: (keyof PaymentMethodsByLimitTier)[]) =>
    names.reduce((sum, name) => sum + (paymentMethodsByLimitTier[name]?.length ?? 0), 0);
  return {
    totalCountLimitedPayments: count('limit_tier_0', 'limit_tier_1', 'limit_tier_2'),
    totalCountVerifiedPayments: count('no_tier_verified'),
    totalCountUnverifiedPayments: count('no_tier_unverified'),
  };
}
