/** Writes the app's animations: `node assets/animations/build.ts`. */
import { writeFileSync } from 'node:fs';
import { shapes } from '../../src/components/icons/shapes.ts';
import { gradients } from '../../src/theme/gradients.ts';
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { mix, paints } from '../pictures/brush.ts';
import { celebration } from './celebration.ts';
import {
  animation,
  disc,
  fill,
  gradientFill,
  group,
  type Layer,
  type Motion,
  outlines,
  plate,
} from './lottie.ts';
import { boostedGiftCard, deposit, giftCard, party, withdrawalToBank, withdrawalToHand } from './money.ts';
import { coin, heart, sparkle } from './motifs.ts';

const { functional } = quarlaPalette;
const { gold, rose, blue, mint, purple } = paints;

/** The logo's letters and its coin, which stand on a box of 70 by 50. */
const word = shapes.Zelto.fill;
/**
 * Reads the coin from the first subpath that starts with an arc: M50 25a8 gives left 50,
 * middleOfCoin 25 and coinRadius 8. The start is the coin's leftmost point, so its middle lies at
 * left + coinRadius.
 */
const [, left = 0, middleOfCoin = 0, coinRadius = 0] = (/M(\S+) (\S+)a(\S+)/.exec(word) ?? []).map(Number);
/**
 * What comes before the coin. The two numbers are turned back into text for the search, so the
 * path must write them as JavaScript prints them, and the coin must come after the letters.
 */
const letters = word.slice(0, word.indexOf(`M${left} ${middleOfCoin}a`));

function ground(height: number, { colors, locations }: (typeof gradients.vertical.multi)[2]) {
  return gradientFill(
    [0, -height / 2],
    [0, height / 2],
    colors.map((color) => mix(color, functional.white, 0.12)),
    locations,
  );
}

/** A coin lands, turns, throws off sparkles and becomes the last letter of the logo. */
function welcome(
  name: string,
  width: number,
  height: number,
  gradient: (typeof gradients.vertical.multi)[2],
) {
  const middle = [width / 2, height / 2];
  // A hundredth of the page's width, 5.04 for a page of 504. Sizes and distances are counted in
  // it, so pages of different widths show the same picture.
  const unit = width / 100;
  const [x = 0, y = 0] = middle;
  const around = Array.from({ length: 10 }, (_, index) => {
    const angle = (index / 10) * 2 * Math.PI + 0.3;
    const reach = unit * (index % 2 ? 40 : 30);
    const start = 26 + (index % 3);
    const tones = [gold, rose, purple, mint, blue][index % 5] ?? gold;
    const away = [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * 1.25];
    return {
      shapes: index % 3 === 1 ? heart(unit * 3.4, tones.plain) : sparkle(unit * 4.4, functional.white),
      move: {
        position: [
          [start, middle],
          [start + 16, away],
        ],
        scale: [
          [start, [0, 0]],
          [start + 8, [100, 100]],
          [start + 18, [100, 100]],
          [start + 26, [0, 0]],
        ],
        turn: [
          [start, 0],
          [start + 26, index % 2 ? 90 : -90],
        ],
      },
    } satisfies Layer;
  });
  // The logo's box of 70 becomes 62 units wide: on a page of 504 that is 312.48 / 70, or 4.464 for
  // each step of the path.
  const scale = (unit * 62) / 70;
  // The coin's middle, seen from the box's middle at 35 by 25. The letters are centred on the same
  // point below, so the two must change together.
  const lastLetter = [x + (left + coinRadius - 35) * scale, y + (middleOfCoin - 25) * scale];
  // The percentage that brings a coin of radius unit * 15 to the size of the last letter. With a
  // coinRadius of 8 it is 8 * 4.464 * 100 / 75.6, about 47.
  const landed = (coinRadius * scale * 100) / (unit * 15);
  // The coin lands at 14, is squashed at 16, narrows twice by 40 as if turning, and flies to its
  // place from 46 to 56 while the letters slide in. The white sheet must stay first and the
  // gradient last, as layers cover those after them.
  return animation(name, [width, height], 72, [
    {
      // Hands over to the white page that follows.
      shapes: [group(plate(width, height), fill(functional.white))],
      move: {
        position: middle,
        opacity: [
          [64, 0],
          [71, 100],
        ],
      },
    },
    {
      shapes: coin(unit * 15),
      move: {
        position: [
          [0, [x, -unit * 20]],
          [14, [x, y + unit * 3]],
          [18, middle],
          [46, middle],
          [56, lastLetter],
        ],
        scale: [
          [14, [100, 100]],
          [16, [112, 88]],
          [20, [100, 100]],
          [25, [4, 100]],
          [30, [100, 100]],
          [35, [4, 100]],
          [40, [100, 100]],
          [46, [100, 100]],
          [56, [landed, landed]],
        ],
      },
    },
    {
      shapes: [group(...outlines(letters, [35, 25], scale), fill(functional.black_100))],
      move: {
        position: [
          [46, [x - unit * 12, y]],
          [58, middle],
        ],
        opacity: [
          [46, 0],
          [56, 100],
        ],
      },
    },
    ...around,
    {
      shapes: [group(disc(unit * 26), fill(functional.white))],
      move: {
        position: middle,
        scale: [
          [12, [0, 0]],
          [24, [100, 100]],
          [44, [100, 100]],
          [56, [190, 190]],
        ],
        opacity: 30,
      },
    },
    {
      shapes: [group(plate(width, height), ground(height, gradient))],
      move: { position: middle },
    },
  ]);
}

/** A coin that turns for ever. */
function spinningCoin() {
  const middle = [560, 500];
  // A width of 4 percent shows the coin from its edge. Frame 48 repeats the values of frame 0, so
  // no jump shows when it starts over.
  const spin: [frame: number, scale: [across: number, down: number]][] = [
    [0, [100, 100]],
    [12, [4, 100]],
    [24, [100, 100]],
    [36, [4, 100]],
    [48, [100, 100]],
  ];
  const twinkles = [
    [200, 260, 70, 0],
    [930, 230, 90, 12],
    [960, 760, 60, 24],
    [190, 720, 80, 30],
  ].map(([x = 0, y = 0, radius = 0, start = 0]) => ({
    shapes: sparkle(radius, gold.plain),
    move: {
      position: [x, y],
      scale: [
        [start, [0, 0]],
        [start + 9, [100, 100]],
        [start + 18, [0, 0]],
      ] as Motion,
    },
  }));
  // The shadow takes its keys from the spin: under the full coin it is 60 + 100 * 1.2 = 180
  // percent wide, under the edge 64.8, and 14 high throughout. It comes last, so it lies beneath
  // the coin.
  return animation('coin', [1120, 1080], 48, [
    { shapes: coin(330), move: { position: middle, scale: spin } },
    ...twinkles,
    {
      shapes: [group(disc(150), fill(functional.black_350))],
      move: {
        position: [560, 960],
        scale: spin.map(([t, [across]]) => [t, [60 + across * 1.2, 14]]) as Motion,
        opacity: 40,
      },
    },
  ]);
}

/** Presents rise over the registration's picture while the account is made. */
function outro() {
  const [width, height, frames] = [2250, 4872, 192];
  const kinds = [
    coin(190),
    heart(170, rose.plain),
    sparkle(200, functional.white),
    coin(130),
    heart(120, purple.plain),
    sparkle(130, gold.plain),
  ];
  // The remainders strew the presents without chance, so each build draws the same picture.
  // Present 1 rises at x = 450 + 617 = 1067; x stays from 450 to 1799, which leaves room for a
  // sway of 160. The last starts at 119 and is gone at 191 of 192 frames.
  const rising = Array.from({ length: 18 }, (_, index) => {
    const x = 450 + ((index * 617) % (width - 900));
    const start = (index * 7) % 120;
    const sway = index % 2 ? 160 : -160;
    return {
      shapes: kinds[index % kinds.length] ?? [],
      move: {
        position: [
          [start, [x, height + 300]],
          [start + 36, [x + sway, height * 0.5]],
          [start + 72, [x, -300]],
        ],
        turn: [
          [start, 0],
          [start + 72, sway / 4],
        ],
      },
    } satisfies Layer;
  });
  const middle = [width / 2, height * 0.46];
  return animation('outro', [width, height], frames, [
    {
      shapes: coin(420),
      move: {
        position: middle,
        // It ends with its face to the member, who may look at it for a while.
        scale: [
          ...[0, 1, 2, 3, 4, 5, 6, 7].flatMap((turn) => [
            [turn * 24, [100, 100]],
            [turn * 24 + 12, [4, 100]],
          ]),
          [frames, [100, 100]],
        ] as Motion,
      },
    },
    ...rising,
    { shapes: [group(disc(700), fill(functional.white))], move: { position: middle, opacity: 45 } },
  ]);
}

/** Coins go round between the member's money and the app, for as long as the two are being linked. */
function linking() {
  const [width, height, frames] = [390, 844, 96];
  const [x, y] = [width / 2, height * 0.4];
  // One coin for each quarter of the 96 frames. Odd ones go right along the upper arc, even ones
  // left along the lower. Each is gone after 23 frames, one before the next sets out, and the last
  // at 95.
  const travelling = [0, 1, 2, 3].map((index) => {
    const start = index * 24;
    const away = index % 2 ? 1 : -1;
    const path: Motion = [
      [start, [x - 92 * away, y]],
      [start + 12, [x, y - 46 * away]],
      [start + 23, [x + 92 * away, y]],
    ];
    const scale: Motion = [
      [start, [0, 0]],
      [start + 6, [100, 100]],
      [start + 17, [100, 100]],
      [start + 23, [0, 0]],
    ];
    return { shapes: coin(15), move: { position: path, scale } } satisfies Layer;
  });
  const ends = [-1, 1].map((side) => ({
    shapes: side < 0 ? heart(30, rose.plain) : sparkle(34, functional.black_100),
    move: {
      position: [x + side * 92, y],
      scale: [0, 24, 48, 72, 96].map((frame, beat) => [frame, beat % 2 ? [110, 110] : [100, 100]]) as Motion,
    },
  }));
  const discs = [-1, 1].map((side) => ({
    shapes: [group(disc(58), fill(functional.white))],
    move: { position: [x + side * 92, y] },
  }));
  // The coins come between the pictures and the white discs, so they slip behind the heart and the
  // sparkle but stay in front of the discs.
  return animation('linking', [width, height], frames, [...ends, ...travelling, ...discs]);
}

/** Paper rains over a reward for five seconds. */
function confetti() {
  const [width, height, frames] = [390, 844, 120];
  const tones = [gold, rose, purple, mint, blue];
  // Piece 1 starts at frame 11 from x = 137, drifts by 53 - 45 = 8 and is below the page at 11 +
  // 56 + 4 = 71. Starts stay below 48 and a fall takes 68 frames at most, so all are out before
  // frame 120.
  const pieces = Array.from({ length: 60 }, (_, index) => {
    const color = tones[index % tones.length]?.plain ?? gold.plain;
    const x = (index * 137) % width;
    const start = (index * 11) % 48;
    const end = start + 56 + (index % 4) * 4;
    const drift = ((index * 53) % 90) - 45;
    const flutter: Motion = [0, 1, 2, 3, 4, 5, 6].map((beat) => [
      start + beat * 10,
      [100, beat % 2 ? 15 : 100],
    ]);
    return {
      shapes: [index % 3 ? group(plate(7, 13), fill(color)) : group(disc(5), fill(color))],
      move: {
        position: [
          [start, [x, -30]],
          [end, [x + drift, height + 30]],
        ],
        scale: flutter,
        turn: [
          [start, 0],
          [end, drift * 12],
        ],
      },
    } satisfies Layer;
  });
  return animation('confetti', [width, height], frames, pieces);
}

/**
 * The keys are the file names, whatever name a document carries inside. All documents are built
 * before the first is written, so an error while building leaves the files as they were.
 */
const documents = {
  confetti: confetti(),
  celebration: celebration(),
  linking: linking(),
  'home-page-loading': welcome('home', 504, 1092, gradients.vertical.multi[2]),
  'start-up-loader': welcome('start', 563, 1218, gradients.vertical.multi[1]),
  'coin-spin': spinningCoin(),
  'registration-outro': outro(),
  'gift-card': giftCard(),
  'gift-card-boost': boostedGiftCard(),
  'gift-card-party': party(),
  deposit: deposit(),
  'withdraw-to-bank': withdrawalToBank(),
  'withdraw-to-hand': withdrawalToHand(),
};

for (const [name, document] of Object.entries(documents)) {
  writeFileSync(new URL(`./${name}.json`, import.meta.url), `${JSON.stringify(document)}\n`);
}
