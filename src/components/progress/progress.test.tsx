/*
 * Checks the arithmetic behind the bars and rings without drawing them, mostly at the limits:
 * empty, tiny, overfull and NaN.
 */
import { arcDepth } from './arc';
import { filledWidth } from './GradientProgressBar';
import { fractionOf } from './ProgressBar';

test.each([
  [0, 0],
  [3, 15],
  [50, 150],
  [150, 300],
  [Number.NaN, 0],
])('%s %% of a track of 300 by 15 fills %s points', (percent, width) => {
  expect(filledWidth(300, percent, 15)).toBe(width);
});

test.each([
  [150, 100, 200, 0.5],
  [250, 0, 100, 1],
  [-5, 0, 100, 0],
  [5, 5, 5, 0],
])('%s lies between %s and %s at %s', (value, start, end, fraction) => {
  expect(fractionOf(value, start, end)).toBe(fraction);
});

test('a gradient ends where its arc ends', () => {
  expect(arcDepth(100, 10, Math.PI / 2)).toBeCloseTo(0.5);
  expect(arcDepth(100, 10, Math.PI)).toBe(1);
  // Even the shortest arc reaches down through the ring's thickness, here 10 of 100.
  expect(arcDepth(100, 10, 0.01)).toBeCloseTo(0.1, 3);
});
