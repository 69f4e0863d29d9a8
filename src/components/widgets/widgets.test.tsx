/*
 * Checks the widgets at two levels. The pure functions that build countdown texts and digit
 * columns run over tables of inputs and results, while the components are rendered, pressed,
 * re-rendered and given layout events by hand. The countdown cases run on fake timers, restored to
 * real ones after each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../primitives/Text';
import { BubbleFloating } from './BubbleFloating';
import { CountDownTimer } from './CountDownTimer';
import { type CountdownControls, countdownDefaults, countdownTexts } from './countdownTexts';
import { Marquee } from './Marquee';
import { TabSwitchGroup } from './TabSwitchGroup';
import { digitColumn } from './TextTicker';

const timeLeft = { days: 1, hours: 2, minutes: 3, seconds: 4 };
/**
 * Leaves hours and minutes, which stay on through countdownDefaults. A row can switch others back
 * on, since its own settings come after this spread.
 */
const short = { displayOneDay: false, displayDays: false, displaySeconds: false };

// The first row shows both day forms: the one-day form is never padded, the other gives 01.
// Padding only widens to two digits, so 123 days stays whole.
test.each<[string, typeof timeLeft, Partial<CountdownControls>, string[]]>([
  ['everything', timeLeft, {}, ['1 day ', '01 days ', '02 hours ', '03 minutes ', '04 seconds']],
  ['two parts', timeLeft, { ...short, textAfterHours: 'H ', textAfterMinutes: 'M' }, ['02H ', '03M']],
  ['no empty part', { ...timeLeft, hours: 0 }, { ...short, displayActiveUnitsOnly: true }, ['03 minutes ']],
  ['no leading zero', timeLeft, { ...short, noLeadingZero: true }, ['2 hours ', '3 minutes ']],
  [
    'long waits',
    { ...timeLeft, days: 123 },
    { ...short, displayDays: true, displayHours: false, displayMinutes: false },
    ['123 days '],
  ],
])('a countdown with %s', (_name, left, controls, expected) => {
  expect(countdownTexts(left, { ...countdownDefaults, ...controls })).toEqual(expected);
});

describe('CountDownTimer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // Jest's fake clock moves Date.now() along with the timers, and the async variant lets pending
  // promises run between them. act applies the resulting state updates before the next check.
  const tick = () => act(async () => jest.advanceTimersByTimeAsync(1000));

  test('starts when its target arrives, ticks to zero and chooses its parts anew', async () => {
    // Leaves seconds alone on, so the whole countdown is one text.
    const controls = { displayOneDay: false, displayDays: false, displayHours: false, displayMinutes: false };
    const { rerender } = await render(<CountDownTimer displayControls={controls} />);
    expect(screen.toJSON()).toBeNull();
    await rerender(<CountDownTimer targetDate="soon" displayControls={controls} />);
    expect(screen.toJSON()).toBeNull();
    const target = Date.now() + 3000;
    // The function's label depends on the clock, so the text can change to "over" only if the
    // controls are worked out again after the first render.
    await rerender(
      <CountDownTimer
        targetDate={target}
        displayControls={controls}
        displayControlFunction={() => ({ textAfterSeconds: Date.now() < target ? ' s' : ' over' })}
      />,
    );
    expect(screen.getByText('03 s')).toBeOnTheScreen();
    await tick();
    expect(screen.getByText('02 s')).toBeOnTheScreen();
    // With the tick above this makes six seconds, three past the target, so the count must stop at
    // 00 and not go below.
    for (let second = 0; second < 5; second++) await tick();
    expect(screen.getByText('00 over')).toBeOnTheScreen();
  });
});

// 6 is above 5 and counts up from 0; 5 is not and comes down from 9. NaN fails the range check and
// gives no digits.
test.each([
  [6, [0, 1, 2, 3, 4, 5, 6]],
  [5, [9, 8, 7, 6, 5]],
  [0, [9, 8, 7, 6, 5, 4, 3, 2, 1, 0]],
  [Number.NaN, []],
])('a ticker rolls to %s', (digit, column) => {
  expect(digitColumn(digit)).toEqual(column);
});

test.each([
  [0, null],
  [99, '99'],
  [120, '99+'],
])('a bubble for %s', async (count, text) => {
  await render(<BubbleFloating count={count} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

test('a switch starts on the given option, moves with a press and follows the screen', async () => {
  const onItemPress = jest.fn();
  const options = [
    { label: 'Active', value: 'ACTIVE' },
    { label: 'Inactive', value: 'INACTIVE' },
  ];
  // Looks afresh on each call, and getByRole throws unless exactly one element matches, so a
  // second selected option would fail too.
  const chosen = () => screen.getByRole('button', { selected: true });
  const { rerender } = await render(
    <TabSwitchGroup options={options} selectedIndex={1} onItemPress={onItemPress} />,
  );
  expect(chosen()).toHaveTextContent('Inactive');
  await fireEvent.press(screen.getByText('Active'));
  expect(onItemPress).toHaveBeenCalledWith('ACTIVE');
  expect(chosen()).toHaveTextContent('Active');
  // Passes through 0 because the last index given was 1: giving 1 again at once would count as no
  // change and leave the knob on the pressed option.
  await rerender(<TabSwitchGroup options={options} selectedIndex={0} />);
  await rerender(<TabSwitchGroup options={options} selectedIndex={1} />);
  expect(chosen()).toHaveTextContent('Inactive');
});

test('a running line is read out once, however often it shows', async () => {
  await render(
    <Marquee gap={50}>
      <Text>Ends in 2 hours</Text>
    </Marquee>,
  );
  // No real layout happens in the test renderer, so widths are sent as events.
  const lay = (element: Parameters<typeof fireEvent>[0] | null, width: number) =>
    element && fireEvent(element, 'layout', { nativeEvent: { layout: { width } } });
  await lay(screen.getByText('Ends in 2 hours').parent, 150);
  await lay(screen.root, 390);
  // Counts the copies hidden from accessibility as well; the next check finds the single one that
  // a screen reader can reach.
  expect(screen.getAllByText('Ends in 2 hours', { includeHiddenElements: true })).toHaveLength(3);
  expect(screen.getAllByText('Ends in 2 hours')).toHaveLength(1);
});
