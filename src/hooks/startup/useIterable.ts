import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { iterable } from '@/api/inAppMessaging';
import { NavigationService } from '@/navigation/NavigationService';
import { type RootState, store } from '@/store/store';

/** Tells the in-app messaging service whose messages to show. */
export function useIterable(): void {
  const email = useSelector(({ user }: RootState) => user.user.emailAddress);
  useEffect(() => {
    // The first screen comes before it.
    void NavigationService.attached().then(() =>
      iterable.setEmail(email || null, store.getState().user.status === 'NEW_USER'),
    );
  }, [email]);
}
