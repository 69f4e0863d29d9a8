/*
 * Shows the shop's tabs as a pill-shaped strip and keeps the choice in the Redux store. PayTabBar
 * reads the active key and finds its index; PayTabBarItem draws the tabs and dispatches a new key
 * on a press, which comes back as the next selection. The item also measures its tabs, so that the
 * strip scrolls only when the window is too narrow for them.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';

interface PayTab {
  key: string;
  title: string;
}

/**
 * The order here is the order on screen. Each key is what a press dispatches as activeTab, so
 * renaming one affects whatever else compares that value.
 */
const routes: PayTab[] = [
  { key: 'stores', title: 'All stores' },
  { key: 'myCards', title: 'My cards' },
  { key: 'howToPay', title: 'How to pay' },
];

/** The tabs of the shop, as the store holds them. */
export function PayTabBar() {
  const activeTab = useSelector(({ pay }: RootState) => pay.activeTab);
  const dispatch = useDispatch();
  // An unknown key gives -1, and then no tab is drawn as selected.
  const index = routes.findIndex(({ key }) => key === activeTab);
  return (
    <View style={styles.space}>
      <PayTabBarItem
        activeTab={activeTab}
        dispatch={dispatch}
        navigationState={{ index, routes }}
        routes={routes}
      />
    </View>
  );
}

interface PayTabBarItemProps {
  activeTab: string;
  dispatch: ReturnType<typeof useDispatch>;
  /**
   * The index decides which tab looks selected, while activeTab decides whether a press
   * dispatches; both must describe the same tab.
   */
  navigationState: { index: number; routes: PayTab[] };
  routes: PayTab[];
}

/** Until the labels have been measured. */
const USUAL_WIDTH = 374;

export function PayTabBarItem({ activeTab, dispatch, navigationState, routes: tabs }: PayTabBarItemProps) {
  const { width } = useWindowDimensions();
  const [labels, setLabels] = useState<Record<string, number>>({});
  const widths = tabs.map(({ key }) => labels[key]);
  // Tabs of 120, 90 and 130 need 340: a 320 wide window scrolls, a 360 wide one does not. A tab
  // not yet measured adds 0, which is why the sum counts only once isMeasured holds.
  const needed = widths.reduce<number>((sum, each) => sum + (each ?? 0), 0);
  const isMeasured = widths.every((each) => each !== undefined);
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      scrollEnabled={width < (isMeasured ? needed : USUAL_WIDTH)}
      style={styles.pill}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map(({ key, title }, index) => (
        <Touchable
          key={key}
          accessibilityRole="tab"
          accessibilityState={{ selected: index === navigationState.index }}
          onLayout={({ nativeEvent }) =>
            setLabels((known) => ({ ...known, [key]: nativeEvent.layout.width }))
          }
          onPress={() => {
            // Pressing the tab that is already active leaves the store alone.
            if (key !== activeTab) dispatch({ type: 'SET_PAY_ACTIVE_TAB', activeTab: key });
          }}
        >
          {index === navigationState.index ? (
            <RoundedButton size="button3" presentation="light" buttonText={title} />
          ) : (
            <Text style={styles.label}>{title}</Text>
          )}
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  pill: { flexGrow: 0, borderRadius: 100, backgroundColor: colors.quarla.functional.black_500 },
  tabs: { ...layout.row.vCenter, flexGrow: 1, justifyContent: 'space-between', padding: 5 },
  label: { ...typo.button3, color: colors.secondaryText, paddingHorizontal: 12 },
});
