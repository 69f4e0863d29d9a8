import { useCallback, useState } from 'react';
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { SelectableAccount } from '@/store/records/member';
import { store } from '@/store/store';
import { useFocusEffect } from '../app/navigationHooks';
import { changeSessionContext, giveUpAccountChange } from './changeSessionContext';
import { getChangeSessionContextActionParams } from './sessionContext';

const notSwitched = {
  level: ZeltoNotificationLevel.DANGER,
  title: 'We couldn’t switch accounts.',
  message: 'You are still in the account you had open. Please try again.',
};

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

  async function changeTo(account: SelectableAccount): Promise<void> {
    const { user, selectedAccount } = store.getState();
    const { userId } = user.user;
    if (account.accountId === selectedAccount.selectedAccountId || startedAccountId || !userId) return;
    try {
      const change = getChangeSessionContextActionParams(account, userId);
      setStartedAccountId(change.sessionContextId);
      // The page may show another change by now.
      if (!(await changeSessionContext(change))) return;
    } catch (error) {
      logError(error, { fileName: 'useAccountChange', functionName: 'changeTo' });
      tellFailure(error, notSwitched);
    }
    setStartedAccountId('');
  }

  return { startedAccountId, changeTo };
}
