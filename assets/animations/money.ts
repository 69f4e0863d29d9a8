/** What plays while money moves. Each runs without a seam, on the gradient that the app lays under it. */
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { paints } from '../pictures/brush.ts';
import { animation, disc, fill, group, type Layer, type Motion, outlines, plate } from './lottie.ts';
import { coin, heart, sparkle } from './motifs.ts';

const { functional } = quarlaPalette;
const { gold, rose, blue, mint, purple, night } = paints;
const tones = [gold, rose, purple, mint, blue];
const toneOf = (index: number) => tones[index % tones.length] ?? gold;

/** Flies out of a point, and is gone before the document begins anew. */
function burst(from: [number, number], count: number, start: number, reach: number): Layer[] {
  // Pieces spread evenly around the point, and every other one goes only 78 percent as far: 195 of
  // a reach of 250. A piece lives for 26 frames, so with a start of 52 it is gone at 78, before
  // the card turns.
  return Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI + 0.4;
    const far = reach * (index % 2 ? 1 : 0.78);
    const [x, y] = from;
    return {
      shapes: index % 3 === 1 ? heart(18, toneOf(index).plain) : sparkle(24, functional.white),
      move: {
        position: [
          [start, from],
          [start + 16, [x + Math.cos(angle) * far, y + Math.sin(angle) * far]],
        ],
        scale: [
          [start, [0, 0]],
          [start + 8, [100, 100]],
          [start + 18, [100, 100]],
          [start + 26, [0, 0]],
        ],
      },
    };
  });
}

/** A card comes in, is tied with a ribbon, gets its coin, turns once and leaves upward. */
function cardInTheMaking(x: number, y: number): Layer[] {
  // Carries everything laid on it. It is in place from 18 to 122, and the ribbons (20 to 38), the
  // coin (40 to 55) and the turn (82 to 96) must fit in between. At 0 and 143 it is 900 away, off
  // the page, so the restart goes unseen.
  const card: Layer = {
    shapes: [
      group(plate(96, 12, { x: -105, y: 82, corner: 6 }), fill(rose.lit)),
      group(plate(360, 228, { corner: 26 }), fill(functional.white)),
      group(plate(360, 228, { y: 10, corner: 26 }), fill(rose.shaded)),
    ],
    move: {
      position: [
        [0, [x, y + 900]],
        [18, [x, y]],
        [122, [x, y]],
        [143, [x, y - 900]],
      ],
      turn: [
        [0, -24],
        [18, -6],
        [122, -6],
        [143, 14],
      ],
      scale: [
        [82, [100, 100]],
        [89, [4, 104]],
        [96, [100, 100]],
      ],
    },
  };
  // Grows from the card's middle, because scaling keeps the layer's origin in place. Only one axis
  // starts at 0: the upright ribbon stands at x = 70, and scaling it across would make it slide
  // there.
  const ribbon = (shape: object, from: number[], to: number[], start: number): Layer => ({
    on: card,
    shapes: [group(shape, fill(rose.plain))],
    move: {
      position: [0, 0],
      scale: [
        [start, from],
        [start + 10, to],
      ],
    },
  });
  // The card must be in the list, as the others name it as their parent, and last, so that they
  // lie on it.
  return [
    {
      on: card,
      shapes: coin(52),
      move: {
        position: [70, 0],
        scale: [
          [40, [0, 0]],
          [50, [120, 120]],
          [55, [100, 100]],
        ],
      },
    },
    ribbon(plate(34, 228, { x: 70 }), [100, 0], [100, 100], 20),
    ribbon(plate(360, 34), [0, 100], [100, 100], 28),
    card,
  ];
}

const CARD_PAGE: [number, number] = [574, 1240];
const CARD_AT: [number, number] = [287, 540];

export const giftCard = () =>
  animation('gift card', CARD_PAGE, 144, [...cardInTheMaking(...CARD_AT), ...burst(CARD_AT, 8, 52, 250)]);

/** The same with more of everything. */
export function boostedGiftCard() {
  const [x, y] = CARD_AT;
  const circling = Array.from({ length: 6 }, (_, index): Layer => {
    // Where the piece is after so many sixths of the circle. Piece 0 at beat 1 stands where piece
    // 1 began, and beat 6, at frame 144, brings it back to its own start.
    const at = (beat: number) => {
      const angle = ((index + beat) / 6) * 2 * Math.PI;
      return [x + Math.cos(angle) * 236, y + Math.sin(angle) * 290];
    };
    const path: Motion = [0, 1, 2, 3, 4, 5, 6].map((beat) => [beat * 24, at(beat)]);
    return {
      shapes: index % 2 ? heart(22, toneOf(index).plain) : sparkle(26, toneOf(index).plain),
      move: { position: path },
    };
  });
  const flying = [96, 470, 190, 400].map((column, index): Layer => {
    const start = 10 + index * 26;
    return {
      shapes: coin(24 + (index % 2) * 8),
      move: {
        position: [
          [start, [column, 1300]],
          [start + 40, [column + (index % 2 ? 50 : -50), -60]],
        ],
      },
    };
  });
  const backwards = [0, 1].map((index): Layer => {
    const start = index * 72;
    const side = index ? 1 : -1;
    return {
      shapes: [group(plate(180, 114, { corner: 14 }), fill(toneOf(index + 2).lit))],
      move: {
        position: [
          [start, [x + side * 120, -120]],
          [start + 70, [x + side * 190, 1360]],
        ],
        turn: [
          [start, 0],
          [start + 70, -360],
        ],
        opacity: 70,
      },
    };
  });
  // Fourteen dots on a spiral, each 0.42 radians further round and 14 further out, from 90 to 272.
  // It makes two whole turns, so it ends as it began.
  const swirl: Layer = {
    shapes: Array.from({ length: 14 }, (_, index) => {
      const angle = index * 0.42;
      const away = 90 + index * 14;
      return group(
        disc(4 + index * 0.9, Math.cos(angle) * away, Math.sin(angle) * away),
        fill(functional.white),
      );
    }),
    move: {
      position: CARD_AT,
      turn: [
        [0, 0],
        [143, 720],
      ],
      opacity: 55,
    },
  };
  return animation('boosted gift card', CARD_PAGE, 144, [
    ...flying,
    ...cardInTheMaking(x, y),
    ...burst(CARD_AT, 12, 52, 270),
    ...circling,
    swirl,
    ...backwards,
  ]);
}

/** A present jumps for joy under balloons and confetti. */
export function party() {
  const [width, height, frames] = [504, 1092, 108];
  const [x, y] = [width / 2, 560];
  // Up by 70 in 12 frames, down in 12, and a rest of 12: three beats fill the 108 frames. The last
  // key falls on 96, so the present adds one at the end.
  const jumps: Motion = [0, 1, 2].flatMap((beat): [number, number[]][] => [
    [beat * 36, [x, y]],
    [beat * 36 + 12, [x, y - 70]],
    [beat * 36 + 24, [x, y]],
  ]);
  const present: Layer = {
    shapes: [
      group(disc(22, -26, -112), disc(22, 26, -112), fill(gold.plain)),
      group(plate(40, 216, { y: 8 }), fill(gold.plain)),
      group(plate(236, 52, { y: -72, corner: 10 }), fill(purple.plain)),
      group(plate(208, 172, { y: 26, corner: 12 }), fill(purple.lit)),
    ],
    move: { position: [...(jumps as [number, number[]][]), [frames, [x, y]]] },
  };
  // The last balloon starts at 36 and ends at 106 of 108. At -200 its string, which reaches 168
  // below the balloon's middle, has left the page too.
  const balloons = [90, 404, 170].map((column, index): Layer => {
    const start = index * 18;
    return {
      shapes: [
        group(plate(3, 120, { y: 108 }), fill(functional.white)),
        group(disc(46), fill(toneOf(index + 1).plain)),
      ],
      move: {
        position: [
          [start, [column, height + 80]],
          [start + 70, [column + 30, -200]],
        ],
      },
    };
  });
  // Piece 5 has the latest start, 55, so the last paper is below the page at 105 of 108.
  const confetti = Array.from({ length: 12 }, (_, index): Layer => {
    const start = (index * 11) % 56;
    const column = 30 + ((index * 173) % (width - 60));
    return {
      shapes: [group(plate(14, 26, { corner: 3 }), fill(toneOf(index).plain))],
      move: {
        position: [
          [start, [column, -40]],
          [start + 50, [column + (index % 2 ? 40 : -40), height + 40]],
        ],
        turn: [
          [start, 0],
          [start + 50, index % 2 ? 400 : -400],
        ],
      },
    };
  });
  return animation('party', [width, height], frames, [present, ...confetti, ...balloons]);
}

/** A purse in two halves: what moves between them goes in or comes out. Its mouth is 90 units above the middle. */
function purse(position: Motion, unit: number, scale?: Motion): [front: Layer, back: Layer] {
  const move = { position, scale };
  // The front's upper edge is 5 - 85 = -80 units from the middle and the back's -14 - 90 = -104,
  // so 24 units of the back show as the inside. Both halves share one move and stay together;
  // callers lay their coins between them in the list of layers.
  return [
    {
      shapes: [
        group(disc(13 * unit, 82 * unit, 10 * unit), fill(gold.plain)),
        group(
          plate(76 * unit, 52 * unit, { x: 92 * unit, y: 10 * unit, corner: 26 * unit }),
          fill(night.lit),
        ),
        group(plate(260 * unit, 170 * unit, { y: 5 * unit, corner: 26 * unit }), fill(night.plain)),
      ],
      move,
    },
    {
      shapes: [
        group(plate(236 * unit, 180 * unit, { y: -14 * unit, corner: 24 * unit }), fill(night.shaded)),
      ],
      move,
    },
  ];
}

/** Money moves for eight seconds, then begins anew: seven coins, a breath, and seven again. */
const ROUND = 192;
/**
 * How many frames a coin is under way. The jolt in felt is counted from it as well, so it stays
 * with the arrival when this changes.
 */
const TRAVEL = 18;
const lanes = [0, 1, 2, 3, 4, 5, 6];
/**
 * Lane 6 starts at 72 and at 168; its last jolt ends at 168 + 18 + 5 = 191, just within the round.
 * Starts are at least 12 apart and a jolt takes 7 frames, so the keys in felt don't overlap once
 * the starts are sorted.
 */
const startsOf = (lane: number) => [lane * 12, ROUND / 2 + lane * 12];

/** How a thing feels each coin that arrives. */
const felt = (shape: [number, number]): Motion =>
  lanes
    .flatMap(startsOf)
    .sort((one, other) => one - other)
    .flatMap((start): [number, number[]][] => [
      [start + TRAVEL - 2, [100, 100]],
      [start + TRAVEL + 1, shape],
      [start + TRAVEL + 5, [100, 100]],
    ]);

/** Coin after coin drops into the purse. */
export function deposit() {
  const [width, height] = [1080, 2336];
  const unit = 2.1;
  const [x, y] = [width / 2, height * 0.46];
  const [front, back] = purse([x, y], unit, felt([103, 96]));
  const falling = lanes.map((lane): Layer => {
    // Multiplying by 3 before the remainder mixes the columns but uses each once: lanes 0 to 6
    // fall at -132, 0, 132, -44, 88, -88 and 44 from the middle.
    const column = x + ((lane * 3) % 7) * 44 - 132;
    // The third key puts the coin back above the page within one frame, where it waits for its
    // second start. At its arrival it lies behind the purse's front.
    return {
      shapes: coin(88),
      move: {
        position: startsOf(lane).flatMap((start): [number, number[]][] => [
          [start, [column, -160]],
          [start + TRAVEL, [column, y]],
          [start + TRAVEL + 1, [column, -160]],
        ]),
      },
    };
  });
  const twinkles = [
    [170, 620, 60],
    [900, 820, 80],
    [240, 1560, 70],
    [860, 1640, 50],
  ].map(([left = 0, top = 0, radius = 0], index): Layer => {
    const start = index * 40;
    return {
      shapes: sparkle(radius, functional.white),
      move: {
        position: [left, top],
        scale: [
          [start, [0, 0]],
          [start + 14, [100, 100]],
          [start + 28, [0, 0]],
        ],
      },
    };
  });
  return animation('deposit', [width, height], ROUND, [front, ...falling, back, ...twinkles]);
}

const WITHDRAWAL_PAGE: [number, number] = [504, 1092];
/** Where the money goes. The purse stands high enough for the caption of low phones. */
const TARGET: [number, number] = [252, 300];

/** Coins leave the purse, one after the other, for what stands at the other end. */
function withdrawal(name: string, target: Layer[]) {
  const [x, y] = [252, 640];
  const [front, back] = purse([x, y], 0.9);
  // A coin bends 110 to its lane's side at half way, where y is (640 + 300) / 2 = 470. It grows
  // within 3 frames and shrinks over the last 6, so its scale is 0 while it slides back for the
  // second start.
  const travelling = lanes.map((lane): Layer => {
    const sway = lane % 2 ? 110 : -110;
    return {
      shapes: coin(34),
      move: {
        position: startsOf(lane).flatMap((start): [number, number[]][] => [
          [start, [x, y]],
          [start + TRAVEL / 2, [x + sway, (y + TARGET[1]) / 2]],
          [start + TRAVEL, TARGET],
        ]),
        // It goes back unseen.
        scale: startsOf(lane).flatMap((start): [number, number[]][] => [
          [start, [0, 0]],
          [start + 3, [100, 100]],
          [start + 12, [100, 100]],
          [start + TRAVEL, [0, 0]],
        ]),
      },
    };
  });
  return animation(name, WITHDRAWAL_PAGE, ROUND, [front, ...travelling, back, ...target]);
}

export function withdrawalToBank() {
  const columns = [-78, -26, 26, 78].map((x) => plate(24, 92, { x, y: 10 }));
  // It swells by 5 percent as each coin arrives, because felt uses the same starts as the coins
  // do. The roof's path is drawn around the origin already, hence the centre of [0, 0] and the
  // scale of 1.
  const house: Layer = {
    shapes: [
      group(disc(15, 0, -72), fill(gold.plain)),
      group(...outlines('M0 -118L122 -46L-122 -46z', [0, 0], 1), fill(blue.plain)),
      group(...columns, fill(functional.white)),
      group(plate(240, 26, { y: 68, corner: 5 }), fill(blue.plain)),
      group(plate(204, 100, { y: 10 }), fill(blue.lit)),
    ],
    move: { position: TARGET, scale: felt([105, 105]) },
  };
  return withdrawal('withdrawal to a bank', [house]);
}

export function withdrawalToHand() {
  // The white screen is 18 smaller than the body both ways, which leaves a rim of 9. The heart
  // comes first, so it lies on the screen.
  const phone: Layer = {
    shapes: [
      ...heart(34, rose.plain),
      group(plate(44, 6, { y: -98, corner: 3 }), fill(functional.black_350)),
      group(plate(128, 222, { corner: 16 }), fill(functional.white)),
      group(plate(146, 240, { corner: 24 }), fill(purple.plain)),
    ],
    move: { position: TARGET, scale: felt([105, 105]), turn: 6 },
  };
  return withdrawal('withdrawal to a phone', [phone]);
}
