/*
 * Checks how amounts are worded and coloured, and how a label treats mixed children.
 */
import { render, screen } from '@testing-library/react-native';
import { colors } from '@/theme/colors';
import { Label } from './Label';
import { StatusLabel } from './StatusLabel';

const { color1, color2 } = colors.primary;

// "soon" is no number, so it keeps its text and the primary colour.
test.each([
  [0.004, '< $0.01', color2],
  [0.01, '+$0.01', color2],
  [0, '$0.00', color2],
  [-3, '-$3.00', color1],
  ['12.5', '+$12.50', color2],
  ['soon', 'soon', colors.black_500],
])('the amount %s reads %s', async (value, text, color) => {
  await render(<StatusLabel isAmount value={value} />);
  expect(screen.getByText(text)).toHaveStyle({ color });
});

test('a text put together from parts stands in one text element', async () => {
  const days = 3;
  // These children arrive as an array of 3 and " days left"; the full sentence matches only inside
  // one element.
  await render(<Label>{days} days left</Label>);
  expect(screen.getByText('3 days left')).toHaveStyle({ color: colors.quarla.functional.white });
});
