import { useSelector } from 'react-redux';
import type { Offer } from '@/store/records/merchants';
import type { PurchasePartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';

/** The party being viewed, if it is this one: another's amounts and rate would be wrong here. */
export const useStoredParty = (partyId: string | null | undefined): PurchasePartyRecord | null =>
  useSelector(({ party: { currentPartyData } }: RootState) =>
    partyId && currentPartyData?.exclusive_rate_id === partyId ? currentPartyData : null,
  );

/** Whether what is chosen to be bought is one of the party's offers. */
export function isChosenInParty(
  { selectedGiftCardMerchant, selectedGiftCardOffer }: RootState['giftCard'],
  party: PurchasePartyRecord,
): boolean {
  const { merchantId, partyOffer } = selectedGiftCardMerchant;
  const { offerId } = selectedGiftCardOffer as Offer;
  if (!offerId || merchantId !== party.merchant_id) return false;
  if (party.denominations_type === 'FIXED') return offerId === party.offer_id;
  return !!partyOffer?.some((offer) => offer.offerId === offerId);
}
