/*
 * Renders the party route table as a stack that begins at PartyLanding, with the shared options
 * and router but a dark card behind its screens.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { colors } from '@/theme/colors';
import { partyRoutes } from './partyRoutes';
import { returnToOpenRoutes, screensOf, stackOptions } from './routes';

const Stack = createStackNavigator();

/**
 * The spread is shallow: this `cardStyle` replaces a shared one whole, so `flex` has to stand here
 * as well.
 */
const darkCards = {
  ...stackOptions,
  cardStyle: { flex: 1, backgroundColor: colors.quarla.functional.black_100 },
};

export default function PartyStack() {
  return (
    <Stack.Navigator
      initialRouteName="PartyLanding"
      screenOptions={darkCards}
      UNSTABLE_router={returnToOpenRoutes}
    >
      {screensOf(Stack.Screen, partyRoutes)}
    </Stack.Navigator>
  );
}
