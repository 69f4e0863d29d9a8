import { standIns } from '@/platform/standIns';
import type { PaymentMethod } from '@/store/records/funding';
import { buildFundingOptions, type OptionContext } from './fundingOptions';

const context: OptionContext = {
  transactionType: 'GIFT_CARD',
  allowedPaymentMethodTypes: ['BANK_ACCOUNT', 'BANK_CARD', 'APPLE_PAY', 'GOOGLE_PAY', 'PAYPAL'],
  rates: [{ payment_method_type: 'BANK_CARD', fee_percent: 1 }],
  blockedPaymentTypes: [],
  applePayOptIn: false,
  googlePayOptIn: false,
  isRateNotAllowed: () => false,
  relink: jest.fn(),
  addAddress: jest.fn(),
  pick: jest.fn(),
};

const bank: PaymentMethod = {
  id: 'bank',
  payment_method_type: 'BANK_ACCOUNT',
  status: 'ENABLED',
  address: { addressId: 'a' },
  bank: { loginExpired: false },
};
const card: PaymentMethod = { id: 'card', payment_method_type: 'BANK_CARD', cardProcesser: 'VISA' };
const paypal: PaymentMethod = { id: 'paypal', payment_method_type: 'PAYPAL' };

function optionsOf(sources: PaymentMethod[], changes: Partial<OptionContext> = {}) {
  const ofType = (type: string) => sources.filter((source) => source.payment_method_type === type);
  const held = {
    achAccounts: ofType('BANK_ACCOUNT'),
    bankCards: ofType('BANK_CARD'),
    paypalAccounts: ofType('PAYPAL'),
  };
  return buildFundingOptions(held, { ...context, ...changes });
}

type Outcome = 'available' | 'unavailable' | 'absent' | (string & {});

/** "available", or why not. */
function outcomeOf(source: PaymentMethod, changes?: Partial<OptionContext>): Outcome {
  const { availableFundingSources, unavailableFundingSources } = optionsOf([source], changes);
  if (availableFundingSources[0]) return 'available';
  return unavailableFundingSources[0] ? (unavailableFundingSources[0].label ?? 'unavailable') : 'absent';
}

const expired = { ...bank, bank: { loginExpired: true } };

test.each<[string, PaymentMethod, Partial<OptionContext>, Outcome]>([
  ['a good bank', bank, {}, 'available'],
  ['an expired login comes before a missing address', { ...expired, address: null }, {}, 'Relink'],
  ['an expired login comes before a tier', { ...expired, limitedTierLevel: 0 }, {}, 'Relink'],
  ['a bank without an address', { ...bank, address: null, status: 'DISABLED' }, {}, '+ Address'],
  ['a disabled bank', { ...bank, status: 'DISABLED' }, {}, 'Disabled'],
  ['a kind that is not allowed', bank, { allowedPaymentMethodTypes: ['PAYPAL'] }, 'absent'],
  ['no list of allowed kinds', bank, { allowedPaymentMethodTypes: null }, 'absent'],
  ['tier 0', { ...paypal, limitedTierLevel: 0 }, {}, 'Unavailable'],
  [
    'tier 1 up to its limit',
    { ...card, limitedTierLevel: 1 },
    { tier1Spent: 400, chargeAmount: '100' },
    'available',
  ],
  [
    'tier 1 beyond it',
    { ...card, limitedTierLevel: 1 },
    { tier1Spent: 400, chargeAmount: '100.01' },
    'Limit Exceeded',
  ],
  ['tier 1 without an amount', { ...card, limitedTierLevel: 1 }, { tier1Spent: 500 }, 'available'],
  ['tier 2 at its limit', { ...card, limitedTierLevel: 2, limitedTierSpent: 500 }, {}, 'Limit Exceeded'],
  [
    'tier 2 below it, whatever the amount',
    { ...card, limitedTierLevel: 2, limitedTierSpent: 499.99 },
    { chargeAmount: 1000 },
    'available',
  ],
  ['a blocked PayPal account', { ...paypal, isBlocked: true }, {}, 'unavailable'],
  ['American Express buys', { ...card, cardProcesser: 'AMERICAN_EXPRESS' }, {}, 'available'],
  [
    'American Express cannot deposit',
    { ...card, cardProcesser: 'AMERICAN_EXPRESS' },
    { transactionType: 'DEPOSIT' },
    'unavailable',
  ],
  ['a fee that eats the cashback', card, { isRateNotAllowed: () => true }, 'unavailable'],
  [
    'such a fee on anything but a gift card',
    card,
    { isRateNotAllowed: () => true, transactionType: 'VIRTUAL_CARD' },
    'available',
  ],
])('%s', (_, source, changes, expected) => {
  expect(outcomeOf(source, changes)).toBe(expected);
});

test('the phone’s own wallet stands between banks and cards, for members who use it', () => {
  const ids = (changes: Partial<OptionContext>) =>
    optionsOf([paypal, card, bank], changes).availableFundingSources.map(({ id }) => id);
  const usesBoth = { applePayOptIn: true, googlePayOptIn: true };
  expect(ids({})).toEqual(['bank', 'card', 'paypal']);
  expect(ids(usesBoth)).toEqual(['bank', 'APPLE_PAY', 'card', 'paypal']);
  standIns.set('os', 'android');
  expect(ids(usesBoth)).toEqual(['bank', 'GOOGLE_PAY', 'card', 'paypal']);
  standIns.reset();
  const { unavailableFundingSources } = optionsOf([], { ...usesBoth, blockedPaymentTypes: ['APPLE_PAY'] });
  expect(unavailableFundingSources).toMatchObject([{ id: 'APPLE_PAY', label: 'Unavailable' }]);
});

test('an option leads on: it picks itself, and its label opens what mends it', () => {
  const { availableFundingSources, unavailableFundingSources } = optionsOf([
    card,
    expired,
    { ...bank, address: null },
  ]);
  const [option] = availableFundingSources;
  expect(option?.settlement?.fee_percent).toBe(1);
  option?.onPress?.();
  expect(context.pick).toHaveBeenCalledWith(option);
  for (const { labelAction } of unavailableFundingSources) labelAction?.();
  expect(context.relink).toHaveBeenCalledTimes(1);
  expect(context.addAddress).toHaveBeenCalledWith({ ...bank, address: null });
});
