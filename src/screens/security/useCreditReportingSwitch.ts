import { useState } from 'react';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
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
  const [isSaving, setIsSaving] = useState(false);

  async function change(allowCreditReporting: boolean) {
    if (isSaving) return;
    setIsAllowed(allowCreditReporting);
    setIsSaving(true);
    try {
      await updateAccountInfo({ allowCreditReporting });
      await getAndUpdateUserToRedux();
    } catch (error) {
      logError(error, { fileName: 'PrivacyAndSecurity', functionName: 'handleCreditReportingChange' });
      showAlert({
        level: ZeltoNotificationLevel.DANGER,
        message: 'Something went wrong, please try again.',
      });
      setIsAllowed(stored(store.getState()));
    }
    setIsSaving(false);
  }

  return { isAllowed, isSaving, change };
}
