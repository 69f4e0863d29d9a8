/*
 * Draws one touchable tab for each route and keeps no state of its own: the caller hears of a
 * press through `onPress` and moves the selection by passing a new `activeTab`. A tab takes one of
 * three forms: a label in the active theme, a label in the inactive theme if there is one, or else
 * plain text. The bar's background and the plain text take their colours from the ground.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { StatusLabel, type StatusLabelProps } from '@/components/labels/StatusLabel';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface TabNavbarProps<Key extends string> {
  /**
   * Keys must be unique: React tells the tabs apart by them, and two equal ones would both be
   * drawn as active.
   */
  routes: readonly { key: Key; title: string }[];
  /**
   * Without one, or with a key that no route has, no tab is selected.
   */
  activeTab?: Key;
  /** Also called for the tab that is active already. */
  onPress: (key: Key) => void;
  activeLabelTheme?: StatusLabelProps['theme'];
  /** Draws the other tabs as labels too. */
  inactiveLabelTheme?: StatusLabelProps['theme'];
  activeStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to an inactive tab in either form, label or plain text.
   */
  inactiveStyle?: StyleProp<ViewStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  /**
   * Takes effect only together with `inactiveLabelTheme`; plain text is styled through
   * `inactiveStyle`.
   */
  inactiveTextStyle?: StyleProp<TextStyle>;
  hasShadow?: boolean;
  /**
   * Also sets the side padding of the plain tabs: 14 for "medium", 6 for every other size.
   */
  size?: StatusLabelProps['size'];
  style?: StyleProp<ViewStyle>;
}

/** A bar of text tabs, the active one drawn as a label. It does not scroll by itself. */
export function TabNavbar<Key extends string>({
  routes,
  activeTab,
  onPress,
  activeLabelTheme,
  inactiveLabelTheme,
  activeStyle,
  inactiveStyle,
  activeTextStyle,
  inactiveTextStyle,
  hasShadow = true,
  size = 'medium',
  style,
}: TabNavbarProps<Key>) {
  const ground = useGround();
  // Shared by both kinds of label, so that a tab differs only in theme and style when it becomes
  // active.
  const label = { hasShadow, size, status: 'white' } as const;
  return (
    <View
      testID="navigationTab"
      accessibilityRole="tablist"
      style={[styles.bar, { backgroundColor: ground.page }, style]}
    >
      {routes.map(({ key, title }) => (
        <Touchable
          key={key}
          accessibilityRole="tab"
          accessibilityState={{ selected: key === activeTab }}
          onPress={() => onPress(key)}
          style={styles.tab}
        >
          {key === activeTab ? (
            <StatusLabel
              {...label}
              value={title}
              theme={activeLabelTheme}
              style={activeStyle}
              textStyle={activeTextStyle}
            />
          ) : inactiveLabelTheme ? (
            <StatusLabel
              {...label}
              value={title}
              theme={inactiveLabelTheme}
              style={inactiveStyle}
              textStyle={inactiveTextStyle}
            />
          ) : (
            <Text
              style={[
                styles.plain,
                { paddingHorizontal: size === 'medium' ? 14 : 6, color: ground.secondaryText },
                inactiveStyle as StyleProp<TextStyle>,
              ]}
            >
              {title}
            </Text>
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...layout.row.init,
    ...layout.row.vCenter,
    height: 60,
    width: '100%',
    paddingHorizontal: 5,
  },
  tab: { paddingVertical: 6, paddingHorizontal: 3 },
  plain: typo.button3,
});
