import { memberRequest } from '@/api/memberRequest';
import { ClientError } from '@/errors';
import { deviceInfo } from '@/platform/deviceInfo';
import { deviceWallet } from '@/platform/deviceWallet';
import { loadBesideChanges, noteHeld } from '../generic/change';
import type { CARD_NETWORK, TOKEN_PROVIDER } from './walletPrograms';

/** What Google Pay takes a card by: the card sealed for its network, and what the network asks beside it. */
export interface TokenizeAddReply {
  billingAddress?: {
    streetAddress?: string;
    locality?: string;
    region?: string;
    countryCodeAlpha3?: string;
    postalCode?: string;
  };
  network?: Extract<keyof typeof CARD_NETWORK, string>;
  opaquePaymentCard?: string;
  tokenServiceProvider?: Extract<keyof typeof TOKEN_PROVIDER, string>;
}

/** A card that the member has for the phone's wallet. */
export interface WalletCard {
  virtual_card_id: string;
  virtual_card_last_4: string;
  offer_id: string;
  /** Per cent. */
  max_user_reward_value?: number;
  bank_account_id?: string | null;
}

/** What such a card can be had of. */
export interface WalletCardOffer {
  offer_id: string;
  /** Per cent. */
  max_user_reward_value?: number;
  /** "Sutton Bank - Visa" */
  redemption_information?: string | null;
  external_offer_store_id?: string | null;
  small_image?: string | null;
}

export interface TokenizedVirtualCards {
  /** Several may be of one offer: the first counts. */
  vcTokenized?: WalletCard[];
  /** Open for a new card. The first is the home page's. */
  vcMerchantsActive?: WalletCardOffer[];
  vcMerchants?: WalletCardOffer[];
}

const ALREADY_THERE = 'CARD_ALREADY_EXISTS';

/** Whether Google Pay holds the card. */
export async function isInGooglePay(cardLastFour: string): Promise<boolean> {
  const answer = await deviceWallet.canAddCardToWallet({ cardLastFour, supportsTapToPay: false });
  return answer.details?.status === ALREADY_THERE;
}

/** Which of the member's cards the phone's wallet holds. Their last digits are all that it tells of them. */
async function heldByPhone(cards: WalletCard[]): Promise<WalletCard[]> {
  if (deviceInfo.os === 'ios') {
    const passes = (await deviceWallet.getPasses()) ?? [];
    return passes.flatMap((digits) => cards.find((card) => card.virtual_card_last_4 === digits) ?? []);
  }
  const held = await Promise.all(cards.map((card) => isInGooglePay(card.virtual_card_last_4)));
  return cards.filter((_, index) => held[index]);
}

/** A second one would be made as long as the list does not name it. */
export const noteWalletCard = (card: WalletCard): void =>
  noteHeld(`wallet card/${card.virtual_card_id}`, card);

function withCard(found: TokenizedVirtualCards, of: string, made: unknown): TokenizedVirtualCards {
  if (!of.startsWith('wallet card/')) return found;
  const cards = found.vcTokenized ?? [];
  const card = made as WalletCard;
  const isNamed = cards.some(({ virtual_card_id }) => virtual_card_id === card.virtual_card_id);
  return isNamed ? found : { ...found, vcTokenized: [...cards, card] };
}

/** What the member has, also of what was just made. Rejects when the answer does not say which cards there are. */
export async function fetchWalletCards(): Promise<TokenizedVirtualCards> {
  const answer = await loadBesideChanges(
    () => memberRequest<TokenizedVirtualCards>('/user/virtual-card/cards'),
    (found, of, value) => found && withCard(found, of, value),
  );
  if (!answer) throw new ClientError('Nothing is said of the cards for the wallet');
  return answer;
}

/** The member's cards for the phone's wallet, and those that are in it. */
export async function loadWalletCards() {
  const virtualCards = await fetchWalletCards();
  return { virtualCards, cards: await heldByPhone(virtualCards.vcTokenized ?? []) };
}
