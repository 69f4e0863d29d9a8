/*
 * Checks card number grouping and expiry formatting against tables of typed and expected text.
 */
import { cvvLength, formatCardNumber, formatDate } from './cardFormat';

// Digits beyond the brand's groups are dropped: 3782822463100051 has sixteen, is cut into 4, 6 and
// 5, and loses its last 1.
test.each([
  ['4111-1111 1111 1111 9', '4111 1111 1111 1111', 3],
  ['41111', '4111 1', 3],
  ['3782822463100051', '3782 822463 10005', 4],
  ['30569309025904', '3056 930902 5904', 3],
  ['', '', 3],
])('the card number %s is grouped as "%s"', (typed, shown, codeLength) => {
  expect(formatCardNumber(typed)).toBe(shown);
  expect(cvvLength(shown)).toBe(codeLength);
});

test.each([
  ['1', '1'],
  ['5', '05/'],
  ['12', '12/'],
  ['13', '01/3'],
  ['1/', '01/'],
  ['5/23', '05/23'],
  ['0523', '05/23'],
  ['1223', '12/23'],
  ['00', '0'],
  ['05/00', '05/0'],
  ['053', '053'],
  ['1323', '1323'],
  ['//', ''],
])('the expiry "%s" becomes "%s"', (typed, shown) => {
  expect(formatDate(typed)).toBe(shown);
});
