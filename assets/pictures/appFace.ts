import { shapes } from '../../src/components/icons/shapes.ts';
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { sparklePath } from './brush.ts';
import { ground, type Picture } from './scenes.ts';

const { black_100, white } = quarlaPalette.functional;

/** Twice as many pixels: what the stores and Expo ask for. */
const SIZE = 512;

/** The logo's last letter: a disc from which the sparkle is cut. `share` is its part of the picture's width. */
function mark(share: number, fill: string) {
  const middle = SIZE / 2;
  const r = (SIZE * share) / 2;
  const disc = `M${middle - r} ${middle}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
  return `<path fill-rule="evenodd" fill="${fill}" d="${disc}${sparklePath(middle, middle, r * 0.66)}"/>`;
}

const square = (content: string): Picture => ({ width: SIZE, height: SIZE, content });

export const icon = square(ground('multi2') + mark(0.62, white));

/** Android cuts its icon to a shape of its own, of which only the middle two thirds are sure to be seen. */
export const adaptive = {
  background: square(ground('multi2')),
  foreground: square(mark(0.42, white)),
  /** Painted by the phone in the colour of its theme. */
  monochrome: square(mark(0.42, white)),
};

/** The name, on whatever the app starts with. */
export const start: Picture = {
  width: 280,
  height: 200,
  content: `<path transform="scale(4)" fill="${black_100}" d="${shapes.Zelto.fill}"/>`,
};

export const favicon: Picture = {
  width: 64,
  height: 64,
  content: `<clipPath id="round"><rect width="${SIZE}" height="${SIZE}" rx="112"/></clipPath><g transform="scale(.125)" clip-path="url(#round)">${icon.content.replaceAll('100%', String(SIZE))}</g>`,
};
