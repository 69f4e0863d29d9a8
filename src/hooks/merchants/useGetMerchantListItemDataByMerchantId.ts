import { useEffect, useState } from 'react';
import type { Merchant } from '@/store/records/merchants';
import { useIsFocused } from '../app/navigationHooks';
import { getMerchantByMerchantId } from './useMerchant';

/** One merchant for a row that knows its id alone, and whether the row has just been pressed. */
export function useGetMerchantListItemDataByMerchantId(merchantId?: string | null) {
  const [merchant, setMerchant] = useState<Merchant | null | undefined>(null);
  const [selecting, setSelecting] = useState(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    let isCurrent = true;
    void getMerchantByMerchantId(merchantId).then((answer) => {
      if (isCurrent) setMerchant(answer);
    });
    return () => {
      isCurrent = false;
    };
  }, [merchantId]);

  // The member is back from the page that the press opened.
  useEffect(() => {
    if (isFocused) setSelecting(false);
  }, [isFocused]);

  return { merchant, selecting, setSelecting };
}
