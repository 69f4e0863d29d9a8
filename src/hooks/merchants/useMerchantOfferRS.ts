import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { MerchantAndOffersRS, RateServiceOffer } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { refuseMissingOffer } from './offerFailure';
import { isVariableKind, type OfferKind, setSelectedOffer } from './selectedOffer';

/** Free amounts can be off while cards of their own value are on sale. */
function offersOnSale(merchant: MerchantAndOffersRS | undefined) {
  const offers = merchant?.mappedRateServiceOffers?.fixedAndVariableOffers ?? undefined;
  const isOff = offers?.variable?.status === 'OFF' || offers?.variable?.inStock === false;
  const hasCards = Object.values(offers?.fixed ?? {}).some(({ inStock }) => inStock);
  return isOff && hasCards ? { ...offers, variable: undefined } : offers;
}

/** The gift-card offers of the chosen merchant, and which of them is being bought, by the rate service's records. */
export function useMerchantOfferRS() {
  const offer = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardOffer as RateServiceOffer);
  const merchantId = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardMerchant.merchantId);
  const merchant = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchantId ?? ''],
  );
  const [selectedDenominationsType, setKind] = useState<OfferKind>();

  // Screens draw themselves anew only when something of it has changed.
  const selection = useMemo(() => {
    const offers = offersOnSale(merchant);

    function choose(wanted: RateServiceOffer | null | undefined, kind?: OfferKind) {
      if (!wanted) {
        refuseMissingOffer();
        return;
      }
      setSelectedOffer(wanted);
      if (kind) setKind(kind);
    }

    return {
      offer,
      offers,
      merchant,
      selectedDenominationsType,
      setSelectedOffer,
      selectMerchantOfferDenominationType(kind: string) {
        if (isVariableKind(kind)) choose(offers?.variable, 'VARIABLE');
        // Whole amounts come first, the smallest at the head: so JavaScript keeps a record's keys.
        else choose(kind === 'FIXED' ? Object.values(offers?.fixed ?? {})[0] : undefined, 'FIXED');
      },
      /** By the card value, as the shortest decimal text. */
      updateSelectedFixedOfferId(cardValue: string) {
        const wanted = offers?.fixed?.[cardValue];
        choose(wanted?.offer_id ? wanted : undefined);
      },
    };
  }, [merchant, offer, selectedDenominationsType]);

  const { offers, selectMerchantOfferDenominationType } = selection;
  const hasOffers = !!offers;
  const defaultKind = offers?.variable ? 'VARIABLE' : 'FIXED';
  useEffect(() => {
    const isOfMerchant = !!offer.offering_merchant_id && offer.offering_merchant_id === merchantId;
    if (hasOffers && !isOfMerchant) selectMerchantOfferDenominationType(defaultKind);
  }, [offer.offering_merchant_id, hasOffers, merchantId, defaultKind]);

  return selection;
}
