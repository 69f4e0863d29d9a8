import type { DynamicRate, PaymentMethod } from '@/store/records/funding';
import type { Merchant } from '@/store/records/merchants';
import { getVirtualCardTransactionActivitiesToDisplay } from './cardActivity';
import { canFundLastingCard, chooseFunding } from './cardFunding';
import { cardRatesOf, getOfferDenominationsAndPaymentMethod } from './cardOffer';
import { getRewardPercentageByPaymentMethod, mapVirtualCardPurchaseToView } from './cardView';
import type { VirtualCardPurchase } from './fragmentDocuments';
import { validateBalanceAndRoundDown } from './useVirtualCards';

const purchase = (status: string, more: object = {}) =>
  ({
    status: 'COMPLETED',
    purchaseAmount: 50,
    clearingAmount: 30,
    vidazavuAmount: 16.1,
    paymentMethod: '["VIDAZAVU","BANK_ACCOUNT"]',
    virtualCardByVirtualCardId: { status, expiryMonth: 3, expiryYear: 27 },
    bankAccountByBankAccountId: { bankAccountId: 'bank', type: 'CHECKING', status: 'ENABLED' },
    offerByPurchaseOfferId: { offerRatesByOfferIdList: [{ maxUserRewardValue: 3 }] },
    ...more,
  }) as unknown as VirtualCardPurchase;

const fees: DynamicRate[] = [
  { payment_method_type: 'BANK_ACCOUNT', payment_method_sub_type: 'CHECKING', fee_percent: 0.5 },
];

test.each([
  // Before it is charged, a card has its limit alone to show. Afterwards no cent is lost in the subtraction.
  ['ACTIVE', {}, [50, 0, 0]],
  ['USED', {}, [30, 16.1, 13.9]],
  ['USED', { status: 'PROCESSING' }, [50, 0, 0]],
  ['USED', { clearingAmount: null }, [null, 16.1, Number.NaN]],
  ['USED', { vidazavuAmount: null }, [30, null, 30]],
])('a card that is %s with %j shows what was paid and by what', (status, more, amounts) => {
  const { paymentDetails, virtualCard, rewardPercent } = mapVirtualCardPurchaseToView(
    purchase(status, more),
    fees,
  );
  const { totalTransactionAmount, vidazavuAmountUsed, gatewayAmountUsed } = paymentDetails ?? {};
  expect([totalTransactionAmount, vidazavuAmountUsed, gatewayAmountUsed]).toEqual(amounts);
  expect([virtualCard?.expMMYY, rewardPercent]).toEqual(['3/27', 2.5]);
});

test.each(['["VIDAZAVU"]', ['VIDAZAVU'], 'VIDAZAVU', 'BANK_ACCOUNT,VIDAZAVU'])(
  'the balance that funds a card is found in %j',
  (paymentMethod) => {
    const card = { virtualCardAsaSettingsByVirtualCardIdList: [{ paymentMethod }] };
    const { isVidazavuUsed } = mapVirtualCardPurchaseToView(
      purchase('ACTIVE', { virtualCardByVirtualCardId: card }),
    );
    expect(isVidazavuUsed).toBe(true);
  },
);

test('nothing is known of a card that is not there', () => {
  expect(mapVirtualCardPurchaseToView(null)).toMatchObject({
    isActive: false,
    isUsed: false,
    rewardAmount: 0,
    displayTransactionDate: null,
    paymentDetails: { gatewayAmountUsed: Number.NaN, paymentMethodDetails: null },
  });
});

test.each([
  ['BANK_ACCOUNT', 'CHECKING', 2.3, 1.8],
  ['BANK_ACCOUNT', undefined, 3, 3],
  ['PAYPAL', undefined, 3, 3],
  [undefined, undefined, 3, 3],
  ['BANK_ACCOUNT', 'CHECKING', undefined, 0],
])('%s %s leaves of %s per cent %s', (paymentMethodType, paymentMethodSubType, maxRewardPercentage, rate) => {
  const method = { paymentMethodType, paymentMethodSubType, maxRewardPercentage };
  expect(getRewardPercentageByPaymentMethod({ ...method, paymentMethodRateFees: fees })).toBe(rate);
});

const account = (id: string, type: string, more: Partial<PaymentMethod> = {}): PaymentMethod => ({
  bankAccountId: id,
  payment_method_type: 'BANK_ACCOUNT',
  payment_method_sub_type: type,
  status: 'ENABLED',
  address: { addressId: 'home' },
  bankInstitutionAuthId: `login of ${id}`,
  ...more,
});
const [one, two, savings] = [account('one', 'CHECKING'), account('two', 'CHECKING'), account('s', 'SAVING')];
const silent = account('silent', 'CHECKING');
const closed = account('closed', 'CHECKING', { status: 'DISABLED' });

test.each([
  ['the wanted one that can bear the card', one, 150, undefined, [one, two], 'one'],
  ['the preferred one instead of a poorer one', one, 250, savings, [two, savings], 's'],
  ['the wanted one of which no bank tells the balance', silent, 150, savings, [silent, savings], 'silent'],
  [
    'the later of two checking accounts that hold the same',
    undefined,
    0,
    undefined,
    [one, two, savings],
    'two',
  ],
  ['savings where no checking account works', undefined, 0, undefined, [closed, savings], 's'],
  ['none whose login the bank refuses', undefined, 0, undefined, [account('broken', 'CHECKING')], undefined],
])('funds a card from %s', (_, wanted, cardBalance, primary, achAccounts, expected) => {
  const chosen = chooseFunding(wanted, cardBalance, primary, {
    achAccounts,
    bankBalances: ['one', 'two', 's', 'closed'].map((id) => ({ bank_account_id: id, amount: 200 })),
    verifyMembers: [{ memberId: 'm', bankInstitutionAuthId: 'login of broken' }],
  });
  expect(chosen ? chosen.bankAccountId : undefined).toBe(expected);
});

test('a card that lasts keeps a bank that cannot pay today', () => {
  const spent = account('spent', 'CHECKING', { limitedTierLevel: 2, limitedTierSpent: 500 });
  const banks = { achAccounts: [spent, closed], bankBalances: [], verifyMembers: [] };
  expect(chooseFunding(null, 0, undefined, banks)).toBe(false);
  expect(chooseFunding(null, 0, spent, banks, canFundLastingCard)).toMatchObject({ bankAccountId: 'spent' });
});

test.each([
  // $2.50 on the first $25, which come to $1.75 more than the usual 3 per cent.
  [{}, 0, 200, [3, 10, 1.75]],
  [{}, 20, 200, [3, 10, 0.35]],
  [{}, 25, 200, [3, 3, 0]],
  [{ promoStatus: 'OFF' }, 0, 200, [4, 4, 0]],
])('a promotion with %j, of which $%s are used, pays for $%s', (more, spent, amount, expected) => {
  const promotion = { status: 'ON', isArchived: false, promoStatus: 'ON', promoReward: 10, promoMaxCap: 25 };
  const merchant = {
    cardLinkedOffersByMerchantIdList: [{ ...promotion, promoBaseReward: 3, ...more }],
    offerByActiveOffer: { offerRatesByOfferIdList: [{ maxUserRewardValue: 4 }] },
  } as unknown as Merchant;
  const { usual, best, promotedReward } = cardRatesOf(merchant, spent);
  expect([usual, best, promotedReward(amount)]).toEqual(expected);
});

test('a card lists every decline and the first payment that went through', () => {
  const row = (transactionStatus: string, transactionDate: string) => ({
    transactionStatus,
    transactionDate,
  });
  const first = row('APPROVED', '2025-03-01T09:00');
  const declined = row('DECLINED', '2025-03-03T08:00');
  expect(
    getVirtualCardTransactionActivitiesToDisplay([row('APPROVED', '2025-03-02T10:00'), first, declined]),
  ).toEqual([declined, first]);
});

test.each([
  [120, 103, undefined, 100],
  [50, 103, undefined, 50],
  [120, 103, 97, 95],
  [80, 103, 70, 70],
  [80, undefined, undefined, false],
])('%s within %s and %s is %s', (amount, limit, second, expected) => {
  expect(validateBalanceAndRoundDown(amount, limit, second)).toBe(expected);
});

test.each([undefined, null, []])(
  'an offer that names %j as what may pay takes a bank and the balance',
  (named) => {
    const merchant = {
      offerByActiveOffer: { offerRatesByOfferIdList: [{ allowedPaymentMethods: named }] },
    } as unknown as Merchant;
    expect(getOfferDenominationsAndPaymentMethod(merchant)).toMatchObject({
      allowedPaymentMethods: ['BANK_ACCOUNT', 'VIDAZAVU'],
      allowVidazAvu: true,
    });
  },
);
