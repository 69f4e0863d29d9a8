import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Icon, type IconProps } from './Icon';
import { findGlyph, type IconFontName } from './iconFonts';
import { zeltoicons } from './zeltoicons';

const namesInUse: Record<IconFontName, string> = {
  Feather:
    'activity check-circle chevron-down chevron-right chevron-up copy frown image info link mail minus more-horizontal plus search shield x',
  AntDesign: 'checkcircle close left swap',
  FontAwesome: 'angle-left angle-right apple bullseye facebook google music play qrcode twitter whatsapp',
  FontAwesome5: 'music',
  Custom: zeltoicons.glyphs.map(({ css }) => css).join(' '),
  MaterialCommunityIcons: 'border-color chat-outline close-circle eye-off lock menu pause-circle',
  Octicons: 'primitive-dot',
  Ionicons: 'close-circle paper-plane-outline',
  MaterialIcons: 'close pause-circle-filled toll',
};

it.each(Object.entries(namesInUse))('%s holds every glyph that screens ask for', (font, names) => {
  expect(names.split(' ').filter((name) => !findGlyph(font as IconFontName, name))).toEqual([]);
});

const drawn = async (props: IconProps) => {
  await render(<Icon {...props} />);
  return JSON.stringify(screen.toJSON());
};

it('draws the fallback for a drawing that no family holds, and nothing for a glyph that its font lacks', async () => {
  const fallback = await drawn({ type: 'Zelto', name: 'WarpedCheck' });
  expect(await drawn({ type: 'Zelto', name: 'NoSuchDrawing' })).toBe(fallback);
  expect(await drawn({ type: 'zelto', name: '' })).toBe(fallback);
  expect(await drawn({ type: 'Zelto', name: 'Lock' })).not.toBe(fallback);
  expect(await drawn({ type: 'feather', name: 'Lock' })).toBe(await drawn({ type: 'Zelto', name: 'Lock' }));
  await drawn({ type: 'Custom' });
  expect(screen.toJSON()).toMatchObject({ type: 'View', children: [] });
});

it("keeps a drawing's size whatever its style says, and can be pressed only with a handler", async () => {
  const onPress = jest.fn();
  const mark = { type: 'Zelto', name: 'Close', size: 12, style: { margin: 9, width: 40 } };
  await render(<Icon {...mark} aria-label="Close" onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Close' });
  const [drawing] = button.children;
  expect(StyleSheet.flatten((drawing as typeof button).props.style)).toMatchObject({ width: 12, height: 12 });
  await userEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  await screen.rerender(<Icon {...mark} onPress={'close' as never} />);
  expect(screen.queryByRole('button')).toBeNull();
});
