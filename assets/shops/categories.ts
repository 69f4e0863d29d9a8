/*
 * Pairs each shop category with a motif, two paints and a theme, and makes two finished pictures
 * of each pairing. The table is read once, when the module loads, and the given theme makes scene
 * add a gradient ground and clouds. The build script merges the result into its own pictures and
 * writes one file per key.
 */
import type { Paint } from '../pictures/brush.ts';
import type { Motif } from '../pictures/motifs.ts';
import { type Picture, scene, type ThemeName } from '../pictures/scenes.ts';

/** By the category's name in the address, as the sandbox makes it. */
const scenes: Record<string, [Motif, Paint, Paint, ThemeName]> = {
  'coffee-treats': ['cake', 'pink', 'gold', 'dual6'],
  dining: ['meal', 'mint', 'gold', 'simple4'],
  groceries: ['basket', 'gold', 'peach', 'simple2'],
  fashion: ['dress', 'purple', 'gold', 'simple3'],
  'home-garden': ['chair', 'mint', 'peach', 'dual6'],
  electronics: ['headphones', 'periwinkle', 'blue', 'simple4'],
  travel: ['plane', 'blue', 'gold', 'simple3'],
  'beauty-wellness': ['bottle', 'pink', 'purple', 'simple2'],
  'sports-outdoors': ['sneaker', 'mint', 'gold', 'simple4'],
  'books-toys-music': ['balloon', 'gold', 'blue', 'dual6'],
  entertainment: ['ticket', 'rose', 'gold', 'simple3'],
  pets: ['heart', 'rose', 'rose', 'simple2'],
  'on-the-road': ['globe', 'blue', 'mint', 'dual6'],
  'one-card-for-all': ['cards', 'blue', 'pink', 'simple4'],
  'top-rates': ['rocket', 'rose', 'purple', 'simple3'],
  'for-you': ['star', 'gold', 'pink', 'simple2'],
  'gift-cards': ['gift', 'purple', 'gold', 'dual6'],
  hotels: ['bell', 'rose', 'gold', 'simple4'],
  trips: ['sunglasses', 'night', 'purple', 'dual6'],
  'opening-soon': ['hourglass', 'purple', 'gold', 'simple4'],
  'winter-sale': ['tag', 'blue', 'gold', 'simple3'],
};

/**
 * Keys become file names, so a build limited to "category-pets" redraws both sizes. The small one
 * is laid out anew, not shrunk: under 100 wide, it is captured at scale 3, the large one at 2.
 */
export const categoryPictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(scenes).flatMap(([name, [motif, main, second, theme]]) => [
    [`category-${name}`, scene(motif, main, second, { theme, width: 294, height: 315 })],
    [`category-${name}-small`, scene(motif, main, second, { theme, width: 96, height: 96 })],
  ]),
);
