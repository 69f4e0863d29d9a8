/*
 * Loads the member and their addresses on mount and offers the actions of the account page, each
 * with its own running flag. The addresses state steers the upkeep: after a failed first load the
 * hook asks again, and once they are known it keeps them fresh. Saving ends with the same load, so
 * the page shows what the server holds.
 */
import { useEffect, useState } from 'react';
import { RISKIFIED_ACTION, RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logErrorMessage } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { tellCouldNot } from '@/api/tellFailure';
import { fetchUserAddress } from '@/hooks/addresses/userAddresses';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useRunning } from '@/hooks/generic/useRunning';
import { updateAccountInfo } from '@/hooks/members/useUpdateAccountInfo';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { useMFA } from '@/hooks/signIn/useMFA';

const fileName = 'AccountInfo';

export interface EditableDetails {
  firstName: string;
  lastName: string;
  emailAddress: string;
}

/** Loads and saves what the member sees of the account. None of it rejects. */
export function useAccountInfo() {
  const { confirmEmail } = useMFA();
  const [isLoading, runLoading] = useRunning();
  const [isSaving, runSaving] = useRunning();
  const [isVerifying, runVerifying] = useRunning();
  const [addresses, setAddresses] = useState<'asked' | 'known' | 'failed'>('asked');

  async function initAccountInfo(isQuiet = false) {
    try {
      // The member comes first: if that load fails, the addresses are not fetched and count as
      // failed too.
      await runLoading(async () => {
        await getAndUpdateUserToRedux();
        await fetchUserAddress(!isQuiet);
        setAddresses('known');
      });
    } catch {
      // Addresses that were known once stay known when a later reload fails, so the page does not
      // fall back to the state before the first answer.
      setAddresses((before) => (before === 'known' ? before : 'failed'));
      // The client has reported the failure itself.
      logErrorMessage({ fileName, functionName: 'initAccountInfo' });
    }
  }

  useAskAgain(addresses === 'failed', () => initAccountInfo(true));
  // A failure becomes false here, so that a background refresh rejects nothing.
  useKeepFresh(() => fetchUserAddress(false).catch(() => false), addresses === 'known');
  useEffect(() => {
    void initAccountInfo();
    riskifiedLogRequest(RISKIFIED_VIEW.PROFILE);
  }, []);

  async function handleVerifyEmail() {
    try {
      await runVerifying(confirmEmail);
      riskifiedLogRequest(RISKIFIED_ACTION.EMAIL_VERIFY);
    } catch (error) {
      parseError(error, { loggerDetails: { fileName, functionName: 'handleVerifyEmail' }, isAwaited: true });
    }
  }

  /** `onSaved` gets what the server now holds. */
  async function save(
    changes: Partial<EditableDetails>,
    onSaved: (saved: { [Field in keyof EditableDetails]: string | null }) => void,
  ) {
    try {
      await runSaving(async () => {
        onSaved(await updateAccountInfo(changes));
        // One event per save: a change of both first name and e-mail address is logged as
        // EMAIL_UPDATE alone.
        riskifiedLogRequest(
          changes.emailAddress ? RISKIFIED_ACTION.EMAIL_UPDATE : RISKIFIED_ACTION.USER_UPDATE,
        );
        // Catches its own errors, so a failed reload after a successful save does not tell the
        // member that saving failed.
        await initAccountInfo();
      });
    } catch (error) {
      tellCouldNot(error, 'save your details');
      logErrorMessage({ fileName, functionName: 'onEditProfileSubmit' });
    }
  }

  return {
    initAccountInfo,
    handleVerifyEmail,
    save,
    isLoading,
    isSaving,
    isVerifying,
    /** Before that nobody knows that the member has none. */
    areAddressesKnown: addresses === 'known',
  };
}
