/*
 * Shows what pays for a transaction as a pressable row of icons with a name above a status line.
 * The caller works out the funding and passes it in as props; nothing is fetched or stored here.
 * With a funding source, the upper line names it and the lower one gives the first problem or else
 * the fee. Without one, the icons and the name drop out and the lower line stands alone in the
 * title's style.
 */
import { StyleSheet, View } from 'react-native';
import { type PictureSource, Thumbnail } from '@/components/avatars/Thumbnail';
import { AccountName } from '@/components/primitives/AccountName';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { decimalText } from '@/utils/decimals';
import { formatCurrency } from '@/utils/money';

export interface FundingSourceStackedLabelProps extends Omit<TouchableProps, 'children' | 'style'> {
  paymentLabelIconList: readonly PictureSource[];
  paymentLabelText?: string;
  /** In place of that text. */
  paymentSelectHeaderLabel?: string;
  /**
   * When false, this outranks the name, the icons, the problems and the fee: none of them is
   * shown.
   */
  hasFundingSource?: boolean;
  /** On a dark ground. */
  darkMode?: boolean;
  /** What is wrong with the funding; the first problem is told. */
  validationErrors?: readonly { shortMessage?: string }[];
  /** Told once the balance is applied. */
  totalAvailableBalance?: number | false;
  /** What pays besides the balance. */
  allPaymentMethodsUsed: readonly PaymentMethod[];
  applyBalance?: boolean;
  /**
   * Read only when there is no funding source, to choose between naming the balance and asking for
   * a source.
   */
  allowVidazAvu?: boolean;
  /** On the sheet that confirms, where one icon stands beside the split already. */
  isConfirmed?: boolean;
  feePercentage?: number;
}

const { black_100, black_350, white } = colors.quarla.functional;

/** What pays for a transaction, in two lines. */
export function FundingSourceStackedLabel({
  paymentLabelIconList,
  paymentLabelText,
  paymentSelectHeaderLabel,
  hasFundingSource = true,
  darkMode = false,
  validationErrors = [],
  totalAvailableBalance,
  allPaymentMethodsUsed,
  applyBalance = false,
  allowVidazAvu = false,
  isConfirmed = false,
  feePercentage = 0,
  ...touchable
}: FundingSourceStackedLabelProps) {
  // On the confirming sheet the icons stay only if a source pays without the balance. Elsewhere
  // the list of icons alone decides.
  const hasIcons = !isConfirmed || (allPaymentMethodsUsed.length > 0 && !applyBalance);
  const name = paymentSelectHeaderLabel || paymentLabelText;
  // The type is tested, not the truth of the value, so a balance of 0 still reads ": $0.00", while
  // false or undefined adds nothing.
  const balance =
    applyBalance && typeof totalAvailableBalance === 'number'
      ? `: ${formatCurrency(totalAvailableBalance)}`
      : '';
  const titleStyle = [typo.title5, { color: darkMode ? white : black_100 }];

  // The order matters: a missing source comes before any problem, and a problem before the fee. A
  // rate of 1.5 gives "Fee 1.5%", and 0 gives "No fee".
  function subtitle(): string | undefined {
    if (!hasFundingSource) return allowVidazAvu ? 'Zelto balance only' : 'Add a funding source';
    const [problem] = validationErrors;
    if (problem) return problem.shortMessage;
    return feePercentage ? `Fee ${decimalText(feePercentage)}%` : 'No fee';
  }

  // A caller's touchable props may replace the opacity, but the row's style comes after them and
  // so keeps the layout.
  return (
    <Touchable activeOpacity={1} {...touchable} style={styles.row}>
      {hasFundingSource && hasIcons && paymentLabelIconList.length > 0 && (
        <View style={styles.icons}>
          {paymentLabelIconList.map((icon, index) => (
            <Thumbnail
              // biome-ignore lint/suspicious/noArrayIndexKey: two sources may share a picture
              key={index}
              uri={icon}
              size={27}
              containerStyle={[{ zIndex: -index }, index > 0 && styles.under]}
            />
          ))}
        </View>
      )}
      <View style={styles.texts}>
        {hasFundingSource && !!name && <AccountName name={name} after={balance} style={titleStyle} />}
        <Text
          numberOfLines={1}
          ellipsizeMode="middle"
          style={
            hasFundingSource ? [typo.p5, { color: darkMode ? black_350 : colors.secondaryText }] : titleStyle
          }
        >
          {subtitle()}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * Each icon after the first slides 8 under its neighbour; the falling zIndex keeps the earlier one
 * on top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall, flexShrink: 1 },
  icons: { flexDirection: 'row' },
  under: { marginLeft: -8 },
  texts: { flexShrink: 1 },
});
