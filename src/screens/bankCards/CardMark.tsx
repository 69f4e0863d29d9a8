/*
 * Shows a card's thumbnail between two dividers with a small round mark at the far end: a check on
 * green when verified, a cross on the primary color otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { VerifyCardCardThumbnail } from '@/components/cards/VerifyCardCardThumbnail';
import { Divider } from '@/components/dividers/Divider';
import { Icon } from '@/components/icons/Icon';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

/** How the verification of a card has ended. */
export function CardMark({ bankCard, isVerified }: { bankCard: PaymentMethod; isVerified: boolean }) {
  // There are just two outcomes, so a verification still in progress would be drawn as failed;
  // render this once the result is known.
  const color = isVerified ? colors.green_100 : colors.primary.color1;
  return (
    <View>
      <Divider />
      <View style={styles.row}>
        <VerifyCardCardThumbnail {...bankCard} />
        <View style={[styles.mark, { backgroundColor: color }]}>
          <Icon type="FontAwesome" name={isVerified ? 'check' : 'close'} size={9} color={colors.white} />
        </View>
      </View>
      <Divider />
    </View>
  );
}

/**
 * A radius of 8 is more than half of 15, which makes the mark a circle; the icon of 9 leaves 3 on
 * each side.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  mark: { width: 15, height: 15, borderRadius: 8, ...layout.center },
});
