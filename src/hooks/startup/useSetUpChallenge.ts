import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { currentSession } from '@/api/sessionState';
import { NavigationService } from '@/navigation/NavigationService';
import { type RootState, store } from '@/store/store';

/** Lets the new member see the home page first. */
const WAIT_MS = 1000;

/** Opens the account set-up challenge once for a member who has just registered. */
export function useSetUpChallenge(): void {
  const isDue = useSelector(
    ({ auth, user, challenges }: RootState) =>
      !!auth.navigationReady &&
      !!user.user.userId &&
      user.newUserNavigateFirstDollarChallenge &&
      !!challenges.registrationChallengeId,
  );
  useLayoutEffect(() => {
    if (!isDue) return;
    const session = currentSession();
    // Runs to its end whatever changes meanwhile, but covers nothing that the member has begun.
    setTimeout(async () => {
      await NavigationService.whenOnTab();
      if (session !== currentSession()) return;
      const { user, homepage } = store.getState();
      const ledToSetUp = { ...homepage.ledToSetUp, [String(user.user.userId)]: true } as const;
      store.dispatch({ type: 'SET_LED_TO_SET_UP', ledToSetUp });
      store.dispatch({ type: 'SET_NEW_USER_NAVIGATE_FIVE_DOLLAR_CHALLENGE', status: false });
      void NavigationService.navigate('ChallengeDetailPage');
    }, WAIT_MS);
  }, [isDue]);
}
