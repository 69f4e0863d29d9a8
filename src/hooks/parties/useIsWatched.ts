import { useSelector } from 'react-redux';
import type { PartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';

/** Whether the member follows the party's merchant. */
export const useIsWatched = ({ merchant_id }: Pick<PartyRecord, 'merchant_id'>): boolean =>
  useSelector(({ earn }: RootState) =>
    earn.watchedMerchants.some(({ merchantId }) => merchantId === merchant_id),
  );
