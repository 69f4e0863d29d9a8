import { useEffect } from 'react';
import { outcomeSeen } from '@/api/movementAttempts';
import { useIsInFront } from '../app/useIsInFront';

/**
 * For the page that shows what a payment has made, by its id: the member knows now how it ended, and the same again is
 * another payment. Until then the app tells them at its next start. A page that opens behind another app, or lies beneath
 * another page, shows nobody anything yet: the phone may end the app before the member is back.
 */
export function useOutcomeSeen(madeId: string | null | undefined): void {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) outcomeSeen(madeId);
  }, [isInFront, madeId]);
}
