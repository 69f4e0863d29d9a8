import type { RefObject } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useEarn } from '../merchants/useEarn';
import { useMerchantOffer } from '../merchants/useMerchantOffer';
import { useStoredParty } from '../parties/useStoredParty';
import { useCardFunding, useGiftCardSale } from './useGiftCardSale';

/** What lets the member choose what pays, where the page has such a thing. */
export type FundingSourceChooser = RefObject<{ goToChooseFundingSource: () => void } | null>;

/** What a purchase needs to know of the selected offer, by the merchant's own record. A party pays its own rate. */
export function useOfferedCard(partyId?: string) {
  const { merchant, offer } = useMerchantOffer();
  const earn = useEarn(merchant, false, offer, undefined, useStoredParty(partyId));
  const fixedOffers = useSelector(
    ({ merchants }: RootState) =>
      merchants.merchantsAndOffersRS[merchant.merchantId ?? '']?.mappedRateServiceOffers
        ?.fixedAndVariableOffers?.fixed,
  );
  return {
    partyId,
    merchantId: merchant.merchantId,
    merchantName: merchant.name,
    offerId: offer.offerId,
    storeId: offer.externalOfferStoreId,
    currency: offer.currency,
    earn,
    fixedOffers,
    category: merchant.merchantSettingsByMerchantIdList?.[0]?.merchantCategoryCodeDisplayName,
  };
}

/** Buys the selected offer, for pages that have not worked out by themselves what pays. */
export function usePurchaseGiftCard(
  chooser: FundingSourceChooser,
  amount: number | string,
  partyId?: string,
) {
  const card = useOfferedCard(partyId);
  const funding = useCardFunding(amount, card.earn);
  return useGiftCardSale({
    ...card,
    amount,
    funding,
    chooseFundingSource: () => chooser.current?.goToChooseFundingSource(),
  });
}
