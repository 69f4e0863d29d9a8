import { render, screen } from '@testing-library/react-native';
import { Text } from './Text';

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
