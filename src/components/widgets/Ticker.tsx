import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { restingShift, TextTicker } from './TextTicker';

export interface TickerProps {
  number: number | string;
  textSize?: number;
  textStyle?: StyleProp<TextStyle>;
  /** Milliseconds that a digit rolls. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

/** A number whose digits roll into place. After a change only the digits that differ roll again. */
export function Ticker({ number, textSize = 35, textStyle, duration = 1800, style }: TickerProps) {
  const text = String(number);
  // On the line on which the digits come to rest.
  const mark = { fontSize: textSize, lineHeight: textSize, top: restingShift * textSize };
  return (
    <View accessible accessibilityRole="text" accessibilityLabel={text} style={[layout.row.init, style]}>
      {[...text].map((character, index) => {
        // Counted from the right end, or a new leading digit would roll every other one again.
        const key = [character, text.length - index].join('@');
        return character === '.' || character === ',' ? (
          <Text key={key} style={[bodyFont, textStyle, mark]}>
            {character}
          </Text>
        ) : (
          <TextTicker
            key={key}
            targetNumber={Number(character)}
            textSize={textSize}
            textStyle={textStyle}
            duration={duration}
          />
        );
      })}
    </View>
  );
}
