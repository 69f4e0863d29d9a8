import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { Icon } from '@/components/icons/Icon';
import { useSteady } from '@/hooks/generic/useSteady';
import { typo } from '@/theme/typo';
import { type Route, returnIntoStacks, screensOf, stackOptions } from './routes';

const Stack = createStackNavigator();

export function headerBackImage() {
  return <Icon type="FontAwesome" name="angle-left" size={30} />;
}

const options = {
  ...stackOptions,
  headerTitleAlign: 'center',
  headerTitleStyle: typo.p4,
  headerBackButtonDisplayMode: 'minimal',
  headerBackImage,
  headerLeftContainerStyle: { paddingLeft: 20 },
} as const;

/** The root navigator. Every reset of the app names one of its routes. */
export default function MainStack({ routes, firstRoute }: { routes: Route[]; firstRoute?: string }) {
  // In a browser a member's own pages may still be on their way.
  const isThere = routes.some(({ name }) => name === firstRoute);
  const isOfDrawer = useSteady((name: string) => routes.some((row) => row.name === name && !!row.isOfDrawer));
  const [router] = useState(() => returnIntoStacks(isOfDrawer));
  return (
    <Stack.Navigator
      initialRouteName={isThere ? firstRoute : 'AuthCheck'}
      screenOptions={options}
      UNSTABLE_router={router}
    >
      {screensOf(Stack.Screen, routes)}
    </Stack.Navigator>
  );
}
