import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useBTClient } from '../payments/useBTClient';

/** Prepares the payment gateway for whoever is signed in, or signs in later: the backend gives its token to members only. */
export function usePaymentGateway(): void {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const { setupBTClientToken } = useBTClient();

  useEffect(() => {
    if (userId) void setupBTClientToken();
  }, [userId]);
}
