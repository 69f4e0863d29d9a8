import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { clearBankVerification, refreshUserData, updateBankBalances } from './bankData';
import { useSpendPower } from './useSpendPower';

/** What is known of the member's linked bank accounts, and how to learn it anew. */
export function useFinancialAggregator() {
  const { bankBalances, verifyMembers } = useSelector(({ banking }: RootState) => banking, shallowEqual);
  const spendPowerData = useSelector(({ spendPower }: RootState) => spendPower);
  const { getUserSpendPower, loading } = useSpendPower();

  return {
    bankBalances,
    verifyMembers,
    refreshUserData,
    updateBankBalances,
    clearBankVerification,
    getUserSpendPower,
    spendPowerData,
    loadingSpendPowerData: loading,
  };
}
