import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

export interface PageFooterProps extends ViewProps {
  /** Added to the footer's own spaces and fill; `style` replaces them. */
  containerStyle?: StyleProp<ViewStyle>;
  hasBackground?: boolean;
  /** Lets the scrolling content fade out above the footer. */
  hasGradient?: boolean;
}

/** The main buttons at the foot of a page. */
export function PageFooter({
  containerStyle,
  hasBackground = false,
  hasGradient = false,
  ...rest
}: PageFooterProps) {
  const backgroundColor = hasBackground ? colors.black_500 : colors.basic.white;
  return (
    <View>
      {hasGradient && (
        <LinearGradient
          colors={[colors.quarla.functional.white_transparent, colors.white]}
          style={styles.fade}
          pointerEvents="none"
        />
      )}
      <View style={[styles.footer, { backgroundColor }, containerStyle]} {...rest} />
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { height: 30, marginTop: -30 },
  footer: {
    paddingHorizontal: size.fixed.small,
    paddingTop: size.fixed.small,
    paddingBottom: size.fixed.regular,
  },
});
