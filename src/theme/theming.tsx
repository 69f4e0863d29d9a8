/*
 * Makes a hook, a provider and a wrapper for each theme name and gathers them in one object when
 * the module loads. All of them work on the one context `ThemesInForce`: a provider puts a changed
 * table there, and hooks and wrappers below it read their own entry. The members' names are put
 * together at run time and described a second time by the type `Theming`, so a change of naming
 * must be made in both places.
 */
import { type ComponentType, type ReactNode, useContext } from 'react';
import { type GradientTheme, secondNames, type ThemeName, ThemesInForce, themes, themesList } from './themes';

/** "multi2" is reached through the hook "useMulti2Theme"; the empty name means `dual1`. */
export function convertThemeName(name: string) {
  return `use${name ? name.charAt(0).toUpperCase() + name.slice(1) : 'Dual1'}Theme`;
}

function themeMembers(name: ThemeName) {
  // biome-ignore lint/correctness/noComponentHookFactories: runs once for each theme, when the module loads
  const useTheme = () => useContext(ThemesInForce)[name];

  // biome-ignore lint/correctness/noComponentHookFactories: as above
  function Provider({ theme, children }: { theme: GradientTheme; children?: ReactNode }) {
    // Starting from the outer table lets nested providers for different names add up; for the same
    // name the inner one wins.
    const outer = useContext(ThemesInForce);
    return <ThemesInForce value={{ ...outer, [name]: theme }}>{children}</ThemesInForce>;
  }

  function withTheme<Props extends object>(Wrapped: ComponentType<Props & { theme: GradientTheme }>) {
    // `theme` stands after the spread, so the theme in force wins over one passed among the props.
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

function buildTheming() {
  const set: Record<string, unknown> = { themes, convertThemeName };
  const add = (name: MemberName, members: Members) => {
    const hook = convertThemeName(name);
    set[hook] = members.useTheme;
    // "useMulti2Theme" without "use" is "Multi2Theme", which gives "Multi2ThemeProvider".
    set[`${hook.slice('use'.length)}Provider`] = members.Provider;
    set[`${name}WithTheme`] = members.withTheme;
  };
  for (const name of themesList) {
    const members = themeMembers(name);
    add(name, members);
    // A second name gets the same functions, not new ones: `useCardsReviewTheme` is
    // `useCard3Theme` itself.
    for (const [second, first] of Object.entries(secondNames)) {
      if (first === name) add(second as MemberName, members);
    }
  }
  return set as Theming;
}

/** For every theme a hook, a provider and a wrapper: `useMulti2Theme`, `Multi2ThemeProvider`, `multi2WithTheme`. */
export const theming = buildTheming();
