import { useRef } from 'react';
import { currentSession, requireSession } from '@/api/sessionState';
import { deviceInfo } from '@/platform/deviceInfo';
import { deviceWallet } from '@/platform/deviceWallet';
import { useNavigation } from '../app/navigationHooks';
import { usePurchaseVirtualCard } from './usePurchaseVirtualCard';
import { useTokenizedVirtualCards } from './useTokenizedVirtualCards';
import type { TokenizeAddReply, WalletCard, WalletCardOffer } from './walletCards';

/** What the page that adds a card is opened with beside the card itself. */
export interface WalletPageExtras {
  reward?: number;
  offer_id?: string;
  /** Per cent that the best offer earns. */
  maxReward?: number;
  selectedVirtualCardData?: SelectedWalletCard;
}

/** A card with the offer that it is of, as the pages hand them to each other. */
export interface SelectedWalletCard {
  data?: WalletCard;
  offer?: WalletCardOffer;
}

/** A card whose sealed form has come: what the list holds may be frozen. */
export type ProvisionedCard = WalletCard & { response_payload?: TokenizeAddReply };

/** The highest rate in per cent; undefined without offers. */
export const bestRateOf = (offers: readonly WalletCardOffer[] | undefined): number | undefined =>
  offers?.length ? Math.max(...offers.map((offer) => offer.max_user_reward_value ?? 0)) : undefined;

/** The member's cards for the phone's wallet, and the steps by which another one gets there. */
export function useWalletOffers() {
  const navigation = useNavigation();
  const list = useTokenizedVirtualCards();
  const { makeCard, provisionAndroidCard, isLoading: isCreating } = usePurchaseVirtualCard();
  /** Made since the list was loaded: a second press must not make another one. */
  const made = useRef(new Map<string, WalletCard>());

  return {
    ...list,
    isCreating,
    /** The member's card of an offer, in the list that is held or in a newer one. */
    cardOf: (offerId: string, cards = list.virtualCards): WalletCard | undefined =>
      cards?.vcTokenized?.find(({ offer_id }) => offer_id === offerId) ?? made.current.get(offerId),
    async createCard(offer_id: string, virtualCardPIN: string): Promise<WalletCard | undefined> {
      const session = currentSession();
      const card = await makeCard({ offer_id, virtualCardPIN });
      requireSession(session);
      if (!card) return undefined;
      made.current.set(offer_id, card);
      void list.getVirtualCards();
      return card;
    },
    /** Whether the phone's wallet takes this very card. */
    async canAdd(card: WalletCard): Promise<boolean> {
      const answer =
        deviceInfo.os === 'ios'
          ? await deviceWallet.findPass({ primaryAccountIdentifier: 'test', hasPairedAppleWatch: false })
          : await deviceWallet.canAddCardToWallet({
              cardLastFour: card.virtual_card_last_4,
              supportsTapToPay: false,
            });
      return answer.canAddCard;
    },
    async provision(card: WalletCard): Promise<ProvisionedCard> {
      const response_payload = await provisionAndroidCard(card.virtual_card_id);
      return response_payload ? { ...card, response_payload } : card;
    },
    openWalletPage({ response_payload, ...card }: ProvisionedCard, extras: WalletPageExtras): void {
      // Whoever went elsewhere while the card was being made finds it in the list.
      if (!navigation.isFocused()) return;
      const { billingAddress, network, opaquePaymentCard, tokenServiceProvider } = response_payload ?? {};
      navigation.navigate('DigitalWalletModal', {
        virtualCardId: card.virtual_card_id,
        lastFour: card.virtual_card_last_4,
        billingAddress,
        network,
        opaquePaymentCard,
        tokenServiceProvider,
        ...extras,
      });
    },
  };
}
