/*
 * Renders the shop route table as a stack that begins at Shop, where asking for a page that is
 * already open goes back to it.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { returnToOpenRoutes, screensOf, stackOptions } from './routes';
import { shopRoutes } from './shopRoutes';

const Stack = createStackNavigator();

export default function ShopStack() {
  return (
    <Stack.Navigator
      initialRouteName="Shop"
      screenOptions={stackOptions}
      UNSTABLE_router={returnToOpenRoutes}
    >
      {screensOf(Stack.Screen, shopRoutes)}
    </Stack.Navigator>
  );
}
