/*
 * Shows an amount of dollars in a dark pill, with or without a gradient ring. The number is
 * formatted once, and the same text serves the eye and the spoken label. An amount that is not
 * known yet still gives a button that can be pressed.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { theming } from '@/theme/theming';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { Text } from '../primitives/Text';
import { reachAbove, type TouchableProps } from '../primitives/Touchable';
import { kitSizes } from './kitSizes';
import { Pill } from './Pill';

const sizes = kitSizes.MoneyButton.button1;

export interface MoneyButtonProps extends Omit<TouchableProps, 'keepsTouches' | 'style'> {
  /** In dollars; without one the button shows "--". */
  amount?: number | null;
  /** The thin gradient ring. */
  hasBorder?: boolean;
  /**
   * Goes to both the dollar sign and the number, but cannot change their padding.
   */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The balance in the page header. */
export function MoneyButton({ amount, hasBorder = true, textStyle, style, ...rest }: MoneyButtonProps) {
  const theme = theming.useMulti2Theme();
  // Zero is a known balance and is shown. NaN and the infinities count as unknown, like null.
  const isKnown = typeof amount === 'number' && Number.isFinite(amount);
  // The dollar sign is cut off because it is drawn apart in its own type style. Whole amounts lose
  // their cents: "$25.00" becomes "25", while "$25.50" becomes "25.50".
  const text = isKnown ? formatCurrency(amount).replace('$', '').replace('.00', '') : '--';
  // `sizes.wrapper` follows the caller's `style` and wins where both set the same thing. The touch
  // reach is reckoned from the pill's height: one line of text plus the padding above and below.
  return (
    <Pill
      accessibilityLabel={isKnown ? `Balance $${text}` : 'Balance'}
      hitSlop={reachAbove(typo.title4.lineHeight + 2 * sizes.textWrapper.padding)}
      {...rest}
      theme={theme}
      look={hasBorder ? { gradient: 'secondaryGradient', isRing: true } : {}}
      borderRadius={sizes.wrapper.borderRadius}
      bodyStyle={[styles.body, style, sizes.wrapper]}
    >
      <View style={[styles.row, sizes.textWrapper]}>
        {isKnown && <Text style={[typo.title7, textStyle, styles.text]}>$</Text>}
        <Text style={[typo.title4, textStyle, styles.text]}>{text}</Text>
      </View>
    </Pill>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.quarla.functional.black_500 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { padding: 0 },
});
