import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { useBTClient } from '../payments/useBTClient';

/**
 * Prepares the payment gateway for whoever is signed in, or signs in later: the backend gives its token to members only. The
 * first screen comes before it.
 */
export function usePaymentGateway(): void {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const { setupBTClientToken } = useBTClient();

  useEffect(() => {
    if (userId) void NavigationService.attached().then(setupBTClientToken);
  }, [userId]);
}
