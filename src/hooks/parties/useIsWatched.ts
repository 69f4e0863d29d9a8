import { useIsFollowing } from '@/store/known';
import type { PartyRecord } from '@/store/records/parties';

/** Whether the member follows the party's merchant. */
export const useIsWatched = ({ merchant_id }: Pick<PartyRecord, 'merchant_id'>): boolean =>
  useIsFollowing(merchant_id);
