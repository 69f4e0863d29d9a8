/*
 * Builds small pictures as strings of SVG markup, looked up by name. A caller gives a name and two
 * paints to the lookup at the end, which turns the paints into tone sets and hands them to the
 * matching drawing function. That function joins shapes from the brush helpers with plain string
 * concatenation, so the order of the terms is the stacking order: what comes later covers what
 * came before. Nothing is kept between calls, and some details use fixed paints or ink whatever
 * the caller picks.
 */
import {
  area,
  box,
  chestnut,
  circle,
  cloud,
  coin,
  cross,
  face,
  heartPath,
  heartRight,
  ink,
  line,
  type Paint,
  paints,
  sorryFace,
  sparkle,
  type Tones,
  turned,
  white,
} from './brush.ts';
import { props } from './props.ts';

/** A code to look at, not to read. */
function code(color: string) {
  // Thirteen rows of thirteen marks, one square for each X. The top left, top right and bottom
  // left blocks of five by five stay blank because the corner frames are drawn there; an X inside
  // them would run into a frame. Keep the rows equally long, since the column index sets the
  // position.
  const rows = [
    '      X      ',
    '             ',
    '      X      ',
    '      X      ',
    '             ',
    '      X      ',
    'X XX X XX X X',
    '      X XX X ',
    '      XX  X X',
    '       XXX XX',
    '      X X X  ',
    '      XX  XXX',
    '      X XX  X',
  ];
  // Thirteen squares of 6 take 78 units, and the offset of 11 centres them: the first starts at 11
  // and the last ends at 89, leaving 11 on both sides of the grid.
  const side = 6;
  // Takes fractions of a square too, which the corner dots rely on.
  const at = (place: number) => 11 + place * side;
  // Draws a frame five squares wide with a dot in its middle. A stroke straddles its rectangle, so
  // the rectangle moves in by half a square and is only four squares wide: 3 + 24 + 3 gives 30
  // units, or five squares. The dot starts 1.75 squares in and is 1.5 wide, which leaves 1.75 on
  // the far side as well.
  const corner = (x: number, y: number) =>
    `<rect x="${at(x) + side / 2}" y="${at(y) + side / 2}" width="${4 * side}" height="${4 * side}" rx="4" fill="none" stroke="${color}" stroke-width="${side}"/>` +
    box(at(x + 1.75), at(y + 1.75), 1.5 * side, 1.5 * side, 2, color);
  // Each X becomes a closed subpath and each blank an empty string, so joining them gives a single
  // path. At column 6 of row 0 the subpath is M47 11h6v6h-6z.
  const squares = rows.flatMap((row, y) =>
    Array.from(row, (mark, x) => (mark === 'X' ? `M${at(x)} ${at(y)}h${side}v${side}h${-side}z` : '')),
  );
  // The frames sit at squares 0 and 8, and 8 + 5 reaches the full width of 13. The bottom right
  // has no frame; the rows fill it instead.
  return corner(0, 0) + corner(8, 0) + corner(0, 8) + area(squares.join(''), color);
}

/** Each motif stands on a grid of 100 by 100 and takes a main colour and a second one. */
export const motifs = {
  // Uses the main paint alone. Entries may declare fewer parameters than they are passed; the
  // extra argument is ignored.
  coin: (main: Tones) => coin(50, 50, 38, main),
  // Stacks three bars from the bottom up, each 3 units further right. They are 13 high but only 12
  // apart, so they overlap by one unit and leave no gap. The middle one gets the plain tone, which
  // keeps the layers distinct.
  coins: (main: Tones) =>
    [78, 66, 54]
      .map((y, index) => box(14 + index * 3, y, 46, 13, 6.5, index % 2 ? main.plain : main.shaded))
      .join('') + coin(66, 38, 24, main),
  // The shaded box lies 3 units right of and below the plain one and is drawn first, so only its
  // edge shows, as thickness.
  card: (main: Tones, second: Tones) =>
    turned(
      -9,
      box(13, 27, 78, 52, 8, main.shaded) +
        box(10, 24, 78, 52, 8, main.plain) +
        box(10, 35, 78, 9, 0, main.shaded) +
        box(18, 56, 24, 5, 2.5, main.lit) +
        box(18, 65, 14, 5, 2.5, main.lit) +
        circle(75, 63, 7, second.lit) +
        circle(67, 63, 7, second.plain),
    ),
  // Three cards of one size, turned 14 degrees apart from -22 to 6. The front one comes last and
  // alone carries details, because the others are mostly covered.
  cards: (main: Tones, second: Tones) =>
    turned(-22, box(15, 26, 70, 46, 7, second.plain)) +
    turned(-8, box(15, 28, 70, 46, 7, second.lit)) +
    turned(
      6,
      box(15, 32, 70, 46, 7, main.plain) +
        box(15, 41, 70, 8, 0, main.shaded) +
        box(22, 60, 20, 5, 2.5, main.lit) +
        sparkle(74, 64, 7, main.lit),
    ),
  // The lid reaches down to 49 and the box starts at 46, so no seam shows. The ribbon runs from 33
  // to 86, exactly from the top of the lid to the bottom of the box.
  gift: (main: Tones, second: Tones) =>
    box(20, 46, 60, 40, 5, main.plain) +
    area('M50 46h30v35a5 5 0 0 1-5 5H50z', main.shaded) +
    box(14, 33, 72, 16, 5, main.lit) +
    box(44, 33, 12, 53, 0, second.plain) +
    line('M50 33C40 33 28 29 30 20c2-8 17-5 20 13 3-18 18-21 20-13 2 9-10 13-20 13z', second.shaded, 6),
  // Flames and fins come before the body, which hides their inner edges. The flames are gold and
  // the window sky for any pair of paints.
  rocket: (main: Tones, second: Tones) =>
    turned(
      42,
      area('M40 74c-2 10 5 16 10 22 5-6 12-12 10-22z', paints.gold.plain) +
        area('M45 74c-1 5 2 9 5 13 3-4 6-8 5-13z', paints.gold.lit) +
        area('M33 48 19 62c-2 2-2 5-1 8l4 9 14-7zM67 48l14 14c2 2 2 5 1 8l-4 9-14-7z', second.plain) +
        area('M50 4c18 14 22 44 15 72H35C28 48 32 18 50 4z', main.lit) +
        area('M50 4c18 14 22 44 15 72H50z', main.plain) +
        circle(50, 38, 10, second.shaded) +
        circle(50, 38, 6.5, paints.sky.lit),
    ),
  // The icing's lower edge is six arcs running right to left from 82 to 18: 10.6, four times 10.7,
  // then the rest. The last arc ends at an absolute point, so a change in the earlier widths can't
  // leave the edge short of the side.
  cake: (main: Tones, second: Tones) =>
    box(8, 82, 84, 6, 3, paints.paper.shaded) +
    box(18, 54, 64, 30, 5, main.plain) +
    area(
      'M18 58a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v6a5.3 5.3 0 0 1-10.6 0 5.3 5.3 0 0 1-10.7 0 5.3 5.3 0 0 1-10.7 0 5.3 5.3 0 0 1-10.7 0 5.3 5.3 0 0 1-10.7 0A5.3 5.3 0 0 1 18 64z',
      second.lit,
    ) +
    box(30, 34, 40, 20, 5, main.lit) +
    box(30, 34, 40, 8, 4, second.plain) +
    box(47.5, 17, 5, 18, 2, main.shaded) +
    area('M50 4c5 5 5 11 0 13-5-2-5-8 0-13z', paints.gold.plain),
  cloud,
  smilingCloud: (main: Tones) => cloud(main) + face(47, 56),
  sorryCloud: (main: Tones) => cloud(main) + sorryFace(47, 57),
  // The shaded half follows the same 30 by 31 ellipse as the whole dome, starting from its top at
  // 50 41. Change both paths together or the shadow will leave the outline.
  bell: (main: Tones, second: Tones) =>
    box(14, 74, 72, 11, 5.5, second.plain) +
    area('M20 72a30 31 0 0 1 60 0z', main.plain) +
    area('M50 41a30 31 0 0 1 30 31H50z', main.shaded) +
    line('M29 62a22 22 0 0 1 10-12', main.lit, 4.5) +
    box(47, 31, 6, 10, 0, second.shaded) +
    box(40, 25, 20, 8, 4, second.plain) +
    line('M24 27l-6-6M76 27l6-6M50 15V8', second.plain, 4),
  heart: (main: Tones) =>
    area(heartPath, main.plain) +
    area(heartRight, main.shaded) +
    line('M24 45a12.5 12.5 0 0 1 4-13', main.lit, 5),
  // The two end bars come last and cover the flat ends of the glass at 16 and 84.
  hourglass: (main: Tones, second: Tones) =>
    area('M27 16h46c0 20-6 26-16 34 10 8 16 14 16 34H27c0-20 6-26 16-34-10-8-16-14-16-34z', paints.sky.lit) +
    area('M32 30h36c-3 8-9 13-18 20-9-7-15-12-18-20zM31 84c1-10 8-16 19-20 11 4 18 10 19 20z', second.plain) +
    box(20, 8, 60, 10, 5, main.plain) +
    box(20, 82, 60, 10, 5, main.shaded),
  bag: (main: Tones, second: Tones) =>
    line('M35 38V28a15 15 0 0 1 30 0v10', second.shaded, 5) +
    area('M22 34h56l6 48a7 7 0 0 1-7 8H23a7 7 0 0 1-7-8z', main.plain) +
    area('M50 34h28l6 48a7 7 0 0 1-7 8H50z', main.shaded) +
    face(50, 62, 1.15, white),
  plane: (main: Tones) =>
    area('M92 10 8 44l26 12z', main.lit) +
    area('M92 10 34 56l4 30 13-19z', main.shaded) +
    area('M92 10 44 62l26 17z', main.plain),
  person: (main: Tones, second: Tones) =>
    area('M14 92c0-22 15-34 36-34s36 12 36 34z', second.plain) +
    circle(50, 36, 25, main.lit) +
    face(50, 37, 1.1),
  // The back pair is finished, hair and faces included, before the front person is drawn over it.
  // The first box is long hair behind the left head: it spans 5 to 37 while the head spans 6.5 to
  // 35.5, so it shows on both sides. Hair colours are fixed and don't follow the paints.
  people: (main: Tones, second: Tones) =>
    // Their hair tells three people from one with large ears.
    box(5, 24, 32, 42, 15, paints.night.lit) +
    area('M0 88c0-18 8-27 21-27s21 9 21 27zM58 88c0-18 8-27 21-27s21 9 21 27z', second.lit) +
    circle(21, 44, 14.5, main.plain) +
    circle(79, 44, 14.5, main.plain) +
    area('M6 43c0-10 6-16 15-16s15 6 15 16c-7-1-12-4-15-8-3 4-8 7-15 8z', paints.night.lit) +
    area(
      'M64 42c-2-10 5-16 14-16 10 0 18 6 16 16-4-3-6-4-8-6-7 2-12 2-18 1-1 2-2 3-4 5z',
      paints.gold.shaded,
    ) +
    face(21, 47, 0.62) +
    face(79, 47, 0.62) +
    area('M16 96c0-21 13-31 34-31s34 10 34 31z', second.plain) +
    circle(50, 44, 21, main.lit) +
    area('M29 45c-3-16 7-25 21-25s24 9 21 25c-3-6-6-9-9-11-8 3-17 2-24-2-3 3-6 7-9 13z', chestnut) +
    face(50, 49, 0.95),
  // The shackle is drawn first so that the body hides its lower ends.
  lock: (main: Tones, second: Tones) =>
    line('M33 48V32a17 17 0 0 1 34 0v16', second.plain, 8) +
    circle(50, 62, 31, main.shaded) +
    circle(48, 60, 30, main.plain) +
    face(48, 60, 1.3),
  cherries: (main: Tones, second: Tones) =>
    line('M33 60C36 36 50 20 68 12M68 62C70 40 70 26 68 12', second.shaded, 4) +
    area('M68 12c-12-8-27-5-32 6 12 5 25 3 32-6z', second.plain) +
    circle(31, 68, 21, main.plain) +
    circle(70, 70, 21, main.shaded) +
    line('M18 64a13.5 13.5 0 0 1 7-8M57 66a13.5 13.5 0 0 1 7-8', main.lit, 4),
  // The points of the outline are at 14 30, 50 20 and 86 30. Each ball is centred 2 units above
  // its point, so moving a point means moving its ball.
  crown: (main: Tones, second: Tones) =>
    area('M14 30l18 18 18-28 18 28 18-18-7 44H21z', main.plain) +
    area('M50 20l18 28 18-18-7 44H50z', main.shaded) +
    box(20, 76, 60, 10, 5, main.lit) +
    [14, 50, 86].map((x) => circle(x, x === 50 ? 18 : 28, 5, second.plain)).join('') +
    sparkle(50, 60, 9, second.lit),
  globe: (main: Tones, second: Tones) =>
    circle(50, 50, 40, main.plain) +
    area(
      'M24 26c10-10 26-8 28 0s-8 8-8 16-10 8-16 4-14-8-4-20zM58 50c8-6 22-4 26 2 1 10-8 24-18 28-8-4-4-12-8-16s-6-10 0-14zM22 62c6-2 12 4 12 10s0 8-2 10c-6-4-12-12-10-20z',
      second.plain,
    ) +
    line('M20 36a34 34 0 0 1 12-14', main.lit, 4),
  phone: (main: Tones, second: Tones) =>
    box(27, 6, 50, 88, 11, main.shaded) +
    box(24, 6, 50, 88, 11, main.plain) +
    box(29, 13, 40, 74, 7, second.lit) +
    face(49, 48, 1.25),
  // The backing plate reaches 9 units past the squares on each side, from 2 to 98 against 11 to
  // 89, which keeps a clear margin around them.
  qr: (main: Tones, second: Tones) => box(2, 2, 96, 96, 16, second.lit) + code(main.plain),
  // Same body and screen as the phone, with the code in place of a face. At .42 the code's grid is
  // 42 units wide, so the shift of 28 29 puts its centre at 49 50, the middle of the screen. Ink
  // is used here whatever the paints are.
  scan: (main: Tones, second: Tones) =>
    box(27, 6, 50, 88, 11, main.shaded) +
    box(24, 6, 50, 88, 11, main.plain) +
    box(29, 13, 40, 74, 7, second.lit) +
    `<g transform="translate(28 29) scale(.42)">${code(ink)}</g>`,
  shield: (main: Tones) =>
    area('M50 8 16 20v26c0 22 14 36 34 46 20-10 34-24 34-46V20z', main.plain) +
    area('M50 8l34 12v26c0 22-14 36-34 46z', main.shaded) +
    line('M35 50l11 11 20-22', white, 7),
  megaphone: (main: Tones, second: Tones) =>
    turned(
      -14,
      box(22, 54, 14, 30, 6, second.shaded) +
        area('M34 34 78 14v68L34 62z', main.plain) +
        area('M34 48h44v34L34 62z', main.shaded) +
        box(12, 34, 26, 28, 9, second.plain) +
        box(74, 10, 9, 76, 4.5, main.lit) +
        line('M92 38v20', paints.gold.plain, 5),
    ),
  question: (main: Tones) =>
    area(
      'M50 10c-25 0-42 15-42 35 0 11 5 20 13 26l-2 17 18-9c4 1 9 1 13 1 25 0 42-15 42-35S75 10 50 10z',
      main.plain,
    ) +
    line('M40 36a10.5 10.5 0 1 1 15 9.500c-3.5 1.7-5 3.7-5 7.5', white, 6) +
    circle(50, 63, 4, white),
  // The front bubble spans 6 to 74, so its middle is 40 and the dots at 26, 40 and 54 are centred
  // in it. The other bubble comes first and shows from behind.
  chat: (main: Tones, second: Tones) =>
    area(
      'M62 36c20 0 32 11 32 25 0 8-4 14-10 18l2 12-14-6c-20 2-38-8-38-24 0-14 10-25 28-25z',
      second.plain,
    ) +
    area('M40 10C19 10 6 22 6 38c0 9 4 16 11 21l-2 14 15-7c30 4 44-12 44-28 0-16-14-28-34-28z', main.plain) +
    [26, 40, 54].map((x) => circle(x, 38, 4, white)).join(''),
  bank: (main: Tones, second: Tones) =>
    area('M50 10 90 34H10z', main.plain) +
    area('M50 10 90 34H50z', main.shaded) +
    circle(50, 25, 5, second.lit) +
    [20, 43, 66].map((x) => box(x, 40, 14, 34, 3, main.lit)).join('') +
    box(10, 78, 80, 10, 4, main.plain),
  // The outline runs clockwise, and the two arcs of radius 9 turn the other way, so they bite into
  // the sides between 42 and 60. The shaded stub repeats the right half of that outline from x 64
  // on, with the dashes along the same line.
  ticket: (main: Tones) =>
    turned(
      -10,
      area(
        'M14 26h72a6 6 0 0 1 6 6v10a9 9 0 0 0 0 18v10a6 6 0 0 1-6 6H14a6 6 0 0 1-6-6V60a9 9 0 0 0 0-18V32a6 6 0 0 1 6-6z',
        main.plain,
      ) +
        area('M64 26h22a6 6 0 0 1 6 6v10a9 9 0 0 0 0 18v10a6 6 0 0 1-6 6H64z', main.shaded) +
        line('M64 33v3M64 44v3M64 55v3M64 66v3', main.lit, 3) +
        sparkle(37, 51, 15, main.lit),
    ),
  // The hole is a white disc painted on top, not an opening, so it stays white on a coloured
  // background.
  tag: (main: Tones, second: Tones) =>
    area(
      'M14 20v28a9 9 0 0 0 3 6l33 33a9 9 0 0 0 13 0l24-24a9 9 0 0 0 0-13L54 17a9 9 0 0 0-6-3H20a6 6 0 0 0-6 6z',
      main.plain,
    ) +
    circle(31, 31, 6, white) +
    sparkle(57, 57, 14, second.lit),
  sunglasses: (main: Tones, second: Tones) =>
    line('M6 34 18 30M94 34 82 30', main.shaded, 6) +
    area(
      'M12 32h32a5 5 0 0 1 5 5c0 18-8 28-19 28S10 56 8 38a5 5 0 0 1 4-6zM88 32H56a5 5 0 0 0-5 5c0 18 8 28 19 28s20-9 22-27a5 5 0 0 0-4-6z',
      main.plain,
    ) +
    area('M16 38h26c0 13-5 21-12 21S17 52 16 38zM84 38H58c0 13 5 21 12 21s13-7 14-21z', second.plain) +
    line('M22 44l8-3M64 44l8-3', second.lit, 4),
  // The cups come after the band and cover its two ends at 62.
  headphones: (main: Tones, second: Tones) =>
    line('M16 62V50a34 34 0 0 1 68 0v12', main.plain, 9) +
    box(8, 54, 22, 34, 10, second.plain) +
    box(70, 54, 22, 34, 10, second.shaded),
  sneaker: (main: Tones, second: Tones) =>
    area('M10 34c8 6 18 4 24-6l32 24c12 6 24 6 26 20H10z', main.plain) +
    box(8, 70, 86, 13, 6.5, main.lit) +
    line('M44 40l-7 8M53 46l-7 8M62 52l-7 8', second.lit, 4) +
    sparkle(24, 56, 9, second.plain),
  // The second link is painted over the first. The short stroke at the end then repaints a bit of
  // the first link's top edge above the second, so the two seem threaded through each other;
  // without it one would simply lie on the other.
  chain: (main: Tones, second: Tones) =>
    turned(
      -35,
      `<rect x="4" y="34" width="52" height="32" rx="16" fill="none" stroke="${main.plain}" stroke-width="10"/>` +
        `<rect x="44" y="34" width="52" height="32" rx="16" fill="none" stroke="${second.plain}" stroke-width="10"/>` +
        line('M40 34h6', main.plain, 10),
    ),
  meal: (main: Tones, second: Tones) =>
    circle(50, 52, 30, main.lit) +
    circle(50, 52, 20, main.plain) +
    face(50, 53, 1) +
    line('M10 22v16M10 52v32M4 22v12a6 6 0 0 0 12 0V22', second.plain, 4) +
    line('M90 84V22c-7 4-8 18-6 32h6', second.plain, 4),
  chair: (main: Tones, second: Tones) =>
    box(24, 14, 52, 46, 14, main.plain) +
    box(14, 44, 16, 34, 8, main.shaded) +
    box(70, 44, 16, 34, 8, main.shaded) +
    box(26, 56, 48, 20, 7, main.lit) +
    line('M24 80l-4 12M76 80l4 12', second.shaded, 5),
  // The fruit is drawn before the basket, which hides its lower part. Its rose and mint are fixed.
  basket: (main: Tones, second: Tones) =>
    circle(38, 34, 14, paints.rose.plain) +
    circle(62, 32, 12, paints.mint.plain) +
    line('M50 34V16', paints.mint.shaded, 5) +
    area('M10 42h80l-8 42a6 6 0 0 1-6 5H24a6 6 0 0 1-6-5z', main.plain) +
    line('M34 54l3 24M50 54v24M66 54l-3 24', second.lit, 4),
  dress: (main: Tones, second: Tones) =>
    line('M50 20c0-6 8-6 8-12a8 8 0 0 0-15-3', second.shaded, 4) +
    area('M50 20 38 26l-4 18 6 8-20 38h60L60 52l6-8-4-18z', main.plain) +
    area('M50 20l12 6 4 18-6 8 20 38H50z', main.shaded),
  balloon: (main: Tones, second: Tones) =>
    line('M34 62c0 14 10 16 14 30M68 58c0 14-14 18-20 34', second.shaded, 3) +
    area('M34 12a23 25 0 0 1 3 50l3 5H28l3-5a23 25 0 0 1 3-50z', main.plain) +
    area('M68 8a23 25 0 0 1 3 50l3 5H62l3-5a23 25 0 0 1 3-50z', second.plain) +
    line('M20 32a12 12 0 0 1 7-9M54 28a12 12 0 0 1 7-9', white, 4),
  bottle: (main: Tones, second: Tones) =>
    box(39, 6, 22, 38, 7, second.shaded) +
    box(26, 42, 48, 50, 14, main.plain) +
    area('M50 42h10a14 14 0 0 1 14 14v22a14 14 0 0 1-14 14H50z', main.shaded) +
    line('M35 56v14', main.lit, 5),
  wallet: (main: Tones, second: Tones) =>
    turned(-8, box(22, 14, 56, 36, 6, second.plain)) +
    box(10, 28, 80, 58, 11, main.plain) +
    box(10, 70, 80, 16, 8, main.shaded) +
    box(62, 46, 32, 22, 11, main.lit) +
    circle(74, 57, 5, main.shaded),
  // Draws one wavy note three times, the front one last. In an SVG transform the rightmost step
  // applies first, so each note is turned about the centre of the grid and then shifted. Every
  // pair in the list has a fill, so the empty fallback is never reached. The closing group repeats
  // the front note's shift and turn to keep the details on it; change both together.
  cash: (main: Tones, second: Tones) =>
    [
      ['translate(4 12)', second.shaded],
      ['translate(0 4)', second.plain],
      ['translate(-3 -5)', main.plain],
    ]
      .map(
        ([place, fill]) =>
          `<g transform="${place} rotate(-10 50 50)">${area('M8 36c14-9 28-9 42 0s28 9 42 0v32c-14 9-28 9-42 0s-28-9-42 0z', fill ?? '')}</g>`,
      )
      .join('') +
    `<g transform="translate(-3 -5) rotate(-10 50 50)">${
      line('M17 42v15M83 47v15', main.lit, 4) + circle(50, 52, 11, main.lit) + sparkle(50, 52, 8, main.shaded)
    }</g>`,
  // The coin takes the second paint's tones. Legs, tail and ear come before the body so that it
  // covers where they join, while the slot, eye and mouth must come after it.
  piggyBank: (main: Tones, second: Tones) =>
    coin(52, 17, 14, second) +
    box(28, 74, 12, 17, 5, main.shaded) +
    box(60, 74, 12, 17, 5, main.shaded) +
    line('M86 56c8 0 9-8 4-10', main.shaded, 4) +
    area('M22 40c-2-8 1-13 6-15 5 1 9 5 11 10z', main.shaded) +
    area(
      'M14 54c4-16 20-23 37-23 21 0 36 11 36 27 0 15-14 25-34 25-18 0-30-6-35-15H9c-3 0-5-2-5-5v-6c0-3 2-4 5-4z',
      main.plain,
    ) +
    line('M42 38h20', main.shaded, 5) +
    circle(29, 52, 2.8, ink) +
    line('M22 66c4 4 9 5 13 3', ink, 2.6) +
    line('M70 42c5 3 8 7 9 12', main.lit, 4),
  // The band from 40 to 52 hides the join between the scoop, which ends at 54, and the cone, which
  // starts at 46.
  iceCream: (main: Tones, second: Tones) =>
    area('M28 46h44L50 96z', second.plain) +
    area('M50 46h22L50 96z', second.shaded) +
    circle(50, 30, 24, main.lit) +
    box(22, 40, 56, 12, 6, main.plain) +
    circle(50, 8, 6, paints.rose.plain) +
    face(50, 29, 0.9),
  slingshot: (main: Tones, second: Tones) =>
    line('M22 18c6 18 14 26 28 30 14-4 22-12 28-30M50 48v44', main.plain, 11) +
    line('M22 20c10 8 18 11 28 11s18-3 28-11', second.plain, 4) +
    circle(50, 31, 7, second.shaded),
  // Differs from the next entry only in the arrow, which points down at the bar here and up away
  // from it there. Both stop the shaft 2 units short of the tip, 62 against 64 here and 26 against
  // 24 there. Keep disc and bar alike in the pair.
  moneyIn: (main: Tones, second: Tones) =>
    circle(50, 50, 44, main.lit) + line('M50 24v38M33 47l17 17 17-17M30 77h40', second.plain, 8),
  moneyOut: (main: Tones, second: Tones) =>
    circle(50, 50, 44, main.lit) + line('M50 64V26M33 41l17-17 17 17M30 77h40', second.plain, 8),
  // The shift stands before the scale, so it is in units of the full grid and isn't shrunk. A
  // heart at 31 38 with scale .4 keeps its 100 unit grid within 31 to 71 across and 38 to 78 down,
  // inside the jar.
  jar: (main: Tones, second: Tones) =>
    box(26, 8, 48, 12, 5, main.plain) +
    box(18, 22, 64, 70, 16, paints.sky.lit) +
    `<g transform="translate(31 38) scale(.4)">${area(heartPath, second.plain)}</g>` +
    `<g transform="translate(22 60) scale(.3)">${area(heartPath, main.plain)}</g>` +
    `<g transform="translate(50 62) scale(.28)">${area(heartPath, second.lit)}</g>`,
  medal: (main: Tones, second: Tones) =>
    area('M30 6h18l8 32-14 8zM70 6H52l-8 32 14 8z', second.plain) + coin(50, 64, 27, main),
  dove: (main: Tones, second: Tones) =>
    area('M46 44C48 24 60 10 84 6c2 26-8 44-28 54z', main.shaded) +
    area('M6 40l14-6a17 17 0 0 1 32-4c6 12 22 24 40 16-6 28-24 42-46 42-22 0-37-14-37-34z', main.lit) +
    circle(32, 36, 3, ink) +
    area('M6 40l14-6 1 9z', second.plain),
  // The fingers are strokes 11 wide, centred at 34, 46, 58 and 70. The palm spans 28.5 to 75.5,
  // half a stroke beyond the outer two, so its sides continue theirs. A new stroke width needs a
  // new palm.
  hand: (main: Tones) =>
    line('M34 52V26M46 48V16M58 48V18M70 54V28', main.plain, 11) +
    area('M28.5 46h47v18c0 16-10 28-24 28-12 0-18-6-23-14L15 58c-4-7 4-12 9-7l6 7z', main.plain),
  // The last line is 18 wide instead of 32, like the end of a paragraph.
  clipboard: (main: Tones, second: Tones) =>
    box(18, 14, 64, 78, 10, main.plain) +
    box(26, 24, 48, 60, 5, white) +
    box(34, 6, 32, 17, 7, main.shaded) +
    [38, 50, 62].map((y, index) => box(34, y, index === 2 ? 18 : 32, 5, 2.5, second.lit)).join(''),
  // Takes no paints and always draws in ink. Every third bar, starting with the second, is 2 wide
  // and the others 4. Bars may touch: the one at 47 ends at 51, where the next begins, so they
  // read as a single bar 6 wide.
  barcode: () =>
    [4, 12, 16, 26, 31, 39, 47, 51, 60, 66, 74, 78, 87, 93]
      .map((x, index) => box(x, 20, index % 3 === 1 ? 2 : 4, 60, 0, ink))
      .join(''),
  fingerprint: (main: Tones) =>
    line(
      'M18 44a34 34 0 0 1 64 0M24 76c4-10 4-16 4-24a22 22 0 0 1 44 0c0 12-1 20-4 28M36 86c5-10 4-22 4-34a10 10 0 0 1 20 0c0 16-1 26-5 36M50 52c0 12 0 20-3 28',
      main.plain,
      5,
    ),
  // The first path holds four separate corner brackets, and the second draws the eyes, nose and
  // mouth with the same stroke.
  faceId: (main: Tones) =>
    line(
      'M10 30V20a10 10 0 0 1 10-10h10M70 10h10a10 10 0 0 1 10 10v10M90 70v10a10 10 0 0 1-10 10H70M30 90H20a10 10 0 0 1-10-10V70',
      main.plain,
      5,
    ) + line('M35 36v7M65 36v7M50 36v16h-5M35 64a21 21 0 0 0 30 0', main.plain, 5),
  laptop: (main: Tones, second: Tones) =>
    box(18, 18, 64, 50, 7, main.plain) +
    box(24, 24, 52, 38, 3, second.lit) +
    sparkle(50, 43, 13, second.plain) +
    area('M6 70h88v4a10 10 0 0 1-10 10H16A10 10 0 0 1 6 74z', main.shaded) +
    box(40, 70, 20, 5, 2.5, main.lit),
  // Takes the tones apart because it uses all three of them. The shaded disc lies 5.5 units right
  // of and below the others and forms the rim, and the sign is drawn in that same tone.
  questionCoin: ({ lit, plain, shaded }: Tones) =>
    circle(54, 54, 38, shaded) +
    circle(48.5, 48.5, 38, plain) +
    circle(48.5, 48.5, 29, lit) +
    line('M39 40a10 10 0 1 1 14 9c-3.5 1.7-4.5 3.7-4.5 7', shaded, 6.5) +
    circle(48.5, 65, 4, shaded),
  alert: (main: Tones) =>
    circle(50, 50, 44, main.plain) + line('M50 27v26', white, 9) + circle(50, 71, 5.5, white),
  check: (main: Tones) => circle(50, 50, 44, main.plain) + line('M30 51l14 14 27-30', white, 9),
  cross,
  bolt: (main: Tones) =>
    area('M58 4 16 56h27l-9 40 50-56H55z', main.shaded) + area('M55 4 16 53h27l-8 38 44-53H52z', main.plain),
  // The spokes run 20 units each way from 50 47, exactly the wheel's radius, and the hub covers
  // their crossing.
  vault: (main: Tones, second: Tones) =>
    box(10, 10, 80, 74, 14, main.plain) +
    box(18, 18, 64, 58, 9, main.lit) +
    area('M20 84h14v8H20zM66 84h14v8H66z', main.shaded) +
    circle(50, 47, 20, second.plain) +
    circle(50, 47, 13, second.lit) +
    line('M50 27v40M30 47h40', second.shaded, 4) +
    circle(50, 47, 6, second.shaded),
  // The facets are laid over the full outline and share its corners and the line at 42. Moving a
  // corner means moving it in each path that meets there.
  gem: (main: Tones, second: Tones) =>
    area('M28 18h44l20 24-42 44L8 42z', main.plain) +
    area('M28 18 8 42h24zM72 18l20 24H68z', main.shaded) +
    area('M32 42h36L50 86z', second.lit) +
    area('M50 18 32 42h36z', main.lit),
  star: (main: Tones, second: Tones) => sparkle(44, 54, 42, main.plain) + sparkle(82, 18, 15, second.plain),
  ...props,
  // The three bars stand on one baseline at 90, so a new height needs a new top: 60 + 30, 42 + 48
  // and 22 + 68. As this key follows the spread, it would win over a prop of the same name, while
  // a prop would replace any entry listed above the spread.
  chart: (main: Tones, second: Tones) =>
    box(12, 60, 18, 30, 5, main.lit) +
    box(41, 42, 18, 48, 5, main.plain) +
    box(70, 22, 18, 68, 5, main.shaded) +
    line('M14 40 40 22l14 8L84 8', second.plain, 5),
} satisfies Record<string, (main: Tones, second: Tones) => string>;

/**
 * The table is checked with satisfies rather than given a Record type, so its keys stay exact here
 * and a misspelt name fails to compile. Names from the props count as well.
 */
export type Motif = keyof typeof motifs;

/**
 * Looks up both paints and passes both tone sets to every motif, including those that ignore them,
 * so a caller must always name two. The result is a fragment in grid units, to be placed inside an
 * SVG that supplies the size.
 */
export const motif = (name: Motif, main: Paint, second: Paint) => motifs[name](paints[main], paints[second]);
