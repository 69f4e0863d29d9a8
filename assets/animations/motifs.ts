/*
 * Draws motifs as lists of filled groups, scaling each fixed path by the wanted radius over a
 * constant.
 */
import { shapes } from '../../src/components/icons/shapes.ts';
import { paints } from '../pictures/brush.ts';
import { disc, fill, group, outlines } from './lottie.ts';

const SPARKLE = shapes.CompletedSparklesSmall.fill;
const HEART =
  'M50 84L18.5 52.5C11 45 11 32.5 18.5 24.9C26 17.3 38.5 17.3 46.1 24.9L50 28.8L53.9 24.9C61.5 17.3 74 17.3 81.5 24.9C89 32.5 89 45 81.5 52.5z';

export const sparkle = (radius: number, color: string) => [
  group(...outlines(SPARKLE, [12, 12], radius / 9), fill(color)),
];
export const heart = (radius: number, color: string) => [
  group(...outlines(HEART, [50, 50], radius / 36), fill(color)),
];

/**
 * For a radius of 100 the sparkle gets 52, the inner disc 76 and the outer one 100. Lottie paints
 * earlier groups over later ones, so the smallest must come first.
 */
export const coin = (radius: number, tones = paints.gold) => [
  group(...outlines(SPARKLE, [12, 12], (radius * 0.52) / 9), fill(tones.plain)),
  group(disc(radius * 0.76), fill(tones.lit)),
  group(disc(radius), fill(tones.plain)),
];
