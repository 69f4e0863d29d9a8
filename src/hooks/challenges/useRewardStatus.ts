import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';

/** The reward status as it was loaded for the account that the member acts for. `rewardStatusMap` reads it. */
export const useRewardStatus = () => ({
  rewardStatusUserChallenge: useSelector(({ challenges }: RootState) => challenges.rewardStatusUserChallenge),
  isBusiness: useSelector(({ user }: RootState) => !!user.user.selectedAccount?.isBusiness),
});
