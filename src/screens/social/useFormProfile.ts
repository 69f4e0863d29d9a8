import { useEffect } from 'react';
import { logErrorMessage } from '@/api/logger';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useRunning } from '@/hooks/generic/useRunning';
import { useGetSocialUser } from '@/hooks/social/useGetSocialUser';

/**
 * For a form about the member's own profile, which may have begun with nothing, or with what another phone has changed since: `fill`
 * puts in what has been loaded, as the form opens and whenever its member comes back to it later.
 */
export function useFormProfile(fileName: string, fill: () => void) {
  const { loadUserPublicProfile } = useGetSocialUser();
  const [isLoading, run] = useRunning();

  async function load(isQuiet: boolean): Promise<boolean> {
    try {
      await loadUserPublicProfile({ isQuiet });
      fill();
      return true;
    } catch {
      logErrorMessage({ fileName, functionName: 'initProfile' });
      return false;
    }
  }
  const refresh = () => void run(() => load(false));
  useEffect(refresh, []);
  useKeepFresh(() => load(true));

  return { isLoading, refresh };
}
