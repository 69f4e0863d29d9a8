import { useEffect } from 'react';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { useBalance, useLimit, type useLimitsAndStats, usePaymentMethods, useVoucher } from '@/hooks';
import { useFinancialAggregator } from '@/hooks/banks/useFinancialAggregator';
import { useMerchantCategoryCodeByAccount } from '@/hooks/merchants/useMerchantCategoryCodeByAccount';
import type { PaymentMethod } from '@/store/records/funding';
import type { MerchantAndOffersRS } from '@/store/records/merchants';

interface Purchase {
  merchant: MerchantAndOffersRS;
  limits: ReturnType<typeof useLimitsAndStats>;
  /** The offer earns more with a boost. */
  isVoucher: boolean;
  source: PaymentMethod | null;
}

/** Asks for whatever may have changed since the member bought something last, and for what the shop and the source need. */
export function usePurchaseLoads({ merchant, limits, isVoucher, source }: Purchase) {
  const { getPaymentMethods } = usePaymentMethods();
  const { updateLimits } = useLimit();
  const { refreshBalance } = useBalance(false);
  const { updateCashBackVouchers } = useVoucher();
  const { getMcc, data: mccData } = useMerchantCategoryCodeByAccount();
  const { getUserSpendPower, spendPowerData, loadingSpendPowerData } = useFinancialAggregator();

  useEffect(() => {
    limits.resetLimitsAndStats();
    void limits.initLimitsAndStats();
    void getPaymentMethods();
    void updateLimits();
    void refreshBalance();
    const shop = merchant.name ? `/${merchant.name.replaceAll(' ', '%20')}` : '';
    riskifiedLogRequest(RISKIFIED_VIEW.VIEW_MERCHANT(shop));
  }, []);

  useEffect(() => {
    if (isVoucher) void updateCashBackVouchers();
  }, [isVoucher]);

  const ccMerchantAccountId = merchant.merchant_settings?.[0]?.ach_gateway_merchant_account_id;
  useEffect(() => {
    if (ccMerchantAccountId) void getMcc({ variables: { ccMerchantAccountId } });
  }, [ccMerchantAccountId]);

  const { id, payment_method_type: type } = source ?? {};
  useEffect(() => {
    if (id && type) void getUserSpendPower(id, type);
  }, [id, type]);

  return {
    mccData,
    loadingSpendPowerData,
    balance: { amount: spendPowerData.spendPower[id ?? '']?.final_spend_power ?? 0 },
  };
}
