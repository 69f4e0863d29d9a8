import { standIns } from '@/platform/standIns';
import type { PaymentMethod } from '@/store/records/funding';
import { buildFundingOptions, type OptionContext } from './fundingOptions';
import { getPaymentMethodLabelRestriction } from './labelRestriction';

const context: OptionContext = {
  transactionType: 'GIFT_CARD',
  allowedPaymentMethodTypes: ['BANK_ACCOUNT', 'BANK_CARD', 'APPLE_PAY', 'GOOGLE_PAY', 'PAYPAL'],
  rates: [{ payment_method_type: 'BANK_CARD', fee_percent: 1 }],
  brokenLogins: [{ bankInstitutionAuthId: 'broken' }],
};

const bank: PaymentMethod = {
  id: 'bank',
  payment_method_type: 'BANK_ACCOUNT',
  bankInstitutionAuthId: 'harbor',
  status: 'ENABLED',
  address: { addressId: 'a' },
  bank: { loginExpired: false },
};
const card: PaymentMethod = { id: 'card', payment_method_type: 'BANK_CARD', cardProcesser: 'VISA' };
const paypal: PaymentMethod = { id: 'paypal', payment_method_type: 'PAYPAL' };

function optionsOf(sources: PaymentMethod[], changes: Partial<OptionContext> = {}, wallet: object = {}) {
  const ofType = (type: string) => sources.filter((source) => source.payment_method_type === type);
  const held = {
    achAccounts: ofType('BANK_ACCOUNT'),
    bankCards: ofType('BANK_CARD'),
    paypalAccounts: ofType('PAYPAL'),
    blockedPaymentTypes: [],
    applePayOptIn: false,
    googlePayOptIn: false,
    ...wallet,
  };
  return buildFundingOptions(held, { ...context, ...changes });
}

/** In which list it stands, and what keeps it from paying. */
function outcomeOf(source: PaymentMethod, changes?: Partial<OptionContext>): string {
  const { availableFundingSources, unavailableFundingSources } = optionsOf([source], changes);
  const [able, unable] = [availableFundingSources[0], unavailableFundingSources[0]];
  if (able) return able.obstacle ? `offered: ${able.obstacle}` : 'offered';
  return unable?.obstacle ?? 'absent';
}

const expired = { ...bank, bank: { loginExpired: true } };
const amex = { ...card, cardProcesser: 'AMERICAN_EXPRESS' };
const tier1 = { ...card, limitedTierLevel: 1 };
const tier2 = { ...card, limitedTierLevel: 2 };

test.each<[string, PaymentMethod, Partial<OptionContext>, string]>([
  ['a good bank', bank, {}, 'offered'],
  ['an expired login comes before a missing address', { ...expired, address: null }, {}, 'LOGIN_EXPIRED'],
  ['an expired login comes before a tier', { ...expired, limitedTierLevel: 0 }, {}, 'LOGIN_EXPIRED'],
  ['a bank without an address', { ...bank, address: null, status: 'DISABLED' }, {}, 'NO_ADDRESS'],
  ['a disabled bank', { ...bank, status: 'DISABLED' }, {}, 'DISABLED'],
  ['a restricted bank', { ...bank, isBlocked: true }, {}, 'RESTRICTED'],
  ['a restricted card', { ...card, isBlocked: true }, {}, 'RESTRICTED'],
  // Their rows say what is wrong, and the page leads to what mends it.
  [
    'a login that the bank refuses',
    { ...bank, bankInstitutionAuthId: 'broken' },
    {},
    'offered: LOGIN_BROKEN',
  ],
  [
    'the same bank for a deposit',
    { ...bank, bankInstitutionAuthId: 'broken' },
    { transactionType: 'DEPOSIT' },
    'offered',
  ],
  [
    'the same bank for a withdrawal',
    { ...bank, bankInstitutionAuthId: 'broken' },
    { transactionType: 'WITHDRAW' },
    'offered',
  ],
  [
    'the same bank for a one-time card',
    { ...bank, bankInstitutionAuthId: 'broken' },
    { transactionType: 'VIRTUAL_CARD' },
    'LOGIN_BROKEN',
  ],
  ['an expired card', { ...card, cardStatus: 'EXPIRED' }, {}, 'offered: CARD_EXPIRED'],
  ['a kind that is not allowed', bank, { allowedPaymentMethodTypes: ['PAYPAL'] }, 'absent'],
  ['no list of allowed kinds', bank, { allowedPaymentMethodTypes: null }, 'absent'],
  ['tier 0', { ...paypal, limitedTierLevel: 0 }, {}, 'UNAVAILABLE'],
  ['tier 1 up to its limit', tier1, { tier1Spent: 400, chargeAmount: '100' }, 'offered'],
  ['tier 1 beyond it', tier1, { tier1Spent: 400, chargeAmount: '100.01' }, 'OVER_LIMIT'],
  ['tier 1 at its limit, without an amount', tier1, { tier1Spent: 500 }, 'offered: LIMIT_REACHED'],
  [
    'tier 1 at its limit, and refused besides',
    { ...amex, limitedTierLevel: 1 },
    { tier1Spent: 500, transactionType: 'DEPOSIT' },
    'REFUSED',
  ],
  ['tier 2 at its limit', { ...tier2, limitedTierSpent: 500 }, {}, 'OVER_LIMIT'],
  [
    'tier 2 below it, whatever the amount',
    { ...tier2, limitedTierSpent: 499.99 },
    { chargeAmount: 1000 },
    'offered',
  ],
  ['American Express buys', amex, {}, 'offered'],
  ['American Express cannot deposit', amex, { transactionType: 'DEPOSIT' }, 'REFUSED'],
  ['a fee that eats the cashback', card, { isRateNotAllowed: () => true }, 'REFUSED'],
  [
    'such a fee on anything but a gift card',
    card,
    { isRateNotAllowed: () => true, transactionType: 'VIRTUAL_CARD' },
    'offered',
  ],
])('%s', (_, source, changes, expected) => {
  expect(outcomeOf(source, changes)).toBe(expected);
});

test('a bank’s state that is handed over holds in place of its record', () => {
  const labelOf = (...[loginExpired, hasAddress, isBankAccountDisabledByUser]: boolean[]) =>
    getPaymentMethodLabelRestriction('BANK_ACCOUNT', bank, {
      loginExpired,
      hasAddress,
      isBankAccountDisabledByUser,
    }).label;
  expect([labelOf(true, false), labelOf(false, false, true), labelOf(false, true, true)]).toEqual([
    'Relink',
    '+ Address',
    'Disabled',
  ]);
  expect(labelOf(false, true)).toBeNull();
});

test('the phone’s own wallet stands between banks and cards, for members who use it', () => {
  const ids = (wallet: object) =>
    optionsOf([paypal, card, bank], {}, wallet).availableFundingSources.map(({ id }) => id);
  const usesBoth = { applePayOptIn: true, googlePayOptIn: true };
  expect(ids({})).toEqual(['bank', 'card', 'paypal']);
  expect(ids(usesBoth)).toEqual(['bank', 'APPLE_PAY', 'card', 'paypal']);
  standIns.set('os', 'android');
  expect(ids(usesBoth)).toEqual(['bank', 'GOOGLE_PAY', 'card', 'paypal']);
  standIns.reset();
  const blocked = optionsOf([], {}, { ...usesBoth, blockedPaymentTypes: ['APPLE_PAY'] });
  expect(blocked.unavailableFundingSources).toMatchObject([{ id: 'APPLE_PAY', obstacle: 'UNAVAILABLE' }]);
});
