/*
 * Shows one scene at a time under a bar of tabs. `index` says which tab is selected and `shown`
 * which scenes have been built; both change through `jumpTo`, which the bar and the scenes
 * receive. A scene once built stays mounted and is merely hidden, so its state and effects live on
 * while another tab is open.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Text } from './Text';
import { Touchable } from './Touchable';

export interface TabRoute {
  key: string;
  title?: string;
}

interface TabBarProps<Route> {
  navigationState: { index: number; routes: Route[] };
  jumpTo: (key: string) => void;
}

export interface TabViewProps<Route extends TabRoute> {
  routes: Route[];
  /**
   * Called as a plain function for every scene built so far, on each render. Hooks belong in a
   * component it returns: used directly in it, they would count as those of `TabView`, and their
   * number would grow with each newly opened tab.
   */
  renderScene: (scene: { route: Route; jumpTo: (key: string) => void }) => ReactNode;
  renderTabBar?: (bar: TabBarProps<Route>) => ReactNode;
  /** Accepted without an effect. */
  tabBarContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Opens on its first tab. A scene is built when its tab is first shown, and keeps its state from then on. */
export function TabView<Route extends TabRoute>({
  routes,
  renderScene,
  renderTabBar,
  style,
}: TabViewProps<Route>) {
  const [index, setIndex] = useState(0);
  // Holds keys, while `index` is a position, so the two agree only as long as the routes keep
  // their order.
  const [shown, setShown] = useState<readonly string[]>(() => routes.slice(0, 1).map((route) => route.key));

  const jumpTo = (key: string) => {
    const next = routes.findIndex((route) => route.key === key);
    // An unknown key changes nothing. With tabs a, b and c, `jumpTo('c')` on the first tab sets
    // the index to 2 and `shown` to a and c; b remains unbuilt.
    if (next < 0) return;
    setIndex(next);
    setShown((keys) => (keys.includes(key) ? keys : [...keys, key]));
  };

  const bar = { navigationState: { index, routes }, jumpTo };
  return (
    <View style={[styles.fill, style]}>
      {renderTabBar ? renderTabBar(bar) : <TabBar {...bar} />}
      {routes.map((route, position) =>
        shown.includes(route.key) ? (
          <View key={route.key} style={position === index ? styles.fill : styles.hidden}>
            {renderScene({ route, jumpTo })}
          </View>
        ) : null,
      )}
    </View>
  );
}

function TabBar<Route extends TabRoute>({ navigationState, jumpTo }: TabBarProps<Route>) {
  const ground = useGround();
  return (
    <View accessibilityRole="tablist" style={layout.row.init}>
      {navigationState.routes.map((route, position) => {
        const selected = position === navigationState.index;
        return (
          <Touchable
            key={route.key}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
            onPress={() => jumpTo(route.key)}
            style={[styles.tab, { borderBottomColor: selected ? ground.text : RESTING[ground.name] }]}
          >
            <Text center style={typo.title6}>
              {route.title ?? route.key}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const RESTING = { light: colors.quarla.functional.black_400, dark: colors.quarla.functional.black_130 };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  tab: { flex: 1, padding: size.fixed.extraSmall, borderBottomWidth: 2 },
});
