import { endingIn } from '@/utils/text';
import {
  getPaymentMethodSubTitleFromDepositTransaction,
  getPaymentMethodSubTitleFromTransaction,
  getPaymentMethodTitleFromDepositTransaction,
  getPaymentMethodTitleFromTransaction,
} from './historyTitles';
import {
  expiryOf,
  getPaymentMethodIconFromPaymentMethod,
  getPaymentMethodSelectorLabels,
  getPaymentMethodShortTitle,
  linkedName,
} from './methodTitles';
import { smallIcons } from './paymentPictures';

const bank = { payment_method_type: 'BANK_ACCOUNT' } as const;
const card = { payment_method_type: 'BANK_CARD', lastFourDigits: '4242' } as const;

test.each([
  [{ ...bank, nickname: 'my checking', lastFour: '1234' }, 'My Checking ••••1234'],
  [{ ...bank, accountName: 'EVERYDAY CHECKING', lastFour: '0000' }, 'Everyday Checking ••••0000'],
  [{ ...bank, accountName: 'Everyday' }, 'Bank account'],
  [{ ...card, cardProcesser: 'MASTERCARD' }, 'Mastercard ••••4242'],
  [{ ...card, cardProcesser: 'MASTERCARD', nickname: 'travel' }, 'Travel ••••4242'],
  [{ ...card, cardProcesser: 'NEW_NETWORK' }, 'Bank Card ••••4242'],
  [{ ...card, cardProcesser: 'VISA', lastFourDigits: null }, 'Bank card'],
  ['VIDAZAVU' as const, 'Zelto Balance'],
  ['VENMO' as const, undefined],
  [null, undefined],
])('%j is called %s', (method, title) => {
  expect(getPaymentMethodShortTitle(method)).toBe(title);
});

test('a problem shows instead of any picture, and a bank without a logo as a bank', () => {
  const withLogo = { ...bank, bank: { logo: 'abcd' } };
  expect(getPaymentMethodIconFromPaymentMethod(withLogo, [])).toEqual({ uri: 'data:image/png;base64,abcd' });
  expect(getPaymentMethodIconFromPaymentMethod(withLogo, [{}])).toBe(smallIcons.problem);
  expect(getPaymentMethodIconFromPaymentMethod({ ...bank, bank: { logo: '' } })).toBe(smallIcons.bank);
});

test.each([
  [[], false, 'Link account', 0],
  [[], true, 'Zelto Balance', 1],
  [[{ ...card, nickname: 'travel' }], false, 'Travel ••••4242', 1],
  [[card], true, 'Two funding sources', 2],
])('the selector for %j, with the balance: %s', (sources, balancePays, text, icons) => {
  const labels = getPaymentMethodSelectorLabels(sources, balancePays);
  expect([labels.paymentLabelText, labels.paymentLabelIconList.length]).toEqual([text, icons]);
  if (balancePays) expect(labels.paymentLabelIconList[0]).toBe(smallIcons.balance);
});

const prepayment = { giftCard: { giftCardId: 'g' }, merchant: { name: 'Corner Shop' } };

test.each([
  [{ paypalEmail: 'a@b.c' }, ['PayPal', 'PayPal'], ['PayPal', 'a@b.c']],
  [{ paymentMethods: '["APPLE_PAY"]' }, ['Apple Pay', 'Apple Pay'], ['Apple Pay', 'Apple Pay']],
  [{ paymentMethods: '["GIFT_CARD_BALANCE"]' }, ['Gift Card Balance', 'Gift Card Balance'], undefined],
  [{ paymentMethods: 'no list' }, [undefined, undefined], [undefined, undefined]],
  [{ paymentMethods: '["BANK_ACCOUNT"]' }, ['Bank account', 'Bank account'], undefined],
  [{ paymentMethods: '["VIDAZAVU","BANK_CARD"]' }, ['Bank card', 'Bank card'], undefined],
  [
    { bankCardType: 'AMERICAN_EXPRESS', paymentMethods: '["BANK_CARD"]' },
    ['American Express', 'Bank card'],
    undefined,
  ],
  [
    { ...prepayment, transactionType: 'WITHDRAW', bankCardType: 'VISA' },
    ['Gift Card Prepayment', 'Corner Shop'],
    undefined,
  ],
  [
    { bankAccountName: 'MY BANK\nLine two', bankLastFourDigits: '1234', paymentMethodSubType: 'CHECKING' },
    [undefined, 'My Bank****1234'],
    ['MY BANK\nLine two', 'Checking****1234'],
  ],
])('the history row %j', (row, titles, depositTitles) => {
  expect([getPaymentMethodTitleFromTransaction(row), getPaymentMethodSubTitleFromTransaction(row)]).toEqual(
    titles,
  );
  if (!depositTitles) return;
  expect([
    getPaymentMethodTitleFromDepositTransaction(row),
    getPaymentMethodSubTitleFromDepositTransaction(row),
  ]).toEqual(depositTitles);
});

test('what the backend does not tell leaves no trace in a text', () => {
  const card = { lastFourDigits: null, title: 'Visa', text: '' };
  expect([linkedName(card), linkedName({}), expiryOf(card)]).toEqual(['Visa', 'your account', '']);
  expect([`the card${endingIn(null)}`, `the card${endingIn('4242')}`]).toEqual([
    'the card',
    'the card ending in ****4242',
  ]);
});
