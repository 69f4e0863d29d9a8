/*
 * Checks when the app's text is left out, which style wins, and when a colour is refused for its
 * ground.
 */
import { render, screen } from '@testing-library/react-native';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { Text } from './Text';

// The pieces are joined before they are judged: a 0 gives "0" and counts as content, while an
// empty list and null give nothing.
test.each([
  ['', 0],
  [[], 0],
  [null, 0],
  [0, 1],
  [['$', 5], 1],
])('the content %j takes up %i line', async (content, lines) => {
  await render(<Text testID="text">{content}</Text>);
  expect(screen.queryAllByTestId('text')).toHaveLength(lines);
});

test('a style wins over the properties for colour and alignment', async () => {
  await render(
    <Text center right textColor="red" style={[{ color: 'blue' }]}>
      text
    </Text>,
  );
  expect(screen.getByText('text')).toHaveStyle({ color: 'blue', textAlign: 'center' });
});

test('black on a dark ground is reported, and not on a light box that says what it is', async () => {
  const black = <Text textColor={colors.quarla.functional.black_100}>text</Text>;
  // The nearest `Ground` decides. This render needs no expectation, since a report throws under
  // test and would fail it.
  await render(
    <Ground name="dark">
      <Ground name="light">{black}</Ground>
    </Ground>,
  );
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(render(<Ground name="dark">{black}</Ground>)).rejects.toThrow('on a dark ground');
  jest.restoreAllMocks();
});
