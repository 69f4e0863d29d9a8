/*
 * Covers numeric instead of alphabetical order, and versions with unequal numbers of parts.
 */
import { isNewer } from './isNewer';

test.each([
  ['1.10.0', '1.9.9', true],
  ['1.9.9', '1.10.0', false],
  ['1.2.0', '1.2', false],
  ['2', '1.9', true],
])('%s on sale, %s installed: %s', (onSale, installed, expected) => {
  expect(isNewer(onSale, installed)).toBe(expected);
});
