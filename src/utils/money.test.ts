/*
 * Pins down how amounts are cut, written, added and completed, mostly as tables of input and
 * expected text. The currency table runs each row under both systems, because they differ in
 * grouping, in the place of the minus and in the direction in which negative amounts are cut. The
 * sums show why amounts are added on their decimal digits before they are cut.
 */
import { standIns } from '@/platform/standIns';
import {
  addAmounts,
  autoCompleteDecimal,
  formatCurrency,
  formatPlainCurrency,
  formatRoyaltyAmount,
  percentOf,
  roundToCents,
  truncateDecimals,
} from './money';

/**
 * In doubles this leaves a tiny positive rest instead of 0, which `String` writes with an
 * exponent.
 */
const tiny = 10.3 - 5.1 - 5.2;

// Android cuts toward minus infinity and iOS toward zero: -5.678 becomes -5.68 and -5.67. For
// -0.001 that gives -0.01 on Android, while on iOS no cent is left and the minus goes too.
test.each([
  [1234.5, undefined, '$1234.50', '$1,234.50'],
  [12.349, undefined, '$12.34', '$12.34'],
  [0.999, undefined, '$0.99', '$0.99'],
  [0.29, undefined, '$0.29', '$0.29'],
  [1.15, undefined, '$1.15', '$1.15'],
  [0.1 + 0.2, undefined, '$0.30', '$0.30'],
  [0, undefined, '$0.00', '$0.00'],
  ['', undefined, '$0.00', '$0.00'],
  ['$12.345', undefined, '$12.34', '$12.34'],
  [-5.678, undefined, '$-5.68', '-$5.67'],
  [-0.001, undefined, '$-0.01', '$0.00'],
  [-1234567.899, undefined, '$-1234567.90', '-$1,234,567.89'],
  [0.0000001, undefined, '$0.00', '$0.00'],
  [1e21, undefined, '$1000000000000000000000.00', '$1,000,000,000,000,000,000,000.00'],
  [tiny, undefined, '$0.00', '$0.00'],
  [12.7, 0, '$12', '$12'],
  [1234.56, 0, '$1234', '$1,234'],
  [undefined, undefined, undefined, undefined],
  [null, undefined, null, null],
  ['abc', undefined, Number.NaN, Number.NaN],
])('%p with %p decimals is %p on Android and %p on iOS', (amount, decimals, android, ios) => {
  standIns.set('os', 'android');
  expect(formatCurrency(amount, decimals)).toBe(android);
  standIns.set('os', 'ios');
  expect(formatCurrency(amount, decimals)).toBe(ios);
  // The system is still iOS here, which shows that the plain form does not depend on it.
  expect(formatPlainCurrency(amount, decimals)).toBe(android);
});

// Nothing is padded, and with 0 decimals the pattern still takes the point, hence "12.". The
// number 0 is returned before any matching and stays a number.
test.each([
  [12.3456, undefined, '12.34'],
  [-0.5, undefined, '-0.5'],
  [5, undefined, '5'],
  ['1.', undefined, '1.'],
  ['1.2.3', undefined, '1.2'],
  ['$1.239', undefined, '1.23'],
  ['abc', undefined, 'abc'],
  [0, undefined, 0],
  [12.7, 0, '12.'],
  [0.0000001, undefined, '0.00'],
  [tiny, undefined, '0.00'],
])('%p cut to %p decimals is %p', (value, decimals, cut) => {
  expect(truncateDecimals<number | string>(value, decimals)).toBe(cut);
});

test('royalties below a cent are not shown as zero', () => {
  // The arrow keeps `map` from passing the index as `withPlus`; index 0 would drop the plus from
  // the first amount.
  expect([12.349, 0, 0.01, 0.004, -3].map((amount) => formatRoyaltyAmount(amount))).toEqual([
    '+ $12.34',
    '+ $0.00',
    '+ $0.01',
    '< $0.01',
    '< $0.01',
  ]);
  expect(formatRoyaltyAmount(12.349, false)).toBe('$12.34');
});

test('adding up loses no cent', () => {
  expect(formatPlainCurrency(0.1 + 0.7)).toBe('$0.79');
  expect(formatPlainCurrency(addAmounts(0.1, 0.7))).toBe('$0.80');
  expect(addAmounts('20.50', 10.25, -4.999, 0)).toBe(25.751);
  expect(addAmounts(0.0000001, -0.5)).toBe(-0.4999999);
  expect(percentOf('4.35', 100)).toBe(4.35);
  expect(percentOf(33.33, -1.5)).toBe(-0.49995);
  // Half a cent is added away from zero and the rest cut: 33.82995 + 0.005 = 33.83495, which gives
  // 33.83.
  expect([1.005, 33.82995, -1.005, 20].map(roundToCents)).toEqual([1.01, 33.83, -1.01, 20]);
});

test('the number pad completes an amount to cents', () => {
  expect(['12.', '12.5', '12.55', '12', '', undefined].map(autoCompleteDecimal)).toEqual([
    '00',
    '0',
    '',
    '',
    '',
    '',
  ]);
});
