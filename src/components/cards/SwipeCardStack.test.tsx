import { render, screen, userEvent } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Text } from '../primitives/Text';
import { SwipeCardStack } from './SwipeCardStack';

const draw = (...cards: string[]) => (
  <GestureHandlerRootView>
    <SwipeCardStack allCards={cards} renderCard={(card) => <Text>{card}</Text>} />
  </GestureHandlerRootView>
);
const badge = () => screen.queryByText(/\d \/ \d/)?.props.children;
const onTop = () => screen.getByText(/^[a-c]$/).props.children;
const turn = () => userEvent.press(screen.getByRole('button', { name: /^Card/ }));

test('the stack turns without end, and its number is always that of the card on top', async () => {
  await render(draw('a', 'b', 'c'));
  const seen = [[onTop(), badge()]];
  for (let turns = 0; turns < 3; turns++) {
    await turn();
    seen.push([onTop(), badge()]);
  }
  expect(seen).toEqual([
    ['a', '1 / 3'],
    ['b', '2 / 3'],
    ['c', '3 / 3'],
    ['a', '1 / 3'],
  ]);
});

test.each([
  ['the first', 1, ['b', 'c'], 'b', '1 / 2'],
  ['the second', 2, ['a', 'c'], 'a', '1 / 2'],
  ['the last', 3, ['a', 'b'], 'b', '2 / 2'],
  ['all but one', 3, ['a'], 'a', undefined],
])('when %s of three leaves, the place on top follows', async (_name, position, rest, top, text) => {
  await render(draw('a', 'b', 'c'));
  for (let turns = 1; turns < position; turns++) await turn();
  await screen.rerender(draw(...rest));
  expect([onTop(), badge()]).toEqual([top, text]);
});
