import { Children } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, View, type ViewStyle } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import type { ThemeChoice } from '@/theme/themes';
import { useHeadingRef } from '../primitives/headings';
import { GradientBackground, type GradientDirection } from './GradientBackground';
import { MaskedView } from './MaskedView';

export interface GradientTextProps extends TextProps {
  theme?: ThemeChoice;
  gradientDirection?: GradientDirection;
  maskedViewContainerStyle?: StyleProp<ViewStyle>;
}

/** Text painted with a theme's gradient: its glyphs are the mask. It keeps its size beside the kit's other texts. */
export function LinearTextGadient({
  theme,
  gradientDirection = 'primaryGradient',
  maskedViewContainerStyle,
  allowFontScaling = false,
  ...rest
}: GradientTextProps) {
  const { accessible = true, accessibilityRole = 'text', accessibilityLabel, ...look } = rest;
  const text = { ...look, allowFontScaling };
  const name = accessibilityLabel ?? Children.toArray(rest.children).join('').trim();
  const isHeard = accessible && !!name;
  const headingRef = useHeadingRef(accessibilityRole === 'header', undefined);
  const gradient = { theme, direction: gradientDirection };
  // Gives the gradient the text's exact size.
  const room = <Text {...text} accessible={false} aria-hidden style={[text.style, styles.invisible]} />;
  return (
    <View
      // Phones take the mask out of what they show, and with it out of what they read.
      ref={headingRef}
      {...(isHeard && {
        accessible: true,
        accessibilityRole,
        accessibilityLabel: name,
      })}
      style={styles.outer}
    >
      <MaskedView style={[styles.masked, maskedViewContainerStyle]} maskElement={<Text {...text} />}>
        <View style={styles.outer}>
          {deviceInfo.os === 'ios' ? (
            <GradientBackground {...gradient}>{room}</GradientBackground>
          ) : (
            <>
              {room}
              <GradientBackground {...gradient} style={StyleSheet.absoluteFill} />
            </>
          )}
        </View>
      </MaskedView>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { alignItems: 'baseline' },
  masked: { alignSelf: 'flex-start', flexShrink: 1 },
  invisible: { opacity: 0 },
});
