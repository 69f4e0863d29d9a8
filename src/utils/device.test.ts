import { standIns } from '@/platform/standIns';
import { gradients } from '@/theme/gradients';
import { collator } from './collator';
import { getColorThemeFromID, validateHexValue } from './colorTheme';
import { fontScale } from './device';
import { getDistanceFromLatLonInKm } from './distance';
import { initializeObjectWithKeysArray, isMember } from './records';

test('an id has one theme, and each caller a copy of it', () => {
  const theme = getColorThemeFromID('abc');
  expect(theme).toEqual(gradients.vertical.simple[3]);
  theme?.colors.splice(0, 1, '#000000');
  expect(getColorThemeFromID('abc')).toEqual(gradients.vertical.simple[3]);
  // If the gradient's own array were handed out, the splice would change both sides of the check
  // above and it would still pass. This one would then fail.
  expect(getColorThemeFromID('abc')).not.toEqual(theme);
  expect(getColorThemeFromID('')).toBeUndefined();
});

test('only six-digit colours are taken over', () => {
  expect(['#0000FF', '#ff0000', '#fff', '0000FF', '#0000FF80', null].filter(validateHexValue)).toEqual([
    '#0000FF',
    '#ff0000',
  ]);
});

test('every key has a value of its own', () => {
  const selections = initializeObjectWithKeysArray(['DEPOSIT', 'WITHDRAW'], { applyBalance: false });
  selections.DEPOSIT.applyBalance = true;
  expect(selections).toEqual({ DEPOSIT: { applyBalance: true }, WITHDRAW: { applyBalance: false } });
  expect(initializeObjectWithKeysArray(['DEPOSIT'], null)).toEqual({ DEPOSIT: null });
  // Plain objects inherit `toString`, so a check with `in` would answer true here.
  expect(isMember(selections, 'toString')).toBe(false);
});

test('contacts sort in the order of the phone', () => {
  standIns.set('os', 'android');
  expect(['adam', 'Zoe'].sort(collator)).toEqual(['Zoe', 'adam']);
  expect([collator('b', 'B'), collator('B', 'a'), collator('a', 'B')]).toEqual([0, -1, 1]);
  standIns.set('os', 'ios');
  expect(['Zoe', 'adam'].sort(collator)).toEqual(['adam', 'Zoe']);
});

test('type grows more with the screen on iOS', () => {
  standIns.set('os', 'ios');
  const ios = fontScale(14);
  standIns.set('os', 'android');
  expect(ios - 15.6).toBeCloseTo(2 * (fontScale(14) - 15.6));
  // If the screen did not scale type at all, both sides above would be 0 and agree without proving
  // anything.
  expect(ios).not.toBe(15.6);
});

test('distances are in miles', () => {
  expect(getDistanceFromLatLonInKm(40, -74, 40, -74)).toBe(0);
  // One degree of latitude is 6371 * π / 180 = 111.19 km, and 111.19 / 1.60934 = 69.09 miles.
  expect(getDistanceFromLatLonInKm(40, -74, 41, -74)).toBeCloseTo(69.1, 1);
});
