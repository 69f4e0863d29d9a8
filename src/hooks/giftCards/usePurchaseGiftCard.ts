import type { RefObject } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useEarn } from '../merchants/useEarn';
import { useMerchantOffer } from '../merchants/useMerchantOffer';
import { useCardFunding, useGiftCardSale } from './useGiftCardSale';

/** What lets the member choose what pays, where the page has such a thing. */
export type FundingSourceChooser = RefObject<{ goToChooseFundingSource: () => void } | null>;

/** Buys the selected offer by the merchant's own record, in a party at the party's rate. */
export function usePurchaseGiftCard(
  chooser: FundingSourceChooser,
  amount: number | string,
  partyId?: string,
) {
  const { merchant, offer } = useMerchantOffer();
  const party = useSelector(({ party }: RootState) => party.currentPartyData);
  const earn = useEarn(merchant, false, offer, undefined, partyId ? party : null);
  const fixedOffers = useSelector(
    ({ merchants }: RootState) =>
      merchants.merchantsAndOffersRS[merchant.merchantId ?? '']?.mappedRateServiceOffers
        ?.fixedAndVariableOffers?.fixed,
  );
  const funding = useCardFunding(amount, earn);
  return useGiftCardSale({
    amount,
    partyId,
    merchantName: merchant.name,
    offerId: offer.offerId,
    storeId: offer.externalOfferStoreId,
    currency: offer.currency,
    earn,
    funding,
    fixedOffers,
    category: merchant.merchantSettingsByMerchantIdList?.[0]?.merchantCategoryCodeDisplayName,
    chooseFundingSource: () => chooser.current?.goToChooseFundingSource(),
  });
}
