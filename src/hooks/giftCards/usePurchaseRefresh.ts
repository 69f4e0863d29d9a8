import { useEffect } from 'react';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { updateCashBackVouchers } from '../boosts/useVoucher';
import { usePaymentMethods } from '../funding/usePaymentMethods';

interface OpenedPurchase {
  merchantName?: string | null;
  /** The offer earns more with a boost. */
  isVoucher: boolean;
  loadLimits: () => void;
}

/** Asks for whatever may have changed since the member bought something last. */
export function usePurchaseRefresh({ merchantName, isVoucher, loadLimits }: OpenedPurchase): void {
  const { getPaymentMethods } = usePaymentMethods();

  useEffect(() => {
    loadLimits();
    void getPaymentMethods();
    const shop = merchantName ? `/${merchantName.replaceAll(' ', '%20')}` : '';
    riskifiedLogRequest(RISKIFIED_VIEW.VIEW_MERCHANT(shop));
  }, []);

  useEffect(() => {
    if (isVoucher) void updateCashBackVouchers();
  }, [isVoucher]);
}
