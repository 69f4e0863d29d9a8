/*
 * Draws a pressable row that names the backup payment method, with its icon, its short title and,
 * if asked for, a note about a temporary hold. It keeps no state: the caller picks the method,
 * turns the note on and passes the press handler in with the other touchable props.
 */
import { StyleSheet, View } from 'react-native';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Chevron } from '@/components/icons/Chevron';
import { AccountName } from '@/components/primitives/AccountName';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import {
  getPaymentMethodIconFromPaymentMethod,
  getPaymentMethodShortTitle,
} from '@/hooks/funding/methodTitles';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Children and style are left out because the row sets both itself.
 */
export interface BackUpFundingSourceItemProps extends Omit<TouchableProps, 'children' | 'style'> {
  paymentMethod: PaymentMethod;
  /** Its amount is held until the payment has cleared. */
  authChargeBackupPaymentMethod?: boolean;
}

/** What pays when the funding source does not. */
export function BackUpFundingSourceItem({
  paymentMethod,
  authChargeBackupPaymentMethod = false,
  ...touchable
}: BackUpFundingSourceItemProps) {
  // Without an icon the thumbnail is left out and the name moves up to the heading.
  const icon = getPaymentMethodIconFromPaymentMethod(paymentMethod);
  // The order of the props matters: activeOpacity stands before the spread, so a caller can
  // override it, while style stands after it and cannot be replaced.
  return (
    <Touchable activeOpacity={1} {...touchable} style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={typo.p4Bold}>Backup Payment</Text>
          {icon && <Thumbnail uri={icon} size={18} />}
          <View style={styles.name}>
            <AccountName name={getPaymentMethodShortTitle(paymentMethod) ?? ''} style={typo.p4} />
          </View>
        </View>
        {authChargeBackupPaymentMethod && (
          <Text style={styles.note}>
            We’ll place a temporary hold on your backup until your payment clears.{' '}
          </Text>
        )}
      </View>
      <Chevron />
    </Touchable>
  );
}

/**
 * React Native views do not shrink by default, so the name needs flexShrink for a long one to give
 * way inside its line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall / 2 },
  name: { flexShrink: 1 },
  note: { ...typo.p5, color: colors.secondaryText },
});
