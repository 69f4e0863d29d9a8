import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import { gradients } from '@/theme/gradients';
import { themes } from '@/theme/themes';
import { GradientBackground, type GradientBackgroundProps } from './GradientBackground';
import { GradientBorderView } from './GradientBorderView';
import { gradientLine, sortedStops } from './gradientLine';

it('paints stops in ascending order, each with its colour', () => {
  const { colors, locations } = gradients.vertical.dual[12];
  expect(sortedStops(colors, locations)).toEqual({
    colors: colors.toReversed(),
    locations: locations.toReversed(),
  });
  expect(locations[0]).toBeGreaterThan(locations[1] as number);
});

it.each([
  [0, { x: 0.5, y: 1 }, { x: 0.5, y: 0 }],
  [90, { x: 0, y: 0.5 }, { x: 1, y: 0.5 }],
  [135, { x: 0, y: 0 }, { x: 1, y: 1 }],
  [180, { x: 0.5, y: 0 }, { x: 0.5, y: 1 }],
])('runs a gradient at %d degrees from edge to edge', (degrees, start, end) => {
  const line = gradientLine(degrees);
  expect(line.start.x).toBeCloseTo(start.x);
  expect(line.start.y).toBeCloseTo(start.y);
  expect(line.end.x).toBeCloseTo(end.x);
  expect(line.end.y).toBeCloseTo(end.y);
});

const { primaryGradient, secondaryGradient } = themes.multi3;

it.each<[string, Partial<GradientBackgroundProps>, object]>([
  ['"horizontal" as the one that runs down', { direction: 'horizontal' }, { startPoint: [0, 1] }],
  ['"vertical" as the one that runs across', { direction: 'vertical' }, { startPoint: [1, 0] }],
  [
    'own colours at the places of the theme',
    { customGradient: { colors: ['#000000', '#111111', '#222222', '#333333'] } },
    { locations: primaryGradient.locations },
  ],
  [
    'a record like its name',
    { theme: themes.multi3, direction: 'secondaryGradient' },
    { locations: secondaryGradient.locations },
  ],
])('draws %s', async (_, props, expected) => {
  await render(<GradientBackground theme="multi3" {...props} />);
  expect(screen.toJSON()).toMatchObject({ props: expected });
});

it('leaves out the layer when there is nothing to paint', async () => {
  await render(
    <GradientBackground customGradient={{ colors: [] }}>
      <Text>content</Text>
    </GradientBackground>,
  );
  expect(screen.toJSON()).toMatchObject({ type: 'Text' });
});

it.each<[ViewStyle, [left: number, right: number, top: number, bottom: number]]>([
  [
    { borderWidth: 1.5, paddingLeft: 10, paddingRight: 10, paddingTop: 5, paddingBottom: 5 },
    [11.5, 11.5, 6.5, 6.5],
  ],
  [{ borderWidth: 2, padding: 4 }, [6, 6, 6, 6]],
  [{ borderWidth: 1.5, paddingVertical: 9 }, [1.5, 1.5, 1.5, 1.5]],
  [{ borderBottomWidth: 3, padding: 1 }, [1, 1, 1, 4]],
])('makes room for a painted border: %j', async (style, expected) => {
  await render(<GradientBorderView testID="box" gradientProps={primaryGradient} style={style} />);
  const drawn: ViewStyle = StyleSheet.flatten(screen.getByTestId('box').props.style);
  expect([drawn.paddingLeft, drawn.paddingRight, drawn.paddingTop, drawn.paddingBottom]).toEqual(expected);
  expect(drawn).not.toHaveProperty('borderWidth');
  expect(drawn.paddingVertical).toBeUndefined();
});
