import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import { Text } from '@/components/primitives/Text';
import { useTypedAnnouncement } from '@/hooks/generic/useAnnouncement';
import { isExtraSmall } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { autoCompleteDecimal } from '@/utils/money';

export interface NumPadAmountDisplayProps {
  /** As typed, with its thousands already grouped. */
  amount: string;
  amountColor: string;
  /** Paints the amount with the theme's gradient in place of the colour. */
  theme?: ThemeChoice;
}

const numberOf = (amount: string) => Number(amount.replaceAll(',', ''));

/** The large amount over a keypad. Decimals begun are completed on the screen only: the typed text stays. */
export function NumPadAmountDisplay({ amount, amountColor, theme }: NumPadAmountDisplayProps) {
  const text = amount + autoCompleteDecimal(amount);
  useTypedAnnouncement(`$${text}`);
  const digits = isExtraSmall || numberOf(amount) > 999 ? typo.amountDisplay4 : typo.amountDisplay1;
  const paint = (part: string, style: StyleProp<TextStyle>) =>
    theme === undefined ? (
      <Text style={[style, { color: amountColor }]}>{part}</Text>
    ) : (
      <LinearTextGadient accessible={false} theme={theme} style={style}>
        {part}
      </LinearTextGadient>
    );
  return (
    <View accessible accessibilityLabel={`$${text}`} accessibilityLiveRegion="polite" style={styles.row}>
      <View style={styles.dollar}>{paint('$', typo.amountDisplay2)}</View>
      {paint(text, digits)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dollar: { marginTop: 8 },
});
