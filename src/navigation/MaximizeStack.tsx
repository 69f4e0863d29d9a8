/*
 * Renders the Maximize route table as a stack of its own; the navigator is created once at module
 * level, because one created while rendering would lose its history.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { maximizeRoutes } from './maximizeRoutes';
import { returnToOpenRoutes, screensOf, stackOptions } from './routes';

const Stack = createStackNavigator();

export default function MaximizeStack() {
  return (
    <Stack.Navigator
      initialRouteName="Maximize"
      screenOptions={stackOptions}
      UNSTABLE_router={returnToOpenRoutes}
    >
      {screensOf(Stack.Screen, maximizeRoutes)}
    </Stack.Navigator>
  );
}
