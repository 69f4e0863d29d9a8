import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { useQuery } from '../generic/useQuery';
import { GET_NETWORK } from './networkDocuments';
import { besideGoal } from './saveNetworkGoal';

/** How many people came by the selected seat's link, how large the network below it is, and what it is meant to become. */
export function useNetwork() {
  const dispatch = useDispatch();
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  const { data, loading, error, refetch } = useQuery(GET_NETWORK, {
    variables: { seatId: seatId ?? '' },
    context: besideGoal,
    skip: !seatId,
    notifyOnNetworkStatusChange: true,
  });
  // A seat without a link has invited nobody.
  const link = data && (data.getReferralLinkBySeatId ?? noLink);

  useEffect(() => {
    if (!link) return;
    const { registrationCount, networkSize, inviteEffortGoal, growthGoalPercent } = link;
    dispatch({
      type: 'SET_NETWORK_OVERVIEW_DATA',
      overview: {
        invitesQuantity: registrationCount,
        networkQuantity: networkSize,
        inviteEffortGoal,
        growthGoalPercent,
      },
    });
  }, [link]);

  return {
    data,
    refetch,
    invitesQuantity: link?.registrationCount,
    networkQuantity: link?.networkSize,
    loading,
    hasFailed: !!error && !data,
  };
}

const noLink = { registrationCount: 0, networkSize: 0, inviteEffortGoal: 0, growthGoalPercent: 0 };
