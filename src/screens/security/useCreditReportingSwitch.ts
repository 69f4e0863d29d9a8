/*
 * Keeps a local copy of the consent that runs ahead of the store. A change shows at once, goes to
 * the server, and is followed by a reload of the user; if either step throws, the copy is set back
 * to what the store holds.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { tellFailure } from '@/api/alerts';
import { logError } from '@/api/logger';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useUpdateAccountInfo } from '@/hooks/members/useUpdateAccountInfo';
import { useUser } from '@/hooks/session/useUser';
import { type RootState, store } from '@/store/store';

const stored = ({ user }: RootState) => user.user.allowCreditReporting ?? false;

/** The consent to report spending to the credit agencies. Shows the new value before the server has it. */
export function useCreditReportingSwitch() {
  const { updateAccountInfo } = useUpdateAccountInfo();
  const { getAndUpdateUserToRedux } = useUser();
  const atMount = useSelector(stored);
  const [isAllowed, setIsAllowed] = useState(atMount);
  const [isSaving, runAlone] = useOneAtATime();

  async function change(allowCreditReporting: boolean) {
    setIsAllowed(allowCreditReporting);
    try {
      await updateAccountInfo({ allowCreditReporting });
      await getAndUpdateUserToRedux();
    } catch (error) {
      logError(error, { fileName: 'PrivacyAndSecurity', functionName: 'handleCreditReportingChange' });
      tellFailure();
      // Reads the store at this moment. The atMount of this closure belongs to the render that
      // started the change and may be older.
      setIsAllowed(stored(store.getState()));
    }
  }

  return { isAllowed, isSaving, change: (allow: boolean) => runAlone(() => change(allow)) };
}
