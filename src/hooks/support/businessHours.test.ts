/*
 * Sets the clock to moments just inside and outside the service hours and checks the answer, on
 * weekdays, at weekends and around the clock changes.
 */
import { isSupportOnline } from './businessHours';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Times are in UTC: 02:59Z on 16 January is 21:59 on the 15th in New York, five hours behind,
// while in the March rows after the change it is four.
test.each([
  ['Wednesday 21:59', '2025-01-16T02:59Z', true],
  ['Wednesday 22:00', '2025-01-16T03:00Z', false],
  ['Wednesday 07:59', '2025-01-15T12:59Z', false],
  ['Saturday 18:59', '2025-01-18T23:59Z', true],
  ['Saturday 19:00', '2025-01-19T00:00Z', false],
  ['Sunday 09:59', '2025-01-19T14:59Z', false],
  ['midnight', '2025-01-15T05:00Z', false],
  ['Friday 21:59, the last winter evening', '2025-03-08T02:59Z', true],
  ['Monday 21:59, the clocks an hour ahead', '2025-03-11T01:59Z', true],
  ['Monday 22:00, the clocks an hour ahead', '2025-03-11T02:00Z', false],
  ['Monday 08:00, the clocks back again', '2025-11-03T13:00Z', true],
  ['Monday 07:59, the clocks back again', '2025-11-03T12:59Z', false],
])('%s in New York', (_, now, isOnline) => {
  jest.setSystemTime(new Date(now));
  expect(isSupportOnline()).toBe(isOnline);
});
