import { createStackNavigator } from '@react-navigation/stack';
import { returnToOpenRoutes, screensOf, stackOptions } from './routes';
import { socialRoutes } from './socialRoutes';

const Stack = createStackNavigator();

/** Members and their posts. It begins with the signed-in member's own profile. */
export default function SocialStack() {
  return (
    <Stack.Navigator
      initialRouteName="PublicProfile"
      screenOptions={stackOptions}
      UNSTABLE_router={returnToOpenRoutes}
    >
      {screensOf(Stack.Screen, socialRoutes)}
    </Stack.Navigator>
  );
}
