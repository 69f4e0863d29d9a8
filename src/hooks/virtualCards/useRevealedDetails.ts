import { useCallback, useEffect, useRef, useState } from 'react';
import { system } from '@/platform/system';
import { useFocusEffect } from '../app/navigationHooks';
import { useOneAtATime } from '../generic/useOneAtATime';
import { NoPinEntered } from '../security/withPinToken';
import { askVault, reportVault } from './revealCard';

const twoDigits = (part: number | null | undefined) => (part ? String(part).padStart(2, '0') : '••');

/**
 * A card's number and code, for as long as the member looks at them: they are gone with the next page, and when the app is
 * left.
 */
export function useRevealedDetails(virtualCardId: string | null | undefined) {
  const [details, setDetails] = useState<{ number: string; expiry: string; code: string; name?: string }>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isRevealing, runAlone] = useOneAtATime();
  const isInView = useRef(false);
  const isAway = useRef(false);
  const hide = useCallback(() => setDetails(undefined), []);

  useFocusEffect(
    useCallback(() => {
      isInView.current = true;
      return () => {
        isInView.current = false;
        hide();
      };
    }, []),
  );
  useEffect(
    () =>
      system.onAppState((state) => {
        isAway.current = state !== 'active';
        if (isAway.current) hide();
      }),
    [],
  );

  const reveal = () =>
    runAlone(async () => {
      if (!virtualCardId) return;
      setHasFailed(false);
      try {
        const { number, cvv, expiryMonth, expiryYear, name } = await askVault({ virtualCardId });
        // Whoever typed the PIN for it comes back to this page. Whoever went elsewhere does not want it any more.
        if (!isInView.current || isAway.current) return;
        const expiry = `${twoDigits(expiryMonth)}/${twoDigits(expiryYear)}`;
        setDetails({ number: number ?? '', expiry, code: cvv ?? '', name: name ?? undefined });
      } catch (error) {
        reportVault(error);
        setHasFailed(!(error instanceof NoPinEntered));
      }
    });

  return { details, isRevealing, reveal, hide, hasFailed, forgetFailure: () => setHasFailed(false) };
}
