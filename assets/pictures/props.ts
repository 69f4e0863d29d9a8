/*
 * Builds small motifs as SVG strings in a square of roughly 100 units, coloured by the tones the
 * caller passes. Shapes are joined in painting order, so a later one covers what lies before it,
 * and many joints and raw edges are hidden that way. Depth often comes from a shaded copy set
 * slightly right and down, or from a shaded right half that repeats part of the outline; such
 * pairs have to be changed together. The functions keep no state, and some motifs take no second
 * colour or add fixed ones.
 */
import {
  area,
  box,
  chestnut,
  circle,
  coin,
  cross,
  face,
  heartPath,
  line,
  paints,
  sparkle,
  type Tones,
  turned,
  white,
} from './brush.ts';

/** One balloon of a balloon animal: a sausage with its shine. */
const sausage = (x: number, y: number, long: number, thick: number, degrees: number, main: Tones) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees})">${
    box(-long / 2, -thick / 2, long, thick, thick / 2, main.plain) +
    box(-long / 2 + thick * 0.3, -thick * 0.3, long * 0.4, thick * 0.16, thick * 0.08, main.lit)
  }</g>`;

/** The rims of a heap of coins, from its bottom row up. */
const heap = (rows: [x: number, y: number][], main: Tones) =>
  rows
    .map(
      ([x, y], index) =>
        box(x - 17, y, 34, 11, 5.5, index % 2 ? main.plain : main.shaded) +
        line(`M${x - 10} ${y + 5.5}h9`, main.lit, 2.5),
    )
    .join('');

/** Motifs that tell one story: parties, articles, the levels of a member. */
export const props = {
  discoBall: (main: Tones, second: Tones) => {
    const rows = [-26, -13, 0, 13, 26];
    const tiles = rows.flatMap((up, row) =>
      [-24, -12, 0, 12, 24].map((left, column) => {
        // Rows away from the middle shrink like bands on a sphere: at up = 26 the factor is
        // cos(0.90), about 0.62. Unshrunk, the outer tiles would reach 29.4 from the middle, where
        // the ball is just 24.9 wide to each side.
        const narrow = Math.cos((up / 36) * 1.25);
        // Moving on by two for each row keeps tiles above one another different, while a row of
        // five uses every fill once. The index stays within 0 to 4, so the fallback serves the
        // type alone.
        const fill =
          [main.lit, main.plain, second.lit, main.shaded, second.plain][(row * 2 + column) % 5] ?? '';
        // The offset and the width shrink by the same factor around x 48, the middle of the plain
        // disc, so the gaps narrow along with the tiles.
        return box(48 + left * narrow - 5 * narrow, 54 + up - 5.5, 10.4 * narrow, 11, 2, fill);
      }),
    );
    return (
      line('M48 2v14', second.shaded, 3) +
      circle(50, 56, 36, main.shaded) +
      circle(48, 54, 36, main.plain) +
      tiles.join('') +
      box(41, 13, 14, 8, 3, second.shaded) +
      sparkle(78, 26, 15, paints.gold.lit) +
      sparkle(16, 82, 10, paints.gold.plain)
    );
  },
  balloonDog: (main: Tones) => {
    // The limbs on the far side use tones one step darker, and are painted first so that the body
    // overlaps them.
    const far = { ...main, plain: main.shaded, lit: main.plain };
    // Each balloon is placed by its middle and turned clockwise, so angles near 90 stand upright.
    // The two dots sit on balloon tips: the left one is at x 19 - 32 / 2 = 3.
    return (
      sausage(45, 78, 34, 14, 96, far) +
      sausage(83, 77, 34, 14, 82, far) +
      sausage(38, 18, 28, 12, 106, far) +
      sausage(89, 42, 30, 10, -66, main) +
      sausage(60, 56, 52, 18, 2, main) +
      sausage(33, 77, 35, 14, 84, main) +
      sausage(71, 77, 35, 14, 96, main) +
      sausage(35, 46, 28, 14, 70, main) +
      sausage(21, 21, 28, 12, 58, main) +
      sausage(19, 35, 32, 15, -4, main) +
      circle(3, 36, 3, main.shaded) +
      circle(95, 27, 3, main.shaded)
    );
  },
  // The cup comes after the scoops and hides their lower parts, and the rim then covers the cup's
  // upper edge.
  milkshake: (main: Tones, second: Tones) =>
    line('M58 40 68 6h12', second.plain, 5) +
    circle(35, 34, 13, paints.peach.lit) +
    circle(63, 34, 13, paints.peach.lit) +
    circle(49, 27, 15, paints.gold.lit) +
    circle(46, 9, 6.5, paints.rose.plain) +
    area('M22 40h56l-9 46a8 8 0 0 1-8 7H39a8 8 0 0 1-8-7z', main.plain) +
    area('M50 40h28l-9 46a8 8 0 0 1-8 7H50z', main.shaded) +
    box(17, 36, 66, 10, 5, main.lit) +
    face(50, 66, 1.1, white),
  // The second colour tints two scoops, while the third is always mint. The shaded area repeats
  // the bowl's outline from x 50 rightwards, foot included.
  iceCreamBowl: (main: Tones, second: Tones) =>
    circle(32, 38, 17, second.plain) +
    circle(68, 38, 17, paints.mint.lit) +
    circle(50, 28, 18, second.lit) +
    circle(50, 8, 6, paints.rose.plain) +
    line('M40 22a12 12 0 0 1 6-5', white, 3.5) +
    area(
      'M10 44h80c0 20-15 32-34 33v9h14a4 4 0 0 1 0 8H30a4 4 0 0 1 0-8h14v-9C25 76 10 64 10 44z',
      main.plain,
    ) +
    area('M50 44h40c0 20-15 32-34 33v9h14a4 4 0 0 1 0 8H50z', main.shaded) +
    box(6, 40, 88, 9, 4.5, main.lit),
  // The rungs run from x 34 to 66 and come first, so the rails at 32 and 68 cover their ends.
  ladder: (main: Tones, second: Tones) =>
    turned(
      14,
      [18, 33, 48, 63, 78].map((y) => line(`M34 ${y}h32`, second.plain, 6)).join('') +
        line('M32 4v90', main.plain, 8) +
        line('M68 4v90', main.shaded, 8),
    ),
  // The rings are full discs of shrinking radius around (45, 53), so their order matters. The
  // arrow's shaft starts at that same point.
  target: (main: Tones, second: Tones) =>
    circle(47, 55, 40, main.shaded) +
    circle(45, 53, 40, main.plain) +
    circle(45, 53, 29, white) +
    circle(45, 53, 18.5, main.plain) +
    circle(45, 53, 8, white) +
    line('M45 53 78 20', second.shaded, 5) +
    area('M73 25 75 12 86 1 88 12 99 14 88 25z', second.plain),
  // The shackle's ends at y 48 disappear behind the body, which starts at y 42. The heart's
  // transform takes (50, 50) to (49.5, 65), near the middle of the body.
  heartLock: (main: Tones, second: Tones) =>
    line('M33 48V32a17 17 0 0 1 34 0v16', second.plain, 8) +
    box(16, 44, 70, 50, 13, main.shaded) +
    box(14, 42, 70, 50, 13, main.plain) +
    `<g transform="translate(30.500 46) scale(.38)">${area(heartPath, white)}</g>`,
  // The fingers run from x 80 to 70, across the card's right edge at 75. The cuff comes last and
  // covers the lower end of the hand.
  heldCard: (main: Tones, second: Tones) =>
    turned(
      -12,
      // The palm lies behind the card, the thumb and the fingers over its edges.
      area('M28 96V72l40-22c8 0 14 6 14 14 0 12-8 18-12 32z', paints.peach.shaded) +
        box(27, 0, 50, 74, 8, main.shaded) +
        box(25, 0, 50, 74, 8, main.plain) +
        box(32, 8, 13, 10, 3, second.plain) +
        box(46, 60, 20, 5, 2.5, main.lit) +
        sparkle(62, 14, 8, main.lit) +
        [42, 53, 64].map((y) => line(`M80 ${y}H70`, paints.peach.plain, 10)).join('') +
        area(
          'M22 96c-2-8-8-14-8-24 0-9 4-18 12-22 6-3 11-5 14-1 3 5-1 9-6 11 1 10 6 16 18 18l20 2v16z',
          paints.peach.plain,
        ) +
        box(17, 88, 60, 16, 6, second.plain),
    ),
  starburst: (main: Tones, second: Tones) =>
    Array.from({ length: 12 }, (_, index) => {
      // Long and short rays alternate, so the number of rays has to stay even for the pattern to
      // close.
      const long = index % 2 ? 30 : 44;
      // Each ray is drawn pointing up and then turned by 30 degrees per index. Index 0 has its
      // base at y 34, from x 47 to 53, and its tip at y 6; odd ones end at y 20.
      return `<g transform="rotate(${index * 30} 50 50)">${area(`M47 ${50 - 16}L50 ${50 - long}l3 ${long - 16}z`, index % 2 ? second.plain : main.plain)}</g>`;
    }).join('') + sparkle(50, 50, 16, main.lit),
  // Each pair gives the middle and the top of a rim: [20, 82] covers x 3 to 37 and y 82 to 93.
  // Shades alternate by position in the whole list, so an inserted coin flips those after it.
  pile: (main: Tones, second: Tones) =>
    heap(
      [
        [20, 82],
        [50, 84],
        [80, 82],
        [34, 72],
        [66, 72],
        [21, 62],
        [50, 62],
        [79, 64],
        [38, 52],
        [64, 52],
      ],
      main,
    ) +
    coin(50, 30, 21, main) +
    sparkle(84, 34, 9, second.lit) +
    sparkle(15, 40, 7, second.lit),
  // The ribbons lie under everything. Twelve circles then form the scalloped edge: their middles
  // are about 14.5 apart and their diameter is 18, so they overlap, and the disc of 27 covers
  // their inner parts.
  rosette: (main: Tones, second: Tones) =>
    area('M32 54 20 94l16-5 10 10 8-38zM68 54l12 40-16-5-10 10-8-38z', second.plain) +
    Array.from({ length: 12 }, (_, index) => {
      // One twelfth of a circle per index. As y grows downwards, index 3 lands below the middle,
      // at (50, 66).
      const turn = (index * Math.PI) / 6;
      return circle(
        50 + 28 * Math.cos(turn),
        38 + 28 * Math.sin(turn),
        9,
        index % 2 ? main.plain : main.shaded,
      );
    }).join('') +
    circle(50, 38, 27, main.plain) +
    circle(50, 38, 19, main.lit) +
    sparkle(50, 38, 14, main.shaded),
  cheque: (main: Tones, second: Tones) =>
    turned(
      -8,
      box(6, 27, 90, 50, 6, main.shaded) +
        box(4, 24, 90, 50, 6, main.plain) +
        box(10, 30, 78, 38, 3, main.lit) +
        line('M18 41h28M18 51h20', main.shaded, 4) +
        box(58, 36, 23, 11, 3, second.plain) +
        line('M54 59c4-6 6 4 10-1s5 3 14-2', second.shaded, 3),
    ),
  // The posts start at y 60, behind the board, whose front ends at y 63. The text lines stop at x
  // 49 to leave room for the coin.
  billboard: (main: Tones, second: Tones) =>
    line('M34 60v36M66 60v36', second.shaded, 7) +
    box(5, 12, 92, 54, 7, main.shaded) +
    box(3, 9, 92, 54, 7, main.plain) +
    box(10, 16, 78, 40, 4, main.lit) +
    line('M19 29h30M19 41h20', main.shaded, 5) +
    coin(69, 36, 14, second),
  // The two booklets are turned in opposite directions so that the rear one shows behind the front
  // one.
  booklets: (main: Tones, second: Tones) =>
    turned(10, box(34, 14, 54, 70, 6, second.shaded) + box(31, 12, 54, 70, 6, second.plain)) +
    turned(
      -6,
      box(16, 20, 54, 70, 6, main.shaded) +
        box(13, 18, 54, 70, 6, main.plain) +
        box(13, 18, 9, 70, 4, main.shaded) +
        sparkle(44, 42, 15, main.lit) +
        line('M32 68h24M32 77h14', main.lit, 4),
    ),
  // The white shape inside the main one leaves a coloured outline. It spans y 27 to 73 at the
  // middle, so the iris of radius 18 fits in whole.
  eye: (main: Tones, second: Tones) =>
    area('M4 50c12-22 28-32 46-32s34 10 46 32C84 72 68 82 50 82S16 72 4 50z', main.plain) +
    area('M14 50c10-16 22-23 36-23s26 7 36 23c-10 16-22 23-36 23S24 66 14 50z', white) +
    circle(50, 50, 18, second.plain) +
    circle(50, 50, 9, second.shaded) +
    circle(56, 44, 5, white),
  // The liquid shares the lower corners of the glass, so both outlines have to change together.
  // Two bubbles lie in it and the third above its surface at y 58.
  flask: (main: Tones, second: Tones) =>
    area('M38 10h24v28l24 42a10 10 0 0 1-9 15H23a10 10 0 0 1-9-15l24-42z', paints.sky.lit) +
    area('M27 58h46l13 22a10 10 0 0 1-9 15H23a10 10 0 0 1-9-15z', main.plain) +
    area('M50 58h23l13 22a10 10 0 0 1-9 15H50z', main.shaded) +
    box(32, 5, 36, 10, 5, second.plain) +
    circle(38, 73, 5, main.lit) +
    circle(58, 82, 6, main.lit) +
    circle(56, 45, 4, main.lit),
  // The body, from y 46, hides the lower edges of the cabin and the windows; the wheels come last
  // to overlap the body.
  car: (main: Tones, second: Tones) =>
    area('M22 50 32 28c2-4 5-6 9-6h22c4 0 7 2 9 5l13 23z', main.shaded) +
    area('M30 48l7-16c1-2 3-3 5-3h6v19zM54 29h8c2 0 4 1 5 3l9 16H54z', paints.sky.lit) +
    box(4, 46, 92, 29, 12, main.plain) +
    box(84, 54, 10, 8, 4, paints.gold.lit) +
    [26, 74].map((x) => circle(x, 75, 11, second.plain) + circle(x, 75, 4.5, second.lit)).join(''),
  // The second loop would cover the first where they cross at (50, 50). The short last stroke
  // brings the main colour back on top there.
  endless: (main: Tones, second: Tones) =>
    line('M50 50C39 33 32 30 26 30a20 20 0 0 0 0 40c6 0 13-3 24-20', main.plain, 12) +
    line('M50 50c11 17 18 20 24 20a20 20 0 0 0 0-40c-6 0-13 3-24 20', second.plain, 12) +
    line('M42 61 58 39', main.plain, 12),
  // Halving and shifting the cross puts its point (100, 100) at (96, 96), in the lower right
  // corner of the bill.
  noBill: (main: Tones, second: Tones) =>
    area('M18 6l8 6 8-6 8 6 8-6 8 6 8-6 8 6 8-6v84l-8 6-8-6-8 6-8-6-8 6-8-6-8 6-8-6z', main.lit) +
    line('M30 28h30M30 42h40M30 56h24', main.shaded, 5) +
    `<g transform="translate(46 46) scale(.5)">${cross(second)}</g>`,
  // The main colour goes to the headset and the second to the clothes, while skin and hair are
  // fixed. The ear pads follow the band to cover its ends at y 46.
  headset: (main: Tones, second: Tones) =>
    area('M14 94c0-18 15-28 36-28s36 10 36 28z', second.plain) +
    circle(50, 42, 26, paints.peach.lit) +
    area('M24 42c-2-17 9-28 26-28s28 11 26 28c-5-2-8-6-10-11-9 6-27 8-36 3-1 3-3 6-6 8z', chestnut) +
    line('M22 46V40a28 28 0 0 1 56 0v6', main.shaded, 7) +
    box(14, 36, 14, 22, 6, main.plain) +
    box(72, 36, 14, 22, 6, main.plain) +
    line('M79 58c0 8-8 12-19 12', main.plain, 4) +
    face(50, 44, 1.1),
};
