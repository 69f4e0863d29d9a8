/*
 * Loads a party and the rates of its shop, and shows the sale once both suffice. usePartyOnSale
 * gives the party, whose merchant_id then starts the loading of the rates and picks them from the
 * store. Until PartySale can be shown, a loader or a failure notice stands in its place.
 * PartyOffer keeps the party's offer chosen, but only while the party is current and the page is
 * in front.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GiftCardPurchaseHeader } from '@/components/giftCards/GiftCardPurchaseHeader';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Loader } from '@/components/panels/Loader';
import { useIsFocused, useRoute } from '@/hooks/app/navigationHooks';
import type { BankLinkNews } from '@/hooks/app/returnRoute';
import { getMerchantsAndOffersRSBatched, renewRates, useFreshRates } from '@/hooks/merchants/rateBatches';
import type { RootState } from '@/store/store';
import { PartyGround } from './PartyGround';
import { PartyOffer } from './PartyOffer';
import { PartySale } from './PartySale';
import { usePartyOnSale } from './usePartyOnSale';

export interface PurchasePartyGiftCardParams extends BankLinkNews {
  partyId?: string | null;
  vendorId?: string | null;
  /** The member comes back from a way that began at the confirmation. They see the amount first. */
  isConfirmationModalOpen?: boolean;
}

/** Sells the gift card of a party's shop, for an amount of the member's choice. */
export function PurchasePartyGiftCard() {
  const { partyId } = useRoute<'PurchasePartyGiftCard'>().params ?? {};
  const isFocused = useIsFocused();
  const { party, isCurrent, hasFailed, retry } = usePartyOnSale(partyId);
  const merchantId = party?.merchant_id ?? '';
  const merchant = useSelector(({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchantId]);
  // Compared with false on purpose: an undefined entry, for a shop that has none, does not count
  // as waiting.
  const isWaitingForRates = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRSLoaded[merchantId] === false,
  );
  const loadRates = () => void (merchantId && getMerchantsAndOffersRSBatched([merchantId]));
  useEffect(loadRates, [merchantId]);
  useFreshRates(merchantId);

  // Only the rates tell which cards are in stock.
  const canSell = party && (merchant || party.denominations_type !== 'FIXED');
  // What is missing decides what a retry does. Without a party it fetches the party; with one, it
  // asks for the rates. A FIXED party without rates shows the loader while their flag is false,
  // and NotLoaded otherwise.
  const isWaiting = party ? isWaitingForRates : !hasFailed;
  // The key gives another party a fresh PartySale, so an amount or source chosen for the one is
  // not carried over to the next.
  return (
    <PartyGround party={party}>
      {party && isCurrent && isFocused && <PartyOffer party={party} />}
      <GiftCardPurchaseHeader isParty logoUrl={merchant?.logo_url ?? party?.logo_url.uri} />
      {canSell ? (
        <PartySale key={partyId} party={party} merchant={merchant} isCurrent={isCurrent} />
      ) : (
        <View style={styles.middle}>
          {isWaiting ? (
            <Loader onRetry={party ? () => void renewRates(merchantId) : retry} />
          ) : (
            <NotLoaded onRetry={party ? loadRates : retry} />
          )}
        </View>
      )}
    </PartyGround>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
