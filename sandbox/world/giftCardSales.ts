/*
 * Sells gift cards in a single pass from checks to payment to delivery. sellGiftCard checks the
 * member, seat, offer and amount, splits the price between the balance and another source, and
 * works out the reward. After that the money is taken, the purchase is recorded and booked, and
 * addGiftCard makes the card. Refusals are thrown and nothing here rolls back, so a new check
 * belongs before the source is charged.
 */
import { refuse } from '../refusal.ts';
import { seatsOf } from './accounts.ts';
import { requireWithinLimits } from './amountLimits.ts';
import { centsOf } from './balances.ts';
import { spendBoost, usableBoost } from './boosts.ts';
import { addGiftCard, type GiftCard } from './giftCards.ts';
import { newId } from './ids.ts';
import { type MerchantOffer, rewardsOf } from './merchantOffers.ts';
import { merchants } from './merchants.ts';
import { notYours } from './ownership.ts';
import { rateAtOnce, requirePartyPurchase } from './parties.ts';
import { paymentRate } from './paymentRates.ts';
import { type PayCredential, type PaySource, paySource } from './paySources.ts';
import { bookPurchase, isRegular, type Purchase, stockLeft } from './purchases.ts';
import { payRoyalties } from './royalties.ts';
import type { SignedIn } from './sessions.ts';
import { profileOf } from './social.ts';
import { spendableParts, takeOut } from './withdrawals.ts';
import type { World } from './world.ts';

/** What the app asks for. Its own figures for rates and for the balance's part are not believed. */
export interface SaleInput extends PayCredential {
  /**
   * In dollars; the sale turns it into cents before it compares or charges anything.
   */
  value: number;
  offerId: string;
  seatId: string;
  /** The balance pays first. */
  vidazavu?: boolean | null;
  /**
   * Names a boost of the buyer's account, which is looked at before the payment and spent after
   * it.
   */
  cashbackVoucher?: string | null;
  /**
   * Names the party whose rate the buyer wants. With it the reward goes by the party and not by
   * the offer's special rate.
   */
  exclusiveRateId?: string | null;
  /**
   * An empty string or null counts as no choice, and the setting in the member's profile is used.
   */
  postPrivacy?: Purchase['postPrivacy'] | '' | null;
}

/**
 * The source of a sale that the balance covers in full. Its take does nothing, because the rest is
 * then zero and the balance itself is paid through takeOut.
 */
const balanceAlone: PaySource = {
  paymentMethodType: 'VIDAZAVU',
  paymentMethodSubType: null,
  sourceId: null,
  backupCardId: null,
  take: () => {},
};

function offerOnSale(offerId: string): MerchantOffer {
  const merchant = merchants.find(({ offers }) => offers.some((offer) => offer.offerId === offerId));
  const offer = merchant?.offers.find((each) => each.offerId === offerId);
  if (!offer) throw refuse('ARG-0001');
  // An offer that nobody has is a bad argument, while one that exists but is switched off, or
  // whose merchant is not ACTIVE, gets a code of its own.
  if (merchant?.settings.merchantStatus !== 'ACTIVE' || offer.status !== 'ON') throw refuse('M-0006');
  return offer;
}

/** Refuses an amount that this offer has no card of. */
function requireCard(world: World, offer: MerchantOffer, cents: number): void {
  const { denominations, denominationsType } = offer;
  const values = denominations.map(centsOf);
  // FIXED sells the listed amounts alone. Other types sell what lies between the lowest and the
  // highest, in whole dollars unless VARIABLE: with 10 and 50 listed, 2550 cents passes as
  // VARIABLE and fails otherwise, since 2550 % 100 is 50. An empty list sells nothing, as Math.min
  // of nothing is Infinity.
  const isSold =
    denominationsType === 'FIXED'
      ? values.includes(cents)
      : cents >= Math.min(...values) &&
        cents <= Math.max(...values) &&
        (denominationsType === 'VARIABLE' || cents % 100 === 0);
  if (!isSold) throw refuse('ARG-0001');
  const stock = stockLeft(world, offer);
  // Stock is keyed by dollars, so 2500 cents looks up 25. An amount without an entry counts as
  // sold out, but an offer without any stock record is not limited here.
  if (stock && !((stock[cents / 100] ?? 0) > 0)) throw refuse('M-0006');
}

/** The other kinds of payment go by their own names. */
function requireAllowed({ allowedPaymentMethods }: MerchantOffer, type: string): void {
  const name = type === 'BANK_CARD' ? 'CREDIT_CARD' : type;
  // A missing or empty list allows every kind of payment.
  if (allowedPaymentMethods?.length && !allowedPaymentMethods.includes(name)) throw refuse('ARG-0001');
}

/** Whoever counted on the balance alone may have less by now than their phone knows. */
function sourceOfRest(world: World, buyer: SignedIn, input: SaleInput): PaySource {
  const { bankAccountId, bankCardId, paypalVaultId, BTPaymentNonce } = input;
  const isNamed = bankAccountId || bankCardId || paypalVaultId || BTPaymentNonce;
  // Called when the balance falls short. A buyer who asked for the balance and named nothing else
  // is refused here, before a source is looked for.
  if (input.vidazavu && !isNamed) throw refuse('BC-0006');
  return paySource(world, buyer, input);
}

/** Sells one gift card: takes the money, pays the reward and hands over the card, or does nothing of it. */
export function sellGiftCard(world: World, buyer: SignedIn, input: SaleInput): GiftCard {
  const { member, session } = buyer;
  const { accountId } = session;
  if (['REVIEW', 'LOCKED', 'FAIL'].includes(member.trustStatus)) throw refuse('US-0001');
  if (!seatsOf(world, accountId).some(({ seatId }) => seatId === input.seatId)) throw notYours();
  const offer = offerOnSale(input.offerId);
  const cents = centsOf(input.value);
  requireCard(world, offer, cents);
  const party = input.exclusiveRateId
    ? requirePartyPurchase(world, input.exclusiveRateId, { accountId, offerId: offer.offerId, cents })
    : undefined;

  // Without the wish to pay from the balance the list is empty, the sum is zero and the whole
  // price goes to the other source.
  const parts = input.vidazavu ? spendableParts(world, accountId, cents) : [];
  const balanceCents = parts.reduce((sum, part) => sum + part.cents, 0);
  if (balanceCents > 0) requireAllowed(offer, 'VIDAZAVU');
  // For a $50 card and $20 of balance, balanceCents is 2000 and the source found here has to bear
  // the other 3000.
  const source = balanceCents < cents ? sourceOfRest(world, buyer, input) : balanceAlone;
  const { paymentMethodType, paymentMethodSubType } = source;
  requireAllowed(offer, paymentMethodType);
  requireWithinLimits(world, member, { accountId, cents, transactionType: 'GIFT_CARD', paymentMethodType });
  // The result is dropped on purpose: the call stands here for what it may refuse, while no money
  // has moved. spendBoost uses the voucher later.
  if (input.cashbackVoucher) usableBoost(world, accountId, input.cashbackVoucher);

  // An offer without a special rate falls back to its base rate. A party starts from the base
  // rate, so the special one does not count there.
  const { base, special = base } = rewardsOf(offer, isRegular(world, accountId, offer.offeringMerchantId));
  const rate = party ? rateAtOnce(party, base) : special;
  const { fee_percent } = paymentRate('GIFT_CARD', paymentMethodType, paymentMethodSubType);
  // The reward is reckoned on the full price, balance included, and rounded down: 2599 cents at 5
  // % less a 1 % fee gives 103.96, thus 103. Fee and rateFall can bring the rate down to zero but
  // not below. The payment methods list the balance first, and both when both paid.
  const purchase: Purchase = {
    purchaseId: newId(),
    accountId,
    userId: member.userId,
    seatId: input.seatId,
    merchantId: offer.offeringMerchantId,
    offerId: offer.offerId,
    type: 'GIFT_CARD',
    status: 'COMPLETED',
    cents,
    balanceCents,
    rewardCents: Math.floor((cents * Math.max(0, rate - fee_percent - world.settings.rateFall)) / 100),
    paymentMethods: [
      ...(balanceCents > 0 ? ['VIDAZAVU'] : []),
      ...(balanceCents < cents ? [paymentMethodType] : []),
    ],
    sourceId: source.sourceId,
    exclusiveRateId: input.exclusiveRateId ?? undefined,
    // A later choice of the member's does not change what has been posted.
    postPrivacy: input.postPrivacy || profileOf(world, member).postPrivacy,
    at: new Date().toISOString(),
  };
  // Whatever may still refuse comes before anything that cannot be taken back.
  source.take(cents - balanceCents);
  if (input.cashbackVoucher) spendBoost(world, purchase, input.cashbackVoucher);
  const { purchaseId, at } = purchase;
  if (balanceCents > 0) {
    // Takes the very parts that were summed above, so the withdrawal agrees with balanceCents. The
    // purchaseId marks it as spending, which accountStatistics leaves out of the money withdrawn.
    takeOut(world, { accountId, purchaseId, at, method: 'VIDAZAVU', to: null, status: 'COMPLETED', parts });
  }
  world.purchases.push(purchase);
  bookPurchase(world, purchase);
  payRoyalties(world, purchase);
  return addGiftCard(world, purchase, { codeAfterLooks: offer.codeAfterLooks ?? 0 });
}
