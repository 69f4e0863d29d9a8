/*
 * Looks for the selected account id among the member's business accounts; without a selection or a
 * list of accounts the answer is false.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';

/** Whether the member currently acts as a business. */
export const useIsBusinessAccount = (): boolean =>
  useSelector(({ selectedAccount, user }: RootState) => {
    const { selectedAccountId } = selectedAccount;
    const businesses = user.user.selectableAccounts?.businessAccounts ?? [];
    return !!selectedAccountId && businesses.some(({ accountId }) => accountId === selectedAccountId);
  });
