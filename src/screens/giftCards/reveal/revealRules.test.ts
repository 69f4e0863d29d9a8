/*
 * Checks the rules behind the revealed card: its last day, the rows on how it was paid, and the
 * link into a partner's app. The first two are plain functions called with small records. Opening
 * a link is tested with the system's calls replaced, so no app or dialog appears.
 */
import { system } from '@/platform/system';
import { lastDay } from './cardDates';
import { getMerchantAppLink, type MerchantAppLink } from './merchantAppLink';
import { openAppLink } from './openAppLink';
import { paymentRows } from './paymentRows';

/**
 * Takes months from 1 and formats in the locale of the machine, so the expected texts hold
 * wherever the tests run.
 */
const local = (year: number, month: number, day: number) =>
  new Date(year, month - 1, day).toLocaleDateString();

test('a card ends by the calendar, wherever the member is', () => {
  // As a moment, this is the day before almost everywhere.
  expect(lastDay('2025-03-01T00:00:00+14:00')).toBe(local(2025, 2, 28));
  // Day 1 less one is day 0, which Date turns into the last day of the month before, here across
  // the year.
  expect(lastDay('2025-01-01')).toBe(local(2024, 12, 31));
  expect(lastDay('2031-05-01T00:00:00Z')).toBeUndefined();
  expect(() => lastDay(null)).toThrow();
});

const visa = { cardProcesser: 'VISA', lastFourDigits: '4242' };
/**
 * The backup card is present for every status, so the status alone decides whether it is listed.
 */
const bank = (achStatus: string) => ({
  achTransactionsByPurchaseIdList: [
    {
      achStatus,
      bankCardByBackupBankCardId: visa,
      bankAccountByBankAccountId: { lastFour: '4821', plaidCredentialByPlaidCredentialId: null },
    },
  ],
});

// The texts are compared in order. A payment card has a space before its stars and a bank account
// has none.
test.each([
  ['the balance alone', { paymentMethod: '["VIDAZAVU"]' }, ['Zelto Balance']],
  [
    'the balance and a card',
    { paymentMethod: '["VIDAZAVU","CREDIT_CARD"]', bankCardByPurchaseBankCardId: visa },
    [' ****4242'],
  ],
  [
    'a card in Apple Pay',
    { paymentMethod: '["APPLE_PAY"]', bankCardByPurchaseBankCardId: visa },
    [' ****4242', 'Apple Pay'],
  ],
  ['a bank that has not paid yet', bank('PENDING'), ['****4821', ' ****4242']],
  ['a bank that has paid', bank('SETTLED'), ['****4821']],
  ['a bank that will not pay', bank('CANCELLED'), []],
  ['nobody knows what', { paymentMethod: 'cash' }, []],
])('a card paid by %s says so', (_, purchase, texts) => {
  expect(paymentRows(purchase).map(({ text }) => text)).toEqual(texts);
});

describe('a partner’s app', () => {
  afterEach(() => jest.restoreAllMocks());

  test('takes the code of its own cards, whatever is in it', () => {
    // Unescaped, this code would add a second promo parameter to the link.
    const link = getMerchantAppLink('Uber Eats', 'A&promo=B c');
    expect(link?.deepLink).toMatch(
      /^uber:\/\/\?action=applyPromo&client_id=[\w-]{32}&promo=A%26promo%3DB%20c$/,
    );
    // Names must match exactly. "toString" is found on any plain object, so it would pass a lookup
    // that didn't ask for own keys.
    for (const [name, code] of [
      ['uber', 'A'],
      ['Uber ', 'A'],
      ['toString', 'A'],
      ['Uber', ''],
      [undefined, 'A'],
    ]) {
      expect(getMerchantAppLink(name, code)).toBeUndefined();
    }
  });

  test.each([
    ['opens where it is installed', true, {}, ['uber://x'], 0],
    ['is offered in the store where it is not', false, {}, ['https://store.test/app'], 0],
    ['is given up where there is no store page', false, { iosUrl: undefined, androidUrl: undefined }, [], 1],
  ])('%s', async (_, isInstalled, changes, opened, dialogs) => {
    jest.spyOn(system, 'canOpenUrl').mockResolvedValue(isInstalled);
    const open = jest.spyOn(system, 'openUrl').mockResolvedValue();
    const dialog = jest.spyOn(system, 'dialog').mockReturnValue();
    const page = 'https://store.test/app';
    // Both stores share one page, so the result doesn't depend on the phone's system.
    const link = { deepLink: 'uber://x', iosUrl: page, androidUrl: page, ...changes } as MerchantAppLink;
    await openAppLink(link);
    // Flattening the calls leaves a list of the opened addresses, which also shows that the store
    // is not opened after the app.
    expect(open.mock.calls.flat()).toEqual(opened);
    expect(dialog).toHaveBeenCalledTimes(dialogs);
  });
});
