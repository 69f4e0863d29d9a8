/*
 * Shows what an amount earns as a small pill, with a flash icon in front of it for a flash deal.
 * The two rates settle the wording, and the flags change only icon, colours and border.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';
import { FlashDealIcon } from './FlashDealIcon';

interface GiftCardEarnBadgeProps {
  /** Per cent without and with a boost. */
  rate: number;
  /**
   * Named only when it is above `rate`: 5 and 8 read "EARN UP TO 8%", while 5 and 5, or no boost
   * at all, read "EARN 5%".
   */
  voucherRate?: number;
  /** The amount cannot be bought. */
  invalid?: boolean;
  isFlashDeal?: boolean | null;
  isParty?: boolean;
}

/** What the amount beside it earns. */
export function GiftCardEarnBadge({
  rate,
  voucherRate = 0,
  invalid = false,
  isFlashDeal,
  isParty = false,
}: GiftCardEarnBadgeProps) {
  const isFlash = !!isFlashDeal && !invalid;
  return (
    <View style={[styles.pill, isParty && styles.outlined, invalid && styles.invalid]}>
      {isFlash && <FlashDealIcon size={13} />}
      <Text style={[styles.text, isFlash && styles.flash, invalid && styles.invalidText]}>
        {voucherRate > rate ? `EARN UP TO ${voucherRate}%` : `EARN ${rate}%`}
      </Text>
    </View>
  );
}

const { black_100, black_200, black_400, white, yellow } = colors.quarla.functional;

/**
 * `invalid` follows `outlined` in the style list, so its grey border replaces the white one on a
 * party page.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 100,
    backgroundColor: black_100,
  },
  outlined: { borderWidth: 1, borderColor: white },
  invalid: { backgroundColor: black_400, borderColor: black_400 },
  text: { ...typo.label5, color: white },
  flash: { color: yellow },
  invalidText: { color: black_200 },
});
