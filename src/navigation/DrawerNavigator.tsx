import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { NoPageHeadings } from '@/components/primitives/headings';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useMayDraw } from '@/hooks/app/useMayFill';
import { useIsPaying } from '@/hooks/payments/runningPayments';
import { DrawerMenu } from '@/screens/menu/DrawerMenu';
import { setNavigationReady } from '@/store/actions';
import { store } from '@/store/store';
import { drawerRoutes } from './drawerRoutes';
import { NavigationService } from './NavigationService';
import { Reachable } from './Reachable';
import { returnToOpenRoutes, screensOf, stackOptions } from './routes';

const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();

type ScreenOptions = NonNullable<ComponentProps<typeof Drawer.Navigator>['screenOptions']>;
type Swipe = Pick<
  Exclude<ScreenOptions, (...args: never[]) => unknown>,
  'configureGestureHandler' | 'swipeEdgeWidth'
>;

/** More than a list needs to claim a drag: those in the menu, and those that reach the screen's edge, come first. */
const SWIPE_START = 20;
const swipe: Swipe = {
  configureGestureHandler: (gesture) =>
    gesture.activeOffsetX([-SWIPE_START, SWIPE_START]).failOffsetY([-SWIPE_START, SWIPE_START]),
  swipeEdgeWidth: 16,
};

const BehindMenu = ({ children }: { children: ReactNode }) => (
  <Reachable when={useDrawerStatus() === 'closed'}>{children}</Reachable>
);

/** It lies behind the first page at the start, and is drawn after it. */
const Menu = (props: ComponentProps<typeof DrawerMenu>) =>
  useMayDraw(useDrawerStatus() === 'open') && (
    <NoPageHeadings>
      <DrawerMenu {...props} />
    </NoPageHeadings>
  );

function DrawerStack() {
  return (
    <BehindMenu>
      <Stack.Navigator
        initialRouteName="BottomTabNavigator"
        screenOptions={stackOptions}
        UNSTABLE_router={returnToOpenRoutes}
      >
        {screensOf(Stack.Screen, drawerRoutes)}
      </Stack.Navigator>
    </BehindMenu>
  );
}

/** The signed-in member's home: the menu slides in from the right over everything. */
export function DrawerNavigator() {
  const { width } = useWindowDimensions();
  const isPaying = useIsPaying();

  // From here on links find the screens that they name. What opens earlier is lost: the drawer replaces it.
  useEffect(() => {
    store.dispatch(setNavigationReady());
  }, []);

  // The drawer itself knows only the stack in it: a page that it is opened with lies there.
  const { params } = useRoute<'DrawerNav'>();
  useEffect(() => {
    if (params?.screen && params.screen !== 'DrawerNavStack') {
      void NavigationService.navigate(params.screen, params.params as never);
    }
  }, [params]);

  return (
    <Drawer.Navigator
      initialRouteName="DrawerNavStack"
      drawerContent={({ navigation }) => <Menu navigation={navigation} />}
      screenOptions={{
        headerShown: false,
        drawerPosition: 'right',
        drawerType: 'front',
        drawerStyle: { width },
        // The menu covers it anyway. While that slides in, a second tap would close it again.
        overlayStyle: { display: 'none' },
        ...swipe,
        // Somebody could log out there while money is on its way.
        swipeEnabled: !isPaying,
      }}
    >
      <Drawer.Screen name="DrawerNavStack" component={DrawerStack} />
    </Drawer.Navigator>
  );
}
