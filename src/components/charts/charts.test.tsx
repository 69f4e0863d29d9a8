/*
 * Checks the geometry of the chart's curve as path text, and the slider through its accessibility
 * actions, without any real drawing or touch.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Slider } from '../inputs/Slider';
import { areaPath, heightsIn } from './curve';

const frame = { left: 20, width: 300, top: 10, bottom: 200 };

// The equal values matter because their range is zero, which would give NaN if heightsIn divided
// by it.
test.each([
  ['a steep rise after a flat start', [242, 242, 242, 242, 728, 1408, 95_463]],
  ['a fall', [9, 4, 1, 0]],
  ['nothing but one value', [5, 5, 5]],
])('the curve of %s runs through every value and never under the floor', (_name, values) => {
  const path = areaPath(frame, values);
  // Collects the second number of each pair, control points included, since those are what could
  // pull the curve under the floor.
  const ys = [...path.matchAll(/[\d.]+ ([\d.]+)/g)].map(([, y]) => Number(y));
  // Each piece after a C is one curve, and its last number is the height it ends on. Cutting at V
  // drops the closing line from the last piece.
  const passed = path
    .split('C')
    .slice(1)
    .map((curve) => Number(curve.split('V')[0]?.split(' ').at(-1)));
  expect(path).not.toContain('NaN');
  expect(Math.max(...ys)).toBeLessThanOrEqual(frame.bottom);
  expect(passed).toEqual(
    heightsIn(frame, values)
      .slice(1)
      .map((y) => Number(y.toFixed(2))),
  );
});

test('a slider moves by its steps, and not past its ends', async () => {
  const onChange = jest.fn();
  const draw = (value: number) => (
    <GestureHandlerRootView>
      <Slider label="Share" value={value} min={10} max={50} step={20} onChange={onChange} />
    </GestureHandlerRootView>
  );
  const move = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable', { name: 'Share' }), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  await render(draw(30));
  await move('increment');
  await move('decrement');
  await screen.rerender(draw(50));
  await move('increment');
  // The mock never changes the value, so both first moves start from 30 and give 50 and 10. The
  // third starts at the maximum and reports nothing.
  expect(onChange.mock.calls).toEqual([[50], [10]]);
});
