/*
 * Offers reusable virtual cards for the phone's wallet and keeps no state of its own: a card is a
 * record among the world's virtual cards plus a purchase of zero cents. The card does not name its
 * offer but the purchase does, so listing and tokenizing go from the card through its purchase to
 * the offer. A member's request has to pass the checks of createWalletCard, while the seed and the
 * gift make cards without them; both ways end in addWalletCard, which adds the two records
 * together.
 */
import { refuse } from '../refusal.ts';
import { seatsOf } from './accounts.ts';
import { centsOf } from './balances.ts';
import { bankAccountsOf, ownBankAccount } from './bankAccounts.ts';
import { requireTrusted } from './cardOrders.ts';
import type { Domain, Receiver } from './domain.ts';
import { newId, seedId } from './ids.ts';
import type { Member } from './members.ts';
import { notYours, ownAddress } from './ownership.ts';
import { checkPin } from './pins.ts';
import type { Purchase } from './purchases.ts';
import type { SignedIn } from './sessions.ts';
import {
  addVirtualCard,
  cardStatusOf,
  isForWallet,
  newCardNumber,
  type VirtualCard,
  virtualCardsOf,
} from './virtualCards.ts';
import type { World } from './world.ts';

declare module './world.ts' {
  interface Gifts {
    /** Cards for the phone's wallet, the first of the first offer and so on: the last four digits of each. */
    walletCards: string[];
  }
}

export const domain: Domain = {
  empty: () => ({}),
  seed: (world) => {
    const userId = seedId('Ada');
    giveWalletCards(world, { userId, accountId: seedId(`account of ${userId}`) }, ['1234']);
  },
  // A card that was made is no purchase, and the history's seeds book every purchase that there is.
  seedsAfter: ['historySeeds'],
  give: { walletCards: giveWalletCards },
};

/** The cards that a phone's wallet can be given, each by another bank. */
export const walletOffers = [
  {
    offer_id: seedId('wallet card of Sutton Bank'),
    max_user_reward_value: 1.5,
    redemption_information: 'Sutton Bank - Visa',
    external_offer_store_id: 'TOKENIZED_HIGHNOTE_SUTTON_VISA',
    bin: '450897',
    picture: 'sutton-visa',
  },
  {
    offer_id: seedId('wallet card of Community Federal Savings Bank'),
    max_user_reward_value: 2,
    redemption_information: 'Community Federal Savings Bank - Mastercard',
    external_offer_store_id: 'TOKENIZED_HIGHNOTE_CFSB_MASTERCARD',
    bin: '537875',
    picture: 'cfsb-mastercard',
  },
];
type WalletOffer = (typeof walletOffers)[number];

/**
 * The purchase is the only link between a card and its offer. Without it the card matches no
 * offer, drops out of the vcTokenized list and counts as a Mastercard in tokenize.
 */
const isOf = (world: World, { offer_id }: WalletOffer, { purchaseId }: VirtualCard) =>
  world.purchases.some((each) => each.purchaseId === purchaseId && each.offerId === offer_id);

/** A card as the lists of the phone's wallet know it. */
const entryOf = (offer: WalletOffer, card: VirtualCard) => ({
  virtual_card_id: card.virtualCardId,
  virtual_card_last_4: card.number.slice(-4),
  offer_id: offer.offer_id,
  max_user_reward_value: offer.max_user_reward_value,
  ...(card.bankAccountId && { bank_account_id: card.bankAccountId }),
});

export function walletCardsOf(world: World, accountId: string, host: string) {
  const offers = walletOffers.map(({ bin: _, picture, ...offer }) => ({
    ...offer,
    small_image: `${host}/sandbox/wallet-cards/${picture}.png`,
  }));
  const live = virtualCardsOf(world, accountId).filter(
    (card) => isForWallet(card) && cardStatusOf(card) === 'ACTIVE',
  );
  return {
    vcTokenized: live.flatMap((card) => {
      const offer = walletOffers.find((each) => isOf(world, each, card));
      return offer ? [entryOf(offer, card)] : [];
    }),
    vcMerchantsActive: offers,
    vcMerchants: offers,
  };
}

interface NewCard {
  offer: WalletOffer;
  limitCents: number;
  balanceCents: number;
  bankAccountId: string | null;
  /**
   * Leave it out rather than passing undefined, which the spread in addWalletCard would put over
   * the generated number.
   */
  number?: string;
}

function addWalletCard(
  world: World,
  { userId, accountId }: Receiver,
  { offer, ...details }: NewCard,
): VirtualCard {
  const purchase: Purchase = {
    purchaseId: newId(),
    accountId,
    userId,
    merchantId: seedId('issuer of virtual cards'),
    offerId: offer.offer_id,
    type: 'MULTI_USE_VIRTUAL_CARD_RESERVATION',
    status: 'PROCESSING',
    cents: 0,
    balanceCents: 0,
    rewardCents: 0,
    paymentMethods: [],
    sourceId: null,
    at: new Date().toISOString(),
  };
  world.purchases.push(purchase);
  // The purchase serves as the sale. ACTIVE keeps its zero cents from being listed as a payment,
  // the null marks the card as one for the wallet, and the details come last so that the limit and
  // a given number replace the defaults.
  return addVirtualCard(world, purchase, {
    status: 'ACTIVE',
    runsOutAt: null,
    number: newCardNumber(offer.bin),
    ...details,
  });
}

/** Makes a card that takes the member's own PIN. */
export function createWalletCard(world: World, { member, session }: SignedIn, body: Record<string, unknown>) {
  // Each check throws before anything is added, so a refused request leaves no purchase or card
  // behind.
  const { accountId } = session;
  const offer = walletOffers.find(({ offer_id }) => offer_id === body.offer_id);
  const limitCents = centsOf(Number(body.purchase_amount));
  // NaN fails every comparison, so the negated test refuses it along with zero and less.
  if (!offer || body.isTokenized !== true || !(limitCents > 0)) throw refuse('ARG-0001');
  if (!seatsOf(world, accountId).some(({ seatId }) => seatId === body.seat_id)) throw notYours();
  requireTrusted(member);
  if (member.kycStatus !== 'PASS') throw refuse('US-0001');
  if (!checkPin(member, body.virtualCardPIN)) throw refuse('AUTH-0035');
  const isPersonal = accountId === member.accountId;
  if (isPersonal && body.addressId !== undefined) ownAddress(member, body.addressId);
  const bankAccountId = body.bank_account_id
    ? ownBankAccount(world, session, body.bank_account_id).bankAccountId
    : null;
  // A missing or unreadable amount counts as 0, and more than the limit is cut to it: 8000 cents
  // asked for with a limit of 5000 give 5000.
  const balanceCents = Math.min(limitCents, centsOf(Number(body.vidazavu_amount) || 0));
  if (!bankAccountId && balanceCents === 0) throw refuse('ARG-0001');
  const receiver = { userId: member.userId, accountId };
  const card = addWalletCard(world, receiver, { offer, limitCents, balanceCents, bankAccountId });
  return entryOf(offer, card);
}

/** Addresses that a card may be sent to in the member's name: those that the identity check has approved. */
export const approvedAddressesOf = ({ kycStatus, addresses }: Member) =>
  kycStatus === 'PASS'
    ? addresses
        .slice(0, 1)
        .map(({ addressId }) => ({ virtual_card_auth_agreement: { address_id: addressId } }))
    : [];

/** What the phone's wallet needs to take a card. Only the network can read the card in it. */
export function tokenize(world: World, card: VirtualCard, { addresses }: Member) {
  const [address] = addresses;
  // The bin is that of the Visa offer above and has to change with it: a card that does not match
  // is taken for a Mastercard.
  const isVisa = walletOffers.some((offer) => offer.bin === '450897' && isOf(world, offer, card));
  const network = isVisa ? 'VISA' : 'MASTERCARD';
  return {
    billingAddress: {
      streetAddress: address?.streetAddressLine1 ?? '',
      locality: address?.city ?? '',
      region: address?.state ?? '',
      countryCodeAlpha3: 'USA',
      postalCode: address?.postalCode ?? '',
    },
    network,
    opaquePaymentCard: Buffer.from(`sealed for the ${network} network: ${newId()}`).toString('base64'),
    tokenServiceProvider: `TOKEN_PROVIDER_${network}`,
  };
}

const DAILY_CENTS = 1_000_000;

/**
 * Replaces the wallet cards of the account, whatever their status, and leaves its one-time cards
 * alone. An empty list just removes them.
 */
function giveWalletCards(world: World, to: Receiver, lastFours: string[]): void {
  world.virtualCards = world.virtualCards.filter(
    (card) => card.accountId !== to.accountId || !isForWallet(card),
  );
  const [bank] = bankAccountsOf(world, to);
  for (const [index, lastFour] of lastFours.entries()) {
    // The offers take turns: with two of them, the third card is of the first offer again, as 2 %
    // 2 is 0.
    const offer = walletOffers[index % walletOffers.length];
    if (!offer) continue;
    const bankAccountId = bank?.bankAccountId ?? null;
    // Six digits of the bin, six zeros and the last four make 16, such as 4508970000001234. No
    // check digit is worked out, so the card ends exactly as the gift asked.
    const number = `${offer.bin}000000${lastFour}`;
    const money = { limitCents: DAILY_CENTS, balanceCents: DAILY_CENTS, bankAccountId };
    addWalletCard(world, to, { offer, number, ...money });
  }
}
