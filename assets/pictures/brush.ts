/*
 * Turns palette colours into shaded tones and numbers into pieces of SVG markup, from which the
 * pictures are put together. `mix` feeds `tones`, `tones` fills `paints`, and the larger shapes
 * take one such set of tones. The shape helpers return plain strings, to be joined with `+`; what
 * comes later in the string is painted on top.
 */
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';

const { gradient: hue, functional } = quarlaPalette;
export const ink = functional.black_100;
export const white = functional.white;

/** Mixes two colours: 0 gives the first, 1 the second. */
export function mix(one: string, other: string, share: number) {
  // Needs the long form `#rrggbb`. From `#fff` the blue part would be an empty slice, which parses
  // to NaN and ends up in the colour's text.
  const channel = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16);
  const mixed = [1, 3, 5].map((at) =>
    Math.round(channel(one, at) * (1 - share) + channel(other, at) * share),
  );
  // The padding keeps two digits for a small channel: 10 becomes `0a`, not `a`. A share outside 0
  // to 1 could push a channel below 0 or past `ff`.
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** A motif is flat: each colour comes as a lit, a plain and a shaded tone. */
export const tones = (color: string) => ({
  lit: mix(color, white, 0.45),
  plain: color,
  shaded: mix(color, ink, 0.14),
});

/**
 * Worked out while the module loads, so `ink`, `white` and `tones` must stand above it. `paper`
 * and `night` set their tones by hand: the lit tone of `paper` is white itself.
 */
export const paints = {
  gold: tones(hue.orange_100),
  peach: tones(hue.peach_100),
  rose: tones(hue.rose_100),
  pink: tones(hue.pink_100),
  purple: tones(hue.purple_400),
  periwinkle: tones(hue.periwinkle_200),
  blue: tones(hue.blue_100),
  sky: tones(hue.blue_200),
  mint: tones(hue.mint_200),
  green: tones(hue.green_100),
  silver: tones(hue.gray_100),
  platinum: tones(mix(hue.purple_200, hue.blue_200, 0.3)),
  paper: {
    lit: white,
    plain: functional.black_500,
    shaded: mix(functional.black_400, hue.periwinkle_200, 0.25),
  },
  night: {
    lit: mix(functional.black_130, white, 0.25),
    plain: functional.black_130,
    shaded: functional.black_120,
  },
};
export type Paint = keyof typeof paints;
export type Tones = (typeof paints)[Paint];

export const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
export const box = (x: number, y: number, width: number, height: number, r: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"/>`;
export const area = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
export const line = (d: string, color: string, width = 4) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const turned = (degrees: number, content: string) =>
  `<g transform="rotate(${degrees} 50 50)">${content}</g>`;

/** The four-pointed sparkle of the logo. */
export function sparklePath(x: number, y: number, r: number) {
  const far = r * 0.36;
  const near = r * 0.18;
  // Four curves, from the top clockwise. With a radius of 50 the control points lie 18 and 9 from
  // the middle, which draws the sides inwards and leaves the points sharp.
  return `M${x} ${y - r}C${x + near} ${y - far} ${x + far} ${y - near} ${x + r} ${y}C${x + far} ${y + near} ${x + near} ${y + far} ${x} ${y + r}C${x - near} ${y + far} ${x - far} ${y + near} ${x - r} ${y}C${x - far} ${y - near} ${x - near} ${y - far} ${x} ${y - r}z`;
}

export const sparkle = (x: number, y: number, r: number, fill: string) => area(sparklePath(x, y, r), fill);

/** Of hair. */
export const chestnut = mix(hue.red_300, ink, 0.45);

/** The smile that many of the motifs wear. */
export const face = (x: number, y: number, size = 1, color = ink) =>
  circle(x - 7 * size, y - 3 * size, 2.1 * size, color) +
  circle(x + 7 * size, y - 3 * size, 2.1 * size, color) +
  line(
    `M${x - 6 * size} ${y + 4 * size}a${6.6 * size} ${6.6 * size} 0 0 0 ${12 * size} 0`,
    color,
    2.6 * size,
  );

/** For pages that bring bad news. */
export const sorryFace = (x: number, y: number) =>
  circle(x - 7, y - 3, 2.1, ink) +
  circle(x + 7, y - 3, 2.1, ink) +
  line(`M${x - 4} ${y + 6}a4.6 4.6 0 0 1 8 0`, ink, 2.6);

export const coin = (x: number, y: number, r: number, { lit, plain, shaded }: Tones) =>
  circle(x + r * 0.1, y + r * 0.1, r, shaded) +
  circle(x - r * 0.04, y - r * 0.04, r, plain) +
  circle(x - r * 0.04, y - r * 0.04, r * 0.76, lit) +
  sparkle(x - r * 0.04, y - r * 0.04, r * 0.52, plain);

export const heartPath =
  'M50 84 18.5 52.500a19.5 19.5 0 0 1 0-27.6 19.5 19.5 0 0 1 27.6 0L50 28.800l3.9-3.900a19.5 19.5 0 0 1 27.6 0 19.5 19.5 0 0 1 0 27.600z';
export const heartRight = 'M50 84V28.800l3.9-3.900a19.5 19.5 0 0 1 27.6 0 19.5 19.5 0 0 1 0 27.600z';
const cloudPath = 'M26 76a17 17 0 0 1-1.5-33.900A25 25 0 0 1 72 37.5 19.5 19.5 0 0 1 74 76z';
/**
 * The same outline twice: the lit copy, moved 2 left and 3 up, leaves a shaded rim at the lower
 * right.
 */
export const cloud = ({ lit, shaded }: Tones) =>
  `${area(cloudPath, shaded)}<g transform="translate(-2 -3)">${area(cloudPath, lit)}</g>`;

export const cross = (main: Tones) =>
  circle(50, 50, 44, main.plain) + line('M34 34l32 32M66 34 34 66', white, 9);
