import { ApolloProvider } from '@apollo/client/react';
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  NavigationContainer,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { Alerts } from '@/components/alerts/Alerts';
import { logoutUser } from '@/hooks/session/logout';
import { layouts } from '@/navigation/Door';
import type { Audience } from '@/navigation/doors';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { store } from '@/store/store';

type StackProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
>;

/** The history of a stack without its animations. */
function PlainStack(props: StackProps) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={{ display: index === state.index ? 'flex' : 'none' }}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </NavigationContent>
  );
}

const Stack = createNavigatorFactory(PlainStack)();

// biome-ignore lint/suspicious/noExplicitAny: pages take parameters of every shape
type Pages = Record<string, ComponentType<any>>;

/** A page that a test only has to arrive at. */
export const Blank = () => null;

/** By which of its parameters a page is told from others of its kind, as the route tables say. */
type Ids = Record<string, string>;

/** Whom a page is for, as the route tables say. */
type Doors = Record<string, Audience>;

const stackOf = (pages: Pages, ids: Ids = {}, doors: Doors = {}) => (
  <Stack.Navigator>
    {Object.entries(pages).map(([name, page]) => (
      <Stack.Screen
        key={name}
        name={name}
        component={page}
        layout={layouts[doors[name] ?? 'everybody']}
        getId={({ params }: { params?: object }) => (params as Ids | undefined)?.[ids[name] ?? '']}
      />
    ))}
  </Stack.Navigator>
);

/** The route of the app's drawer, with these pages on the stack in it. The first one opens. */
export function drawerWith(pages: Pages, ids?: Ids): ComponentType {
  const DrawerNavStack = () => stackOf(pages, ids);
  return () => stackOf({ DrawerNavStack });
}

export const container = createNavigationContainerRef<ReactNavigation.RootParamList>();

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

/** Pages hand functions to each other in this app; the library warns of each. */
function muteParameterWarnings() {
  const { warn } = console;
  // A test before has done it: what it put there would call itself.
  if (jest.isMockFunction(warn)) return;
  jest.spyOn(console, 'warn').mockImplementation((text, ...more) => {
    if (!String(text).startsWith('Non-serializable values')) warn(text, ...more);
  });
}

/** Shows screens to a test as the app does: with its store and alerts, and as routes. The first one opens. */
export async function renderRoutes(routes: Pages, ids?: Ids, doors?: Doors) {
  muteParameterWarnings();
  await render(
    <GestureHandlerRootView>
      <Provider store={store}>
        <ApolloProvider client={graphqlClient}>
          <SafeAreaProvider initialMetrics={phone}>
            <Alerts />
            <NavigationContainer
              navigationInChildEnabled
              ref={(handle) => {
                container.current = handle;
                NavigationService.setTopLevelNavigator(handle);
              }}
            >
              {stackOf(routes, ids, doors)}
            </NavigationContainer>
          </SafeAreaProvider>
        </ApolloProvider>
      </Provider>
    </GestureHandlerRootView>,
  );
}

/** Nothing that a session does before the screens are there, or after them, may reach them. */
export const withoutScreens = () => NavigationService.setTopLevelNavigator({ dispatch: () => {} });

/** Ends a test. Without this its member would still be signed in on the next one's phone. */
export async function leaveApp(): Promise<void> {
  withoutScreens();
  await logoutUser();
}

/** A test's own pages have names of their own. */
export const open = (name: string, params?: object) =>
  act(() => NavigationService.navigate(name as RouteName, params));
export const goBack = () => act(() => NavigationService.goBack());

/** The names of the pages that lie on each other, the current one last. A navigator counts as its pages. */
export function history(): string[] {
  const namesIn = (state: ReturnType<typeof container.getRootState> | undefined): string[] =>
    (state?.routes ?? []).flatMap(({ name, state: inner }) =>
      inner ? namesIn(inner as typeof state) : [name],
    );
  return namesIn(container.getRootState());
}

export const button = (name: string | RegExp) => screen.getByRole('button', { name });

/** For the next press: the answer to the last one may show a moment before its button takes presses again. */
export async function freeButton(name: string | RegExp) {
  await waitFor(() => expect(button(name)).toBeEnabled());
  return button(name);
}
export const shownAlert = () => store.getState().alerts.alert;

/** Keys of the PIN pad as fast as a thumb can be: none waits for the drawing of the one before. */
export function typeFast(digits: string) {
  const keys = [...digits].map((digit) => screen.getByLabelText(digit));
  return act(async () => {
    for (const { props } of keys) props.onClick({});
  });
}
