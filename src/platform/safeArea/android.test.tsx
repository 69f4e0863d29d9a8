/*
 * Checks that `SafeAreaBelow` keeps pages clear of Android's navigation buttons only. With its
 * limit of 40 points, 48 on Android count as buttons and stay free, 24 are the gesture line and
 * give 0, and an iPhone gets 0 even at 48.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const { SafeAreaBelow }: typeof import('./index.native') = jest.requireActual('./index.native');

const frame = { x: 0, y: 0, width: 390, height: 844 };

test.each([
  ['android', 48, 48],
  ['android', 24, 0],
  ['ios', 48, 0],
] as const)('on %s with %d points covered at the foot, pages leave %d free', async (os, bottom, free) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  await render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 24, left: 0, right: 0, bottom } }}>
      <SafeAreaBelow top={0}>
        <Text>Page</Text>
      </SafeAreaBelow>
    </SafeAreaProvider>,
  );
  // The first match is the outer view, whose style sets `paddingBottom` even when it is 0.
  const [screens] = screen.container.queryAll(
    (node) => StyleSheet.flatten(node.props.style)?.paddingBottom !== undefined,
  );
  expect(StyleSheet.flatten(screens?.props.style).paddingBottom).toBe(free);
  platform.restore();
});
