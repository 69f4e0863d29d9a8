/*
 * Renders the home route table as one stack that begins at HomePage, with the screen options and
 * going-back router that its sibling stacks also take from routes.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { homeRoutes } from './homeRoutes';
import { returnToOpenRoutes, screensOf, stackOptions } from './routes';

const Stack = createStackNavigator();

export default function HomePageStack() {
  return (
    <Stack.Navigator
      initialRouteName="HomePage"
      screenOptions={stackOptions}
      UNSTABLE_router={returnToOpenRoutes}
    >
      {screensOf(Stack.Screen, homeRoutes)}
    </Stack.Navigator>
  );
}
