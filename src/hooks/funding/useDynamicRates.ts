import { useSelector } from 'react-redux';
import type { PaymentMethod } from '@/store/records/funding';
import type { Merchant, Offer, RateServiceOffer } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { addAmounts } from '@/utils/money';
import { termsOfOffer, termsOfRates } from '../merchants/useEarn';
import { isChosenInParty } from '../parties/useStoredParty';
import { getRateReductionAndSettlementDelay } from './dynamicRates';

type Source = Pick<PaymentMethod, 'payment_method_type' | 'payment_method_sub_type'>;

/** `maxBaseRewardValue` is missing while no gift card is being bought: nothing is earned that a fee could eat. */
function useRates(maxBaseRewardValue: number | undefined) {
  const rows = useSelector(({ payment }: RootState) => payment.feePercentages.GIFT_CARD);

  function getPaymentRate(source: Source): number {
    const fee = getRateReductionAndSettlementDelay(source, rows ?? [])?.fee_percent ?? 0;
    return addAmounts(maxBaseRewardValue ?? 0, -Number(fee));
  }

  return {
    getPaymentRate,
    /** The source's fee would eat more than the whole cashback. */
    isPaymentRateNotAllowed: (source: Source) =>
      maxBaseRewardValue !== undefined && getPaymentRate(source) < 0,
    getRateReductionAndSettlementDelay,
    maxBaseRewardValue: maxBaseRewardValue ?? 0,
  };
}

/** What the gift card that is being bought earns by each funding source. A party pays its own rate. */
export function useDynamicRates() {
  const merchant = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardMerchant as Merchant);
  const offer = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardOffer as Offer);
  const party = useSelector(({ party: { currentPartyData }, giftCard }: RootState) =>
    currentPartyData && isChosenInParty(giftCard, currentPartyData) ? currentPartyData : null,
  );
  return useRates(offer.offerId ? termsOfOffer(merchant, offer, party).baseRate : undefined);
}

/** The same for merchants and offers of the rate service. */
export function useDynamicRatesRS() {
  const merchant = useSelector(
    ({ giftCard, merchants }: RootState) =>
      merchants.merchantsAndOffersRS[giftCard.selectedGiftCardMerchant.merchantId ?? ''],
  );
  const offer = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardOffer as RateServiceOffer);
  return useRates(offer.offer_id ? termsOfRates(merchant, offer).baseRate : undefined);
}

/** By the record from which the page sells. */
export function useRatesOfSale(rateService: boolean) {
  const own = useDynamicRates();
  const ofService = useDynamicRatesRS();
  return rateService ? ofService : own;
}
