import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, createContext, useContext } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Alerts } from '@/components/alerts/Alerts';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';

// biome-ignore lint/suspicious/noExplicitAny: pages take parameters of every shape
type Pages = Record<string, ComponentType<any>>;

const container = createNavigationContainerRef<ParamListBase>();
const Main = createStackNavigator();
const Drawer = createStackNavigator();
const DrawerStack = createStackNavigator();

const Home = () => <Text>Home</Text>;
const PagesContext = createContext<Record<'drawer' | 'main', Pages>>({ drawer: {}, main: {} });

const screensOf = (Screen: typeof Main.Screen, pages: Pages) =>
  Object.entries(pages).map(([name, page]) => <Screen key={name} name={name} component={page} />);

const DrawerNavStack = () => (
  <DrawerStack.Navigator screenOptions={{ animation: 'none' }}>
    {screensOf(DrawerStack.Screen, { Home, ...useContext(PagesContext).drawer })}
  </DrawerStack.Navigator>
);

const DrawerNav = () => <Drawer.Navigator>{screensOf(Drawer.Screen, { DrawerNavStack })}</Drawer.Navigator>;

const MainStack = () => (
  <Main.Navigator screenOptions={{ animation: 'none' }}>
    {screensOf(Main.Screen, { DrawerNav, ...useContext(PagesContext).main })}
  </Main.Navigator>
);

/** Pages hand functions to each other in this app; the library warns of each. */
function muteParameterWarnings() {
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((text, ...more) => {
    if (!String(text).startsWith('Non-serializable values')) warn(text, ...more);
  });
}

/** The app's navigators in small: a drawer's stack that begins with "Home", and pages of the main stack above it. */
export async function showStage(drawer: Pages, main: Pages = {}) {
  muteParameterWarnings();
  await render(
    <Provider store={store}>
      <Alerts />
      <NavigationContainer
        navigationInChildEnabled
        ref={(handle) => {
          container.current = handle;
          NavigationService.setTopLevelNavigator(handle);
        }}
      >
        <PagesContext value={{ drawer, main }}>
          <MainStack />
        </PagesContext>
      </NavigationContainer>
    </Provider>,
  );
}

export const open = (name: string, params?: object) => act(() => NavigationService.navigate(name, params));
export const goBack = () => act(() => NavigationService.goBack());

/** The names of the pages that lie on each other, the drawer's first. */
export function pages(): string[] {
  const namesIn = (state: ReturnType<typeof container.getRootState> | undefined): string[] =>
    (state?.routes ?? []).flatMap((route) =>
      route.state ? namesIn(route.state as typeof state) : [route.name],
    );
  return namesIn(container.getRootState()).filter((name) => name !== 'DrawerNav');
}

/** Keys as fast as a thumb can be: none waits for the drawing of the one before. */
export function typeFast(digits: string) {
  const keys = [...digits].map((digit) => screen.getByLabelText(digit));
  return act(async () => {
    for (const { props } of keys) props.onClick({});
  });
}
