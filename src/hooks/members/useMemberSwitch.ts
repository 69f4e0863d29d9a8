import { useState } from 'react';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { tellFailure } from '@/api/tellFailure';
import type { RootState } from '@/store/store';
import { soon } from '@/utils/within';
import { useOneAtATime } from '../generic/useOneAtATime';
import { getAndUpdateUserToRedux } from '../session/loadMember';
import { type MemberSwitches, updateAccountInfo } from './useUpdateAccountInfo';

/**
 * A switch that the server keeps with the member, by the name of its field. Shows the new value before the server has it.
 * `onEnd` hears of each change once it is decided: the new value, or nothing when the server did not take it.
 */
export function useMemberSwitch(field: keyof MemberSwitches, onEnd?: (isOn: boolean | undefined) => void) {
  const stored = useSelector(({ user }: RootState) => user.user[field] ?? false);
  const [asked, setAsked] = useState<boolean>();
  const [isSaving, runAlone] = useOneAtATime();

  async function change(isOn: boolean) {
    const session = currentSession();
    let failure: unknown;
    setAsked(isOn);
    try {
      await updateAccountInfo({ [field]: isOn });
    } catch (error) {
      logError(error, { fileName: 'useMemberSwitch', functionName: field });
      failure = error;
    }
    // Also after a failure, for only the answer may have been lost. What is said comes last, or a failed load would hide it.
    if (session === currentSession()) await soon(getAndUpdateUserToRedux());
    setAsked(undefined);
    if (session !== currentSession()) return;
    if (failure) tellFailure(failure);
    onEnd?.(failure ? undefined : isOn);
  }

  return {
    isOn: asked ?? stored,
    isSaving,
    change: (isOn: boolean) => runAlone(() => change(isOn)),
  };
}
