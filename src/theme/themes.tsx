import { createContext, useContext } from 'react';
import { type GradientSpec, gradients } from './gradients';
import { quarlaPalette } from './quarlaPalette';

export const themesList = [
  'multi1',
  'multi2',
  'multi3',
  'multi4',
  'multi5',
  'multi6',
  'multi7',
  'multi8',
  'multi9',
  'multi10',
  'multi11',
  'multi12',
  'dual1',
  'dual2',
  'dual3',
  'dual4',
  'dual5',
  'dual6',
  'dual7',
  'dual8',
  'dual9',
  'dual10',
  'dual11',
  'dual12',
  'simple1',
  'simple2',
  'simple3',
  'simple4',
  'simple5',
  'card1',
  'card2',
  'card3',
] as const;

export type ThemeName = (typeof themesList)[number];

/** The card themes go by a second name as well. */
export const secondNames = { cardsActive: 'card1', cardsInactive: 'card2', cardsReview: 'card3' } as const;

const { black_100, black_400, black_500, white } = quarlaPalette.functional;

const labelStyle = (backgroundColor: string, color: string) => ({
  wrapper: { backgroundColor },
  text: { color },
  border: { backgroundColor: black_500 },
});

const sharedStyles = {
  primaryColor: black_100,
  secondaryColor: white,
  primaryLabel: labelStyle(black_100, white),
  secondaryLabel: labelStyle(black_400, black_100),
  borderlessLabel: labelStyle(white, black_100),
  /** Without a `wrapper`: the gradient is the label's body. */
  gradientLabel: { text: { color: black_100 }, border: { backgroundColor: black_500 } },
};

/** A named look. Themes differ only in their two gradients; everything else is shared. */
export type GradientTheme = typeof sharedStyles & {
  /** Top to bottom. */
  primaryGradient: GradientSpec;
  /** Left to right. */
  secondaryGradient: GradientSpec;
};

function buildTheme(name: ThemeName): GradientTheme {
  const family = name.replace(/\d/g, '') as keyof typeof gradients.vertical;
  const member = name.replace(/\D/g, '');
  const pick = (table: typeof gradients.vertical) => (table[family] as Record<string, GradientSpec>)[member];
  return {
    ...sharedStyles,
    primaryGradient: pick(gradients.vertical) as GradientSpec,
    secondaryGradient: pick(gradients.horizontal) as GradientSpec,
  };
}

export const themes = Object.fromEntries(themesList.map((name) => [name, buildTheme(name)])) as Record<
  ThemeName,
  GradientTheme
>;

/** The themes in force at a place of the tree: a provider replaces one of them for what it holds. */
export const ThemesInForce = createContext(themes);

/** What components take as `theme`: a name, or a record from a theme hook. */
export type ThemeChoice = ThemeName | (string & Record<never, never>) | GradientTheme | null;

/** Names may begin with a capital; the empty one means `dual1`. */
function namedTheme(text: string): ThemeName | undefined {
  const name = text ? text.charAt(0).toLowerCase() + text.slice(1) : 'dual1';
  const first = Object.hasOwn(secondNames, name) ? secondNames[name as keyof typeof secondNames] : name;
  return Object.hasOwn(themes, first) ? (first as ThemeName) : undefined;
}

/**
 * Turns a component's `theme` into the theme to draw. Reads one context whatever it is given, so a name may
 * become a record between two renders. An absent theme and an unknown name give the component's own default.
 */
export function useResolvedTheme(theme: ThemeChoice | undefined, fallback: ThemeName): GradientTheme {
  const inForce = useContext(ThemesInForce);
  if (theme === undefined || theme === null) return inForce[fallback];
  if (typeof theme !== 'string') return theme;
  return inForce[namedTheme(theme) ?? fallback];
}
