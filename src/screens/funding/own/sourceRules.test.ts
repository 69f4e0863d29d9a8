/*
 * Checks the plain rules behind the funding pages: how an address and an expiry date read, what
 * passes as a nickname, and who is offered for a role. They are tested as functions, with no
 * screen or server.
 */
import { expiryOf } from '@/hooks/funding/methodTitles';
import type { PaymentMethod } from '@/store/records/funding';
import { isNickname } from './isNickname';
import { sourcesFor } from './rolesOfSources';
import { sourceAddress } from './sourceDetails';

const street = { streetAddressLine1: '12 harbor street', city: 'SAN JOSE', state: 'ca', postalCode: '95112' };

test.each([
  [null, ['-']],
  [street, ['12 Harbor Street', 'San Jose, CA, 95112']],
  [{ ...street, streetAddressLine2: 'apt. 4b' }, ['12 harbor street, Apt 4 B', 'San Jose, CA, 95112']],
  [{ streetAddressLine1: '21st avenue' }, ['21st Avenue']],
])('the address %j reads %j', (address, lines) => {
  expect(sourceAddress(address)).toEqual(lines);
});

test('a card expires as it is printed on it', () => {
  expect(expiryOf({ expirationMonth: 3, expirationYear: 2030 })).toBe('03/30');
});

// The twenty and twenty-one letter cases pin the longest nickname allowed. A leading space, a
// hyphen and an accented letter are refused too.
test.each([
  ['Travel card', true],
  ['card_2', true],
  ['a'.repeat(20), true],
  ['a'.repeat(21), false],
  ['', false],
  [' card', false],
  ['co-op', false],
  ['café', false],
])('"%s" as a nickname: %s', (text, isGood) => {
  expect(isNickname(text)).toBe(isGood);
});

const source = (id: string, payment_method_sub_type?: string): PaymentMethod => ({
  id,
  payment_method_sub_type,
});
/**
 * The lists are in a different order from the one expected, and one account and one card have no
 * sub type, so that both sorting and fallback show.
 */
const sources = {
  achAccounts: [source('savings', 'SAVING'), source('checking', 'CHECKING'), source('account')],
  bankCards: [
    source('prepaid', 'PREPAID'),
    source('debit', 'DEBIT'),
    source('credit', 'CREDIT'),
    source('card'),
  ],
  paypalAccounts: [source('paypal')],
};
const ids = (list: PaymentMethod[]) => list.map(({ id }) => id).join(' ');

// For DEPOSITS the groups give checking, account, savings, debit, card, and the holder, debit,
// then moves to the front.
test.each([
  ['PRIMARY', undefined, 'checking account savings'],
  ['PRIMARY', 'savings', 'savings checking account'],
  ['ONE_TIME_CARDS', undefined, 'checking account savings'],
  ['DEPOSITS', 'debit', 'debit checking account savings card'],
  ['GIFT_CARDS', 'paypal', 'paypal checking account savings debit card credit'],
  ['BACKUP', 'debit', 'debit credit card'],
] as const)('for %s, which %s has, come %s', (role, holder, offered) => {
  expect(ids(sourcesFor(role, sources, holder))).toBe(offered);
});
