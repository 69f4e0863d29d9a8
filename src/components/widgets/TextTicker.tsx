import { Component } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Text } from '@/components/primitives/Text';
import { bodyFont } from '@/theme/fonts';

export interface TextTickerProps {
  targetNumber?: number;
  textSize?: number;
  textStyle?: StyleProp<TextStyle>;
  duration?: number;
}

/** From top to bottom: high digits are counted up to, low ones down to. */
export function digitColumn(target: number): number[] {
  if (!(target >= 0 && target <= 9)) return [];
  return target > 5
    ? Array.from({ length: target + 1 }, (_, digit) => digit)
    : Array.from({ length: 10 - target }, (_, step) => 9 - step);
}

/** A window through which a column of digits rolls, once, until its last digit is in view. */
export class TextTicker extends Component<TextTickerProps> {
  static defaultProps = { targetNumber: 7, textSize: 35, duration: 1800 };

  private readonly digits = digitColumn(this.props.targetNumber as number);
  private readonly roll = {
    from: { transform: [{ translateY: (this.props.textSize as number) * this.digits.length }] },
    to: { transform: [{ translateY: (this.props.textSize as number) * restingShift }] },
  };

  override render() {
    const { textSize = 35, textStyle, duration } = this.props;
    return (
      <View style={[styles.window, { height: textSize, width: 0.62 * textSize }]}>
        <Animated.View
          style={[
            styles.column,
            this.roll.to,
            { animationName: this.roll, animationDuration: duration, animationTimingFunction: easeOutCubic },
          ]}
        >
          {this.digits.map((digit) => (
            <Text key={digit} style={[bodyFont, textStyle, { fontSize: textSize, lineHeight: textSize }]}>
              {digit}
            </Text>
          ))}
        </Animated.View>
      </View>
    );
  }
}

/**
 * The last digit stands slightly low in its window, as a share of its size. Any lower, and with the app's faces
 * the foot of the digit before it shows at the top.
 */
export const restingShift = 0.1;
const easeOutCubic = cubicBezier(0.33, 1, 0.68, 1);

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  column: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'center' },
});
