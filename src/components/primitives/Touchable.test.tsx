/*
 * Checks who gets a tap when pressables are nested, and that boxes without an action do not pass
 * for buttons. The button and the bare `CircleButton` show the two plain outcomes; sections and
 * cards keep the tap to themselves.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CircleButton } from '../buttons/CircleButton';
import { RoundedButton } from '../buttons/RoundedButton';
import { PageContainer } from '../page/PageContainer';
import { Card } from './Card';
import { Touchable } from './Touchable';

const inside = <Text>inside</Text>;

const tapped = jest.fn();
beforeEach(() => tapped.mockClear());

const tapInner = () => tapped('inner');

test.each([
  { name: 'a button', nested: <RoundedButton buttonText="inside" onPress={tapInner} />, taker: 'inner' },
  { name: 'a button without an action', nested: <CircleButton>{inside}</CircleButton>, taker: 'outer' },
  { name: 'a section without an action', nested: <PageContainer>{inside}</PageContainer>, taker: 'nobody' },
  { name: 'a card that is not clickable', nested: <Card onPress={tapInner}>{inside}</Card>, taker: 'nobody' },
])('a tap on $name inside a pressable row reaches $taker', async ({ nested, taker }) => {
  await render(<Touchable onPress={() => tapped('outer')}>{nested}</Touchable>);
  await userEvent.press(screen.getByText('inside'));
  // Comparing the whole list of calls also catches a tap that reaches both the inner and the outer
  // one.
  expect(tapped.mock.calls).toEqual(taker === 'nobody' ? [] : [[taker]]);
});

test('sections without an action are not announced as buttons', async () => {
  await render(
    <PageContainer>
      <Card>{inside}</Card>
    </PageContainer>,
  );
  // `Touchable` has 'button' as its default role, but does not pass it on when there is nothing to
  // press.
  expect(screen.queryAllByRole('button')).toEqual([]);
});
