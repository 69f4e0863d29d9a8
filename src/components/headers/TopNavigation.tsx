import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** An element, or a function that makes one at each drawing. */
export type Accessory = ReactNode | (() => ReactNode);

export interface TopNavigationProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  accessoryLeft?: Accessory;
  accessoryCenter?: Accessory;
  accessoryRight?: Accessory;
  style?: StyleProp<ViewStyle>;
}

const draw = (accessory: Accessory) => (typeof accessory === 'function' ? accessory() : accessory);

/** The bare layout of a bar. The title lies beneath the accessories, centred on the whole width. */
export function TopNavigation({
  title,
  subtitle,
  accessoryLeft,
  accessoryCenter,
  accessoryRight,
  style,
}: TopNavigationProps) {
  return (
    <View style={[styles.bar, style]}>
      {(title || subtitle) && (
        <View style={[style, StyleSheet.absoluteFill, styles.title]}>
          {title}
          {subtitle}
        </View>
      )}
      <View style={[styles.box, !!accessoryCenter && styles.side]}>{draw(accessoryLeft)}</View>
      {accessoryCenter && <View style={[styles.box, styles.centre]}>{draw(accessoryCenter)}</View>}
      <View style={[styles.box, !!accessoryCenter && [styles.side, styles.atEnd]]}>
        {draw(accessoryRight)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // The bar's own padding above and below would leave a large title too little, and a phone draws no more than fits. Its
  // margin lies outside it already.
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 0,
    marginTop: 0,
    marginBottom: 0,
  },
  // As high as the back button, so that a title stands in one place with and without it.
  box: { flexDirection: 'row', alignItems: 'center', minHeight: 30, zIndex: 1 },
  // Both alike, so that what stands between them is in the middle, and as wide as it needs.
  side: { flexGrow: 1, flexBasis: 0, minWidth: '25%' },
  centre: { flexShrink: 1, justifyContent: 'center' },
  atEnd: { justifyContent: 'flex-end' },
});
