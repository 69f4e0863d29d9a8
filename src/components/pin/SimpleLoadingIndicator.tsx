/*
 * Shows a spinner and a short text on a backdrop while isVisible is true, and has the text
 * announced. One text serves the drawing, the label and the announcement, so they cannot differ.
 * Cover is rendered in both states; only the content in it is mounted and unmounted, which sets
 * off the two fades.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Cover } from '@/components/overlays/Cover';
import { Spinner } from '@/components/panels/Spinner';
import { Text } from '@/components/primitives/Text';
import { useAnnouncement } from '@/hooks/generic/useAnnouncement';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { backdrops } from '@/theme/shades';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface SimpleLoadingIndicatorProps {
  isVisible: boolean;
  /**
   * The default steps in only for undefined; an empty text would leave the spinner without a
   * label.
   */
  text?: string;
  /**
   * Applied after the built-in style, so its values win.
   */
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Covers the page or sheet that holds it, and takes its touches. No window of its own: on iOS the alert that often
 * follows would have to wait until that one had closed.
 */
export function SimpleLoadingIndicator({
  isVisible,
  text = 'THINKING...',
  textStyle,
}: SimpleLoadingIndicatorProps) {
  // Hooks must run on every render, so a hidden indicator passes an empty text instead of skipping
  // the call.
  useAnnouncement(isVisible ? text : '');
  return (
    <Cover isUp={isVisible}>
      {isVisible && (
        <Animated.View
          entering={FadeIn.duration(150)}
          exiting={FadeOut.duration(150)}
          accessibilityViewIsModal
          role="progressbar"
          aria-busy
          aria-label={text}
          style={styles.backdrop}
        >
          <View style={styles.box}>
            <Spinner type="Pulse" size={40} color={colors.zeltoOrange} />
            <Text center style={[styles.text, textStyle]}>
              {text}
            </Text>
          </View>
        </Animated.View>
      )}
    </Cover>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...layout.absolute, ...layout.center, zIndex: 1, backgroundColor: backdrops.loading },
  box: {
    ...layout.center,
    gap: size.fixed.extraSmall,
    maxWidth: '80%',
    minWidth: 140,
    padding: size.fixed.regular,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  text: { ...typo.caption2, color: colors.secondaryText, letterSpacing: 1.5 },
});
