/*
 * Draws a coloured panel inside a safe area, with an optional drag line above the children. Safe
 * area props that are not named here pass straight through to `SafeAreaView`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { colors } from '@/theme/colors';

const { pastel } = colors;

/**
 * Looked up before the theme is taken as a colour, so "pink" gives the pastel and not the
 * platform's own pink. A value that is no key here, such as "#fff", is used as it stands.
 */
const backgrounds: Record<string, string> = {
  gray: colors.black_500,
  pink: pastel.pink,
  beige: pastel.beige,
  army: pastel.army,
  green: pastel.green,
  armyLight: pastel.armyLight,
  pale: pastel.pale,
  lightLavender: pastel.lightLavender,
};

export interface JumbotronProps extends SafeAreaViewProps {
  /** "gray", "pink", "beige", "army", "green", "armyLight", "pale", "lightLavender", or a colour. */
  theme?: string;
  /**
   * Only draws the line: no gesture is handled here.
   */
  showDragLine?: boolean;
  /**
   * Styles the view around the children and leaves the drag line alone, whereas `style` applies to
   * the whole panel and can override its background.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A panel with rounded bottom corners, under the status bar unless its `edges` say otherwise. */
export function Jumbotron({
  theme = 'gray',
  showDragLine = false,
  edges = ['top'],
  style,
  contentContainerStyle,
  children,
  ...rest
}: JumbotronProps) {
  return (
    <SafeAreaView
      {...rest}
      edges={edges}
      style={[styles.panel, { backgroundColor: backgrounds[theme] ?? theme }, style]}
    >
      {showDragLine && (
        <View style={styles.dragStrip}>
          <View style={styles.dragLine} />
        </View>
      )}
      <View style={contentContainerStyle}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  panel: { borderBottomLeftRadius: 15, borderBottomRightRadius: 15, paddingHorizontal: 20 },
  dragStrip: { paddingVertical: 10, alignItems: 'center', zIndex: 100 },
  dragLine: { width: 52, height: 5, borderRadius: 5, backgroundColor: colors.gray.medium },
});
