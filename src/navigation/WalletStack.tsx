import { createStackNavigator } from '@react-navigation/stack';
import { returnToOpenRoutes, screensOf, stackOptions } from './routes';
import { walletRoutes } from './walletRoutes';

const Stack = createStackNavigator();

/** The member's money: the wallet, and what it leads to. */
export default function WalletStack() {
  return (
    <Stack.Navigator
      initialRouteName="Wallet"
      screenOptions={stackOptions}
      UNSTABLE_router={returnToOpenRoutes}
    >
      {screensOf(Stack.Screen, walletRoutes)}
    </Stack.Navigator>
  );
}
