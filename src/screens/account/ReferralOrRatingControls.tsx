/*
 * Shows one of two buttons, picked by the referredView value in the store. The seat query is sent
 * on mount and again when another seat is selected; its result is not read here, so the choice
 * changes only through the store.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { useCanMoveNode } from '@/hooks/network/useCanMoveNode';
import { useNetworkNavigation } from '@/hooks/network/useNetworkNavigation';
import { storeRating } from '@/platform/storeRating';
import type { RootState } from '@/store/store';

/** A member whom nobody referred may still name a referrer; everybody else may rate the app. */
export function ReferralOrRatingControls() {
  const { getSeatBySeatIdQuery } = useCanMoveNode();
  const navigateToNetwork = useNetworkNavigation();
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  const referredView = useSelector(({ network }: RootState) => network.referredView);

  useEffect(() => {
    void getSeatBySeatIdQuery();
  }, [seatId]);

  // Every value other than 'move' ends at the rating button, so that is also what shows for a
  // value that is not set.
  if (referredView === 'move') {
    return (
      <RoundedButton
        theme="dual6"
        presentation="gradient-horizontal"
        size="button3"
        buttonText="Add refer code"
        onPress={() => navigateToNetwork('Network', 'referred')}
      />
    );
  }
  return (
    <RoundedButton
      presentation="subtle"
      size="button3"
      buttonText="Rate us"
      onPress={() => void storeRating.rate({ openStoreOnFailure: true })}
    />
  );
}
