/*
 * Renders icons and checks what comes out: the fallback for unknown marks, the box around a glyph,
 * and the size and press behaviour of a drawing. `drawn` turns a rendered icon into a string, so
 * that two icons can be compared without naming their inner parts. The first test renders nothing;
 * it holds the font file on disk against the glyph table in the code.
 */
import { readFileSync } from 'node:fs';
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { DESCRIPTION, namesOf, tablesOf } from '../../../assets/fonts/trueType';
import { Icon, type IconProps } from './Icon';
import { glyphCodes } from './publishedGlyphs';

test('the cut icon font was made from the present list of glyphs', () => {
  // The path is relative to the working directory, so the tests have to run from the project's
  // root.
  const names = tablesOf(readFileSync('assets/fonts/published.ttf')).get('name') as Buffer;
  // The description in the font's name table lists the glyphs, parted by spaces. The comparison
  // minds the order too, so adding, removing or moving a key of `glyphCodes` calls for a newly cut
  // font.
  expect(namesOf(names).get(DESCRIPTION)?.split(' ')).toEqual(Object.keys(glyphCodes));
});

/** The backend may name a mark that no font or family has. */
const drawn = async (props: { type?: string; name?: string }) => {
  await render(<Icon {...(props as IconProps)} />);
  return JSON.stringify(screen.toJSON());
};

it('draws the fallback for a drawing that no family holds, and nothing for a glyph that its font lacks', async () => {
  const fallback = await drawn({ type: 'Zelto', name: 'WarpedCheck' });
  expect(await drawn({ type: 'Zelto', name: 'NoSuchDrawing' })).toBe(fallback);
  expect(await drawn({ type: 'zelto', name: '' })).toBe(fallback);
  expect(await drawn({ type: 'Zelto', name: 'Lock' })).not.toBe(fallback);
  // Font names are matched with their case: `feather` is not the font `Feather`, so `Lock` is
  // looked up among the drawings.
  expect(await drawn({ type: 'feather', name: 'Lock' })).toBe(await drawn({ type: 'Zelto', name: 'Lock' }));
  // Without a name, `Custom` takes its default `heart-empty`, which is not in that font's glyph
  // table, so only the empty box is left.
  await drawn({ type: 'Custom' });
  expect(screen.toJSON()).toMatchObject({ type: 'View', children: [] });
});

it('draws a narrow glyph in the middle of its box, as on a round button', async () => {
  await render(<Icon type="FontAwesome" name="apple" size={30} />);
  const [glyph] = screen.root?.children ?? [];
  expect(glyph).toHaveStyle({ minWidth: 30, textAlign: 'center' });
});

it("keeps a drawing's size whatever its style says, and can be pressed only with a handler", async () => {
  const onPress = jest.fn();
  const mark = { type: 'Zelto', name: 'Close', size: 12, style: { margin: 9, width: 40 } } as const;
  await render(<Icon {...mark} aria-label="Close" onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Close' });
  const [drawing] = button.children;
  // The style asks for a width of 40, but `Mark` does not hand the style on to a drawing; 12 by 12
  // comes from `size`.
  expect(StyleSheet.flatten((drawing as typeof button).props.style)).toMatchObject({ width: 12, height: 12 });
  await userEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  // A string is not a function, so `Icon` passes no handler on, and the button role goes with it.
  await screen.rerender(<Icon {...mark} onPress={'close' as never} />);
  expect(screen.queryByRole('button')).toBeNull();
});
