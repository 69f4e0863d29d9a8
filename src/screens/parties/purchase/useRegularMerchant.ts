import { useEffect, useState } from 'react';
import { getMerchantByMerchantId } from '@/hooks/merchants/useMerchant';
import type { Merchant } from '@/store/records/merchants';
import { setRegularMerchantData } from '@/store/slices/party';
import { store } from '@/store/store';

/** The party's merchant as it sells to everybody, for those who have spent all that they may in the party. */
export function useRegularMerchant(merchantId: string | null | undefined): Merchant | undefined {
  const [merchant, setMerchant] = useState<Merchant>();
  useEffect(() => {
    let isWanted = true;
    void getMerchantByMerchantId(merchantId).then((found) => {
      if (!isWanted) return;
      store.dispatch(setRegularMerchantData(found ?? null));
      setMerchant(found ?? undefined);
    });
    return () => {
      isWanted = false;
    };
  }, [merchantId]);
  return merchant;
}
