import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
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

/** The card themes go by a second name in their hook, provider and wrapper. */
const secondNames = { cardsActive: 'card1', cardsInactive: 'card2', cardsReview: 'card3' } as const;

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
const ThemesInForce = createContext(themes);

/** "multi2" is reached through the hook "useMulti2Theme"; the empty name means `dual1`. */
export function convertThemeName(name: string) {
  return `use${name ? name.charAt(0).toUpperCase() + name.slice(1) : 'Dual1'}Theme`;
}

function themeMembers(name: ThemeName) {
  // biome-ignore lint/correctness/noComponentHookFactories: runs once for each theme, when the module loads
  const useTheme = () => useContext(ThemesInForce)[name];

  // biome-ignore lint/correctness/noComponentHookFactories: as above
  function Provider({ theme, children }: { theme: GradientTheme; children?: ReactNode }) {
    const outer = useContext(ThemesInForce);
    return <ThemesInForce value={{ ...outer, [name]: theme }}>{children}</ThemesInForce>;
  }

  function withTheme<Props extends object>(Wrapped: ComponentType<Props & { theme: GradientTheme }>) {
    return (props: Props) => <Wrapped {...props} theme={useTheme()} />;
  }

  return { useTheme, Provider, withTheme };
}

type Members = ReturnType<typeof themeMembers>;
type MemberName = ThemeName | keyof typeof secondNames;
type Theming = { [Name in MemberName as `use${Capitalize<Name>}Theme`]: Members['useTheme'] } & {
  [Name in MemberName as `${Capitalize<Name>}ThemeProvider`]: Members['Provider'];
} & { [Name in MemberName as `${Name}WithTheme`]: Members['withTheme'] } & {
  themes: typeof themes;
  convertThemeName: typeof convertThemeName;
};

const themeNameByHook = new Map<string, ThemeName>();

function buildTheming() {
  const set: Record<string, unknown> = { themes, convertThemeName };
  const add = (name: MemberName, members: Members) => {
    const hook = convertThemeName(name);
    set[hook] = members.useTheme;
    set[`${hook.slice('use'.length)}Provider`] = members.Provider;
    set[`${name}WithTheme`] = members.withTheme;
  };
  for (const name of themesList) {
    const members = themeMembers(name);
    add(name, members);
    themeNameByHook.set(convertThemeName(name), name);
    for (const [second, first] of Object.entries(secondNames)) {
      if (first !== name) continue;
      add(second as MemberName, members);
      themeNameByHook.set(convertThemeName(second), name);
    }
  }
  return set as Theming;
}

/** For every theme a hook, a provider and a wrapper: `useMulti2Theme`, `Multi2ThemeProvider`, `multi2WithTheme`. */
export const theming = buildTheming();

/** What components take as `theme`: a name, or a record from a theme hook. */
export type ThemeChoice = ThemeName | (string & Record<never, never>) | GradientTheme | null;

/**
 * Turns a component's `theme` into the theme to draw. Reads one context whatever it is given, so a name may
 * become a record between two renders. An absent theme and an unknown name give the component's own default.
 */
export function useResolvedTheme(theme: ThemeChoice | undefined, fallback: ThemeName): GradientTheme {
  const inForce = useContext(ThemesInForce);
  if (theme === undefined || theme === null) return inForce[fallback];
  if (typeof theme !== 'string') return theme;
  return inForce[themeNameByHook.get(convertThemeName(theme)) ?? fallback];
}
