/*
 * Draws a shop's logo, banner, party poster and gift card as SVG content from its name, slug,
 * colour and symbol. Where looks vary, a number derived from the slug chooses from a fixed list,
 * so a shop keeps its looks from run to run. Symbols stay names in braces until the build script
 * swaps them for characters, and that script's page also supplies the mark class and the font
 * families. Gradient ids repeat between pictures, which works because the page holds one picture
 * at a time.
 */
import type { ListedShop } from '../../sandbox/world/shopList.ts';
import { mix } from '../pictures/brush.ts';
import type { Picture } from '../pictures/scenes.ts';

const white = '#ffffff';
const ink = '#10131a';

/** Turns a shop's name into one of a few choices, the same in every run. */
function pick<Choice>(choices: readonly Choice[], { slug }: ListedShop, salt = 0): Choice {
  // The salt changes the weights, so one shop's choices differ between lists: "ab" gives 97*3 +
  // 98*4 = 683 with salt 0 and 1 + 97*4 + 98*5 = 879 with salt 1. Adding or reordering choices
  // gives existing shops other looks.
  const sum = [...slug].reduce((total, letter, at) => total + letter.charCodeAt(0) * (at + 3 + salt), salt);
  return choices[sum % choices.length] as Choice;
}

/** The shop's symbol, centred on a point. */
const mark = ({ mark: name }: ListedShop, x: number, y: number, size: number, fill: string, more = '') =>
  `<text x="${x}" y="${y}" class="mark" font-size="${size}" fill="${fill}" ${more}>{${name}}</text>`;

const escaped = (text: string) => text.replaceAll('&', '&amp;');

const faces = [
  'font-family="Black"',
  'font-family="Black" letter-spacing="-1.2"',
  'font-family="Wide" letter-spacing="-.6"',
  'font-family="Narrow" letter-spacing="1.4" style="text-transform:uppercase"',
  'font-family="Slanted" letter-spacing="-.8"',
  'font-family="Light" letter-spacing=".4" style="text-transform:lowercase"',
];

/** Light colours carry dark symbols. */
function inkOn(color: string) {
  // Needs the form #rrggbb; a short #fc0 would yield NaN and so white. #ffcc00 weighs about 196
  // and gets ink, #3366cc about 98 and gets white.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return red * 0.299 + green * 0.587 + blue * 0.114 > 165 ? ink : white;
}

const slope = (from: string, to: string) =>
  `<linearGradient id="slope" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * The looks below use 32 and 64 as literals, so changing this alone would resize the canvas but
 * not the drawing.
 */
const LOGO = 64;

/** Everything that matters stays in the circle to which the app crops it. */
const logoLooks: ((shop: ListedShop) => string)[] = [
  (shop) => mark(shop, 32, 32, 38, inkOn(shop.color)),
  (shop) =>
    `<path d="M0 64 64 0v64z" fill="${mix(shop.color, ink, 0.22)}"/>${mark(shop, 32, 32, 37, inkOn(shop.color))}`,
  (shop) => `<circle cx="32" cy="32" r="23" fill="${white}"/>${mark(shop, 32, 32, 31, shop.color)}`,
  (shop) =>
    `${slope(mix(shop.color, white, 0.28), mix(shop.color, ink, 0.2))}<rect width="64" height="64" fill="url(#slope)"/>${mark(shop, 32, 32, 38, white)}`,
  (shop) =>
    `<circle cx="32" cy="32" r="27" fill="none" stroke="${mix(shop.color, white, 0.55)}" stroke-width="1.6"/>${mark(shop, 32, 32, 33, mix(shop.color, white, 0.9))}`,
  (shop) =>
    `${mark(shop, 32, 22, 24, mix(shop.color, white, 0.7))}<text x="32" y="49" text-anchor="middle" font-family="Black" font-size="19" fill="${inkOn(shop.color)}">${initials(shop)}</text>`,
];

/**
 * "The Salt & Pepper" becomes "SP", a single word gives one letter. The split drops ampersands, so
 * the result needs no escaping.
 */
const initials = ({ name }: ListedShop) =>
  name
    .replace(/^The /, '')
    .split(/[ &-]+/)
    .slice(0, 2)
    .map((word) => word[0])
    .join('')
    .toUpperCase();

export const logo = (shop: ListedShop): Picture => ({
  width: LOGO,
  height: LOGO,
  content: `<rect width="64" height="64" fill="${shop.color}"/>${pick(logoLooks, shop)(shop)}`,
});

/** The symbol scattered as on wrapping paper. */
function paper(shop: ListedShop, width: number, height: number, size: number, fill: string, opacity: number) {
  // At size 26 the columns lie 49.4 apart and the rows 39.52, with odd rows shifted by half a
  // step. Both loops run past the frame, so that the pattern reaches the right and lower edges.
  const step = size * 1.9;
  const marks: string[] = [];
  for (let row = 0; row * step * 0.8 < height + size; row += 1) {
    for (let column = 0; column * step < width + step; column += 1) {
      const x = column * step + (row % 2) * (step / 2);
      const y = row * step * 0.8;
      // From column to column the turn goes through -18, 9, -9, 18 and 0 degrees, then repeats.
      const turn = ((row * 5 + column * 3) % 5) * 9 - 18;
      marks.push(mark(shop, x, y, size, fill, `transform="rotate(${turn} ${x} ${y})"`));
    }
  }
  return `<g opacity="${opacity}">${marks.join('')}</g>`;
}

const rays = (x: number, y: number, fill: string) =>
  Array.from({ length: 12 }, (_, at) => {
    // A length of 600 exceeds the diagonal of either frame, so no ray ends inside the picture.
    const end = (turn: number) => `${x + 600 * Math.cos(turn)} ${y + 600 * Math.sin(turn)}`;
    // A ray starts every 30 degrees and is 15 wide, which leaves equal gaps.
    const turn = (at * Math.PI) / 6;
    return `<path d="M${x} ${y}L${end(turn)} ${end(turn + Math.PI / 12)}z" fill="${fill}"/>`;
  }).join('');

interface Frame {
  width: number;
  height: number;
}
const WIDE: Frame = { width: 300, height: 200 };
const UPRIGHT: Frame = { width: 240, height: 300 };

/**
 * Each ground lies over the slope that stage paints first. The hills are drawn 300 wide and 200
 * high, so they are moved down by the rest of a taller frame; a wider one would show a gap. The
 * discs go from large to small, as a later one covers the earlier.
 */
const grounds: ((shop: ListedShop, x: number, y: number, frame: Frame) => string)[] = [
  (_, x, y) => `<g opacity=".16">${rays(x, y, white)}</g>`,
  (shop, _x, _y, { width, height }) => paper(shop, width, height, 26, white, 0.13),
  ({ color }, _x, _y, { height }) =>
    `<g transform="translate(0 ${height - 200})"><path d="M0 128c60-44 110 22 170-8s90-34 130-14v94H0z" fill="${mix(color, ink, 0.2)}"/><path d="M0 158c70-30 120 14 190-8s70-16 110-4v54H0z" fill="${mix(color, ink, 0.36)}"/></g>`,
  ({ color }, x, y) =>
    [118, 92, 66]
      .map((r, at) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${mix(color, white, 0.08 + at * 0.09)}"/>`)
      .join(''),
];

/** A symbol with its shadow, on the shop's ground. The lower edge stays calm: words and a button lie over it. */
function stage(
  shop: ListedShop,
  frame: Frame,
  x: number,
  y: number,
  size: number,
  fill: string,
  beside: string,
) {
  const { color } = shop;
  const { width, height } = frame;
  // Order matters: the shadow goes under the symbol, and the dark veil comes last to dim
  // everything at the foot. Its stops name no colour and are therefore black, clear down to 55% of
  // the height and half opaque at the bottom. Salt 2 is fixed here, so a shop's banner and poster
  // share one kind of ground.
  return {
    ...frame,
    content:
      `${slope(mix(color, white, 0.22), mix(color, ink, 0.12))}<rect width="${width}" height="${height}" fill="url(#slope)"/>` +
      pick(grounds, shop, 2)(shop, x, y, frame) +
      mark(shop, x + size / 26, y + size / 20.8, size, mix(color, ink, 0.45), 'opacity=".35"') +
      mark(shop, x, y, size, fill) +
      beside +
      `<linearGradient id="calm" x2="0" y2="1"><stop offset=".55" stop-opacity="0"/><stop offset="1" stop-opacity=".5"/></linearGradient><rect width="${width}" height="${height}" fill="url(#calm)"/>`,
  };
}

const small = (shop: ListedShop, x: number, y: number, size: number, share: number, degrees: number) =>
  mark(shop, x, y, size, mix(shop.color, white, share), `transform="rotate(${degrees} ${x} ${y})"`);

export function banner(shop: ListedShop): Picture {
  const x = pick([86, 150, 214], shop, 1);
  // The remainder by the frame's width brings a small symbol back in at the left: with x at 214
  // they land at 32 and 104, with x at 86 at 204 and 276.
  const beside =
    small(shop, (x + 118) % 300, 40, 30, 0.62, 14) + small(shop, (x + 190) % 300, 106, 38, 0.5, -12);
  return stage(shop, WIDE, x, 76, 104, white, beside);
}

/**
 * A party's page shows the middle of its width, a wide panel the middle of its height: the symbols lie where both show
 * them whole. They are never white, since white words lie over them.
 */
export function partyPoster(shop: ListedShop): Picture {
  // Unturned, the three symbols span about 60 to 183 across and 74 to 183 down, which leaves the
  // lower third free.
  const beside = small(shop, 172, 85, 21, 0.4, 14) + small(shop, 72, 170, 25, 0.34, -12);
  return stage(shop, UPRIGHT, 120, 121, 84, mix(shop.color, white, 0.7), beside);
}

const CARD = { width: 320, height: 200 };

/** The plastic card that one would find beside the till. */
export function cardFace(shop: ListedShop): Picture {
  const { color, name } = shop;
  // Names of up to 15 characters keep size 30; one of 20 gets 23.5. The raw name is measured, so
  // an ampersand counts once.
  const size = Math.min(30, 470 / name.length);
  // At 210 high and centred on 258, the symbol is meant for a canvas that cuts it off at the right
  // edge.
  const large = `<g opacity=".2">${mark(shop, 258, 92, 210, white, 'transform="rotate(-12 258 92)"')}</g>`;
  return {
    ...CARD,
    content:
      `${slope(mix(color, white, 0.14), mix(color, ink, 0.26))}<rect width="320" height="200" fill="url(#slope)"/>` +
      pick([large, paper(shop, CARD.width, CARD.height, 30, white, 0.1) + large], shop, 4) +
      mark(shop, 40, 42, 40, white) +
      `<text x="22" y="158" font-size="${size}" fill="${white}" ${pick(faces, shop, 3)}>${escaped(name)}</text>` +
      `<text x="22" y="180" font-size="11" fill="${mix(color, white, 0.75)}" font-family="Light" letter-spacing=".6">Gift card</text>`,
  };
}
