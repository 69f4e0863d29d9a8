/*
 * Looks up the label, subtitle and secondary text colour shown beside a kind of funding source,
 * given the purpose for which the page was opened. The texts sit in a table keyed first by purpose
 * and then by payment method kind, and textsOf is the way into it. Purposes that share wording are
 * built from the same pieces, so an edit to one of those pieces shows up under several purposes.
 */
import type { PaymentMethodType } from '@/constants/appEnums';
import { colors } from '@/theme/colors';

interface OfferTexts {
  label?: string;
  subTitle?: string;
}

interface TextSet {
  /**
   * Kinds may be left out, and such an offer then has neither label nor subtitle but still takes
   * the colour of its set.
   */
  offers: { [kind in PaymentMethodType]?: OfferTexts };
  /** Of label and subtitle where the offer is not highlighted. */
  color: string;
}

const { black_100, black_150, black_300 } = colors.quarla.functional;

const bestRates = 'Earn the best rates & skip fees.';
const trustedPaypal = 'Link your trusted PayPal and earn cashback.';
const applePay = 'Enable Apple Pay and earn cashback.';
const googlePay = 'Enable Google Pay and earn cashback.';

/**
 * Only the bank card label differs between the callers: 'Earn 2-3%' for GIFT_CARD and 'Earn 2%'
 * for CARD_LINKED_OFFER.
 */
const rates = (card: string): TextSet['offers'] => ({
  BANK_ACCOUNT: { label: 'Earn 3%', subTitle: bestRates },
  BANK_CARD: { label: card, subTitle: 'Skip processing fees.' },
  PAYPAL: { label: 'Earn 2%', subTitle: trustedPaypal },
  APPLE_PAY: { label: 'Earn 1.5%', subTitle: applePay },
  GOOGLE_PAY: { label: 'Earn 1.5%', subTitle: googlePay },
});

/**
 * PAYPAL is absent because the deposit sets add it themselves, while P2P_WITHDRAW adds VENMO
 * instead.
 */
const fees: TextSet['offers'] = {
  BANK_ACCOUNT: { label: 'No Fees', subTitle: 'Skip fees for maximum flexibility.' },
  BANK_CARD: { label: '1% Fee' },
  APPLE_PAY: { label: '3% Fee' },
  GOOGLE_PAY: { label: '3% Fee' },
};
const depositFees = { offers: { ...fees, PAYPAL: { label: '3% Fee' } }, color: black_300 };

/** By the kind of transaction for which something is added, and for two purposes of their own. */
const sets: Record<string, TextSet | undefined> = {
  preferred: {
    offers: {
      BANK_ACCOUNT: {
        label: 'Recommended',
        subTitle: 'Link your bank to skip fees and earn more everywhere.',
      },
      BANK_CARD: { subTitle: 'Connect your debit / credit card.' },
    },
    color: black_100,
  },
  GIFT_CARD: { offers: rates('Earn 2-3%'), color: black_150 },
  CARD_LINKED_OFFER: { offers: rates('Earn 2%'), color: black_100 },
  UNKNOWN: {
    offers: {
      BANK_ACCOUNT: { subTitle: bestRates },
      BANK_CARD: { subTitle: 'Skip processing fees.' },
      PAYPAL: { subTitle: trustedPaypal },
      APPLE_PAY: { subTitle: applePay },
      GOOGLE_PAY: { subTitle: googlePay },
    },
    color: black_150,
  },
  DEPOSIT: depositFees,
  P2P_DEPOSIT: depositFees,
  P2P_WITHDRAW: { offers: { ...fees, VENMO: { label: '3% Fee' } }, color: black_300 },
  WITHDRAW: {
    offers: {
      BANK_ACCOUNT: { subTitle: 'Link your bank to skip fees.' },
      PAYPAL: { label: 'Link your PayPal account.' },
      VENMO: { label: 'Link your Venmo account.' },
      APPLE_PAY: { subTitle: 'Enable Apple Pay.' },
      GOOGLE_PAY: { subTitle: 'Enable Google Pay.' },
    },
    color: black_100,
  },
  VIRTUAL_CARD: { offers: { BANK_ACCOUNT: { label: 'Earn 1.5%' } }, color: black_100 },
};

/** What an offer says beside its name, by the purpose for which the page was opened. */
export function textsOf(
  purpose: string,
  kind: PaymentMethodType,
): OfferTexts & { secondaryTextColor: string } {
  // A plain lookup would also find inherited names: 'constructor' would give a function without
  // offers, and reading a kind from it would throw.
  const set = Object.hasOwn(sets, purpose) ? sets[purpose] : undefined;
  // Spreading undefined adds nothing, so P2P_DEPOSIT with VENMO yields only the colour black_300,
  // and an unknown purpose only black_100.
  return { ...set?.offers[kind], secondaryTextColor: set?.color ?? black_100 };
}
