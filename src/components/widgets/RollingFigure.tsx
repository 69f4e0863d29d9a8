/*
 * Stacks a title, a rolling number and a subtitle in a centred column. The number goes through
 * `formatNumber` first, and `Ticker` works on the result.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { useGround } from '@/theme/ground';
import { typo } from '@/theme/typo';
import { formatNumber } from '@/utils/numbers';
import { Ticker } from './Ticker';

export interface RollingFigureProps {
  title?: string;
  number: number;
  subTitle?: string;
  /**
   * Reaches the number alone; the title and subtitle keep their own type size.
   */
  textSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** One large number between its name and what it counts. The digits that change roll into place. */
export function RollingFigure({ title, number, subTitle, textSize = 30, style }: RollingFigureProps) {
  // Both captions take the secondary colour of the ground they stand on, so a caller need not pass
  // one.
  const { secondaryText } = useGround();
  return (
    <View style={[styles.column, style]}>
      <Text center textColor={secondaryText} style={typo.cardTitle3}>
        {title}
      </Text>
      <Ticker
        number={formatNumber(number)}
        textSize={textSize}
        textStyle={typo.amountDisplay2}
        duration={800}
      />
      <Text center textColor={secondaryText} style={typo.cardTitle3}>
        {subTitle}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 4 } });
