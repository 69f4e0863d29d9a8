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
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { NavigationService } from '@/navigation/NavigationService';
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

export const container = createNavigationContainerRef<ParamListBase>();

/** The names of the routes that the person has come through, the current one last. */
export const history = () => (container.getRootState()?.routes ?? []).map(({ name }) => name);

/** Shows screens to a test as the app does: with its store, and as routes. The first one opens. */
export const renderRoutes = (routes: Record<string, ComponentType>) =>
  render(
    <Provider store={store}>
      <ApolloProvider client={graphqlClient}>
        <NavigationContainer
          ref={(handle) => {
            container.current = handle;
            NavigationService.setTopLevelNavigator(handle);
          }}
        >
          <Stack.Navigator>
            {Object.entries(routes).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </Provider>,
  );
