/*
 * Pins down how a member's document status, a payment method's limit and tier, and the spending
 * budget are worked out. Tables of cases cover the first two, one shared wallet feeds the tier
 * tests, and the budget is checked with plain numbers.
 */
import type { PaymentMethod } from '@/store/records/funding';
import type { User } from '@/store/records/member';
import { getDocumentVerificationStatus, getLimitTypeAndValue } from './documentStatus';
import { paymentMethodsByTier } from './limitTiers';
import { spendingBudget } from './spendingBudget';

type Verification = NonNullable<User['userVerificationsByUserIdList']>[number];
const document = (verificationType: string, status: string) => ({ verificationType, status }) as Verification;
const passport = (status: string) => document('PASSPORT', status);

// A verified member stays verified despite a failed passport, and a pending document outweighs a
// failed one. The SSN row shows that a verification of another kind does not count as a document,
// even when it is VERIFIED.
test.each([
  [true, [passport('FAILED')], 'VERIFIED'],
  [false, [passport('FAILED'), passport('PENDING')], 'PENDING'],
  [false, [passport('FAILED')], 'FAILED'],
  [false, [document('SSN', 'VERIFIED')], 'UNVERIFIED'],
  [undefined, undefined, 'UNVERIFIED'],
])('verified: %s with %j is %s', (isVerified, documents, status) => {
  expect(getDocumentVerificationStatus(isVerified, documents)).toBe(status);
});

// The order of precedence shows in the rows: the limited flag wins even when card and member are
// both proven, and a pending passport matters only while the member is unverified. There it
// changes the name, but the limit stays at 10,000.
test.each([
  [true, true, [], true, 'paymentMethodLimited', 500],
  [true, true, [passport('PENDING')], false, 'allMethodsVerified', Number.POSITIVE_INFINITY],
  [true, false, [passport('PENDING')], false, 'pendingVerification', 10_000],
  [true, false, [], false, 'authChargeVerified', 10_000],
  [false, false, [], false, 'notVerified', 10_000],
  [undefined, true, undefined, false, 'governmentIdVerified', 10_000],
])(
  'a card proven %s of a member verified %s, with %j and limited %s: %s',
  (card, member, documents, limited, name, dollars) => {
    expect(getLimitTypeAndValue(card, member, documents, limited)).toEqual([name, dollars]);
  },
);

describe('payment methods by tier', () => {
  const method = (id: string, details: PaymentMethod = {}): PaymentMethod => ({ id, ...details });
  // The odd PayPal has a tier for which there is no list, and is expected among the unverified.
  const wallet = {
    bankCards: [
      method('proven card', { authChargeVerified: true }),
      method('new card'),
      method('card of tier 1', { limitedTierLevel: 1, limitedTierSpent: 45 }),
    ],
    achAccounts: [method('bank'), method('bank of tier 2', { limitedTierLevel: 2 })],
    paypalAccounts: [method('PayPal'), method('odd PayPal', { limitedTierLevel: 3 })],
  };
  // Reduces each method to its id, or to its title where it has none, as with Apple Pay and Google
  // Pay.
  const names = (blocked: Parameters<typeof paymentMethodsByTier>[0]['blockedPaymentTypes']) =>
    Object.fromEntries(
      Object.entries(paymentMethodsByTier({ ...wallet, blockedPaymentTypes: blocked })).map(
        ([tier, methods]) => [tier, methods.map(({ id, title }: PaymentMethod) => id ?? title)],
      ),
    );

  test('each stands where the review has put it', () => {
    expect(names([])).toEqual({
      limit_tier_0: [],
      limit_tier_1: ['card of tier 1'],
      limit_tier_2: ['bank of tier 2'],
      no_tier_verified: ['proven card', 'bank'],
      no_tier_unverified: ['new card', 'odd PayPal'],
    });
  });

  test('a blocked kind may not pay at all, and shows nothing as spent', () => {
    const { limit_tier_0 } = names(['GOOGLE_PAY', 'BANK_CARD', 'APPLE_PAY']);
    // The order does not follow the list of blocked kinds: Google Pay is named first there and
    // comes last here.
    expect(limit_tier_0).toEqual(['proven card', 'new card', 'card of tier 1', 'Apple Pay', 'Google Pay']);
    const sorted = paymentMethodsByTier({ ...wallet, blockedPaymentTypes: ['BANK_CARD'] });
    expect(sorted.limit_tier_0.map(({ limitedTierSpent }) => limitedTierSpent)).toEqual([null, null, null]);
    // The 45 must survive in the wallet, which both tests share: the sorting has to blank the
    // amount on a copy.
    expect(wallet.bankCards[2]?.limitedTierSpent).toBe(45);
  });
});

test('the account’s budget', () => {
  // With 10,250 spent of 10,000, the rest is -250 and the share 102.5 percent; neither is cut off
  // at its bound.
  expect(spendingBudget({ userIDVerificationStatus: 'VERIFIED', dailySpent: 10_250 })).toMatchObject({
    remainingBudget: -250,
    percentageSpent: 102.5,
    remainingBudgetMsg: expect.stringMatching(/250.* Remaining Today$/),
  });
  // A missing dailySpent counts as 0, so the whole 2,000 is left, here counted by the month.
  expect(spendingBudget({ userIDVerificationStatus: 'PENDING' })).toMatchObject({
    totalBudgetSpent: 0,
    remainingBudgetMsg: '$2,000.00 Remaining This Month',
  });
});
