import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { useOnAppReturn } from '../app/useOnAppReturn';
import { useBTClient } from '../payments/useBTClient';

/** The gateway takes a token for a day. Not sooner: the member may just come back from a page that it has opened. */
const LASTS_MS = 12 * 3_600_000;

/**
 * Prepares the payment gateway for whoever is signed in, or signs in later: the backend gives its token to members only. The
 * first screen comes before it.
 */
export function usePaymentGateway(): void {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const { setupBTClientToken } = useBTClient();
  const setUpAt = useRef(0);
  const setUp = useEffectEvent(() => {
    setUpAt.current = Date.now();
    void NavigationService.attached().then(setupBTClientToken);
  });
  useEffect(() => {
    if (userId) setUp();
  }, [userId]);
  useOnAppReturn(() => {
    if (userId && Date.now() - setUpAt.current > LASTS_MS) setUp();
  });
}
