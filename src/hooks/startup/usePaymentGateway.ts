import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useBTClient } from '../payments/useBTClient';

/**
 * Prepares the payment gateway at every start. The backend gives its token to members only, so whoever signs in
 * later gets theirs then: else they could not pay with their phone before the next start.
 */
export function usePaymentGateway(): void {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const { setupBTClientToken } = useBTClient();
  const isStart = useRef(true);

  useEffect(() => {
    if (userId || isStart.current) void setupBTClientToken();
    isStart.current = false;
  }, [userId]);
}
