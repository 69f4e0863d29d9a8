/*
 * Builds the app's bottom tabs, each with its own stack, and governs when their bar can be seen
 * and pressed. Two flags in the store steer it: one hides the bar, the other asks for it to slide
 * in and is cleared once the slide has finished. Apart from these, the name of the page open
 * inside a tab can hide the bar. The slide's offset and the hiding meet in the screen options,
 * which are worked out for each route.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import { setHasBottomNavbarAnimation, setHideBottomNavbar } from '@/store/actions';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import HomePageStack from './HomePageStack';
import MaximizeStack from './MaximizeStack';
import { TabsContext } from './nestedTabs';
import PartyStack from './PartyStack';
import { Reachable } from './Reachable';
import type { Route } from './routes';
import ShopStack from './ShopStack';
import { TabBar, type TabOptions } from './TabBar';

/**
 * Must be more than the bar's height, or its top edge would show before the first request.
 */
const SLIDE_FROM = 500;
const SLIDE_MS = 500;

/** Detail routes that use the whole height. Some belong to features that open inside a tab's stack. */
const routesWithoutBar = new Set([
  'MyCards',
  'ChatChannelMessage',
  'ChatChannelThread',
  'DetailsScreenDirectChannel',
  'DetailsScreenGroupChannel',
  'ChannelImagesScreen',
  'ChannelFilesScreen',
  'EditMessageGroupName',
  'InviteContacts',
  'InviteContactsSearchList',
  'TransactionHistory',
  'TransactionDetail',
  'PurchasePartyGiftCard',
  'P2PAmountEntry',
  'P2PInitiateTransfer',
  'P2PConfirmation',
  'P2PTransactionDetails',
  'P2PSelectRecipients',
  'P2PIntro',
  'AddressWaitList',
  'ContentArticleEarn',
  'ContentArticleMaximize',
  'ContentArticleSecurity',
  'ChallengeDetailPage',
  'MilestoneDetail',
  'MerchantDetails',
]);

const Tab = createBottomTabNavigator();

/**
 * A component of its own because `screenLayout` is a plain callback: the hook has to run inside
 * the tab's screen to tell whether that tab is in front.
 */
const BehindTab = ({ children }: { children: ReactNode }) => (
  <Reachable when={useIsFocused()}>{children}</Reachable>
);

const darkBar = {
  backgroundColor: colors.quarla.functional.black_100,
  borderColor: colors.quarla.functional.black_120,
};

/** In the order of the bar. */
export const tabs: (Pick<Route, 'name' | 'getComponent'> & { options: TabOptions })[] = [
  {
    name: 'TabHome',
    getComponent: () => HomePageStack,
    options: { title: 'Home', icon: { name: 'cash', type: 'Custom' } },
  },
  {
    name: 'TabPay',
    // With `lazy: false` this tab is rendered along with the navigator and not at its first visit.
    getComponent: () => ShopStack,
    options: { title: 'Discover', icon: { name: 'tag', type: 'Custom' }, lazy: false },
  },
  {
    name: 'TabParty',
    getComponent: () => PartyStack,
    options: {
      title: 'Parties',
      icon: { name: 'parties', type: 'Custom' },
      lazy: false,
      tabBarStyle: darkBar,
    },
  },
  {
    name: 'TabMaximize',
    getComponent: () => MaximizeStack,
    options: { title: 'Maximize', icon: { name: 'maximize', type: 'Custom' } },
  },
];

/** Out of sight below the screen until the first request, which also shows a bar that was hidden. */
function useSlideIn() {
  const dispatch = useDispatch();
  const requested = useSelector((state: RootState) => state.navigation.hasBottomNavbarAnimation);
  // Kept in state so that all renders share one value; a new one each time would throw the bar
  // back below the screen. It is not reset after the slide, so a later request runs from 0 to 0
  // and moves nothing.
  const [offset] = useState(() => new Animated.Value(SLIDE_FROM));
  // Goes from false to true once and stays so, which keeps the buttons usable after the request is
  // cleared.
  const [hasComeIn, setHasComeIn] = useState(false);

  useEffect(() => {
    // Clearing the flag at the end runs this effect again, and it stops here.
    if (!requested) return;
    setHasComeIn(true);
    dispatch(setHideBottomNavbar(false));
    Animated.timing(offset, { toValue: 0, duration: SLIDE_MS, useNativeDriver: true }).start(
      ({ finished }) => {
        // A slide that is stopped halfway reports `finished` as false and leaves the request
        // standing.
        if (finished) dispatch(setHasBottomNavbarAnimation(false));
      },
    );
  }, [requested, dispatch, offset]);

  return { offset, hasComeIn };
}

export default function BottomTabNavigator() {
  const hidden = useSelector((state: RootState) => state.navigation.hideBottomNavbar);
  const { offset, hasComeIn } = useSlideIn();

  return (
    <TabsContext.Provider value={BottomTabNavigator}>
      <Tab.Navigator
        initialRouteName="TabHome"
        screenLayout={({ children }) => <BehindTab>{children}</BehindTab>}
        tabBar={(props: BottomTabBarProps) => <TabBar {...props} />}
        screenOptions={({ route }) => {
          // Undefined as long as the tab's stack has no state yet, for example before its first
          // render. Then the store's flag alone decides.
          const focused = getFocusedRouteNameFromRoute(route);
          // With `hidden` false, 'MyCards' in front gives 'none', and going back to a page outside
          // the set gives 'flex' again without any dispatch.
          const isHidden = hidden || (focused !== undefined && routesWithoutBar.has(focused));
          return {
            headerShown: false,
            tabBarStyle: {
              display: isHidden ? 'none' : 'flex',
              // Its buttons stand in their place from the start: unseen, they must not be pressed.
              pointerEvents: hasComeIn ? 'auto' : 'none',
              transform: [{ translateY: offset }],
            },
          };
        }}
      >
        {tabs.map(({ name, getComponent, options }) => (
          <Tab.Screen key={name} name={name} getComponent={getComponent} options={options} />
        ))}
      </Tab.Navigator>
    </TabsContext.Provider>
  );
}
