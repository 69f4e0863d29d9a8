/*
 * Checks the button components from outside, by what they render. One table runs through the
 * states of several buttons and compares accessibility state, presses and opacity; the other tests
 * cover a theme that changes on a mounted button and how an amount is written.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { themes } from '@/theme/themes';
import { Button } from './Button';
import { CircleButton } from './CircleButton';
import { LabelButton } from './LabelButton';
import { MoneyButton } from './MoneyButton';
import { RoundedButton } from './RoundedButton';
import { StepperButton } from './StepperButton';

/**
 * One mock serves every row of the table, so its calls have to be cleared before each test or the
 * counts would add up.
 */
const onPress = jest.fn();
beforeEach(() => onPress.mockClear());

test.each([
  { name: 'RoundedButton', button: <RoundedButton buttonText="Go" onPress={onPress} />, opacity: 1 },
  { name: 'disabled', button: <RoundedButton buttonText="Go" onPress={onPress} disabled />, opacity: 0.75 },
  { name: 'loading', button: <RoundedButton buttonText="Go" onPress={onPress} loading />, opacity: 0.75 },
  {
    name: 'its label between the tags',
    button: <RoundedButton onPress={onPress}>Go</RoundedButton>,
    opacity: 1,
  },
  {
    name: 'fullLoading',
    button: <RoundedButton buttonText="Go" onPress={onPress} fullLoading />,
    opacity: 1,
  },
  {
    name: 'LabelButton loading',
    button: <LabelButton buttonText="Go" onPress={onPress} loading />,
    opacity: 0.75,
  },
  {
    // A theme paints a second layer, which must not dim the button twice.
    name: 'themed CircleButton disabled',
    button: <CircleButton accessibilityLabel="Go" theme="multi2" onPress={onPress} disabled />,
    opacity: 0.75,
  },
  { name: 'Button', button: <Button title="Go" onPress={onPress} />, opacity: 1 },
  { name: 'Button disabled', button: <Button title="Go" onPress={onPress} disabled />, opacity: 0.15 },
  { name: 'Button loading', button: <Button title="Go" onPress={onPress} isLoading />, opacity: 0.8 },
  {
    name: 'StepperButton inactive',
    button: <StepperButton accessibilityLabel="Go" onPress={onPress} percent={50} inactive />,
    opacity: 1,
  },
])('$name: opacity $opacity, and pressed only while it takes presses', async ({ name, button, opacity }) => {
  // The expected state is read from the case's name, so a new row needs "loading" somewhere in its
  // name, or "disabled" at the end, to be checked as such.
  const busy = /loading/i.test(name);
  const disabled = busy || name.endsWith('disabled');
  await render(button);
  // The query itself asserts the state, since it throws when no button matches the name,
  // `disabled` and `busy` together. With `fullLoading` the text is not drawn, and "Go" is found
  // through the accessibility label.
  const element = screen.getByRole('button', { name: 'Go', disabled, busy });
  await userEvent.press(element);
  expect(onPress).toHaveBeenCalledTimes(disabled ? 0 : 1);
  expect(element).toHaveStyle({ opacity });
});

// `rerender` keeps the same mounted button, so its hooks have to run in the same order for each
// kind of theme.
test('a theme may change from a name to a record and to nothing while the button stays', async () => {
  const draw = (theme: 'multi1' | typeof themes.multi1 | null) => (
    <RoundedButton theme={theme} buttonText="Go" />
  );
  await render(draw('multi1'));
  const byName = JSON.stringify(screen.toJSON());
  await screen.rerender(draw(themes.multi1));
  // The name and its record must draw the same tree; only then does the difference after `null`
  // show that the theme was really dropped.
  expect(JSON.stringify(screen.toJSON())).toBe(byName);
  await screen.rerender(draw(null));
  expect(JSON.stringify(screen.toJSON())).not.toBe(byName);
});

// Cents appear only when there are some, and 0 is a real balance: only a missing amount reads
// "--".
test.each([
  [25, '25'],
  [25.5, '25.50'],
  [1000, '1,000'],
  [0, '0'],
  [undefined, '--'],
])('a balance of %s reads %s', async (amount, text) => {
  await render(<MoneyButton amount={amount} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
