/*
 * Draws a horizontal bar whose fill is sized in points, not per cent. The track reports its width
 * through its layout, `filledWidth` turns that and the percentage into the fill's width, and the
 * new state draws the bar again. The fill is a flat colour when `progressColor` is given, else a
 * gradient, which waits until both width and percentage are above 0.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import type { ThemeChoice } from '@/theme/themes';
import { CircleButton } from '../buttons/CircleButton';
import { GradientBackground } from '../gradients/GradientBackground';
import { Icon } from '../icons/Icon';
import { percentRole } from './percentRole';

export interface GradientProgressBarProps {
  /** From 0 to 100. */
  percent?: number;
  theme?: ThemeChoice;
  /** A plain fill in place of the gradient. */
  progressColor?: string | false | null;
  height?: number;
  /** The track's; a false or empty one leaves it transparent. */
  backgroundColor?: string | false | null;
  /**
   * Shows once `style` brings a border width: the track has none of its own.
   */
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn inside the fill. */
  children?: ReactNode;
  /** A round mark at the end of the fill. */
  hasIcon?: boolean;
  circleButtonStyle?: StyleProp<ViewStyle>;
  circleBackgroundColor?: string;
}

/** The points that are filled. A small share still shows as a round dot. */
export function filledWidth(trackWidth: number, percent: number, height: number) {
  // NaN, as from 0 / 0, counts as 0.
  const width = (trackWidth * (percent || 0)) / 100;
  // The track's width is applied last and so wins over the height. On a track of 300 by 15, 3 % is
  // 9 points and is raised to 15; 150 % is 450 and is cut to 300.
  return width > 0 ? Math.min(Math.max(width, height), trackWidth) : 0;
}

export function GradientProgressBar({
  percent = 0,
  theme,
  progressColor,
  height = 15,
  backgroundColor,
  borderColor = 'transparent',
  style,
  children,
  hasIcon = false,
  circleButtonStyle,
  circleBackgroundColor,
}: GradientProgressBarProps) {
  const { name, line } = useGround();
  const usual = name === 'dark' ? line : colors.quarla.functional.black_400;
  // Only undefined takes the usual colour: false and an empty string pass through and become
  // transparent below.
  const track = backgroundColor === undefined ? usual : backgroundColor;
  // 0 until the first layout, which makes the fill 0 wide as well.
  const [trackWidth, setTrackWidth] = useState(0);
  const fill = [styles.fill, { width: filledWidth(trackWidth, percent, height), height }];
  return (
    <View
      {...percentRole(percent)}
      onLayout={(event) => setTrackWidth(event.nativeEvent.layout.width)}
      style={[styles.track, { height, backgroundColor: track || 'transparent', borderColor }, style]}
    >
      <View style={styles.row}>
        {progressColor ? (
          <View style={[fill, { backgroundColor: progressColor }]}>{children}</View>
        ) : (
          trackWidth > 0 &&
          percent > 0 && (
            <GradientBackground theme={theme} direction="secondaryGradient" style={fill}>
              {children}
            </GradientBackground>
          )
        )}
        {hasIcon && (
          <View style={styles.end}>
            <CircleButton
              size="sm"
              hasBackground
              backgroundColor={circleBackgroundColor}
              style={[styles.endCircle, circleButtonStyle]}
            >
              <Icon type="Zelto" name="Check" size={12} color={colors.quarla.functional.black_100} />
            </CircleButton>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The mark follows the fill in the row, so its negative `left` draws it back over the fill's end
 * without taking part in the layout.
 */
const styles = StyleSheet.create({
  track: { width: '100%', alignSelf: 'flex-start', borderRadius: 15, marginRight: 5 },
  row: { flexDirection: 'row' },
  fill: { borderRadius: 15, overflow: 'hidden' },
  end: { top: -4, left: -32, zIndex: 1 },
  endCircle: { borderWidth: 3, borderColor: colors.white },
});
