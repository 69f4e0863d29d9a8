import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { iterable } from '@/api/inAppMessaging';
import { type RootState, store } from '@/store/store';

/** Tells the in-app messaging service whose messages to show. */
export function useIterable(): void {
  const email = useSelector(({ user }: RootState) => user.user.emailAddress);
  useEffect(() => {
    void iterable.setEmail(email || null, store.getState().user.status === 'NEW_USER');
  }, [email]);
}
