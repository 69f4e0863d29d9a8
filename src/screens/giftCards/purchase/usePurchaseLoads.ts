/*
 * Starts the loads that a purchase depends on and hands back the category code data and the
 * source's spend power. The effects ask again only when the merchant's account or the source
 * changes.
 */
import { useEffect } from 'react';
import { useFinancialAggregator } from '@/hooks/banks/useFinancialAggregator';
import { usePurchaseRefresh } from '@/hooks/giftCards/usePurchaseRefresh';
import type { useLimitsAndStats } from '@/hooks/limits/useLimitsAndStats';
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
  usePurchaseRefresh({
    merchantName: merchant.name,
    isVoucher,
    // The reset comes first, so the new request starts from cleared limits.
    loadLimits: () => {
      limits.resetLimitsAndStats();
      void limits.initLimitsAndStats();
    },
  });
  const { getMcc, data: mccData } = useMerchantCategoryCodeByAccount();
  const { getUserSpendPower, spendPowerData, loadingSpendPowerData } = useFinancialAggregator();

  // Only the first of the merchant's settings is used. Without an account there, no code is asked
  // for.
  const ccMerchantAccountId = merchant.merchant_settings?.[0]?.ach_gateway_merchant_account_id;
  useEffect(() => {
    if (ccMerchantAccountId) void getMcc({ variables: { ccMerchantAccountId } });
  }, [ccMerchantAccountId]);

  // With no source both are undefined, so the effect asks for nothing and the balance below is 0.
  // A new object with the same id and type doesn't ask again.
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
