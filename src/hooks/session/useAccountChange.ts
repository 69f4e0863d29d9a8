import { useCallback, useState } from 'react';
import type { SelectableAccount } from '@/store/records/member';
import { store } from '@/store/store';
import { useFocusEffect } from '../app/navigationHooks';
import { giveUpAccountChange } from './changeSessionContext';
import { changeAccount } from './otherAccount';

/**
 * Lets a page change the account as which the member acts, one change at a time. Whoever leaves the page before the answer
 * stays in the account that they had open.
 */
export function useAccountChange() {
  const [startedAccountId, setStartedAccountId] = useState('');

  useFocusEffect(
    useCallback(
      () => () => {
        giveUpAccountChange();
        setStartedAccountId('');
      },
      [],
    ),
  );

  /** Answers whether the member acts as the account from now on. */
  async function changeTo(account: SelectableAccount): Promise<boolean> {
    const { accountId } = account;
    if (accountId === store.getState().selectedAccount.selectedAccountId || startedAccountId) return false;
    setStartedAccountId(accountId ?? '');
    const isChanged = await changeAccount(account);
    // The page may show another change by now.
    setStartedAccountId((started) => (started === accountId ? '' : started));
    return isChanged;
  }

  return { startedAccountId, changeTo };
}
