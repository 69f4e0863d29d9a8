import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { TrustStatus } from '@/constants/appEnums';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { isSignedIn } from '@/hooks/session/logout';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import type { RootState } from '@/store/store';
import { showPausedAccount } from './linkedRoutes';

const askForMember = () => {
  if (isSignedIn()) void getAndUpdateUserToRedux();
};

/**
 * A start shows what the last run knew of the member. An account that has been paused since then leaves its pages, and one
 * that goes on comes home: the page of a paused account asks for the member, since no other page is there to do it. What they
 * have begun from there, such as sending their money to a bank, goes on over the home page.
 */
export function usePausedAccount(): void {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const isPaused = useSelector(({ user }: RootState) => user.user.trustStatus === TrustStatus.FAIL);
  const before = useRef({ userId, isPaused });

  useEffect(() => {
    const last = before.current;
    before.current = { userId, isPaused };
    // A sign-in leads on by itself.
    if (last.userId !== userId || last.isPaused === isPaused || !isSignedIn()) return;
    if (isPaused) showPausedAccount();
    else NavigationService.replace('FailedAccountScreen', 'DrawerNav');
  }, [userId, isPaused]);

  useEffect(() => {
    if (!isPaused) return;
    askForMember();
    return system.onAppState((state) => {
      if (state === 'active') askForMember();
    });
  }, [isPaused]);
}
