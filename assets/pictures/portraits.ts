/*
 * Draws head-and-shoulders portraits as SVG strings, some from looks written out by hand and the
 * rest from looks derived from a first name. A look names entries in the tables of skins, hair
 * colours, cuts and extras; bust stacks their shapes from back to front and scales the result to a
 * square of 64. Both portrait, which adds a ground, and faces, which adds a round clip, go through
 * bust. The crowd and the portraits are built while the module loads, so the constants they use
 * have to stand above them.
 */
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { area, box, circle, line, mix, tones } from './brush.ts';
import { ground, type Picture, type ThemeName } from './scenes.ts';

const { gradient: hue, functional } = quarlaPalette;
const { black_100: ink, white } = functional;

/**
 * lookOf picks a skin by its position among these keys, so adding, removing or reordering one
 * changes looks in the crowd.
 */
const skins = {
  fair: tones(mix(hue.peach_100, white, 0.52)),
  rosy: tones(mix(hue.peach_200, white, 0.3)),
  tan: tones(mix(hue.brown_100, white, 0.12)),
  brown: tones(mix(hue.brown_100, ink, 0.3)),
  deep: tones(mix(hue.brown_100, ink, 0.52)),
};

/**
 * A beard takes the same entry as the hair. Neither colour list in lookOf has 'grey', so just a
 * look written by hand can use it.
 */
const hairs = {
  black: tones(mix(functional.black_130, hue.purple_100, 0.08)),
  brown: tones(mix(hue.brown_100, ink, 0.66)),
  chestnut: tones(mix(hue.red_300, ink, 0.45)),
  ginger: tones(mix(hue.red_300, hue.orange_100, 0.35)),
  blond: tones(mix(hue.orange_100, white, 0.3)),
  grey: tones(functional.black_350),
};

type Tones = ReturnType<typeof tones>;

/** What lies behind the head, and what lies over it. */
type Hair = (tones: Tones) => [behind: string, over: string];

/**
 * Spans the width of the head, x 30 to 70, and ends at y 76, two units below the head's box.
 */
const beard = ({ plain }: Tones) =>
  area('M30 50c3 5 6 6 10 5 6-2 14-2 20 0 4 1 7 0 10-5v6c0 13-9 20-20 20s-20-7-20-20z', plain);

/**
 * Coordinates are those of bust, where the head fills x 30 to 70 and y 26 to 74. A cut with
 * nothing behind the head returns an empty string first, since bust joins both parts. `satisfies`
 * checks the entries yet keeps their literal keys, from which Look takes the allowed styles.
 */
const styles = {
  longParted: ({ plain, shaded }) => [
    area('M24 48c0-18 11-29 26-29s26 11 26 29c0 12 2 22 8 34H16c6-12 8-22 8-34z', shaded),
    area('M28 50c-2-18 8-27 22-27s24 9 22 27c-9-3-18-9-22-18-4 9-13 15-22 18z', plain),
  ],
  cropped: ({ plain }) => [
    '',
    area('M29 46c-3-16 7-25 21-25s24 9 21 25c-2-5-4-8-5-11-10 2-22 2-32 0-1 3-3 6-5 11z', plain),
  ],
  bun: ({ plain, shaded, lit }) => [
    circle(50, 15, 12, shaded),
    area('M28 49c-3-18 8-28 22-28s25 10 22 28c-3-8-9-14-22-15-13 1-19 7-22 15z', plain) +
      line('M43 12a8 8 0 0 1 6-4', lit, 2.5),
  ],
  swept: ({ plain, lit }) => [
    '',
    area('M29 47c-6-17 2-29 20-30 15-1 27 9 22 30-2-5-4-8-5-11-14 2-23-1-28-5-3 4-7 9-9 16z', plain) +
      line('M42 24c7-3 15-2 19 2', lit, 2.5),
  ],
  bob: ({ plain, shaded }) => [
    area('M23 46c0-17 11-27 27-27s27 10 27 27v20c0 5-4 8-9 8H32c-5 0-9-3-9-8z', shaded),
    area(
      'M25 47c-2-17 10-26 25-26s27 9 25 26v17c0 3-2 5-4 5-1-8-2-16-3-23-12 2-24 2-36 0-1 7-2 15-3 23-2 0-4-2-4-5z',
      plain,
    ),
  ],
  curls: ({ plain, shaded }) => [
    [
      [28, 34, 13],
      [22, 50, 13],
      [24, 66, 12],
      [72, 34, 13],
      [78, 50, 13],
      [76, 66, 12],
      [40, 24, 14],
      [60, 24, 14],
    ]
      .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, shaded))
      .join(''),
    [
      [35, 31, 9],
      [46, 27, 10],
      [58, 28, 10],
      [67, 34, 8],
    ]
      .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, plain))
      .join(''),
  ],
  afro: ({ plain, shaded }) => [
    circle(50, 38, 33, shaded),
    area('M29 46c0-14 8-21 21-21s21 7 21 21c-6-7-12-9-21-9s-15 2-21 9z', plain),
  ],
  thinning: ({ plain, shaded }) => [
    box(25, 33, 50, 29, 12, shaded),
    line('M42 31c5-3 11-3 16 0', plain, 2.5),
  ],
  // The lit band, y 33 to 44, is painted after the cap to cover its straight lower edge at y 38.
  beanie: ({ plain, shaded, lit }) => [
    '',
    area('M28 38c0-16 9-24 22-24s22 8 22 24z', plain) +
      box(25, 33, 50, 11, 5, lit) +
      circle(50, 12, 6, shaded),
  ],
  // Each band is centred on the end of its braid: the left braid ends at x 26 - 3 = 23, and its
  // band runs from 19 to 27.
  braids: ({ plain, shaded, lit }) => [
    line('M26 54c-4 8-5 16-3 26M74 54c4 8 5 16 3 26', shaded, 10) + line('M19 80h8M73 80h8', lit, 4),
    area('M28 50c-3-18 8-28 22-28s25 10 22 28c-4-10-12-14-22-18-10 4-18 8-22 18z', plain),
  ],
  fringe: ({ plain, shaded, lit }) => [
    area('M24 46c0-17 11-27 26-27s26 10 26 27v12c0 4-3 6-6 6H30c-3 0-6-2-6-6z', shaded),
    area('M28 45c-2-15 8-23 22-23s24 8 22 23c-5-1-8-4-10-8-9 5-22 7-34 8z', plain) +
      line('M40 27c5-2 12-2 17 1', lit, 2.5),
  ],
} satisfies Record<string, Hair>;

/**
 * Centred on an eye of bust, which paints the eyes later so that the translucent white doesn't
 * veil them.
 */
const lens = (x: number) =>
  `<circle cx="${x}" cy="48" r="6.3" fill="${white}" fill-opacity=".3" stroke="${ink}" stroke-width="1.9"/>`;

const extras = {
  glasses: lens(42) + lens(58) + line('M48.500 47q1.5-1.2 3 0M35.500 47l-5-1M64.500 47l5-1', ink, 1.9),
  earrings: circle(28, 60, 2.6, hue.orange_100) + circle(72, 60, 2.6, hue.orange_100),
};

/** These need the picture's whole height. */
const tall = ['bun', 'afro', 'beanie', 'curls'];

interface Look {
  skin: keyof typeof skins;
  /**
   * With 'beanie' the colour shows in a beard alone, because the cap is drawn in the tones of the
   * clothes.
   */
  hair: [style: keyof typeof styles, color: keyof typeof hairs];
  /** What stands on the head instead of hair has the colour of the clothes. */
  wears: string;
  /**
   * Read by portrait for the ground; faces ignores it and puts a coloured disc of its own behind
   * the head.
   */
  behind: ThemeName;
  bearded?: boolean;
  with?: keyof typeof extras;
}

/** Head and shoulders, for a square of 64. */
function bust({ skin, hair: [style, color], wears, bearded, with: extra }: Look): string {
  const { plain, shaded } = skins[skin];
  const clothes = tones(wears);
  const [back, front] = styles[style](style === 'beanie' ? clothes : hairs[color]);
  // Later shapes cover earlier ones: back hair goes under the clothes, and the head over the neck
  // and the inner halves of the ears. Eyes and mouth come last to stay visible over lenses and
  // beard; on a beard the mouth turns white to stand out.
  const content =
    back +
    area('M12 110c0-25 14-33 38-33s38 8 38 33z', clothes.plain) +
    area('M50 77c24 0 38 8 38 33H50z', clothes.shaded) +
    area('M41 64h18v12c0 7-4 10-9 10s-9-3-9-10z', shaded) +
    circle(29.5, 51, 4.5, shaded) +
    circle(70.5, 51, 4.5, shaded) +
    box(30, 26, 40, 48, 20, plain) +
    (bearded ? beard(hairs[color]) : '') +
    front +
    (extra ? extras[extra] : '') +
    circle(42, 48, 2.5, ink) +
    circle(58, 48, 2.5, ink) +
    line('M43.500 58a7 7 0 0 0 13 0', bearded ? white : ink, 2.9);
  // The transform maps (50, 54) to (32, 33). The bun's top, at y 15 - 12 = 3, lands at 33 - 51 ×
  // 0.64 = 0.36, just inside the square; at 0.74 it would land at -4.74, outside it.
  const close = tall.includes(style) ? 0.64 : 0.74;
  return `<g transform="translate(32 33) scale(${close}) translate(-50 -54)">${content}</g>`;
}

const portrait = (look: Look): Picture => ({
  width: 64,
  height: 64,
  content: ground(look.behind, 0.2) + bust(look),
});

/** Picks from lists by a name, and the same each time. */
function chooser(name: string) {
  // Hashes the name to a number below 1,000,003: 'Kit' goes through 292 and 9157 to 283983.
  let seed = Array.from(name).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003, 7);
  return <T>(list: readonly T[]): T => {
    // Each pick advances the shared seed, so its result depends on how many picks came before. The
    // product stays below 2^53 and is therefore exact. For 'Kit' the first step gives 823241511,
    // which modulo five skins is 1, 'rosy'. An empty list would yield undefined.
    seed = (seed * 48_271) % 2_147_483_647;
    return list[seed % list.length] as T;
  };
}

/** Anybody's look, drawn from the name. */
function lookOf(name: string, cuts: readonly (keyof typeof styles)[], mayHaveBeard: boolean): Look {
  const pick = chooser(name);
  const skin = pick(Object.keys(skins) as (keyof typeof skins)[]);
  const colors: readonly (keyof typeof hairs)[] =
    skin === 'brown' || skin === 'deep'
      ? ['black', 'black', 'brown']
      : ['brown', 'chestnut', 'black', 'blond', 'ginger'];
  // The properties are evaluated in this order, so moving a pick changes the crowd. Repeated
  // values raise the odds of a choice. Without mayHaveBeard the && skips one draw, and `with` uses
  // the draw the beard would have had.
  return {
    skin,
    hair: [pick(cuts), pick(colors)],
    wears: pick([
      hue.mint_200,
      hue.orange_100,
      hue.rose_100,
      hue.purple_400,
      hue.blue_100,
      hue.pink_100,
      white,
    ]),
    behind: pick(['simple2', 'simple3', 'simple4', 'dual6'] as const),
    bearded: mayHaveBeard && pick([true, false, false]),
    with: pick([undefined, undefined, 'glasses', mayHaveBeard ? undefined : 'earrings'] as const),
  };
}

const names = (list: string) => list.split(' ');

/**
 * Two lists of 24 names make 48 looks, and faces relies on that number and on this order. A name
 * standing in both lists would be kept once, with the later look.
 */
const crowd: Record<string, Look> = Object.fromEntries([
  ...names(
    'Anna Anouk Bea Carla Dalia Elif Fay Greta Ines Jada Kira Leila Mae Nora Olga Priya Rhea Sue Tess Uma Vera Wren Yara Zoe',
  ).map((name) => [
    name,
    lookOf(name, ['longParted', 'bun', 'bob', 'curls', 'fringe', 'braids', 'afro'], false),
  ]),
  ...names(
    'Abel Bruno Cem Diego Emil Felix Gus Hugo Idris Jonas Kit Leo Milo Nico Omar Pablo Rolf Sam Theo Ulf Viktor Wes Yann Zeno',
  ).map((name) => [name, lookOf(name, ['cropped', 'swept', 'beanie', 'curls', 'afro'], true)]),
]);

/** The sandbox's members by first name. Those who are missing have no picture. */
export const portraits: Record<string, Picture> = {
  'ada.jpg': portrait({ skin: 'tan', hair: ['longParted', 'brown'], wears: hue.mint_200, behind: 'simple4' }),
  'ben.jpg': portrait({
    skin: 'deep',
    hair: ['cropped', 'black'],
    wears: hue.orange_100,
    behind: 'dual6',
    bearded: true,
  }),
  'cleo.jpg': portrait({
    skin: 'brown',
    hair: ['bun', 'black'],
    wears: hue.rose_100,
    behind: 'simple2',
    with: 'earrings',
  }),
  'dan.jpg': portrait({
    skin: 'fair',
    hair: ['swept', 'blond'],
    wears: hue.mint_200,
    behind: 'simple3',
  }),
  'eva.jpg': portrait({ skin: 'rosy', hair: ['bob', 'blond'], wears: hue.purple_400, behind: 'simple4' }),
  'gia.jpg': portrait({ skin: 'rosy', hair: ['curls', 'chestnut'], wears: white, behind: 'dual6' }),
  'hana.jpg': portrait({
    skin: 'fair',
    hair: ['fringe', 'chestnut'],
    wears: hue.blue_100,
    behind: 'simple2',
    with: 'glasses',
  }),
  'ivo.jpg': portrait({
    skin: 'rosy',
    hair: ['thinning', 'grey'],
    wears: functional.black_130,
    behind: 'simple4',
    bearded: true,
    with: 'glasses',
  }),
  'jo.jpg': portrait({ skin: 'fair', hair: ['fringe', 'black'], wears: hue.rose_100, behind: 'dual6' }),
  'kai.jpg': portrait({ skin: 'tan', hair: ['beanie', 'brown'], wears: functional.blue, behind: 'simple3' }),
  'lia.jpg': portrait({ skin: 'fair', hair: ['braids', 'ginger'], wears: hue.blue_200, behind: 'simple2' }),
  'noa.jpg': portrait({
    skin: 'deep',
    hair: ['afro', 'black'],
    wears: hue.pink_100,
    behind: 'simple4',
    with: 'earrings',
  }),
  ...Object.fromEntries(
    Object.entries(crowd).map(([name, look]) => [`${name.toLowerCase()}.jpg`, portrait(look)]),
  ),
};

/** Round faces of the crowd around a page's words, each {place of its middle, size}. */
export function faces(places: [x: number, y: number, size: number][]): string {
  const behind = [hue.blue_200, hue.pink_100, hue.orange_100, hue.mint_200, hue.purple_200];
  return places
    .map(([x, y, size], index) => {
      // Since 7 and 48 share no factor, nobody repeats within 48 places, and the steps mix both
      // lists: the first five are Anna, Greta, Olga, Wren and Emil.
      const look = Object.values(crowd)[(index * 7) % 48];
      // The clip is measured in the coordinates of the group that refers to it, so a radius of 32
      // fits any size. The place [100, 80, 32] becomes translate(84 64) scale(0.5), which puts
      // (32, 32) at (100, 80). The ids count from 0 in each call and differ within one result.
      return (
        `<clipPath id="face${index}"><circle cx="32" cy="32" r="32"/></clipPath>` +
        `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 64})" clip-path="url(#face${index})">` +
        `${circle(32, 32, 32, behind[index % behind.length] ?? white)}${look ? bust(look) : ''}</g>`
      );
    })
    .join('');
}
