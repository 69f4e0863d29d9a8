/*
 * Mounts the page at the top of a real three-screen stack and presses its buttons, then reads
 * which pages are left. The press goes through the page's own handlers and NavigationService, so
 * the tests cover how the page's going back and a button's destination combine.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { NotificationButtonDestinationType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { FullScreenAlert, type FullScreenAlertParams } from './FullScreenAlert';

const Stack = createStackNavigator();
const routes = ['First', 'Second', 'FullscreenAlert'];

/** The alert opened from "Second", which "First" had opened. */
async function open(params: FullScreenAlertParams) {
  // The stack starts with all three routes and the alert on top at index 2, so that going back has
  // pages to return to. Each route gets the params, but only the alert reads them.
  const state = { index: 2, routes: routes.map((name) => ({ name, params })) };
  await render(
    <Provider store={store}>
      <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={state}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen name="First">{() => <Text>First</Text>}</Stack.Screen>
          <Stack.Screen name="Second">{() => <Text>Second</Text>}</Stack.Screen>
          <Stack.Screen name="FullscreenAlert" component={FullScreenAlert} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

/**
 * 'Blocked' is the title that both tests give the alert, so finding it means the alert page is
 * there.
 */
const openPages = () => ['First', 'Second', 'Blocked'].filter((name) => screen.queryByText(name));
const { SCREEN, URL } = NotificationButtonDestinationType;
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test('it makes way for the screen that a button opens, and stays for an address', async () => {
  await open({
    title: 'Blocked',
    buttons: [
      { text: 'Read more', destination: { type: URL, value: 'https://example.com' } },
      { text: 'Back', destination: { type: SCREEN, value: 'back' } },
    ],
  });
  await press('Read more');
  expect(openPages()).toContain('Blocked');
  // Two steps back come of one press: the page first takes itself off, leaving First and Second,
  // then the destination 'back' takes Second off.
  await press('Back');
  expect(openPages()).toEqual(['First']);
});

test('it can always be dismissed, whatever came as its buttons', async () => {
  const onDismiss = jest.fn();
  // A string has no map, so the page must skip the buttons and still draw the dismiss button, here
  // with its default text.
  await open({ title: 'Blocked', buttons: 'none' as never, onDismiss });
  await press('Dismiss');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(openPages()).toContain('Second');
  expect(openPages()).not.toContain('Blocked');
});
