import { type GradientSpec, gradients } from '../../src/theme/gradients.ts';
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { mix, type Paint, paints, sparkle } from './brush.ts';
import { type Motif, motif, motifs } from './motifs.ts';

const { functional, gradient: hue } = quarlaPalette;

/** A picture to write: its size in points and what stands on it. */
export interface Picture {
  width: number;
  height: number;
  content: string;
}

type Family = keyof typeof gradients.vertical;
export type ThemeName = `${Family}${number}`;

const themeGradient = (name: ThemeName) =>
  (gradients.vertical[name.replace(/\d/g, '') as Family] as Record<string, GradientSpec>)[
    name.replace(/\D/g, '')
  ] as GradientSpec;

/** Fills the whole picture. `calm` mixes the gradient with white. */
export function ground(name: ThemeName, calm = 0) {
  const { start, end, colors, locations } = themeGradient(name);
  const stops = colors
    .map((color, index) => ({ color: mix(color, functional.white, calm), offset: locations[index] ?? 1 }))
    .sort((one, other) => one.offset - other.offset)
    .map(({ color, offset }) => `<stop offset="${offset}" stop-color="${color}"/>`);
  return (
    `<linearGradient id="ground" x1="${start.x}" y1="${start.y}" x2="${end.x}" y2="${end.y}">${stops.join('')}</linearGradient>` +
    '<rect width="100%" height="100%" fill="url(#ground)"/>'
  );
}

/** Puts a motif's 100 by 100 grid at a place of the picture. */
const at = (x: number, y: number, size: number, content: string, degrees = 0) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 100}) rotate(${degrees} 50 50)">${content}</g>`;

const glow = (x: number, y: number, r: number, opacity = 0.24) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${functional.white}" opacity="${opacity}"/>`;

const cloud = (x: number, y: number, size: number, tones = paints.paper) =>
  at(x, y, size, motifs.cloud(tones));

/** One motif and nothing behind it. */
export function spot(name: Motif, main: Paint, second: Paint, size = 40): Picture {
  return { width: size, height: size, content: at(size / 2, size / 2, size, motif(name, main, second)) };
}

/**
 * A motif among clouds and sparkles, on a theme's gradient or, with `onColour`, on that of the page. Otherwise it is for
 * white pages, where white clouds would show only their rims: it stands before a disc in its own colour.
 */
export function scene(
  name: Motif,
  main: Paint,
  second: Paint,
  {
    width = 335,
    height = 200,
    theme,
    place = 0.5,
    onColour = !!theme,
    textHeight = 0,
  }: {
    width?: number;
    height?: number;
    theme?: ThemeName;
    place?: number;
    onColour?: boolean;
    /** What a panel with text covers at the foot. */
    textHeight?: number;
  } = {},
): Picture {
  const x = width * place;
  const y = (height - textHeight) / 2;
  const unit = Math.min(height - textHeight, width * (theme ? 0.64 : 0.6));
  const star = onColour ? functional.white : hue.orange_100;
  // Half a cloud at the edge would look like a bite out of the picture.
  const wholeCloud = (middle: number, top: number, size: number) => {
    const edge = size / 2 + width * 0.03;
    return cloud(Math.min(width - edge, Math.max(edge, middle)), top, size);
  };
  const behind = onColour
    ? // On the page's own gradient a circle that the picture cuts off would show its edge.
      (theme
        ? ground(theme, 0.25) + glow(x, y, unit * 0.78, 0.16) + glow(x, y, unit * 0.52)
        : glow(x, y, unit * 0.49)) +
      // They would bite into the panel.
      (textHeight > 0
        ? ''
        : wholeCloud(x - unit * 0.72, y + unit * 0.34, unit * 0.4) +
          wholeCloud(x + unit * 0.74, y + unit * 0.24, unit * 0.48))
    : `<circle cx="${x}" cy="${y}" r="${unit * 0.48}" fill="${paints[main === 'night' ? second : main].plain}" opacity=".16"/>` +
      sparkle(x - unit * 0.66, y + unit * 0.26, unit * 0.05, paints[second].plain);
  return {
    width,
    height,
    content: [
      behind,
      at(x, y, unit * (onColour ? 0.74 : 0.7), motif(name, main, second)),
      sparkle(x - unit * 0.58, y - unit * 0.24, unit * 0.07, star),
      sparkle(x + unit * 0.54, y - unit * 0.32, unit * 0.1, star),
      sparkle(x + unit * 0.7, y - unit * 0.1, unit * 0.04, star),
    ].join(''),
  };
}

const BANNER_WIDTH = 390;

function bannerGround(colors: [string, string]): string {
  const [from, to] = colors.map((color, index) => mix(color, functional.black_100, index ? 0.12 : 0.4));
  return (
    `<linearGradient id="ground"><stop offset=".35" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    '<rect width="100%" height="100%" fill="url(#ground)"/>'
  );
}

/**
 * A strip dark enough for white text, which starts at its left. A small phone shows no more than its middle, so the motif
 * keeps away from the right edge, and from the corner below it, where a button may lie.
 */
export function banner(
  name: Motif,
  main: Paint,
  second: Paint,
  colors: [string, string],
  height: number,
): Picture {
  const x = BANNER_WIDTH * 0.765;
  const y = height * 0.28;
  const side = height * 0.32;
  return {
    width: BANNER_WIDTH,
    height,
    content:
      bannerGround(colors) +
      glow(x, y, side * 0.6, 0.14) +
      at(x, y, side * 0.94, motif(name, main, second), -6),
  };
}

/** A banner for words and a button in its middle: a motif stands on either side of the button. */
export function openBanner(
  left: [Motif, Paint, Paint],
  right: [Motif, Paint, Paint],
  colors: [string, string],
  height: number,
): Picture {
  const side = height * 0.23;
  const y = height * 0.83;
  const star = (x: number, top: number, r: number) => sparkle(x, height * top, r, functional.white);
  return {
    width: BANNER_WIDTH,
    height,
    content:
      bannerGround(colors) +
      at(BANNER_WIDTH * 0.25, y, side, motif(...left), 8) +
      at(BANNER_WIDTH * 0.75, y, side, motif(...right), -8) +
      star(BANNER_WIDTH * 0.24, 0.17, 5) +
      star(BANNER_WIDTH * 0.77, 0.14, 6.5),
  };
}

/** Several motifs drifting over a picture, each {motif, place and size in hundredths of the width, turn}. */
type Drift = [name: Motif, main: Paint, second: Paint, x: number, y: number, size: number, degrees?: number];

export function drifting(
  width: number,
  height: number,
  theme: ThemeName | undefined,
  calm: number,
  items: Drift[],
): Picture {
  const unit = width / 100;
  return {
    width,
    height,
    content:
      (theme ? ground(theme, calm) : '') +
      items
        .map(([name, main, second, x, y, size, degrees]) =>
          at(x * unit, y * unit, size * unit, motif(name, main, second), degrees),
        )
        .join(''),
  };
}

/** A motif and clouds on a card whose gradient shows around them. The card cuts off a strip at its right and at its foot. */
export function onCard(name: Motif, main: Paint, second: Paint): Picture {
  const [width, height] = [350, 262];
  const [x, y] = [155, 124];
  return {
    width,
    height,
    content:
      glow(x, y, 106) +
      at(x, y, 156, motif(name, main, second)) +
      cloud(52, 196, 68) +
      cloud(268, 190, 84) +
      sparkle(42, 62, 14, functional.white) +
      sparkle(270, 40, 20, functional.white) +
      sparkle(298, 84, 8, functional.white),
  };
}

/** Dusk over a bright ground, where a white headline stands. It changes from top to bottom only, which files keep small. */
export const veil = (opacity: number) => {
  const color = mix(hue.blue_100, functional.black_100, 0.72);
  const stops = [
    [0.2, 0],
    [0.34, 0.4],
    [0.48, 1],
    [0.8, 1],
    [1, 0.55],
  ].map(
    ([offset, share = 0]) =>
      `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity * share}"/>`,
  );
  return `<linearGradient id="veil" x2="0" y2="1">${stops.join('')}</linearGradient><rect width="100%" height="100%" fill="url(#veil)"/>`;
};

/** A large coin that bears what it is worth. */
export function worth(text: string, paint: Paint, size = 180): Picture {
  const { lit, plain, shaded } = paints[paint];
  const circles = [
    [54, 54, 41, shaded],
    [48.5, 48.5, 41, plain],
    [48.5, 48.5, 32, lit],
  ].map(([x, y, r, fill]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`);
  const letters = `<text x="48.5" y="60" text-anchor="middle" font-family="Area-Extrabold" font-size="32" fill="${mix(shaded, functional.black_100, 0.45)}">${text}</text>`;
  return { width: size, height: size, content: at(size / 2, size / 2, size, circles.join('') + letters) };
}

/** Rolling hills under a sky of clouds. */
export function hills(width: number, height: number, theme: ThemeName, sand = false): Picture {
  const [far, middle, near] = sand
    ? [hue.peach_200, hue.peach_100, hue.orange_100]
    : [hue.mint_300, hue.mint_200, hue.mint_100];
  const ridge = (top: number, dip: number, fill: string) =>
    `<path d="M0 ${height * top}C${width * 0.25} ${height * (top - dip)} ${width * 0.45} ${height * (top - dip)} ${width * 0.62} ${height * top}S${width * 0.9} ${height * (top + dip * 0.7)} ${width} ${height * (top - dip * 0.3)}V${height}H0z" fill="${fill}"/>`;
  return {
    width,
    height,
    content:
      ground(theme, 0.25) +
      glow(width * 0.76, height * 0.3, height * 0.17, 0.85) +
      cloud(width * 0.2, height * 0.28, height * 0.34) +
      cloud(width * 0.62, height * 0.46, height * 0.26) +
      ridge(0.68, 0.2, far ?? '') +
      ridge(0.8, -0.14, middle ?? '') +
      ridge(0.9, 0.1, near ?? ''),
  };
}

/** Banks of cloud along the bottom edge. */
export function clouds(
  width: number,
  height: number,
  theme: ThemeName | undefined,
  tint: Paint = 'paper',
): Picture {
  const bank = [0.02, 0.24, 0.5, 0.76, 1].map((x, index) =>
    at(
      width * x,
      height * (index % 2 ? 0.98 : 0.9),
      height * (index % 2 ? 0.95 : 0.75),
      motif('cloud', tint, tint),
    ),
  );
  return {
    width,
    height,
    content: (theme ? ground(theme) + glow(width / 2, height * 0.42, height * 0.3, 0.3) : '') + bank.join(''),
  };
}

/** Clouds here and there, to lie over any sky. */
export const floatingClouds = (width: number, height: number): Picture => ({
  width,
  height,
  content: [
    [0.12, 0.14, 0.3],
    [0.9, 0.24, 0.36],
    [0.04, 0.62, 0.34],
    [0.94, 0.78, 0.3],
  ]
    .map(([x = 0, y = 0, part = 0]) =>
      at(width * x, height * y, width * part, motif('cloud', 'paper', 'paper')),
    )
    .join(''),
});

/** A night sky with a band of light. Words can stand on its left where it is `calm`: there are no stars. */
export function stars(width: number, height: number, calm = 0): Picture {
  const band = (top: number, color: string, opacity: number) =>
    `<path d="M0 ${height * top}C${width * 0.3} ${height * (top - 0.25)} ${width * 0.6} ${height * (top + 0.2)} ${width} ${height * (top - 0.18)}V${height * (top + 0.2)}C${width * 0.6} ${height * (top + 0.5)} ${width * 0.3} ${height * (top + 0.05)} 0 ${height * (top + 0.3)}z" fill="${color}" opacity="${opacity}"/>`;
  // Scattered by a fixed rule, so that every run writes the same sky.
  const lights = Array.from({ length: 34 }, (_, index) => {
    const x = ((index * 61.8) % 100) / 100;
    const y = ((index * 27.7 + 11) % 100) / 100;
    return x < calm ? '' : sparkle(width * x, height * y, index % 6 === 0 ? 6 : 2.2, functional.white);
  });
  return {
    width,
    height,
    content:
      `<rect width="100%" height="100%" fill="${mix(functional.black_120, hue.blue_100, 0.28)}"/>` +
      band(0.3, hue.purple_100, 0.35) +
      band(0.42, hue.blue_200, 0.4) +
      band(0.56, hue.mint_100, 0.4) +
      lights.join(''),
  };
}

/** A brand that is not ours: its name in plain letters, no logo. `letters` is for places that crop it. */
export function badge(
  text: string,
  color: string,
  { width = 24, height = width, letters }: { width?: number; height?: number; letters?: number } = {},
): Picture {
  const size = letters ?? Math.min(height * 0.6, (width * 1.3) / Math.max(text.length, 3));
  return {
    width,
    height,
    content:
      `<rect width="100%" height="100%" rx="${height * 0.2}" fill="${color}"/>` +
      `<text x="50%" y="50%" dy=".36em" text-anchor="middle" font-family="Area-Extrabold" font-size="${size}" fill="${functional.white}">${text}</text>`,
  };
}

/** A motif on a full square, for places that crop to a circle. */
export function tile(
  name: Motif,
  main: Paint,
  second: Paint,
  theme: ThemeName,
  size = 60,
  share = 0.62,
): Picture {
  return {
    width: size,
    height: size,
    content: ground(theme) + at(size / 2, size / 2, size * share, motif(name, main, second)),
  };
}

/** A rounded sheet in a pale tone of one colour, with clouds and motifs on it: the large pictures of an article. */
export function panel(width: number, height: number, paint: Paint, items: Drift[]): Picture {
  const { lit, plain } = paints[paint];
  // White clouds would merge with the page, and the sheet would look torn.
  const pale = { lit: mix(lit, functional.white, 0.62), plain, shaded: lit };
  const unit = width / 100;
  const wide = Math.min(width, height);
  return {
    width,
    height,
    content:
      `<clipPath id="sheet"><rect width="${width}" height="${height}" rx="20"/></clipPath><g clip-path="url(#sheet)">` +
      `<rect width="${width}" height="${height}" fill="${mix(lit, functional.white, 0.35)}"/>` +
      `<circle cx="${width / 2}" cy="${height / 2}" r="${wide * 0.4}" fill="${mix(lit, plain, 0.2)}"/>` +
      cloud(width * 0.1, height * 0.92, wide * 0.5, pale) +
      cloud(width * 0.92, height * 0.88, wide * 0.62, pale) +
      drifting(width, height, undefined, 0, items).content +
      sparkle(width / 2 - wide * 0.44, height / 2 - wide * 0.28, 3.6 * unit, functional.white) +
      sparkle(width / 2 + wide * 0.46, height / 2 - wide * 0.3, 2.4 * unit, functional.white) +
      '</g>',
  };
}
