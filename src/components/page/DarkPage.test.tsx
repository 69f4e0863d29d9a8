import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { colors } from '@/theme/colors';
import { RoundedButton } from '../buttons/RoundedButton';
import { BottomSheet } from '../modals/BottomSheet';
import { Text } from '../primitives/Text';
import { DarkPage } from './DarkPage';

const { black_100, powder, white } = colors.quarla.functional;

test('texts can be read on whatever lies under them: the page, a button, a sheet', async () => {
  await render(
    <DarkPage>
      <Text>On the page</Text>
      <RoundedButton presentation="accent" buttonText="On a fill" />
      <RoundedButton presentation="accent-border" buttonText="In a frame" />
      <RoundedButton presentation="subtle" buttonText="On a quiet fill" />
      <RoundedButton presentation="plain" buttonText="On nothing" />
      <RoundedButton presentation="dynamic" backgroundColor={powder} buttonText="On a light colour" />
      <RoundedButton presentation="dynamic" backgroundColor={black_100} buttonText="On a dark colour" />
      <BottomSheet aria-label="Sheet" isVisible onClose={jest.fn()}>
        <Text>On a white sheet</Text>
      </BottomSheet>
      <BottomSheet aria-label="Sheet" isVisible ground="dark" onClose={jest.fn()}>
        <Text>On a dark sheet</Text>
      </BottomSheet>
    </DarkPage>,
  );
  const expected = {
    'On the page': white,
    'On a fill': black_100,
    'In a frame': powder,
    'On a quiet fill': white,
    'On nothing': white,
    'On a light colour': black_100,
    'On a dark colour': white,
    'On a white sheet': black_100,
  };
  // getByText throws when a text is missing or stands there twice, so this also proves that each
  // listed text is shown.
  for (const [text, color] of Object.entries(expected)) expect(screen.getByText(text)).toHaveStyle({ color });
});

const Stack = createStackNavigator();
const Dark = () => <DarkPage />;

test('the status bar is light as long as a dark page shows', async () => {
  await render(
    <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="White">{() => null}</Stack.Screen>
        <Stack.Screen name="Dark" component={Dark} />
        <Stack.Screen name="Darker" component={Dark} />
        <Stack.Screen name="Whiter">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Only the last call counts, because one move can set the bar twice. From Dark to Darker the
  // count of dark pages goes 1, 2, 1 or 1, 0, 1, depending on which page hears first; both ways
  // end in light.
  const text = () => standIns.calls('screen').at(-1)?.args[0];
  // The order matters: each step starts from the page that the one before it opened.
  for (const [page, shade] of [
    ['Dark', 'light'],
    ['Darker', 'light'],
    ['Whiter', 'dark'],
  ] as const) {
    await act(async () => NavigationService.navigate(page as 'Wallet'));
    expect([page, text()]).toEqual([page, shade]);
  }
  // Darker stayed mounted under Whiter, so here the focus event has to bring the light text back,
  // not a new mount.
  await act(async () => NavigationService.goBack());
  expect(text()).toBe('light');
});
