/*
 * Covers grouping, rates, short counts and rounding down, with rows chosen at the edges where a
 * neighbouring value would be written differently.
 */
import {
  addCommasToValue,
  formatNumber,
  formatNumberWithCommas,
  formatRate,
  localeNumber,
  removeZero,
  roundNumberToNextLowest5,
} from './numbers';

test('digits are grouped once, and only before the point', () => {
  expect(
    [1234567, -1234567, 1234.5, '$1234.50', '$1,234.50', 1234.56789, 123].map((value) =>
      addCommasToValue(value),
    ),
  ).toEqual(['1,234,567', '-1,234,567', '1,234.5', '$1,234.50', '$1,234.50', '1,234.56789', '123']);
  expect([undefined, null, 0, 1234567].map(formatNumber)).toEqual([0, 0, '0', '1,234,567']);
  // A letter after the digits leaves them ungrouped here, because this pattern wants the group to
  // end at a word boundary.
  expect([undefined, 0, 1234567, '1234abc'].map(formatNumberWithCommas)).toEqual([
    '',
    '',
    '1,234,567',
    '1234abc',
  ]);
});

// Rates are rounded as doubles: 1.005 of 100 comes out just under 100.5 hundredths and falls to 1.
test.each([
  [1, 3, 33.33],
  [2, 3, 66.67],
  [1, 8, 12.5],
  [1, 1, 100],
  [2.675, 100, 2.68],
  [1.005, 100, 1],
])('%p of %p is %p per cent', (part, whole, rate) => {
  expect(formatRate(part, whole)).toBe(rate);
});

test('counts get short above 9999', () => {
  // 999,950 rounds to 10,000 tenths of a thousand, so it moves up to "1.0m" instead of "1000.0k".
  // Past "t" there is no further unit, and the number just grows.
  expect([undefined, 0, 1234, 9999, 10_000, 12_345, 999_950, 12_345_678, 5e15].map(localeNumber)).toEqual([
    '0',
    '0',
    '1,234',
    '9,999',
    '10.0k',
    '12.3k',
    '1.0m',
    '12.3m',
    '5000.0t',
  ]);
});

test('amounts go down to a multiple of 5, and texts lose their useless zeros', () => {
  expect([23, 25, 4, -3, '17'].map(roundNumberToNextLowest5)).toEqual([20, 25, 0, -5, 15]);
  expect(['007', '1.50', ''].map(removeZero)).toEqual(['7', '1.5', '0']);
});
