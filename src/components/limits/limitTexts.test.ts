/*
 * Checks the wording and the decisions about limits as plain functions, without rendering or a
 * store. Tables of cases cover the rows of the list, the short line with its exhausted state, and
 * the target of the info icon; the last test covers the figures of the spend header. The cases
 * share one fixture and override only the fields that matter to them.
 */
import type { TransactionType } from '@/constants/appEnums';
import type { LimitsAndStatsValue } from '@/store/records/limits';
import { explanationOf, isAllLimitsExhausted, limitsText } from './limitLineRules';
import { limitRows } from './limitTexts';
import { spendFigures } from './spendPower/spendFigures';

/**
 * The overrides are spread last, so they win over the defaults. Without them this is a limit of
 * 1000 with 250.50 left and no statistics, which gives a single row.
 */
const limit = (limitType: string, more: Partial<LimitsAndStatsValue> = {}): LimitsAndStatsValue => ({
  category: 'TRANSACTION',
  type: 'WITHDRAW',
  limitType,
  order: 0,
  isLimitTypeWithStats: false,
  isCIPLimit: false,
  limitAmount: 1000,
  remainingAmount: 250.5,
  ...more,
});
/**
 * The used 749.50 and the 250.50 left over add up to the fixture's 1000. The flag is what brings
 * the two extra rows.
 */
const budget = { isLimitTypeWithStats: true, usedAmount: 749.5 };

test.each<[TransactionType, LimitsAndStatsValue, string[]]>([
  [
    'WITHDRAW',
    limit('DAILY', budget),
    ['Daily Limit: $1,000.00 / Day', 'Withdrawn Today: $749.50', 'Available: $250.50'],
  ],
  [
    'WITHDRAW',
    limit('MAXIMUM_SINGLE_PAYMENT_METHOD_TYPE', { limitPaymentMethodType: 'BANK_CARD' }),
    ['Maximum Transaction Card Amount: $1,000.00'],
  ],
  [
    'GIFT_CARD',
    limit('WEEKLY', { ...budget, category: 'USER_SPEND', type: 'USER_SPEND_AT_MERCHANT' }),
    ['Merchant Weekly Limit: $1,000.00 / Week', 'Spent This Week: $749.50', 'Available: $250.50'],
  ],
  [
    'WITHDRAW',
    limit('LIFE_TIME', budget),
    ['Lifetime Limit: $1,000.00', 'Withdrawn: $749.50', 'Available: $250.50'],
  ],
  ['VIRTUAL_CARD', limit('BANK_ACCOUNT'), ['Funding Source Balance Limit: $1,000.00']],
  // A kind that this version of the app does not know is listed all the same.
  ['WITHDRAW', limit('HOURLY', { limitPaymentMethodType: 'BARTER' }), ['Limit: $1,000.00']],
])('in the list of a %s, %j reads %j', (type, value, rows) => {
  expect(limitRows(type, value).map((row) => `${row.title}: ${row.value}`)).toEqual(rows);
});

test.each([
  [5, 2500, 'Min $5 - Max $2,500', false],
  [undefined, 12.5, 'Max $12.50', false],
  [5, undefined, 'Min $5', false],
  [5, 3, 'Min $5 - Max $3', true],
  [undefined, 0, 'Max $0', true],
])('between %s and %s the line reads %s', (least, most, text, isExhausted) => {
  // Both amounts get the same number because the functions read different fields: the line prints
  // remainingAmount, while the exhausted check compares with the minimum's limitAmount. With 5 and
  // 3, the 3 left is below the minimum of 5, so nothing can be entered although something is left.
  const bound = (type: 'MIN' | 'MAX', amount?: number) =>
    amount === undefined
      ? undefined
      : { type, limit: limit('DAILY', { limitAmount: amount, remainingAmount: amount }) };
  const limits = { effectiveMinLimit: bound('MIN', least), effectiveMaxLimit: bound('MAX', most) };
  expect([limitsText(limits), isAllLimitsExhausted(limits)]).toEqual([text, isExhausted]);
});

test.each([
  [{ type: 'WITHDRAWABLE_BALANCE', limit: {} }, 'withdrawableBalance', 'withdrawableBalance'],
  [
    { type: 'MAX', limit: { category: 'TIER_SPEND' } },
    'PaymentMethodsLimitedList',
    'PaymentMethodsLimitedList',
  ],
  [{ type: 'MAX', limit: { isCIPLimit: true } }, 'VerifyCIPEntry', 'availableToSpend'],
  [undefined, 'availableToSpend', 'availableToSpend'],
] as const)('the icon beside %j opens %s, or %s when a button offers the remedy', (asked, alone, beside) => {
  // The second argument says whether a remedy button is shown. It changes the answer only for the
  // identity check; a tier limit leads to its list in both cases.
  expect([explanationOf(asked, false), explanationOf(asked, true)]).toEqual([alone, beside]);
});

test('the header of a purchase tells a budget from a card’s own limit', () => {
  // No usedAmount is given, so the spent sum has to come from the other two: 1000 less 250 is 750,
  // or 75 percent.
  expect(spendFigures(limit('DAILY', { remainingAmount: 250 }))).toMatchObject({
    available: '$250.00',
    period: {
      label: 'LIMIT RESETS DAILY',
      percent: 75,
      spent: '$750.00 spent',
      limit: '$1,000.00 daily brand limit',
    },
  });
  const offer = spendFigures(limit('MAXIMUM_OFFER_DENOMINATION', { category: 'OFFER' }));
  expect([offer.period, offer.denomination]).toEqual([undefined, '$250.50 gift card denomination limit']);
  // A limit of zero would make the share 0 / 0, which is NaN, so zero percent is expected here.
  expect(spendFigures(limit('DAILY', { limitAmount: 0, remainingAmount: 0 })).period?.percent).toBe(0);
});
