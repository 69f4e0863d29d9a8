// With its ending: the scripts that draw the pictures run this file in plain Node.js.
import { quarlaPalette } from './quarlaPalette.ts';

/**
 * x runs from 0 at the left edge to 1 at the right, y from 0 at the top to 1 at the bottom.
 */
interface Point {
  x: number;
  y: number;
}

/** One linear gradient. Points are fractions of the painted box; `colors` and `locations` are equally long. */
export interface GradientSpec {
  start: Point;
  end: Point;
  colors: string[];
  /**
   * locations[i] is the place of colors[i] on the way from start (0) to end (1), so the order of
   * both arrays must match.
   */
  locations: number[];
}

/** One gradient painted along the width (horizontal) and along the height (vertical). */
type Pair = Record<'horizontal' | 'vertical', GradientSpec>;

/**
 * The first call fixes the direction and the second fills in colours and stops, which lets the
 * four directions below share one shape.
 */
const line = (from: Point, to: Point) => (colors: string[], locations: number[]) => ({
  start: from,
  end: to,
  colors,
  locations,
});

const topLeft = { x: 0, y: 0 };
const topRight = { x: 1, y: 0 };
const bottomLeft = { x: 0, y: 1 };

const across = line(topLeft, topRight);
/**
 * Stops count from the right edge here, so a stop at 0.2 lies at x = 0.8.
 */
const leftward = line(topRight, topLeft);
const downward = line(topLeft, bottomLeft);
const upward = line(bottomLeft, topLeft);

/**
 * The first colour lies towards the left or the top. The height takes the stops of the width
 * unless it has its own.
 */
const forward = (colors: string[], horizontal: number[], vertical = horizontal): Pair => ({
  horizontal: across(colors, horizontal),
  vertical: downward(colors, vertical),
});

/**
 * The first colour lies towards the right or the bottom: in multi 4, purple_300 sits at x = 1 -
 * 0.019 = 0.981 across and at y = 1 - 0.035 = 0.965 down.
 */
const backward = (colors: string[], horizontal: number[], vertical = horizontal): Pair => ({
  horizontal: leftward(colors, horizontal),
  vertical: upward(colors, vertical),
});

/** The pale card washes run along the width in both forms. */
const wash = (colors: string[], locations: number[]): Pair => ({
  horizontal: across(colors, locations),
  vertical: across(colors, locations),
});

const { gradient: hue } = quarlaPalette;

/**
 * The numbers are the keys that callers use, so a new gradient takes a new number. A first stop
 * above 0 leaves a plain stretch before the blend: dual 1 across is blue_400 up to 0.5573 of the
 * width. Dual 12 is written out because its halves differ in colour order as well as direction;
 * its upward stops 0.4064 and 0.0009 lie at y = 0.5936 and 0.9991, the places dual 6 uses for the
 * same colours. Multi 12 names purple_200 twice to keep it plain up to 0.1927.
 */
const families = {
  dual: {
    1: forward([hue.blue_400, hue.pink_100], [0.5573, 0.9992], [0.5728, 0.9991]),
    2: forward([hue.mint_200, hue.pink_100], [0.5322, 0.9636], [0.5312, 0.9991]),
    3: forward([hue.teal_100, hue.rose_200], [0.3129, 0.9237], [0.347, 0.9939]),
    4: forward([hue.blue_100, hue.red_300], [0.6177, 0.9439], [0.5312, 0.9939]),
    5: forward([hue.purple_100, hue.brown_100], [0.6677, 0.9182], [0.4741, 0.9939]),
    6: forward([hue.orange_100, hue.pink_300], [0.6191, 0.9725], [0.5936, 0.9991]),
    7: forward([hue.pink_100, hue.blue_400], [0.6139, 0.9985], [0.5572, 0.9939]),
    8: forward([hue.pink_100, hue.mint_200], [0.6361, 0.942], [0.5312, 0.9991]),
    9: forward([hue.rose_200, hue.teal_100], [0.6641, 0.9554], [0.5832, 0.9991]),
    10: forward([hue.red_300, hue.blue_100], [0.6733, 1], [0.5624, 0.9939]),
    11: forward([hue.brown_100, hue.purple_100], [0.6677, 1], [0.5572, 0.9991]),
    12: {
      horizontal: across([hue.pink_300, hue.orange_100], [0.6503, 0.9986]),
      // Stops in descending order: whoever paints a gradient sorts them first.
      vertical: upward([hue.orange_100, hue.pink_300], [0.4064, 0.0009]),
    },
  },
  multi: {
    1: forward(
      [hue.orange_100, hue.pink_300, hue.periwinkle_100, hue.blue_200],
      [0.4942, 0.6601, 0.8001, 0.9504],
      [0.4952, 0.6615, 0.8012, 0.9513],
    ),
    2: forward(
      [hue.blue_300, hue.periwinkle_100, hue.mint_200, hue.green_100],
      [0, 0.4721, 0.7375, 0.9126],
      [0.044, 0.527, 0.7909, 0.9978],
    ),
    3: backward(
      [hue.purple_300, hue.mint_300, hue.blue_400, hue.teal_100],
      [0.02, 0.1679, 0.3338, 0.4841],
      [0.032, 0.1691, 0.335, 0.4854],
    ),
    4: backward(
      [hue.purple_300, hue.yellow_400, hue.pink_300, hue.green_100],
      [0.019, 0.2871, 0.4737, 0.676],
      [0.035, 0.267, 0.3776, 0.6339],
    ),
    5: backward(
      [hue.purple_300, hue.lime_400, hue.rose_200, hue.yellow_100],
      [0.017, 0.2039, 0.375, 0.5461],
      [0.03, 0.2052, 0.3595, 0.5474],
    ),
    6: backward(
      [hue.red_200, hue.rose_200, hue.pink_300, hue.orange_100],
      [0.014, 0.2036, 0.3747, 0.5458],
      [0.03, 0.2052, 0.3763, 0.5474],
    ),
    7: forward(
      [hue.red_100, hue.peach_100, hue.orange_200, hue.pink_500],
      [0, 0.53, 0.84, 1],
      [0.085, 0.5162, 0.8131, 0.9664],
    ),
    8: forward(
      [hue.lime_100, hue.green_300, hue.teal_200, hue.yellow_400, hue.pink_500],
      [0, 0.18, 0.5, 0.85, 1],
      [0.2214, 0.3331, 0.5317, 0.7489, 0.8419],
    ),
    9: backward(
      [hue.green_200, hue.purple_200, hue.teal_200, hue.yellow_200, hue.pink_300],
      [0, 0.18, 0.31, 0.69, 1],
      [0.1356, 0.2729, 0.372, 0.6618, 0.8981],
    ),
    10: backward(
      [hue.pink_200, hue.orange_200, hue.taupe_100, hue.periwinkle_300, hue.mint_100],
      [0, 0.47, 0.64, 0.75, 1],
      [0.1426, 0.5133, 0.6474, 0.7341, 0.9313],
    ),
    11: forward(
      [hue.green_200, hue.teal_200, hue.lime_300, hue.yellow_200, hue.peach_200, hue.rose_300],
      [0, 0.2708, 0.5208, 0.69, 0.8594, 1],
    ),
    12: backward([hue.purple_200, hue.purple_200, hue.teal_200, hue.yellow_200], [0, 0.1927, 0.5104, 0.69]),
  },
  simple: {
    1: forward([hue.lime_200, hue.yellow_300], [0, 1]),
    2: forward([hue.pink_400, hue.purple_400], [0, 1]),
    3: forward([hue.pink_400, hue.rose_100], [0, 1]),
    4: forward([hue.blue_500, hue.periwinkle_200], [0, 1]),
    5: forward([hue.gray_100, hue.gray_200, hue.gray_300], [0, 0.4635, 1]),
  },
  card: {
    1: wash(
      ['#F8FAFC', '#D7DBF0', '#D2D1ED', '#D3CCEF', '#C7D3EB', '#C4E7EA', '#E9F3F4', '#FAFAFA'],
      [0.09, 0.27, 0.35, 0.47, 0.59, 0.69, 0.87, 1],
    ),
    2: wash(
      ['#F2F7FF', '#EFF2F7', '#E4E6EF', '#DEE0EB', '#DFE1EB', '#E5E7EF', '#F4F5F7', '#FAFAFB'],
      [0.09, 0.27, 0.35, 0.47, 0.59, 0.69, 0.87, 1],
    ),
    3: wash(
      [
        '#EEF2F6',
        '#E9EBF3',
        '#E9EBF3',
        '#E5DEDB',
        '#FBB8C8',
        '#F8C2C2',
        '#F7D7CF',
        '#F5EDE8',
        '#EDEFF4',
        '#F4F5F8',
      ],
      [0, 0.05, 0.1, 0.3, 0.47, 0.59, 0.69, 0.78, 0.87, 1],
    ),
  },
};

/**
 * Derived from the object, so a new family or number is typed without further edits.
 */
type Families = typeof families;
/**
 * Keeps the keys of each family, so asking for a number that the family lacks is a type error.
 */
type Oriented = { [Family in keyof Families]: Record<keyof Families[Family], GradientSpec> };

/**
 * Takes one half of each pair and keeps the family and number: dual 1 under 'vertical' is its
 * downward spec.
 */
function oriented(orientation: keyof Pair): Oriented {
  // Object.entries turns the number keys into strings, '2' for 2. Looking up by number still
  // works, since JavaScript property keys are strings.
  const entries = Object.entries(families).map(([family, members]) => [
    family,
    Object.fromEntries(Object.entries<Pair>(members).map(([member, pair]) => [member, pair[orientation]])),
  ]);
  // Object.fromEntries forgets the exact keys, hence the cast. It holds as long as the mapping
  // above carries over each family and member under its own key.
  return Object.fromEntries(entries) as Oriented;
}

/** The app's gradients by direction, family and number: `gradients.horizontal.multi[2]`. */
export const gradients = { horizontal: oriented('horizontal'), vertical: oriented('vertical') };
