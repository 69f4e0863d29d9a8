/*
 * Selects the first seat whenever the store has no selected seat id, and checks again when the
 * list of seats or the selected id changes.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { selectSeat } from '../session/useAccountSeats';

/** A member always acts from one of their seats. */
export function useFirstSeat(): void {
  const allSeats = useSelector(({ accountSeats }: RootState) => accountSeats.allSeats);
  const selectedId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  useEffect(() => {
    // A seat that is already selected is left alone, even when the list is renewed.
    if (!selectedId) selectSeat(allSeats[0]);
  }, [allSeats, selectedId]);
}
