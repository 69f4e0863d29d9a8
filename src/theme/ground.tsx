import { createContext, type ReactNode, useContext } from 'react';
import { colors } from './colors';
import { quarlaPalette } from './quarlaPalette';

const { black_100, black_120, black_130, black_150, black_300, black_500, powder, white } =
  quarlaPalette.functional;

/** What a page is painted with, and what can be read on it. */
const grounds = {
  light: {
    name: 'light',
    page: white,
    /** Quiet controls and boxes: a round button, a field, the track of a switch. */
    panel: black_500,
    /** What lies on a panel: the knob of a switch. */
    raised: white,
    line: black_500,
    text: black_100,
    secondaryText: colors.secondaryText,
    /** Short headings that should stand out. */
    accent: black_100,
  },
  dark: {
    name: 'dark',
    page: black_100,
    panel: black_120,
    raised: black_150,
    line: black_130,
    text: white,
    secondaryText: black_300,
    accent: powder,
  },
} as const;

export type GroundName = keyof typeof grounds;

const GroundInForce = createContext<GroundName>('light');

/** The colours of the page that a component stands on. */
export const useGround = () => grounds[useContext(GroundInForce)];

/** As bright as the eye takes it, up to 255. Colours that are no plain "#rrggbb" count as white. */
function brightnessOf(color: string): number {
  const [red = 255, green = 255, blue = 255] = (/^#(..)(..)(..)$/.exec(color) ?? [])
    .slice(1)
    .map((part) => Number.parseInt(part, 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue;
}

/** What a surface of this colour is for whatever stands on it. */
export const groundOf = (color: string): GroundName => (brightnessOf(color) < 110 ? 'dark' : 'light');

const LOST_BELOW = 60;

/** Black on a black page, or nearly so. */
export const isLostInTheDark = (ground: GroundName, color: unknown): boolean =>
  ground === 'dark' && typeof color === 'string' && brightnessOf(color) < LOST_BELOW;

/** Whoever paints a surface says which, and the kit's texts, bars, fields and lists on it follow. */
export function Ground({ name, children }: { name: GroundName; children?: ReactNode }) {
  return <GroundInForce value={name}>{children}</GroundInForce>;
}
