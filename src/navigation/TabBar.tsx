import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logError } from '@/api/logger';
import { useOnAppReturn } from '@/hooks/app/useOnAppReturn';
import { getPendingMessage } from '@/hooks/verification/pendingActions';
import { localNotifications } from '@/platform/localNotifications';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { TabBarItem } from './TabBarItem';

/** What the bar reads of a tab besides the library's own options. */
export interface TabOptions extends BottomTabNavigationOptions {
  icon?: { name: string; type: string };
}

/** The number on the app's icon follows each answer of the inbox; it is cleared elsewhere, never here. */
function useInboxBadge() {
  const messages = useSelector((state: RootState) => state.pendingMessages.messages);

  useEffect(() => {
    const inbox = 'inboxMessage' in messages ? messages.inboxMessage : undefined;
    const open = inbox?.filter((message) => message.completed !== true).length ?? 0;
    if (open === 0) return;
    localNotifications
      .setBadge(open)
      .catch((error) => logError(error, { fileName: 'TabBar', functionName: 'useInboxBadge' }));
  }, [messages]);
}

/** Asks what is new when the home tab opens, and when the member comes back to the app. */
function useInbox(isHome: boolean) {
  useEffect(() => {
    if (isHome) void getPendingMessage();
  }, [isHome]);
  useOnAppReturn(getPendingMessage);
}

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  useInboxBadge();

  const optionsOf = (key: string): TabOptions => descriptors[key]?.options ?? {};
  const focused = state.routes[state.index];
  const focusedKey = focused?.key ?? '';
  useInbox(focused?.name === 'TabHome');

  // What is seen slides in; what is pressed stands still. A button that moves away under the finger hears nothing of it.
  const {
    display,
    pointerEvents,
    transform = [],
    ...ground
  } = StyleSheet.flatten(optionsOf(focusedKey).tabBarStyle) as ViewStyle;
  return (
    <View style={{ display, pointerEvents }}>
      <Animated.View testID="tab-bar" style={[styles.ground, ground, { transform }]} />
      <View style={[styles.row, { paddingBottom: bottom }]} role="tablist">
        {state.routes.map((route) => {
          const { icon, title } = optionsOf(route.key);
          const isActive = route.key === focusedKey;
          return (
            <TabBarItem
              key={route.key}
              icon={icon}
              text={title}
              isActive={isActive}
              slide={transform}
              darkTheme={route.name === 'TabParty'}
              onPress={() => {
                if (isActive) return;
                if (route.name === 'TabHome') riskifiedLogRequest(RISKIFIED_VIEW.EARN_INFO);
                navigation.navigate(route.name);
              }}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.quarla.functional.white,
    borderColor: colors.quarla.functional.black_500,
    borderTopWidth: 1,
  },
  row: { flexDirection: 'row', paddingTop: 1 },
});
