import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { NetworkMoveToReferrer } from './NetworkMoveToReferrer';
import { NetworkReferrerDetails } from './NetworkReferrerDetails';

/** Who invited the member, or the way to join somebody's network late. Whose place is fixed sees neither. */
export function NetworkReferredBy() {
  const view = useSelector(({ network }: RootState) => network.referredView);
  if (view === 'details') return <NetworkReferrerDetails />;
  return view === 'move' ? <NetworkMoveToReferrer /> : null;
}
