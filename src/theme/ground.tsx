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

/** What a surface of this colour is for whatever stands on it. Colours that are no plain "#rrggbb" count as light. */
export function groundOf(color: string): GroundName {
  const [red = 255, green = 255, blue = 255] = (/^#(..)(..)(..)/.exec(color) ?? [])
    .slice(1)
    .map((part) => Number.parseInt(part, 16));
  // As bright as the eye takes them.
  return 0.3 * red + 0.59 * green + 0.11 * blue < 110 ? 'dark' : 'light';
}

/** Whoever paints a surface says which, and the kit's texts, bars, fields and lists on it follow. */
export function Ground({ name, children }: { name: GroundName; children?: ReactNode }) {
  return <GroundInForce value={name}>{children}</GroundInForce>;
}
