/*
 * Loads the offers of the merchant chosen in the store and keeps them in component state, while
 * the offer being bought lives in the store. An init method fetches the merchant anew and turns
 * the answer into built offers; an effect then picks the default kind unless the selected offer
 * already names this merchant. Errors on the way end in `load`, which either offers another try or
 * refuses. Switching the kind or the card value works on the built offers, so an init method has
 * to run first.
 */
import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { ClientError } from '@/errors';
import type { Merchant, Offer, RateServiceOffer } from '@/store/records/merchants';
import { type RootState, store } from '@/store/store';
import { useIsThere } from '../generic/useIsThere';
import { type BuiltOffers, buildOffer } from './builtOffers';
import { askForOfferAgain, refuseMissingOffer, refuseUnloadedOffer } from './offerFailure';
import { isVariableKind, type OfferKind, setSelectedOffer } from './selectedOffer';
import { useMerchant } from './useMerchant';

/**
 * Thrown when no answer arrived, so that `load` can tell this from a refusal and let the member
 * ask again.
 */
class LostAnswer extends Error {}

/**
 * Undefined means a lost answer, which may be asked for again; null means that there is no such
 * merchant, which is refused.
 */
function known(merchant: Merchant | null | undefined): Merchant {
  if (merchant === undefined) throw new LostAnswer('The answer about the merchant got lost.');
  if (!merchant) throw new ClientError('The merchant could not be loaded.');
  return merchant;
}

const chosenMerchantId = () => store.getState().giftCard.selectedGiftCardMerchant.merchantId;

/** A vendor may have an offer for each card value: the party's own comes first and is the one that is bought. */
function withPartysOwnFirst(merchant: Merchant, partyId: string): Merchant {
  const offers = merchant.partyOffer ?? [];
  if (offers.length === 0) throw new ClientError('No offer for this party.');
  const party = store.getState().party.currentPartyData;
  // The party in the store may be another than the one asked for, so its offer id counts only when
  // `exclusive_rate_id` matches.
  const isKnown = party?.exclusive_rate_id === partyId && party.offer_id;
  if (!isKnown || offers[0]?.denominationsType !== 'FIXED') return merchant;
  const own = offers.find(({ offerId }) => offerId === party.offer_id);
  if (!own) throw new ClientError('The party’s offer is not sold.');
  // With offers A, B, C and B as the party's own, this gives B, A, C. The copy leaves the fetched
  // merchant as it was.
  return { ...merchant, partyOffer: [own, ...offers.filter((offer) => offer !== own)] };
}

/** The gift-card offers of the chosen merchant, and which of them is being bought, by the merchant's own record. */
export function useMerchantOffer() {
  const { fetchAndSelectMerchantByMerchantId, fetchAndSelectMerchantByMerchantIdForParty } = useMerchant();
  const merchant = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardMerchant);
  const offer = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardOffer as Offer);
  const partyOffer = useSelector(({ giftCard }: RootState) => giftCard.selectedPartyGiftCardOffer as Offer);
  const [offers, setOffers] = useState<BuiltOffers>();
  const [selectedDenominationsType, setKind] = useState<OfferKind>();
  const isThere = useIsThere();

  const selection = useMemo(() => {
    /** Nobody hears of an answer for a page that is gone, or for a merchant that is no longer chosen. */
    async function load(build: (merchantId: string) => Promise<BuiltOffers>) {
      const merchantId = chosenMerchantId();
      // The id captured above stays that of the start, while the store is read anew at each call
      // and may hold another merchant by then.
      const isAwaited = () => isThere() && merchantId === chosenMerchantId();
      try {
        if (!merchantId) throw new ClientError('No merchant is chosen.');
        const built = await build(merchantId);
        if (isAwaited()) setOffers(built);
      } catch (error) {
        if (!isAwaited()) return;
        // The retry goes through `load` from its beginning, and so takes the merchant that is
        // chosen by then.
        if (error instanceof LostAnswer) askForOfferAgain(() => void load(build));
        else refuseUnloadedOffer(error);
      }
    }

    return {
      offer,
      partyOffer,
      merchant,
      setSelectedOffer,
      selectedDenominationsType,
      shouldShowDenomTypeToggle: offers?.shouldShowDenomTypeToggle ?? false,
      selectMerchantOfferDenominationType(kind: string) {
        if (isVariableKind(kind)) {
          // Without a variable offer the selection is emptied, not refused as for fixed cards, so
          // no former offer stays selected.
          setSelectedOffer(offers?.variableOffer ?? {});
          setKind('VARIABLE');
        } else if (kind === 'FIXED') {
          const first = offers?.fixedOffers?.[0];
          if (!first) {
            refuseMissingOffer();
            return;
          }
          setSelectedOffer(first);
          setKind('FIXED');
        }
      },
      updateSelectedFixedOfferId(offerId: string) {
        // An unknown id, or a call before the offers are built, leaves the selected offer
        // untouched.
        const wanted = offers?.fixedOffers?.find((each) => each.offerId === offerId);
        if (wanted?.offerId) setSelectedOffer(wanted);
        else refuseMissingOffer();
      },
      initMerchantDefaultOffer: () =>
        load(async (merchantId) => {
          // False asks for no page to open, yet the call still counts as a choice and puts a found
          // merchant in the store.
          const found = await fetchAndSelectMerchantByMerchantId(merchantId, false);
          return buildOffer(known(found), false);
        }),
      initMerchantDefaultOfferForParty: (partyId: string, vendorId: string, denominationsType: string) =>
        load(async (merchantId) => {
          try {
            const found = await fetchAndSelectMerchantByMerchantIdForParty(
              merchantId,
              vendorId,
              partyId,
              denominationsType,
              false,
            );
            return buildOffer(withPartysOwnFirst(known(found), partyId), true);
          } catch (error) {
            // Logged here because `load` says nothing once the page is gone. It is thrown on
            // unchanged, so that `load` can still recognise a lost answer.
            logError(error);
            throw error;
          }
        }),
    };
  }, [merchant, offer, partyOffer, offers, selectedDenominationsType]);

  const { selectMerchantOfferDenominationType } = selection;
  const offeringMerchantId = (offer as RateServiceOffer).offering_merchant_id;
  const { merchantId } = merchant;
  useEffect(() => {
    // Only offers of the rate service name their merchant.
    const isOfMerchant = !!offeringMerchantId && offeringMerchantId === merchantId;
    // An offer without `offering_merchant_id` does not count as this merchant's, so newly loaded
    // offers bring the default back. A later pick between such offers changes no dependency of the
    // effect and therefore stays.
    if (offers && !isOfMerchant) {
      selectMerchantOfferDenominationType(offers.defaultDenomType ?? 'VARIABLE');
    }
  }, [offeringMerchantId, offers, merchantId]);

  return selection;
}
