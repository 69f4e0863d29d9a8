import { useEffect } from 'react';
import { outcomeSeen } from '@/api/movementAttempts';

/**
 * For the page that shows what a payment has made, by its id: the member knows now how it ended, and the same again is
 * another payment. Until then the app tells them at its next start.
 */
export function useOutcomeSeen(madeId: string | null | undefined): void {
  useEffect(() => outcomeSeen(madeId), [madeId]);
}
