/*
 * Builds the five-second burst in which 36 pieces, drawn from seven ready shapes, rise and fall.
 * Start, direction and height come from remainders of a piece's index, so each build gives the
 * same picture. The document is returned for the caller to write out.
 */
import { paints } from '../pictures/brush.ts';
import { animation, type Layer } from './lottie.ts';
import { coin, heart, sparkle } from './motifs.ts';

const [WIDTH, HEIGHT, FRAMES] = [563, 1218, 120];
const { gold, rose, blue, mint, purple } = paints;

const kinds = [
  coin(24),
  heart(20, rose.plain),
  sparkle(26, gold.plain),
  coin(16),
  sparkle(18, blue.plain),
  heart(15, purple.plain),
  sparkle(22, mint.plain),
];

/** Coins, hearts and sparkles shoot up from the bottom and rain down again. */
export function celebration() {
  const pieces = Array.from({ length: 36 }, (_, index) => {
    // At most 31, so the last piece is below the page by frame 117 of 120.
    const start = (index * 5) % 32;
    const away = ((index * 137) % 100) / 50 - 1;
    const height = HEIGHT * (0.12 + ((index * 61) % 50) / 100);
    const from = WIDTH / 2 + away * 60;
    const top = WIDTH / 2 + away * WIDTH * 0.45;
    return {
      shapes: kinds[index % kinds.length] ?? [],
      move: {
        position: [
          [start, [from, HEIGHT + 60]],
          [start + 30, [top, height]],
          [start + 86, [top + away * 50, HEIGHT + 80]],
        ],
        turn: [
          [start, 0],
          [start + 86, away * 300],
        ],
      },
    } satisfies Layer;
  });
  return animation('Comp 1', [WIDTH, HEIGHT], FRAMES, pieces);
}
