/*
 * Checks the earning calculation through plain tables of cases. Small builders make gift card
 * entries, shops and merchant records; termsOfRates or termsOfOffer turns these into terms, and
 * earnFigures combines the terms with a payer's context. The first table compares the told rates,
 * the second the dollars of a purchase, and the last the ways to pay that an offer allows. The
 * shared fee list and the boosted entry feed many rows, so a change to either shifts several
 * expected numbers.
 */
import type { Merchant, MerchantAndOffersRS, Offer, RateServiceOffer } from '@/store/records/merchants';
import { type EarnContext, type EarnTerms, earnFigures } from './earnFigures';
import { termsOfOffer, termsOfRates } from './useEarn';

const fee = (payment_method_type: string, payment_method_sub_type: string, fee_percent: number | string) => ({
  payment_method_type,
  payment_method_sub_type,
  fee_percent,
});

/**
 * The 1.5 is text on purpose, as fees come in both forms. For a rate of 4 the largest bearable fee
 * is 3, which gives the lower end of 1 in the first case below.
 */
const fees = [fee('VIDAZAVU', 'UNKNOWN', 0), fee('BANK_CARD', 'DEBIT', '1.5'), fee('BANK_CARD', 'CREDIT', 3)];

/**
 * Without changes there is no funding source, so no fee is taken, and a boost counts because both
 * cbvEnabled and hasVoucher are true. The changes are spread last and win over these defaults.
 */
const context = (changes: Partial<EarnContext> = {}): EarnContext => ({
  fees,
  blockedPaymentTypes: [],
  cbvEnabled: true,
  hasVoucher: true,
  forceShowVoucherRate: false,
  ...changes,
});

/**
 * A null kind is looked up as UNKNOWN, so it only meets a fee whose row says UNKNOWN for
 * BANK_CARD.
 */
const card = (payment_method_sub_type: string | null) => ({
  fundingSource: { payment_method_type: 'BANK_CARD', payment_method_sub_type },
});

type Rates = NonNullable<RateServiceOffer['offer_rates']>[number];

/**
 * The entry's own rate stands beside the offer, while the boost and payment fields go into its
 * single offer_rates record. What comes in more is spread last, at the level of the entry, where
 * the stock and warehouse fields belong.
 */
const entry = (offer_id: string, rate: number, rates: Rates = {}, more: object = {}) => ({
  type: 'GIFT_CARD_OFFER',
  rate,
  offer: { offer_id, status: 'ON', offer_rates: [{ allowed_payment_methods: null, ...rates }] },
  ...more,
});

const shop = (
  giftCardOffers: ReturnType<typeof entry>[],
  merchant_status = 'ACTIVE',
): MerchantAndOffersRS => ({
  merchant_id: 'm',
  merchant_settings: [{ merchant_status }],
  mappedRateServiceOffers: { giftCardOffers },
});

/**
 * Its rate of 9 is higher than the 4 of the boosted card, so the first case would expect other
 * numbers if a card with every count at '0' were still considered.
 */
const soldOut = entry('sold out', 9, {}, { has_stock_info: true, stockInfo: { 25: '0', 50: '0' } });
/** Amounts and rates come as numbers or as text. */
const boosted = entry('boosted', 4, {
  max_user_reward_value: '4.00',
  cashback_voucher_reward_value: '10.00',
});

/**
 * The record holds just the few fields that these cases need, hence the cast through unknown.
 */
const merchantWith = (rates: Record<string, unknown>, offer: Partial<Offer> = {}) =>
  ({
    merchantSettingsByMerchantIdList: [{ merchantStatus: 'ACTIVE' }],
    offerByActiveOffer: { offerRatesByOfferIdList: [rates], ...offer },
  }) as unknown as Merchant;

/**
 * The boost of 6 lies between the usual 5 and the special 7. It beats the first but not the
 * second, so the case expects 7 and isVoucher false.
 */
const special = merchantWith({
  maxUserRewardValue: 5,
  displayBoostReward: true,
  boostRewardValue: 7,
  cashbackVoucherRewardValue: 6,
});

// Each row holds a title, the terms, the changes to the context and the expected part of the
// figures. The terms are computed while the table is built, before the first test runs.
test.each<[string, EarnTerms, Partial<EarnContext>, object]>([
  [
    'the best card that is left, with a boost',
    termsOfRates(shop([soldOut, boosted])),
    {},
    {
      earnValue: 10,
      maxBaseRewardValue: 4,
      isSpecialOffer: true,
      showVoucherRate: true,
      currentRateValueRange: [1, 4],
      isMaintenance: false,
    },
  ],
  [
    'boosts switched off: their rate is only told',
    termsOfRates(shop([boosted])),
    { cbvEnabled: false, ...card('CREDIT') },
    { earnValue: 4, paymentEarnValue: 1, showVoucherRate: true, isSpecialOffer: false },
  ],
  [
    'a forced boost rate without a boost',
    termsOfRates(shop([boosted])),
    { hasVoucher: false, forceShowVoucherRate: true },
    { earnValue: 10, showVoucherRate: true, canUseVoucher: false },
  ],
  ['no fee comes off a boost rate', termsOfRates(shop([boosted])), card('CREDIT'), { paymentEarnValue: 10 }],
  [
    'a card of which nobody knows the kind has a fee of its own',
    termsOfRates(shop([entry('a', 4)])),
    { fees: [...fees, fee('BANK_CARD', 'UNKNOWN', 2)], ...card(null) },
    { paymentEarnValue: 2, paymentMethodRateReductionValue: 2 },
  ],
  [
    'a kind of card without a fee of its own pays none',
    termsOfRates(shop([entry('a', 4)])),
    card('PREPAID'),
    { paymentEarnValue: 4, paymentMethodRateReductionValue: 0 },
  ],
  [
    'the highest of several fees counts',
    termsOfRates(shop([entry('a', 4)])),
    { fees: [fee('BANK_CARD', 'DEBIT', '1.5'), fee('BANK_CARD', 'DEBIT', '2.5')], ...card('DEBIT') },
    { paymentMethodRateReductionValue: 2.5 },
  ],
  [
    'a rate below every fee has no floor, and tenths stay tenths',
    termsOfRates(shop([entry('a', 4.1, { max_user_reward_value: 1 })])),
    { fees: [fee('PAYPAL', 'UNKNOWN', 2.9)] },
    { currentRateValueRange: [1.2, 4.1], wasRateValueRange: [0, 1] },
  ],
  [
    'a warehouse card has one rate',
    termsOfRates(
      shop([
        entry(
          'a',
          3,
          { max_user_reward_value: 2 },
          { warehouseOfferDetails: { gc_warehouse_merchant_id: 'w' } },
        ),
      ]),
    ),
    {},
    { maxUserRewardValue: 3, maxBaseRewardValue: 3 },
  ],
  [
    'the card that is being bought, at its own rate',
    termsOfRates(shop([boosted, entry('b', 2)]), { offer_id: 'b', rateServiceRate: '9' }),
    {},
    { earnValue: 9, isVoucher: false },
  ],
  ['no card chosen yet', termsOfRates(shop([boosted]), {}), {}, { earnValue: 0, isMaintenance: true }],
  ['an offline shop', termsOfRates(shop([boosted], 'MAINTENANCE')), {}, { isMaintenance: true }],
  ['a shop without rates', termsOfRates(undefined), {}, { earnValue: 0, isMaintenance: true }],
  [
    'a special rate by the merchant’s own record',
    termsOfOffer(special),
    {},
    { earnValue: 7, maxUserRewardValue: 5, isSpecialOffer: true, boostRewardValue: 7, isVoucher: false },
  ],
  [
    'a party pays its own rate',
    termsOfOffer(special, undefined, { instant_rate: 8 }),
    {},
    { earnValue: 8, maxUserRewardValue: 8, isSpecialOffer: false, isMaintenance: false },
  ],
  [
    'a party without a rate pays the offer’s',
    termsOfOffer(special, undefined, { instant_rate: null }),
    {},
    { earnValue: 5 },
  ],
  ['a party that pays nothing', termsOfOffer(special, undefined, { instant_rate: 0 }), {}, { earnValue: 0 }],
  ['an empty offer counts as chosen', termsOfOffer(special, {}), {}, { earnValue: 0, isMaintenance: false }],
  [
    'a linked card keeps a shop without gift cards open',
    termsOfOffer({
      merchantSettingsByMerchantIdList: [{ merchantStatus: 'ACTIVE' }],
      cardLinkedOffersByMerchantIdList: [{ status: 'ON' }],
    } as Merchant),
    {},
    { earnValue: 0, isMaintenance: false },
  ],
  ['nothing sold at all', termsOfOffer({}), {}, { isMaintenance: true }],
])('%s', (_, terms, changes, expected) => {
  // Only the fields that a row names are compared, so a row stays valid when the figures gain
  // another field.
  expect(earnFigures(terms, context(changes))).toMatchObject(expected);
});

// A credit card leaves 4 - 3 = 1 per cent, and the boost is 10 per cent. On 40 dollars that is
// 0.40 plus a boost of 4 cut to 2.50, so 2.90. On 25 the boost is exactly 2.50 and already counts
// as capped. In the last row the boost rate is merely shown: without a voucher, 40 dollars earn 4
// per cent, 1.60.
test.each<[number | string, Partial<EarnContext>, [number, boolean]]>([
  [40, card('CREDIT'), [2.9, true]],
  ['20', card('CREDIT'), [2.2, false]],
  [25, card('CREDIT'), [2.75, true]],
  [40, card('DEBIT'), [3.5, true]],
  [40, { ...card('CREDIT'), cbvEnabled: false }, [0.4, false]],
  [40, { hasVoucher: false, forceShowVoucherRate: true }, [1.6, false]],
])('a boost adds to %p dollars at most 2.50: %j', (amount, changes, reward) => {
  const { calculatePurchaserReward } = earnFigures(termsOfRates(shop([boosted])), context(changes));
  expect(calculatePurchaserReward(amount)).toEqual(reward);
});

test('no cent is lost to arithmetic, and the fee table keeps its order', () => {
  // Sorting a frozen array in place throws, so this fails as soon as the calculation stops sorting
  // a copy.
  const table = Object.freeze([...fees]) as typeof fees;
  const { calculatePurchaserReward } = earnFigures(
    termsOfRates(shop([entry('a', 4.1)])),
    context({ fees: table }),
  );
  // Compared exactly, not with toBeCloseTo: 4.1 per cent of 30 must come out as 1.23 without a
  // floating point remainder.
  expect(calculatePurchaserReward(30)[0]).toBe(1.23);
});

// VIDAZAVU is blocked in every row. The first row shows that blocking clears allowVidazAvu but
// leaves balanceOnly and the list of types as the offer has them. In the second, CREDIT_CARD
// allows bank cards and puts BANK_CARD in front of the list. Apple Pay being allowed, and Google
// Pay not, rests on the tests running as an iOS device.
test.each<[string[] | null | undefined, object, string[] | undefined]>([
  [
    ['VIDAZAVU'],
    { balanceOnly: true, allowVidazAvu: false, allowBankCards: false, allowBankAccounts: false },
    ['VIDAZAVU'],
  ],
  [
    ['CREDIT_CARD', 'BANK_ACCOUNT'],
    { balanceOnly: false, allowBankCards: true, allowBankAccounts: true, allowPaypalAccounts: false },
    ['BANK_CARD', 'CREDIT_CARD', 'BANK_ACCOUNT'],
  ],
  [
    null,
    { allowBankCards: true, allowApplePay: true, allowGooglePay: false },
    expect.arrayContaining(['PAYPAL']),
  ],
  [[], { allowPaypalAccounts: true, allowApplePay: true }, expect.arrayContaining(['PAYPAL'])],
  [undefined, { allowBankCards: false, allowApplePay: false, balanceOnly: false }, undefined],
])('an offer that lists %j lets these pay', (allowed_payment_methods, flags, types) => {
  // An undefined list must be passed explicitly: spread over the entry's default of null it
  // replaces it, and the two mean opposite things, nothing allowed against everything allowed.
  const terms = termsOfRates(shop([entry('a', 1, { allowed_payment_methods })]));
  const figures = earnFigures(terms, context({ blockedPaymentTypes: ['VIDAZAVU'] }));
  expect(figures.allowedPaymentMethodsByOffer).toMatchObject(flags);
  expect(figures.allowedPurchaseMethodTypes).toEqual(types);
});
