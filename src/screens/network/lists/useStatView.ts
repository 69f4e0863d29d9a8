import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';

/** The statistic chosen for the list that shows, and the others to choose from. */
export function useStatView() {
  const isInvites = useSelector(({ network }: RootState) => network.activeTab === 'invites');
  const stateView = useSelector(
    ({ network }: RootState) => network[isInvites ? 'invites' : 'full'].stateView,
  );
  const list = useSelector(({ network }: RootState) => network[isInvites ? 'inviteFilters' : 'fullFilters']);
  const actionType = isInvites ? 'SET_NETWORK_INVITES_STATE_VIEW' : 'SET_NETWORK_FULL_STATE_VIEW';
  return { stateView, list, actionType } as const;
}
