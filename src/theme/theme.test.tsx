/*
 * Counts the token tables and compares their records with `toBe`, so that a lost or copied entry
 * fails a test. The themes are then tried as components use them: small components draw the name
 * of the theme that reached them, and the tests read it from the screen. This works because a
 * provider passes on the very record it was given, which `nameOf` finds again by identity. A new
 * token or theme needs its count raised here.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { colors } from './colors';
import { gradients } from './gradients';
import { quarlaPalette } from './quarlaPalette';
import { type ThemeChoice, themes, themesList, useResolvedTheme } from './themes';
import { theming } from './theming';
import { typo } from './typo';

/**
 * Flattens direction, family and member into one list: 32 themes with two gradients each give the
 * 64 specs expected below.
 */
const specs = Object.values(gradients).flatMap((families) => Object.values(families).flatMap(Object.values));

it('holds every token, with a stop for each gradient colour', () => {
  expect(Object.keys(quarlaPalette.functional)).toHaveLength(28);
  expect(Object.keys(quarlaPalette.gradient)).toHaveLength(48);
  expect(Object.keys(typo)).toHaveLength(63 + 40);
  // The 40 short names share records with the long ones, so the set shrinks from 103 to 63; a
  // copied style would raise it.
  expect(new Set(Object.values(typo)).size).toBe(63);
  expect(specs).toHaveLength(64);
  for (const spec of specs) expect(spec.locations).toHaveLength(spec.colors.length);
  const stops = new Set(specs.flatMap((spec) => spec.colors));
  // Lists the palette's gradient colours that no gradient uses, so a leftover shows up by its
  // value.
  expect(Object.values(quarlaPalette.gradient).filter((color) => !stops.has(color))).toEqual([]);
  expect(colors.quarla).toBe(quarlaPalette);
});

it('gives each theme its gradients, and a hook, a provider and a wrapper', () => {
  expect(Object.keys(themes)).toEqual([...themesList]);
  // 32 themes and 3 second names make 35, with three members each; the other 2 are `themes` and
  // `convertThemeName`.
  expect(Object.keys(theming)).toHaveLength(3 * 35 + 2);
  expect(themes.multi2.primaryGradient).toBe(gradients.vertical.multi[2]);
  expect(themes.dual12.secondaryGradient).toBe(gradients.horizontal.dual[12]);
  expect(theming.useCardsReviewTheme).toBe(theming.useCard3Theme);
  expect(themes.multi1.primaryLabel).toBe(themes.simple5.primaryLabel);
});

const nameOf = (theme: unknown) => Object.entries(themes).find(([, one]) => one === theme)?.[0];

function Resolved({ theme }: { theme?: ThemeChoice }) {
  return <Text>{nameOf(useResolvedTheme(theme, 'dual6'))}</Text>;
}

// Only the first letter is lowered: "Multi3" becomes "multi3", but "MULTI3" becomes "mULTI3",
// which is no theme and gives the fallback.
it.each<[string, ThemeChoice | undefined, string]>([
  ['its name', 'multi3', 'multi3'],
  ['its name in upper case', 'Multi3', 'multi3'],
  ['the second name of a card theme', 'cardsActive', 'card1'],
  ['an empty name', '', 'dual1'],
  ['a name all in capitals', 'MULTI3', 'dual6'],
  ['a member that the family lacks', 'multi13', 'dual6'],
  ['null', null, 'dual6'],
  ['nothing', undefined, 'dual6'],
  ['a record', themes.simple1, 'simple1'],
])('finds a theme by %s', async (_, theme, expected) => {
  await render(<Resolved theme={theme} />);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

function InForce() {
  const third = theming.useMulti3Theme();
  const second = theming.useMulti2Theme();
  return (
    <Text>
      {nameOf(third)} {nameOf(second)}
    </Text>
  );
}

it('keeps the hooks in order when a name becomes a record, and restyles only what a provider names', async () => {
  const { Multi3ThemeProvider, multi3WithTheme } = theming;
  const Wrapped = multi3WithTheme(({ theme }) => <Text>wrapped {nameOf(theme)}</Text>);
  const tree = (theme: ThemeChoice) => (
    <Multi3ThemeProvider theme={themes.dual1}>
      <Resolved theme={theme} />
      <InForce />
      <Wrapped />
    </Multi3ThemeProvider>
  );
  await render(tree('multi3'));
  // A string must match the whole text, so this finds `Resolved` and not the "dual1 multi2" of
  // `InForce`.
  expect(screen.getByText('dual1')).toBeOnTheScreen();
  expect(screen.getByText('dual1 multi2')).toBeOnTheScreen();
  expect(screen.getByText('wrapped dual1')).toBeOnTheScreen();
  // A record is drawn as it is, so the provider's dual1 no longer shows.
  await screen.rerender(tree(themes.simple2));
  expect(screen.getByText('simple2')).toBeOnTheScreen();
});
