import { useState } from 'react';
import { useSelector } from 'react-redux';
import { tellFailure } from '@/api/alerts';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { type RootState, store } from '@/store/store';
import { useOneAtATime } from '../generic/useOneAtATime';
import { getAndUpdateUserToRedux } from '../session/loadMember';
import { useUpdateAccountInfo } from './useUpdateAccountInfo';

/**
 * The consent to report spending to the credit agencies. Shows the new value before the server has it. `onEnd` hears of each
 * change once it is decided: the new value, or nothing when the server did not take it.
 */
export function useCreditReportingSwitch(onEnd?: (allowed: boolean | undefined) => void) {
  const { updateAccountInfo } = useUpdateAccountInfo();
  const stored = useSelector(({ user }: RootState) => user.user.allowCreditReporting ?? false);
  const [asked, setAsked] = useState<boolean>();
  const [isSaving, runAlone] = useOneAtATime();

  async function save(allowCreditReporting: boolean): Promise<boolean | undefined> {
    const session = currentSession();
    try {
      await updateAccountInfo({ allowCreditReporting });
    } catch (error) {
      logError(error, { fileName: 'useCreditReportingSwitch', functionName: 'handleCreditReportingChange' });
      if (session === currentSession()) tellFailure();
      return undefined;
    }
    if (session !== currentSession()) return undefined;
    // It holds from now on, whether or not the member can be loaded again.
    const { user } = store.getState().user;
    store.dispatch({ type: 'SET_USER', user: { ...user, allowCreditReporting } });
    return allowCreditReporting;
  }

  async function change(allowCreditReporting: boolean) {
    const session = currentSession();
    setAsked(allowCreditReporting);
    const allowed = await save(allowCreditReporting);
    setAsked(undefined);
    if (session !== currentSession()) return;
    // Also after a failure: the answer alone may have been lost.
    void getAndUpdateUserToRedux();
    onEnd?.(allowed);
  }

  return {
    isAllowed: asked ?? stored,
    isSaving,
    change: (allow: boolean) => runAlone(() => change(allow)),
  };
}
